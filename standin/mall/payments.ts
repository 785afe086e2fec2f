import { randomBytes } from 'node:crypto';
import { miniProgramId } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { refuse } from '../routing';
import { perShop, type Shop } from '../shop';
import type { Command } from '../web/layout';
import type { Member } from './seed/members';

/** Something that a member pays for. */
interface Payment {
  member: Member;
  title: string;
  total: number;
  /** Runs once, when it has been paid. */
  settle(): void;
  /** The detail page of the purchase. */
  morePath: string;
}

/** Payment methods; each partner takes money directly or through the aggregated channel. */
export const partners = {
  WXPay: { name: '微信支付', mark: '微', color: '#2fa84f' },
  Alipay: { name: '支付宝', mark: '支', color: '#2f7de1' },
  CupApp: { name: '云闪付', mark: '银', color: '#d0393e' },
} as const;
type Partner = keyof typeof partners;

const payments = perShop(() => new Map<string, Payment & { isPaid?: boolean }>());

/** The command by which the app starts a payment; it opens the result page once that is made. */
export const startPayment = (shop: Shop, way: string, payment: Payment): Command => {
  const [partner, channel] = way.split('_') as [Partner, 'GZUNPay'?];
  const request = (channel ? throughChannel : direct)[partner] ?? refuse('请选择支付方式');
  const number = randomBytes(16).toString('hex');
  payments(shop).set(number, payment);
  const payResultUrl = `${UrlUtil.getAppBaseUrl()}/order/payresult?no=${number}`;
  return { command: partner, payload: { payResultUrl, showNavBar: true, ...request(number, payment) } };
};

/** Opening a result page marks its payment as paid. */
export const finishPayment = (shop: Shop, member: Member, number = ''): Payment | undefined => {
  const payment = payments(shop).get(number);
  if (payment?.member !== member) return undefined;
  if (!payment.isPaid) payment.settle();
  payment.isPaid = true;
  return payment;
};

type PaymentBuilders = Record<Partner, (number: string, payment: Payment) => object>;

const direct: PaymentBuilders = {
  WXPay: number => ({
    partnerId: '1900000109',
    prepayId: `wx${number}`,
    nonceStr: number.slice(0, 16),
    timeStamp: String(Math.floor(Date.now() / 1000)),
    package: 'Sign=WXPay',
    sign: number.toUpperCase(),
  }),
  Alipay: (number, { title, total }) => ({
    orderInfo: new URLSearchParams({
      method: 'alipay.trade.app.pay',
      out_trade_no: number,
      subject: title,
      total_amount: total.toFixed(2),
    }).toString(),
  }),
  CupApp: number => ({ tn: number }),
};

const throughChannel: PaymentBuilders = {
  WXPay: number => ({
    chnlType: 'GZUNPay',
    userName: miniProgramId,
    path: `pages/pay/index?no=${number}`,
    type: 0,
  }),
  Alipay: number => ({ orderInfo: channelOrder(number) }),
  CupApp: number => ({ tn: channelOrder(number) }),
};

const channelOrder = (number: string) =>
  JSON.stringify({
    chnlType: 'GZUNPay',
    payChannel: 'App',
    responseBody: JSON.stringify({
      code: '00000',
      response: {
        subCode: '00000',
        msgBody: { retCode: '00000', chnlUrl: `https://pay.example/gzunpay?no=${number}` },
      },
    }),
  });
