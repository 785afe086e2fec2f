import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CommonStyle } from '@/theme/CommonStyle';

/** Centred over its parent. */
export const LoadingSpinner = ({ color = CommonStyle.bgred }: { color?: string }) => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <ActivityIndicator size="small" color={color} />
  </View>
);

const styles = StyleSheet.create({
  layer: { alignItems: 'center', justifyContent: 'center' },
});
