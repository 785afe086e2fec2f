export const OrderState = {
  /** A filter of lists, not a state. */
  ALL: 'ALL',
  ToConfirm: 'ToConfirm',
  NotPay: 'NotPay',
  Paid: 'Paid',
  Shipped: 'Shipped',
  Deposit: 'Deposit',
  Complete: 'Complete',
  Cancelled: 'Cancelled',
  Invalid: 'Invalid',
  RevokeOrder: 'RevokeOrder',
  PaidExceptionOrder: 'PaidExceptionOrder',
  PaidNotCompleted: 'PaidNotCompleted',
} as const;

/** The dialog that confirms abandoning a payment. */
export const DefaultDesStr = {
  canclePayNoticeTipTitle: '确认放弃支付？',
  canclePayNoticeTitle: '未支付订单将不会保留库存。',
} as const;
