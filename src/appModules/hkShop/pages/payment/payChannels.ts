import { hkWeChatPayAppId } from '@/config/settings';
import { AlipayResultStatus } from '@/constants/enums';
import { alipay } from '@/platform/alipay';
import { weChat } from '@/platform/weChat';
import type { WeChatPayRequest } from '@/platform/weChat/types';
import { weChatReady } from '@/utils/device/weChatReady';
import { UnionPayModule } from '@/utils/nativeModules/UnionPayModule';
import { callFlow } from '../../store/kit/callFlow';
import {
  getAlipayOrderInfoStart,
  getUpPayOrderInfoStart,
  getWeChatPayOrderInfoStart,
} from '../../store/payment/actions';
import { textOr } from '../../utils/notices';

export type PayChannel = 'alipay' | 'wechatpay' | 'unionPay';

export const channelsFor = (orderType?: string | null): PayChannel[] =>
  orderType === 'Future' ? ['alipay', 'unionPay'] : ['alipay', 'wechatpay', 'unionPay'];

/** The failure message. Empty when one has been shown already. */
export type PayFailure = { toast?: string; dialog?: string };

/** With 'dealing' the result is unknown and must be requested from the server. */
type PayOutcome = 'success' | 'dealing' | PayFailure;

const cancelled = { toast: '支付取消' };
const failed = { toast: '支付失败' };
const broken = { toast: '支付异常' };

const refused = (errorMsg: unknown) =>
  typeof errorMsg === 'string' && errorMsg ? { dialog: errorMsg } : failed;

const alipayOutcome = ({ resultStatus }: { resultStatus?: string }): PayOutcome => {
  if (resultStatus === AlipayResultStatus.SUCCESS) return 'success';
  if (resultStatus === AlipayResultStatus.CANCEL) return cancelled;
  return resultStatus === AlipayResultStatus.PAYMENT_ERROR ? failed : 'dealing';
};

const unionPayOutcome = (result: string): PayOutcome => {
  if (result === 'success') return 'success';
  return result === 'cancel' ? cancelled : failed;
};

const weChatTexts = {
  notRegistered: '调起微信支付失败,向微信注册App失败-hk',
  notInstalled: '请先安装微信客户端-hk',
};

type Launch = () => Promise<PayOutcome>;

/** Each channel fetches its payment data, and returns the function that opens the partner's app with it. */
export const payChannels: Record<PayChannel, (serialNumber: string) => Promise<Launch | PayFailure>> = {
  async alipay(serialNumber) {
    const { operator, orderInfo, errorMsg } = await callFlow(getAlipayOrderInfoStart, { serialNumber });
    if (!operator || !orderInfo) return refused(errorMsg);
    return () =>
      alipay
        .pay(orderInfo, false)
        .then(alipayOutcome)
        .catch(() => broken);
  },

  async unionPay(serialNumber) {
    const { operator, data, errorMsg } = await callFlow(getUpPayOrderInfoStart, { serialNumber });
    const tn = data?.tn;
    if (!operator || !tn) return { toast: textOr(errorMsg, failed.toast) };
    return () => UnionPayModule.startPay(tn).then(unionPayOutcome, () => broken);
  },

  async wechatpay(serialNumber) {
    const { operator, data, errorMsg } = await callFlow(getWeChatPayOrderInfoStart, { serialNumber });
    if (!operator || !data) return refused(errorMsg);
    if (!(await weChatReady(hkWeChatPayAppId, weChatTexts))) return {};
    const { partnerId, prepayId, nonceStr, timeStamp, package: signed, sign } = data;
    // The fields go to WeChat as the server signed them.
    const request = { partnerId, prepayId, nonceStr, timeStamp, package: signed, sign } as WeChatPayRequest;
    return () =>
      weChat.pay(request).then(
        (): PayOutcome => 'success',
        () => cancelled,
      );
  },
};
