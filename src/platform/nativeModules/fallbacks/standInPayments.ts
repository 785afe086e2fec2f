// In a build for the stand-in server, a system alert takes the place of the payment apps.
import type { Alipay } from '../../alipay/types';
import { notifyShop } from '../../backend/notifyShop';
import { showAlert } from '../../systemAlert';
import type { WeChat } from '../../weChat/types';
import type { UnionPayModule, Unionpay } from '../types';
import { emitNativeEvent } from './emitNativeEvent';

const chooseOutcome = async <Code>(
  app: string,
  paymentData: string,
  codes: { paid: Code; cancelled: Code; failed: Code },
) => {
  const outcome = await new Promise<keyof typeof codes>(resolve =>
    showAlert(`模拟${app}`, '这是测试版本，不会产生真实扣款。', [
      { text: '支付失败', onPress: () => resolve('failed') },
      { text: '取消支付', onPress: () => resolve('cancelled') },
      { text: '支付成功', onPress: () => resolve('paid') },
    ]),
  );
  await notifyShop(paymentData, outcome);
  return codes[outcome];
};

const aggregatedCodes = { paid: '0000', cancelled: '1000', failed: '9999' };

export const standInAlipay: Omit<Alipay, 'payUrl'> = {
  async pay(orderInfo) {
    const codes = { paid: '9000', cancelled: '6001', failed: '4000' };
    return { resultStatus: await chooseOutcome('支付宝', orderInfo, codes) };
  },
  startPay_GZUNPay: async data => ({ resultCode: await chooseOutcome('支付宝', data, aggregatedCodes) }),
};

export const standInWeChat: WeChat = {
  registerApp: async () => true,
  isInstalled: async () => true,
  async pay({ prepayId }) {
    const code = await chooseOutcome('微信支付', prepayId, { paid: 0, cancelled: -2, failed: -1 });
    if (code !== 0) throw { code, message: code === -1 ? '支付失败' : '' };
  },
  launchMiniProgram: ({ path }) =>
    new Promise(resolve => showAlert('模拟微信小程序', path, [{ text: '返回', onPress: () => resolve() }])),
};

const payByUnionPay = (tn: string) =>
  chooseOutcome('云闪付', tn, { paid: 'success', cancelled: 'cancel', failed: 'fail' });
const startPay_GZUNPay = (data: string) => chooseOutcome('云闪付', data, aggregatedCodes);

export const standInUnionPay: { android: UnionPayModule; ios: Unionpay } = {
  android: { startPay: payByUnionPay, startPay_GZUNPay, isPaymentAppInstalled: async () => {} },
  ios: {
    startPay: tn => void payByUnionPay(tn).then(code => emitNativeEvent('UnionPay_Resp', { code })),
    startPay_GZUNPay,
    isPaymentAppInstalled: callback => callback(true),
  },
};
