import { randomBytes } from 'node:crypto';
import type { HKOrderValidationReply } from '@/appModules/hkShop/store/newOrder/types';
import type { HKPaySuccessInfo, JFShopPosition } from '@/appModules/hkShop/store/order/types';
import type {
  HKAlipayInfo,
  HKPayOrder,
  HKUnionPayInfo,
  HKWeChatPayInfo,
} from '@/appModules/hkShop/store/payment/types';
import { hkPickUpPoint } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { md5 } from '../../crypto';
import { bottlePicture } from '../../pictures/addresses';
import { refuse } from '../../routing';
import { perShop } from '../../shop';
import { subjectOf } from '../account';
import { orderOf, ordersOf, payOrder } from '../orders';
import { type AccountRequest, bare, bareOperator, type HkRequest, hkAccountApi, hkApi } from '../routing';
import { completeBill, payStateOf } from '../storage';
import type { Payable } from '../types';
import { sumOf } from '../units';

/** Payment attempts by their reference, the newest last. */
const attempts = perShop(() => new Map<string, { payable: Payable }>());

/** Only the encrypted serial number can be paid. */
const payableOf = ({ hk, account }: AccountRequest, serialNumber: unknown) => {
  ordersOf(hk, account);
  const payable = hk.payables.get(String(serialNumber));
  return payable?.account === account ? payable : refuse('订单不存在');
};

const amountDue = ({ orders, bill }: Payable) => bill?.depositFee ?? sumOf(orders, order => order.factPrice);

const isOpen = ({ orders, bill }: Payable) =>
  bill ? bill.deliveryState === 'TO_BE_PAY' : orders.every(order => order.orderState === 'NotPay');

const isPaid = ({ orders, bill }: Payable) =>
  bill ? bill.deliveryState === 'COMPLETED' : orders.every(order => order.payTime);

const startAttempt = (request: AccountRequest) => {
  const payable = payableOf(request, request.params.serialNumber);
  if (!isOpen(payable)) refuse(isPaid(payable) ? '订单已支付' : '订单已失效');
  const reference = `HKPAY${randomBytes(10).toString('hex')}`;
  attempts(request.shop).set(reference, { payable });
  return { reference, amount: amountDue(payable) };
};

/** A payment partner's notification. Without a reference it settles the newest attempt. */
const notify = ({ shop, hk, body }: HkRequest<{ reference?: string; delayMs?: number }>) => {
  const all = attempts(shop);
  const { payable } = all.get(body.reference ?? [...all.keys()].at(-1) ?? '') ?? refuse('交易不存在');
  const settle = () => {
    for (const order of payable.orders) payOrder(hk, payable.account, order);
    if (payable.bill) completeBill(hk, payable.account, payable.bill);
  };
  if (body.delayMs) setTimeout(settle, body.delayMs).unref();
  else settle();
};

const paySuccessInfo = ({ shop, hk, account, params }: AccountRequest): HKPaySuccessInfo => {
  const order = orderOf(hk, account, params.id);
  const paidTogether = [...attempts(shop).values()]
    .reverse()
    .find(({ payable }) => payable.orders.includes(order) && isPaid(payable));
  const orders = paidTogether?.payable.orders ?? [order];
  const subject = subjectOf(account);
  // The page says how many points can be spent in the points mall, which is the mainland shop's.
  const point = shop.member(account.username)?.points ?? 0;
  return {
    payOrders: orders.map(({ seriaNumber }) => seriaNumber).join(','),
    factPrice: sumOf(orders, ({ factPrice }) => factPrice),
    deposit: !!order.storageOrder,
    selfGet: !!order.selfGet,
    address: order.selfGet ? hkPickUpPoint.address : order.address,
    accountName: order.consignee,
    mobilePhone: order.mobilePhone,
    realName: order.consignee,
    mobile: order.mobilePhone,
    hideJFTipRow: false,
    loginSubject: { ...subject, account: { ...subject.account, point } },
  };
};

const pointsMallGoods = ({ shop }: HkRequest): JFShopPosition[] => [
  {
    advertiseLists: shop.products
      .filter(({ points, price }) => points && !price)
      .map(({ id, name, points }) => ({
        pic: bottlePicture(id),
        title: name,
        subTitle: `${points}积分`,
        h5Url: UrlUtil.getJFShopAppBaseUrl(),
      })),
  },
];

export default [
  hkAccountApi('GET', '/web/order/getOrderBySeriaNumber/:serialNumber', (request): HKPayOrder => {
    const payable = payableOf(request, request.params.serialNumber);
    return {
      factPrice: amountDue(payable),
      npoint: sumOf(payable.orders, order => order.nPoint ?? 0),
      orderType: payable.orders.some(order => order.orderType === 'Future') ? 'Future' : null,
    };
  }),
  hkAccountApi<{ seriaNumbers?: string }>(
    'POST',
    '/web/order/getSeriaNumberDecrypt',
    ({ hk, account, body }) => {
      const unpaid = ordersOf(hk, account).filter(order => order.orderState === 'NotPay');
      const orders = [...new Set((body.seriaNumbers ?? '').split(','))].map(
        number => unpaid.find(order => order.seriaNumber === number) ?? refuse('只能合并待付款的订单'),
      );
      return hk.serialNumberFor({ account, orders });
    },
  ),
  hkAccountApi(
    'POST',
    '/web/order/checkOrderIsValid',
    (request): HKOrderValidationReply => {
      const payable = payableOf(request, request.body.seriaNumbers);
      if (isPaid(payable)) return { operator: true, code: 103, errorMsg: '订单已支付' };
      return isOpen(payable) ? { operator: true, code: 100 } : refuse('订单已失效，请重新下单');
    },
    bareOperator,
  ),

  hkAccountApi(
    'POST',
    '/mobile_api/alipay/alipayAppGetOrderInfo/:serialNumber',
    (request): HKAlipayInfo => {
      const { reference, amount } = startAttempt(request);
      return {
        operator: true,
        orderInfo: `out_trade_no=${reference}&total_fee=${amount.toFixed(2)}&currency=HKD`,
      };
    },
    bareOperator,
  ),
  hkAccountApi(
    'POST',
    '/mobile_app_vue_api/unionpay/getTn/:serialNumber',
    (request): HKUnionPayInfo => ({ tn: startAttempt(request).reference }),
    {
      bare: errorMsg => ({ tn: '', errorMsg }),
    },
  ),
  hkAccountApi(
    'POST',
    '/app_vue_api/wechatpay/PayInApp/:serialNumber',
    (request): HKWeChatPayInfo => {
      const { reference } = startAttempt(request);
      return {
        partnerId: '1900000109',
        prepayId: reference,
        nonceStr: reference.slice(-16),
        timeStamp: String(Math.floor(Date.now() / 1000)),
        package: 'Sign=WXPay',
        sign: md5(reference).toUpperCase(),
      };
    },
    bare,
  ),
  hkApi('POST', '/pay/notify', notify),

  hkAccountApi(
    'GET',
    '/web/order/getOrderStateById',
    ({ hk, account, query }) => orderOf(hk, account, query.id).orderState,
  ),
  hkAccountApi('POST', '/web/delivery-bills/checkSendCoupon/:serialNumber', request =>
    payStateOf(payableOf(request, request.params.serialNumber).bill ?? refuse('提货单不存在')),
  ),
  hkAccountApi('GET', '/web/order/getPaySuccessInfoForApp/:id', paySuccessInfo, bareOperator),
  hkApi('GET', '/web/jfShop/getJfShopProductInfo', pointsMallGoods, bare),
];
