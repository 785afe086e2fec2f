/** The dimensions of a filter. Each is both a section heading and the key of that section's selection. */
export const FilterDataTitle = {
  Channel: '渠道',
  Varietys: '类型',
  Countrys: '国家',
  Grapes: '酿酒葡萄品种',
  TopicCategorys: '系列',
  Prices: '价格',
  Rating: '评分',
} as const;

export const sortTypes = {
  /** The default sort order. */
  sortType: 'sort',
  rsortType: 'rsort',
  priceType: 'price',
  scoreType: 'rating',
  yearType: 'year',
} as const;
export const sortDirection = { ascOrder: 'asc', descOrder: 'desc' } as const;

/** Orders for storage, and the pick-ups from it. */
export const DepositOrderState = {
  TO_BE_PAY: 'TO_BE_PAY',
  DEPOSITING: 'DEPOSITING',
  COMPLETED: 'COMPLETED',
  REVOKE: 'REVOKE',
  CANCELLED: 'CANCELLED',
} as const;

/** The state of an order's group buy. */
export const SpellOrderState = {
  WAITING: 'waiting',
  SUCCESS: 'success',
  TIMEOUT: 'timeout',
  CANCEL: 'cancel',
} as const;

export const PaymentResultState = { success: 'success', dealing: 'dealing', fail: 'fail' } as const;

export const CouponStates = {
  USEABLE: 'unuse',
  USED: 'used',
  EXPIRED: 'timeout',
  AVAILABLE: 'undetermined',
} as const;
export const CouponTypes = {
  ALLOWANCE: 'allowance',
  DISCOUNT: 'discount',
  FULL_REDUCTION: 'FullReduction',
} as const;
/** The scope of a coupon. */
export const CouponUseTypes = {
  /** In one sale channel. */
  SALE_PRODUCT_TYPE: 'saleProductType',
  UNIVERSAL: 'universal',
  special: 'special',
} as const;
/** Whether a page of coupons replaces its list or is appended. */
export const CouponUpdateModes = { APPEND: 'append', REPLACE: 'replace' } as const;
