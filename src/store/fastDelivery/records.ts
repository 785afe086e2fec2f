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

export type SaleChannel = Omit<FastDeliveryShopModel, 'Products'>;

/** A point to deliver to. Only its address and coordinates are filled in. */
export interface DeliveryPosition {
  address: string;
  latitude: number;
  longitude: number;
  province: string;
  city: string;
  district: string;
  streetName: string;
  streetNumber: string;
}

export interface CartSelectModel {
  ProductId: number | string;
  Quantity: number;
  CartType: number;
}

export interface FastDeliveryPrice {
  DiscountModel: { OriginTotalPrice: number; DeliveryFee: number };
}
