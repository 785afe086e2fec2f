import { NativeModules } from 'react-native';
import type { Alipay } from './types';

const missing = () => Promise.reject('找不到原生模块');

export const alipay: Alipay = NativeModules['AlipayModule'] ?? {
  pay: missing,
  payUrl: missing,
  startPay_GZUNPay: missing,
};
