import { StyleSheet, View } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { ColorInfo } from '@/theme/hkColors';
import {
  DepositOrderState,
  getDepositOrderStateName,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  OrderActionBar,
  OrderWineItem,
} from '../../hkKitBarrel';
import type { HKDeliveryBill } from '../../store/order/types';
import { roundToCents } from '../../utils/roundToCents';
import { formStyles } from '../delivery/formParts';
import { OrderRecordPage } from '../order/OrderRecordPage';
import { orderActionService } from '../order/orderActionService';
import { billDestination, billTime } from '../order/orderTexts';

/** The collections from one storage record. */
export default class DeliveryRecordListPage extends OrderRecordPage {
  protected readonly isStorageOrder = true;
  private readonly orderService = new orderActionService(this);

  override render() {
    return this.renderPage('提货记录', ({ deliveryBills }) => (
      <FlashList
        data={deliveryBills ?? []}
        renderItem={this.renderBill}
        ListEmptyComponent={<LoadDataStateCommontDom loadDataStateCode={LoadDataStateCode.NoData} />}
        refreshControl={<RefreshControl refreshing={false} onRefresh={this.reLoadData} />}
      />
    ));
  }

  private renderBill = ({ item: bill }: { item: HKDeliveryBill }) => {
    const lines = bill.deliveryBillProducts ?? [];
    const isUnpaid = bill.deliveryState === DepositOrderState.TO_BE_PAY;
    const destination = billDestination(bill);
    return (
      <View style={styles.bill}>
        <View style={styles.head}>
          <View style={formStyles.fill}>
            <Text style={formStyles.text} selectable>
              提货单号：{bill.deliveryNo}
            </Text>
            <Text style={formStyles.small}>提货时间：{billTime(bill)}</Text>
            {!!destination && (
              <Text style={formStyles.small} numberOfLines={2} selectable>
                {destination}
              </Text>
            )}
          </View>
          <Text style={[formStyles.small, isUnpaid && formStyles.red]}>
            {getDepositOrderStateName(bill.deliveryState ?? '')}
          </Text>
        </View>
        {lines.map((line, index) => (
          <OrderWineItem key={`${line.saleProductId}${index}`} data={line} isDeliveryRecord />
        ))}
        <Text style={[formStyles.text, styles.foot]}>
          共计{lines.length}件商品
          <Fee title="寄存费：HK$ " amount={roundToCents(bill.depositFee)} />
          <Fee title="需积分：" amount={bill.depositPoint} />
        </Text>
        {isUnpaid && <OrderActionBar order={bill} onButtonPress={this.orderService.doActionByType} />}
      </View>
    );
  };

  override doSomeThingBeforeDidMount() {
    this.listen(events.ReloadOrderListAndInfo, this.reLoadData);
    super.doSomeThingBeforeDidMount();
  }
}

const Fee = ({ title, amount }: { title: string; amount?: number | null }) =>
  Number(amount) > 0 && (
    <Text style={formStyles.text}>
      ，{title}
      <Text style={styles.amount}>{amount}</Text>
    </Text>
  );

const styles = StyleSheet.create({
  bill: { marginTop: 10 },
  head: { flexDirection: 'row', gap: 10, padding: 10, backgroundColor: ColorInfo.white },
  foot: { marginTop: 1, padding: 10, textAlign: 'right', backgroundColor: ColorInfo.white },
  amount: { fontSize: 16, fontWeight: 'bold', color: ColorInfo.black3 },
});
