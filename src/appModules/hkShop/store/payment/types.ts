import type { Loose } from '@/store/api/records';
import type { HKOperatorReply } from '../newOrder/types';

/** The cashier's data. The server sends the amounts; the caller adds the rest. */
export type HKPayOrder = Loose<{
  factPrice: number;
  npoint: number;
  orderType: string;
  encryptSeriaNumber: string;
  /** Absent for a storage fee. */
  orderId: number[] | string;
  isDepositOrderPay: boolean;
}>;

export type HKAlipayInfo = HKOperatorReply & Loose<{ orderInfo: string }>;

export type HKUnionPayInfo = Loose<{ tn: string; errorMsg: string }>;

export type HKWeChatPayInfo = Loose<{
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
  /** A refusal has one of these in place of the rest. */
  errorMsg: string;
  message: string;
}>;

export interface Serial {
  /** Encrypted: of one order, a merged payment or a storage fee. */
  serialNumber: string;
}
