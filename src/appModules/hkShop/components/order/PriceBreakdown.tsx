import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { PriceBadge } from '../product/PriceBadge';

interface Saving {
  title: string;
  /** Without the minus sign. */
  amount: string;
  badge?: string;
}

interface Props {
  total: string;
  savings: Saving[];
  due: string;
  pointsEarned?: number | null;
}

export const PriceBreakdown = ({ total, savings, due, pointsEarned }: Props) => (
  <View style={styles.block}>
    <Row title="商品总金额" amount={total} />
    {savings.map((saving, index) => (
      <Row key={index} {...saving} amount={`- ${saving.amount}`} />
    ))}
    <Row title="应付总金额" amount={due} isLarge />
    {Number(pointsEarned) >= 1 && (
      <Text style={styles.points}>
        本次订单您将获得<Text style={[styles.points, styles.bold]}>{pointsEarned}</Text>积分
      </Text>
    )}
  </View>
);

const Row = ({ title, amount, badge, isLarge }: Saving & { isLarge?: boolean }) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    <PriceBadge text={badge} />
    <Text style={[styles.amount, isLarge && styles.large]}>{amount}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { marginTop: 10, padding: 12, gap: 8, backgroundColor: ColorInfo.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { fontSize: 14, color: ColorInfo.black3 },
  amount: { marginLeft: 'auto', fontSize: 14, color: ColorInfo.bgred },
  large: { fontSize: 18 },
  points: { fontSize: 12, color: ColorInfo.gray6, textAlign: 'right' },
  bold: { fontWeight: 'bold' },
});
