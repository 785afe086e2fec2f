import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { ColorInfo } from '@/theme/hkColors';

interface Props {
  size: number;
  iconSize: number;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A ticked red triangle in the bottom right corner of a selected tile. */
export const SelectedIcon = ({ size, iconSize, iconColor = ColorInfo.white, style }: Props) => (
  <View style={[styles.corner, style]} pointerEvents="none">
    <View style={[styles.triangle, { borderLeftWidth: size, borderBottomWidth: size }]} />
    <Iconfont name="icon-right-bold" size={iconSize} color={iconColor} style={styles.tick} />
  </View>
);

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: -1, bottom: 0 },
  triangle: { borderLeftColor: ColorInfo.transparent, borderBottomColor: ColorInfo.bgred },
  tick: { position: 'absolute', right: 1, bottom: 1 },
});
