import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

export const NumberIcon = ({ number, style }: { number?: number | null; style?: StyleProp<ViewStyle> }) =>
  number && number > 0 ? (
    <View style={[style, styles.badge]}>
      <Text style={[styles.count, number > 99 && styles.many]}>{number > 99 ? '99+' : number}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    minWidth: 14,
    height: 14,
    paddingHorizontal: 1,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorInfo.bgred,
  },
  count: { fontSize: 10, lineHeight: 14, color: ColorInfo.white },
  many: { fontSize: 7 },
});
