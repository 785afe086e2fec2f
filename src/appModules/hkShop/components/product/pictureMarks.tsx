import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HKSaleProduct } from '../../store/product/types';

/** The badge of a product's activity, while that runs. */
export const ActivityBadge = ({ data, style }: { data: HKSaleProduct; style: StyleProp<ViewStyle> }) =>
  !ExtraUtil.isNullStr(data.activePic) && isActivityRunning(data) ? (
    <Picture source={data.activePic} fit="contain" style={style} />
  ) : null;

const isActivityRunning = ({ activePicStartTime: start, activePicEndTime: end }: HKSaleProduct) =>
  !!start && !!end && new Date(start).getTime() < Date.now() && Date.now() < new Date(end).getTime();

/** Hangs from the top edge of a card while a group buy is under way. */
export const GroupBuyBadge = ({ data, right = 0 }: { data: HKSaleProduct; right?: number }) =>
  data.spelling ? (
    <View style={[styles.groupBuy, { right }]}>
      <Text style={styles.groupBuyText}>正在拼购</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  groupBuy: {
    position: 'absolute',
    top: 0,
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: ColorInfo.bgred,
  },
  groupBuyText: { fontSize: 12, color: ColorInfo.white },
});
