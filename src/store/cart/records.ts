export interface CartCount {
  ProductCount: number;
}

export interface GiftCoupon {
  Title: string;
  Content: string;
  /** How many more the member may claim. */
  RemainNum: number;
}
