import { AlipayResultStatus } from '@/constants/enums';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** What a payment client's result leads to. */
export type PaymentOutcome =
  | 'paid'
  /** The client only opened another app, so the user has to confirm. */
  | 'unknown'
  | {
      toast: string;
      /** An open confirmation dialog stays open. */
      keepsDialog?: true;
      /** The client doesn't know, so the user is asked at once. */
      mayBePaid?: true;
    };

const cancelled = { toast: '支付取消' };
const failed = { toast: '支付失败' };

export const paymentOutcome = {
  alipay({ resultStatus }: { resultStatus?: string }): PaymentOutcome {
    switch (resultStatus) {
      case AlipayResultStatus.SUCCESS:
      case AlipayResultStatus.PAYING:
        return 'paid';
      case AlipayResultStatus.CANCEL:
        return cancelled;
      case AlipayResultStatus.PAYMENT_ERROR:
        return failed;
      case AlipayResultStatus.NETWORK_ERROR:
      case AlipayResultStatus.UNKNOWN_RESULT:
        return { toast: `支付status=${resultStatus}`, keepsDialog: true, mayBePaid: true };
      default:
        return { toast: resultStatus ? `支付status=${resultStatus}` : '支付取消', keepsDialog: true };
    }
  },

  alipayGZUNPay({ resultCode }: { resultCode?: string }): PaymentOutcome {
    if (resultCode === '0000') return 'paid';
    if (resultCode === '1000') return cancelled;
    return { toast: resultCode ? `支付取消(${resultCode})` : '支付取消', keepsDialog: true };
  },

  unionPay(result?: string): PaymentOutcome {
    if (result === 'success' || result === '0000') return 'paid';
    if (result === 'cancel' || result === '1000') return cancelled;
    return result && result !== 'fail' ? { toast: `支付status=${result}` } : failed;
  },
};

/** The message to show when a client rejects, with a string or an object. */
export const paymentFailure = {
  wxPay(reason: unknown): string {
    const { code, message } = errorFieldsOf(reason);
    const isError = !ExtraUtil.isNullStr(code) && ![0, -2].includes(Number(code));
    const detail = textOf(reason) || (isError && textOf(message));
    return detail ? `支付取消(${detail})` : '支付取消';
  },
  alipayDoPay: (reason: unknown): string =>
    textOf(reason) || textOf(errorFieldsOf(reason).message) || '发起支付宝支付失败!请联系客服',
  unionPay: (reason: unknown): string => textOf(reason) || '发起银联支付失败!请联系客服',
};

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const errorFieldsOf = (value: unknown) => (value ?? {}) as { code?: unknown; message?: unknown };
