import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

/** The bar at the bottom of a cart or an order form: a summary and one button. */
export const TotalBar = ({ children, ...button }: BarProps) => (
  <View style={styles.bar}>
    <View style={styles.summary}>{children}</View>
    <LoadingButton {...button} guard="hk" style={styles.button} textStyle={styles.buttonText} />
  </View>
);

interface BarProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
  children?: ReactNode;
}

interface TotalProps {
  price?: number | string | null;
  count?: number | null;
  style?: StyleProp<ViewStyle>;
}

export const Total = ({ price, count, style }: TotalProps) => (
  <View style={[styles.total, style]}>
    <Text style={styles.text}>
      合计 <Text style={styles.price}>HK$ {Number(price) > 0 ? Number(price).toFixed(2) : 0}</Text>
    </Text>
    <Text style={styles.count}>共{count ?? 0}件商品</Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: ColorInfo.grayEF,
    backgroundColor: ColorInfo.white,
  },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  button: { width: '30%', maxWidth: 110, aspectRatio: undefined, borderRadius: 0 },
  buttonText: { fontSize: 16 },
  total: { flex: 1, alignItems: 'flex-end', paddingRight: 10 },
  text: { fontSize: 14, color: ColorInfo.black3 },
  price: { fontSize: 16, color: ColorInfo.bgred },
  count: { fontSize: 12, color: ColorInfo.gray9 },
});
