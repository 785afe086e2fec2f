import { NativeModules } from 'react-native';
import { standInOrigin } from '../backend/standInOrigin';
import { linking } from '../linking';
import { standInAlipay } from '../nativeModules/fallbacks/standInPayments';
import { rejectMissingSdk } from '../nativeModules/rejectMissingSdk';
import type { Alipay } from './types';

export const alipay: Alipay = NativeModules['AlipayModule'] ?? {
  ...(standInOrigin ? standInAlipay : { pay: rejectMissingSdk, startPay_GZUNPay: rejectMissingSdk }),
  // Alipay's app opens its own links without the SDK.
  payUrl: (url: string) => linking.openURL(url).catch(rejectMissingSdk),
};
