import type { ProductItemModel } from '@/store/productList/records';

/** A shop that delivers to the member's neighbourhood. */
export interface FastDeliveryShopModel {
  SaleChannelId: number;
  Name: string;
  Address: string;
  /** As it is shown. */
  Distance: string;
  DeliveryTime?: string;
  DeliveryName?: string;
  OnSale: boolean;
  Products: ProductItemModel[];
}

export interface CartSelectModel {
  ProductId: number | string;
  Quantity: number;
  CartType: number;
}

export interface FastDeliveryPrice {
  DiscountModel: { OriginTotalPrice: number; DeliveryFee: number };
}
