import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { PriceBreakdown } from '../../components/order/PriceBreakdown';
import { positive } from '../../components/product/priceFigures';
import { getSelfGetAddress, OrderState, OrderWineItem } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import type { HKOrder } from '../../store/order/types';
import { formatTime } from '../../utils/formatTime';
import { roundToCents } from '../../utils/roundToCents';
import { Arrow, formStyles, Stripe } from '../delivery/formParts';
import { billSummary, contactText, oneLine, stateBandOf } from './orderTexts';

type Props = { data: HKOrder };
type LinkingProps = Props & { navigation: HKNavigation };

export const TopOrderStateDom = ({ data }: Props) => {
  const { title, iconfontName, message } = stateBandOf(data);
  return (
    <View style={styles.band}>
      <Iconfont name={iconfontName} size={36} color={ColorInfo.white} />
      <View style={styles.texts}>
        <Text style={styles.bandTitle} numberOfLines={1}>
          {title}
        </Text>
        {!!message && (
          <Text style={styles.bandText} numberOfLines={3}>
            {message}
          </Text>
        )}
      </View>
    </View>
  );
};

export const OrderReceiveingInfoDom = ({ data }: Props) => {
  if (data.toConfirm) return null;
  const contact = contactText(data.consignee, data.mobilePhone || data.reserveTelephone);
  return (
    <>
      <View style={styles.block}>
        <Text style={formStyles.text}>
          {data.storageOrder ? '寄存人' : '收货人'}：{contact}
        </Text>
        {!data.storageOrder && (
          <Text style={formStyles.small} selectable={!!data.selfGet}>
            {data.selfGet
              ? `自行提货地址：${getSelfGetAddress(data.orderSelfGetAddress ?? '')}`
              : `收货地址：${oneLine(data.address)}`}
          </Text>
        )}
      </View>
      <Stripe />
    </>
  );
};

export const LatestCollection = ({ data, navigation }: LinkingProps) => {
  const bill = data.deliveryBills?.[0];
  if (!bill) return null;
  return (
    <Button
      style={[styles.block, styles.row]}
      guard="hk"
      onPress={() => navigation.navigate('DeliveryRecordListPage', { orderId: data.depositId ?? '' })}
    >
      <Iconfont name="icon-record" size={24} color={ColorInfo.gray6} />
      <View style={styles.texts}>
        <Text style={formStyles.text}>提货记录</Text>
        <Text style={formStyles.small}>{billSummary(bill)}</Text>
      </View>
      <Arrow />
    </Button>
  );
};

export const OrderInfoWineList = ({ data, navigation }: LinkingProps) => {
  const savings = [
    { title: data.vipSaveName || 'Plus会员折扣', value: data.vipSave },
    { title: data.feedbackCashSaveName || '老客户回馈现金券', value: data.feedbackCashSave },
    { title: '代金券', value: data.couponSave },
    { title: '红酒券抵扣', value: data.wineCashSave },
    { title: data.activiteSaveName || '活动优惠', value: data.activiteSave },
  ];
  return (
    <View style={styles.apart}>
      {(data.accountOrderOrderInfoVos ?? data.SaleProductList)?.map((line, index) => (
        <OrderWineItem key={`${line.saleProductId}${index}`} data={line} touchable navigation={navigation} />
      ))}
      {!data.depositId && (
        <PriceBreakdown
          total={`HK$ ${positive(data.sumPrice)}`}
          savings={savings
            .filter(({ value }) => Number(value) >= 1)
            .map(({ title, value }) => ({ title, amount: `HK$${roundToCents(value)}` }))}
          due={`HK$ ${positive(data.factPrice)}`}
          pointsEarned={data.point}
        />
      )}
    </View>
  );
};

const statesWithNumbers: unknown[] = [
  OrderState.NotPay,
  OrderState.Paid,
  OrderState.Shipped,
  OrderState.Complete,
];

const timeOf = (time?: number | null) => formatTime(time, 'yyyy-MM-dd HH:mm:ss');

export const OrderInfoPS = ({ data, navigation }: LinkingProps) => {
  if (data.depositId)
    return (
      <View style={[styles.block, styles.apart]}>
        <InfoRow title="寄存单号" value={data.depositNo} />
        <Button
          style={styles.row}
          role="link"
          guard="hk"
          onPress={() => navigation.navigate('OrderInfoPage', { orderId: data.orderId ?? '' })}
        >
          <Text style={styles.infoTitle}>原始订单号</Text>
          <Text style={[formStyles.text, styles.link]}>{data.seriaNumber}</Text>
        </Button>
        <InfoRow title="免费存放至" value={timeOf(data.finalFreeTime)} />
      </View>
    );
  if (!statesWithNumbers.includes(data.orderState)) return null;
  const isPaid = data.orderState !== OrderState.NotPay;
  return (
    <View style={[styles.block, styles.apart]}>
      <InfoRow title="订单编号" value={data.seriaNumber} />
      {isPaid && <InfoRow title="商品金额" value={`HK$ ${positive(data.factPrice)}`} />}
      <InfoRow title="下单时间" value={timeOf(data.orderTime)} />
      {isPaid && <InfoRow title="付款时间" value={timeOf(data.payTime)} />}
    </View>
  );
};

const InfoRow = ({ title, value }: { title: string; value?: string | null }) =>
  !!value && (
    <View style={styles.row}>
      <Text style={styles.infoTitle}>{title}</Text>
      <Text style={[formStyles.text, formStyles.fill]} selectable>
        {value}
      </Text>
    </View>
  );

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 24,
    backgroundColor: ColorInfo.bgred,
  },
  bandTitle: { fontSize: 18, color: ColorInfo.white },
  bandText: { fontSize: 13, color: ColorInfo.white },
  texts: { flex: 1, gap: 4 },
  block: { gap: 8, padding: 12, backgroundColor: ColorInfo.white },
  apart: { marginTop: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  infoTitle: { minWidth: 70, fontSize: 13, color: ColorInfo.gray80 },
  link: { color: ColorInfo.link },
});
