import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import type { HKWineCashRecord } from '../../store/coupon/types';
import { formatTime } from '../../utils/formatTime';

interface BalanceProps {
  value?: number;
  isLoading: boolean;
  onRetry: () => void;
}

export const Balance = ({ value, isLoading, onRetry }: BalanceProps) => (
  <View style={styles.balance}>
    {isLoading && <ActivityIndicator size="large" color={ColorInfo.white} />}
    {!isLoading && value === undefined && (
      <TextButton text="获取红酒券数量失败，请点击重试!" style={styles.white} onPress={onRetry} />
    )}
    {!isLoading && value !== undefined && (
      <>
        <Text style={styles.value}>{value}</Text>
        <View style={styles.label}>
          <Text style={styles.white}>我的红酒券</Text>
        </View>
        <Text style={styles.white}>
          在澄醴阁香港商城中可抵<Text style={[styles.white, styles.highlight]}>{value}</Text>港币使用
        </Text>
      </>
    )}
  </View>
);

export const RecordsHeading = () => (
  <View style={[styles.row, styles.heading]}>
    <Text style={styles.source}>红酒券明细</Text>
  </View>
);

export const RecordRow = ({
  record: { increase, cash, source, createdTime },
}: {
  record: HKWineCashRecord;
}) => (
  <View style={styles.row} testID="wineCashRecord">
    <Text style={[styles.cash, { minWidth: useWindowDimensions().width / 5 }]}>
      {increase ? '+' : '-'}
      {cash}
    </Text>
    <View style={styles.texts}>
      <Text style={styles.source}>{source}</Text>
      <Text style={styles.caption}>{formatTime(createdTime, 'yyyy-MM-dd HH:mm')}</Text>
    </View>
  </View>
);

export const NoRecords = () => (
  <View style={styles.empty}>
    <Iconfont name="icon-wine-coupon" size={50} color={ColorInfo.grayb} />
    <Text style={styles.caption}>-- 暂无红酒券明细 --</Text>
  </View>
);

const styles = StyleSheet.create({
  balance: {
    height: 170,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: ColorInfo.bgred,
  },
  value: { fontSize: 42, color: ColorInfo.white },
  label: {
    paddingVertical: 2,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 11,
    borderColor: ColorInfo.white,
  },
  white: { fontSize: 13, color: ColorInfo.white },
  highlight: { color: ColorInfo.plusText },
  row: {
    minHeight: 64,
    paddingRight: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  heading: { minHeight: 44, marginTop: 10, paddingLeft: 15 },
  cash: { paddingHorizontal: 4, fontSize: 17, textAlign: 'center', color: ColorInfo.bgred },
  texts: { flex: 1, gap: 5 },
  source: { fontSize: 14 },
  caption: { fontSize: 12, color: ColorInfo.gray9 },
  empty: { alignItems: 'center', gap: 12, paddingVertical: 70 },
});
