import { awaitAnswer } from '../phone/phone';
import type { Alipay } from './types';

export const alipay: Alipay = {
  pay: async orderInfo => ({ resultStatus: await awaitAnswer('alipay', orderInfo) }),
  payUrl: async url => void (await awaitAnswer('alipay', url)),
  startPay_GZUNPay: async data => ({ resultCode: await awaitAnswer('alipayGZUNPay', data) }),
};
