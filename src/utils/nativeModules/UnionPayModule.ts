import { nativeModules, onNativeEvent } from '@/platform/nativeModules';
import { rejectMissingSdk } from '@/platform/nativeModules/rejectMissingSdk';
import { osIsIos } from '@/platform/os';

export const PaymentEnvironments = { PRODUCTION: '00', DEVELOPMENT: '01' } as const;

const NOT_INSTALLED = 'unionpay plugin is not installed';

/** iOS reports one payment at a time, by an event. A second payment replaces the first. */
let settlePayment: ((code: string) => void) | undefined;
if (osIsIos)
  onNativeEvent('Unionpay', 'UnionPay_Resp', ({ code }) => {
    settlePayment?.(code);
    settlePayment = undefined;
  });

/** Payments resolve to "success" or "0000", "cancel" or "1000", "fail", or another failure code. */
export const UnionPayModule = {
  startPay(tn: string, environment: string = PaymentEnvironments.PRODUCTION): Promise<string> {
    if (!osIsIos) return nativeModules.UnionPayModule?.startPay(tn, environment) ?? rejectMissingSdk();
    const { Unionpay } = nativeModules;
    if (!Unionpay) return rejectMissingSdk();
    return new Promise((resolve, reject) => {
      Unionpay.startPay(tn, environment, error => error && reject(error));
      settlePayment = resolve;
    });
  },

  /** The aggregated channel: a payment URL, or mini program data when the type is "MINI". */
  startPay_GZUNPay(data: string, type: string): Promise<string> {
    const module = osIsIos ? nativeModules.Unionpay : nativeModules.UnionPayModule;
    return module?.startPay_GZUNPay(data, type) ?? rejectMissingSdk();
  },

  /** Rejects when UnionPay's app isn't on the phone. */
  isPaymentAppInstalled(): Promise<void> {
    if (!osIsIos) return nativeModules.UnionPayModule?.isPaymentAppInstalled() ?? rejectMissingSdk();
    const { Unionpay } = nativeModules;
    if (!Unionpay) return rejectMissingSdk();
    return new Promise((resolve, reject) =>
      Unionpay.isPaymentAppInstalled(installed => (installed ? resolve() : reject(NOT_INSTALLED))),
    );
  },
};
