import type { Loose } from '@/store/api/records';

export const counterNames = [
  'CartNum',
  'SpellNum',
  'CodeNum',
  'CouponNum',
  'ToConfirm',
  'ToConfirmFutureNum',
  'ToConfirmOverseaNum',
  'NotPay',
  'Paid',
  'Shipped',
  'Complete',
  'Cancelled',
  'Invalid',
  'RevokeOrder',
  'PaidExceptionOrder',
] as const;
type CounterName = (typeof counterNames)[number];

/** The counts as the server sends them. `depositNum` is the one that begins with a small letter. */
export type OrderNumGroup = Loose<Record<CounterName | 'depositNum', number>>;

/** Empty until the first response and after a failed one. */
export type Counters = Partial<Record<CounterName | 'DepositNum', number>>;
