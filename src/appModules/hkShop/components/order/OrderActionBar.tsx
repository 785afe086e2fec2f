import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { orderActionType as Action } from '../../constants/hkConstants';
import type { HKOrder } from '../../store/order/types';
import { getActionListByOrderState, type OrderAction, type OrderButton } from './orderRules';

const GAP = 8;

const buttons: Record<OrderButton, { text: string; fill?: string }> = {
  [Action.deleteOrder]: { text: '删除订单' },
  [Action.buyAgain]: { text: '再次购买', fill: ColorInfo.bgred },
  [Action.confirmReceipt]: { text: '确认收货', fill: ColorInfo.wathet },
  [Action.toPay]: { text: '去付款', fill: ColorInfo.bgred },
  [Action.depositToPay]: { text: '去付款', fill: ColorInfo.bgred },
  [Action.depositToDelivery]: { text: '去提货', fill: ColorInfo.bgred },
  [Action.toConfirm]: { text: '去确认', fill: ColorInfo.bgred },
  [Action.cancleOrder]: { text: '取消订单' },
  [Action.cancelSpellOrder]: { text: '申请退款' },
  [Action.depositCancelDelivery]: { text: '取消提货' },
  [Action.depositFeeToPay]: { text: '支付寄存费', fill: ColorInfo.bgred },
};

interface Props {
  order: HKOrder;
  /** Already guarded against double taps. */
  onButtonPress?: (action: OrderAction, order: HKOrder) => void;
  contactButtonVisible?: boolean;
  onContactButtonPress?: () => void;
}

export const OrderActionBar = ({
  order,
  onButtonPress,
  contactButtonVisible,
  onContactButtonPress,
}: Props) => {
  const width = Math.floor((useWindowDimensions().width - 5 * GAP) / 4);
  const actions = getActionListByOrderState(order);
  if (!actions.length && !contactButtonVisible) return null;
  return (
    <View style={styles.bar}>
      {contactButtonVisible && (
        <Button
          style={[styles.button, styles.contact, { width }]}
          activeOpacity={0.6}
          onPress={onContactButtonPress}
        >
          <Iconfont name="icon-tel" size={13} color={ColorInfo.blue} />
          <Text style={styles.text}>在线咨询</Text>
        </Button>
      )}
      {actions.map(action => {
        const { text, fill } = buttons[action];
        return (
          <Button
            key={action}
            style={[styles.button, { width }, !!fill && { borderColor: fill, backgroundColor: fill }]}
            activeOpacity={0.6}
            guard="hk"
            onPress={() => onButtonPress?.(action, order)}
          >
            <Text style={[styles.text, !!fill && styles.onFill]} numberOfLines={1}>
              {text}
            </Text>
          </Button>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: GAP,
    padding: GAP,
    backgroundColor: ColorInfo.white,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.grayE0,
  },
  contact: { marginRight: 'auto' },
  text: { fontSize: 13, color: ColorInfo.black3 },
  onFill: { color: ColorInfo.white },
});
