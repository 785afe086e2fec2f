import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CommonStyle } from '@/theme/CommonStyle';

/** Centred over its parent, which takes no taps meanwhile. */
export const LoadingSpinner = ({ color = CommonStyle.bgred }: { color?: string }) => (
  // Without `pointerEvents` phones leave out a transparent view, and taps reach what is below.
  <View pointerEvents="box-only" style={[StyleSheet.absoluteFill, styles.layer]}>
    <ActivityIndicator size="small" color={color} />
  </View>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
});
