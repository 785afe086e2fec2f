type ValueOf<T> = T[keyof T];

/** Sale channels of mall products; also the product type of records and routes. */
export const ProductTypes = {
  ALL: 0,
  SPOT: 1,
  OVERSEA: 2,
  FUTURE: 3,
  CROSS_BORDER: 4,
  SPOT_AND_FUTURE: 5,
  /** The airport shop. */
  OFFLINE: 6,
} as const;
export type ProductTypes = ValueOf<typeof ProductTypes>;

// An enum, so that the cabinets' `RequestState` doesn't pass for it: 3 is an error there.
export enum FooterRequestState {
  INITIAL = 0,
  REQUESTING = 1,
  /** There are more pages to load. */
  SUCCESS = 2,
  NO_MORE_DATA = 3,
  NO_DATA = 4,
  ERROR = -1,
}

export const OrderListTypes = {
  ALL: 'ALL',
  REQUIRE_PAYING: 'REQUIRE_PAYING',
  PAYING: 'PAYING',
  DELIVERING_GOODS: 'DELIVERING_GOODS',
  RECEIVING_GOODS: 'RECEIVING_GOODS',
  FINISH: 'FINISH',
} as const;
export type OrderListTypes = ValueOf<typeof OrderListTypes>;

/** The user's answer to a QR code login. */
export const ScanningLoginStates = { SCANNING: 0, AUTH: 1, CANCEL: 2 } as const;
export type ScanningLoginStates = ValueOf<typeof ScanningLoginStates>;

/** How a server's advert is opened. */
export const JumpType = { WeChatMini: 'WeChatMini', Browser: 'Browser', WebView: 'WebView' } as const;
export type JumpType = ValueOf<typeof JumpType>;

/** Alipay's result codes for an order. */
export const AlipayResultStatus = {
  SUCCESS: '9000',
  PAYING: '8000',
  PAYMENT_ERROR: '4000',
  PAYMENT_REPEAT: '5000',
  CANCEL: '6001',
  NETWORK_ERROR: '6002',
  UNKNOWN_RESULT: '6004',
} as const;
export type AlipayResultStatus = ValueOf<typeof AlipayResultStatus>;
