import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { OrderState } from '@/constants/hkOrders';
import { ColorInfo } from '@/theme/hkColors';
import { orderActionType } from '../../constants/hkConstants';
import type { HKNavigation } from '../../hkParams';
import type { HKOrder } from '../../store/order/types';
import { formatTime } from '../../utils/formatTime';
import { positive } from '../product/priceFigures';
import { Tick } from '../Tick';
import { OrderActionBar } from './OrderActionBar';
import { OrderWineItem } from './OrderWineItem';
import { cardStateText, type OrderAction, orderInfoParams, savingsText } from './orderRules';

interface Props {
  data: HKOrder;
  /** Ticked orders are paid or confirmed together. */
  isChecked?: boolean;
  doActionByType: (action: OrderAction, order: HKOrder) => void;
  navigation: HKNavigation;
}

/** The card of an order or a storage record. */
export const OrderItem = ({ data, isChecked, doActionByType, navigation }: Props) => {
  const lines = data.SaleProductList ?? [];
  const canTick = !data.depositId && (data.orderState === OrderState.NotPay || !!data.toConfirm);
  const openOrder = () => navigation.navigate('OrderInfoPage', orderInfoParams(data));
  return (
    <Button style={styles.card} role="link" activeOpacity={1} guard="hk" onPress={openOrder}>
      <View style={styles.header}>
        {canTick && (
          <Tick
            style={styles.tick}
            isChecked={isChecked}
            label="选择订单"
            onPress={() => doActionByType(orderActionType.checkOrderItem, data)}
          />
        )}
        <View style={styles.numbers}>
          <Text style={styles.text} numberOfLines={1}>
            {data.depositId ? `寄存单号：${data.depositNo ?? ''}` : `订单号：${data.seriaNumber ?? ''}`}
          </Text>
          <Text style={styles.time}>
            {data.depositId ? `免费存放至：${formatTime(data.finalFreeTime)}` : formatTime(data.orderTime)}
          </Text>
        </View>
        <Text style={styles.state}>{cardStateText(data)}</Text>
      </View>
      {lines.map((line, index) => (
        <OrderWineItem key={index} data={line} />
      ))}
      {!data.depositId && (
        <Text style={[styles.text, styles.totals]}>
          共计{lines.length}件商品，合计：
          <Text style={styles.amount}>HK$ {positive(data.factPrice)}</Text>
          <Text style={styles.savings}>{savingsText(data)}</Text>
        </Text>
      )}
      <OrderActionBar order={data} onButtonPress={doActionByType} />
    </Button>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    backgroundColor: ColorInfo.white,
  },
  tick: { alignSelf: 'stretch', marginLeft: -10 },
  numbers: { flex: 1, paddingVertical: 8, gap: 2 },
  text: { fontSize: 13, color: ColorInfo.black3 },
  time: { fontSize: 12, color: ColorInfo.gray9 },
  state: { fontSize: 13, color: ColorInfo.bgred },
  totals: { marginTop: 1, padding: 10, textAlign: 'right', backgroundColor: ColorInfo.white },
  amount: { fontSize: 16, fontWeight: 'bold', color: ColorInfo.black3 },
  savings: { fontSize: 12, color: ColorInfo.black3 },
});
