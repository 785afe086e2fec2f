import { ask } from '../phone/phone';
import type { Alipay } from './types';

export const alipay: Alipay = {
  pay: async orderInfo => ({ resultStatus: await ask('alipay', orderInfo) }),
  payUrl: async url => void (await ask('alipay', url)),
  startPay_GZUNPay: async data => ({ resultCode: await ask('alipayGZUNPay', data) }),
};
