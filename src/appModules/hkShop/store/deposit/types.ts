import type { Loose } from '@/store/api/records';

export interface DeliveryProduct {
  saleProductId: number;
  num: number;
}

export type DeliveryCheckParams = Loose<{ orderId: number; finalFreeTime: number }> & {
  deliveryProducts: DeliveryProduct[];
};

export type DeliveryCheckResult = Loose<{
  /** The free storage is over: `deliveryPrice` in HK$ or `deliveryPoint` in points is due. */
  isCharge: boolean;
  deliveryPrice: number;
  deliveryPoint: number;
  /** What the chosen bottles are worth. */
  finalPrice: number;
}>;

/** A collection of stored wine. */
export type DeliveryParams = Loose<{
  depositId: number;
  deliveryMode: 'SF_EXPRESS' | 'SM_EXPRESS' | 'SELF_GET';
  deliveryProductVos: DeliveryProduct[];
  addressId: number | string;
  depositFee: number;
  depositPoint: number;
  /** These four are for self pick-up. */
  address: string;
  name: string;
  mobilePhone: string;
  reserveTime: string;
}>;

/** The delivery of orders that wait for it. `orderNo` holds their `seriaNumber`s, joined by commas. */
export type ConfirmOrderParams = Loose<{
  orderNo: string;
  deliveryType: string;
  addressId: number | string;
  realName: string;
  mobile: string;
}>;

export type DeliverySubmitType = 'Price' | 'Point' | 'Free' | 'ConfirmOrder';

export interface SelfGetInterval {
  timeStr: string;
  valid: boolean;
}

export interface SelfGetDay {
  dateStr: string;
  valid: boolean;
  intervals?: SelfGetInterval[] | null;
}
