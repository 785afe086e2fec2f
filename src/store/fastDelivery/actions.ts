import type { AddressModel } from '@/store/address/records';
import { apiRequest } from '@/store/apiRequest/actions';
import { type ActionsOf, suffixedActions } from '@/store/kit/actions';

/** The local cart of one nearby shop. */
export interface ShopCart {
  /** The shop's id. */
  saleChannelId: number | string;
  productList: { id: number | string; buyQuantity: number }[];
}

const kept = {
  SaveShopCartData: (shopCart: ShopCart) =>
    ({ type: 'SaveShopCartData_RequestStart_FastDelivery', shopCart }) as const,
  SetMyFastDeliveryAddressList: (addressList: AddressModel[]) =>
    ({ type: 'SetMyFastDeliveryAddressList_FastDelivery', addressList }) as const,
};

export const fastDeliveryActions = {
  ...suffixedActions<unknown, unknown>()('GetData', 'FastDelivery'),
  GetData_RequestStart: apiRequest('GetData_RequestStart_FastDelivery'),
  ...kept,
};

export type FastDeliveryAction = ActionsOf<typeof kept>;
