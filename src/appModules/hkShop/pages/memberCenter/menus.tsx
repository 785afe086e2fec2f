import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName, isIconName } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { type RootState, useAppSelector } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { ColorInfo, getFlowItemData, NumberIcon, OrderState } from '../../hkKitBarrel';
import type { HKParams } from '../../hkParams';
import type { PropertyMenuCell } from '../../store/config/types';
import type { Counters } from '../../store/orderNumGroup/types';
import { selectHKLoginSubject } from '../../utils/hkLogin';
import { roundToCents } from '../../utils/roundToCents';

type OrderListParams = HKParams['OrderListPage'];

interface Shortcut {
  title: string;
  iconfontName: IconName;
  counter?: keyof Counters;
  params: OrderListParams;
}

const shortcutOf = (
  orderState: string,
  counter?: keyof Counters,
  flags?: Partial<OrderListParams>,
): Shortcut => ({
  ...getFlowItemData(orderState),
  counter,
  params: { orderState, ...flags },
});

const shortcuts: Shortcut[] = [
  { ...shortcutOf(OrderState.ALL), title: '全部订单', iconfontName: 'icon-order' },
  shortcutOf(OrderState.NotPay, 'NotPay'),
  shortcutOf(OrderState.ToConfirm, 'ToConfirm'),
  {
    ...shortcutOf(OrderState.ALL, 'SpellNum', { isSpellSaleOrder: true }),
    title: '待拼购',
    iconfontName: 'icon-order-pin',
  },
  shortcutOf(OrderState.Paid, 'Paid'),
  shortcutOf(OrderState.Shipped, 'Shipped'),
  shortcutOf(OrderState.Deposit, 'DepositNum', { isStorageOrder: true }),
  shortcutOf(OrderState.Complete),
];

const selectCounters = (state: RootState) => state.hkRootStore.userOrderNumGroupStore.ResultData;

export const OrderShortcuts = ({ onPress }: { onPress: (params: OrderListParams) => void }) => {
  const counters = useAppSelector(selectCounters);
  return (
    <View style={styles.grid}>
      {shortcuts.map(({ title, iconfontName, counter, params }) => (
        <Cell
          key={title}
          perRow={4}
          text={title}
          count={counter && counters[counter]}
          onPress={() => onPress(params)}
        >
          <Iconfont name={iconfontName} size={25} color={ColorInfo.gray6} />
        </Cell>
      ))}
    </View>
  );
};

/** The benefits that the server's configuration lists. */
export const PropertyMenu = ({ onPress }: { onPress: (cell: PropertyMenuCell) => void }) => {
  const config = useAppSelector(state => state.hkRootStore.configStore.hkConfigData);
  const counters = useAppSelector(selectCounters);
  const cashLimit = useAppSelector(selectHKLoginSubject).account?.availableCashLimit ?? 0;
  if (!config.PropertyMenuConfig?.length) return null;
  return (
    <View style={[styles.grid, styles.benefits]}>
      {config.PropertyMenuConfig.map((cell, index) => {
        const { NumberType } = cell;
        const icon = cell.IconName || cell.IconUrl || '';
        const isReward = NumberType === 'FeedBackActiviteNum';
        return (
          <Cell
            key={index}
            perRow={config.PropertyMenuConfigCellNumber}
            text={cell.Text}
            textStyle={cell.textStyle}
            count={NumberType === 'CouponNum' || NumberType === 'CodeNum' ? counters[NumberType] : undefined}
            tag={
              isReward && !cell.hideTipView && cashLimit > 0 ? `剩余HK$${roundToCents(cashLimit)}` : undefined
            }
            onPress={() => onPress(cell)}
          >
            {ExtraUtil.isHttpStartUrl(icon) ? (
              <Picture
                source={icon}
                fit="contain"
                placeholderColor="transparent"
                style={[styles.icon, cell.imgeStyle]}
              />
            ) : (
              isIconName(icon) && <Iconfont name={icon} size={25} color={cell.iconColor || ColorInfo.gray9} />
            )}
            {isReward && <View style={styles.dot} />}
          </Cell>
        );
      })}
    </View>
  );
};

interface CellProps {
  perRow: number;
  text?: string | null;
  textStyle?: object | null;
  count?: number;
  tag?: string;
  onPress: () => void;
  /** The icon. */
  children: ReactNode;
}

const Cell = ({ perRow, text, textStyle, count, tag, onPress, children }: CellProps) => {
  // Rounded down, or the last cell of a row may wrap.
  const width = Math.floor(useWindowDimensions().width / perRow);
  return (
    <Button guard="hk" style={[styles.cell, { width }]} onPress={onPress}>
      <View style={styles.icon}>
        {children}
        <NumberIcon number={count} style={styles.badge} />
      </View>
      {!!tag && (
        <View style={styles.tag}>
          <Text style={styles.tagText} numberOfLines={1}>
            {tag}
          </Text>
        </View>
      )}
      <Text style={[styles.text, textStyle]} numberOfLines={1}>
        {text}
      </Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 4, backgroundColor: ColorInfo.white },
  benefits: { marginTop: 10 },
  cell: { alignItems: 'center', paddingTop: 12, paddingBottom: 9 },
  icon: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -5, left: 19 },
  dot: {
    position: 'absolute',
    top: -3,
    right: -6,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: ColorInfo.bgred,
  },
  tag: {
    position: 'absolute',
    top: 37,
    paddingHorizontal: 4,
    borderRadius: 6,
    backgroundColor: ColorInfo.bgred,
  },
  tagText: { fontSize: 9, lineHeight: 12, color: ColorInfo.white },
  text: { marginTop: 11, fontSize: 12 },
});
