// In a build for the stand-in server, a system alert takes the place of the payment apps.
import type { Alipay } from '../../alipay/types';
import { showAlert } from '../../systemAlert';
import type { WeChat } from '../../weChat/types';
import type { UnionPayModule, Unionpay } from '../types';
import { emitNativeEvent } from './emitNativeEvent';

const chooseOutcome = <Code>(app: string, codes: { paid: Code; cancelled: Code; failed: Code }) =>
  new Promise<Code>(resolve =>
    showAlert(`模拟${app}`, '这是测试版本，不会产生真实扣款。', [
      { text: '支付失败', onPress: () => resolve(codes.failed) },
      { text: '取消支付', onPress: () => resolve(codes.cancelled) },
      { text: '支付成功', onPress: () => resolve(codes.paid) },
    ]),
  );

const aggregatedCodes = { paid: '0000', cancelled: '1000', failed: '9999' };

export const standInAlipay: Omit<Alipay, 'payUrl'> = {
  pay: async () => ({
    resultStatus: await chooseOutcome('支付宝', { paid: '9000', cancelled: '6001', failed: '4000' }),
  }),
  startPay_GZUNPay: async () => ({ resultCode: await chooseOutcome('支付宝', aggregatedCodes) }),
};

export const standInWeChat: WeChat = {
  registerApp: async () => true,
  isInstalled: async () => true,
  async pay() {
    const code = await chooseOutcome('微信支付', { paid: 0, cancelled: -2, failed: -1 });
    if (code !== 0) throw { code, message: code === -1 ? '支付失败' : '' };
  },
  launchMiniProgram: ({ path }) =>
    new Promise(resolve => showAlert('模拟微信小程序', path, [{ text: '返回', onPress: () => resolve() }])),
};

const payByUnionPay = () => chooseOutcome('云闪付', { paid: 'success', cancelled: 'cancel', failed: 'fail' });
const startPay_GZUNPay = () => chooseOutcome('云闪付', aggregatedCodes);

export const standInUnionPay: { android: UnionPayModule; ios: Unionpay } = {
  android: { startPay: payByUnionPay, startPay_GZUNPay, isPaymentAppInstalled: async () => {} },
  ios: {
    startPay: () => void payByUnionPay().then(code => emitNativeEvent('UnionPay_Resp', { code })),
    startPay_GZUNPay,
    isPaymentAppInstalled: callback => callback(true),
  },
};
