import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { promisedRequest } from '@/store/apiRequest/promisedRequest';
import { fastDeliveryActions } from '@/store/fastDelivery/actions';
import type { DeliveryPosition } from '@/store/fastDelivery/records';

const request = promisedRequest(fastDeliveryActions.GetData_RequestStart);
const { GetFastDeliveryShopList, GetFastDeliveryShopProducts } = mainlandShopApi.FastDeliveryController;

export const fetchAddresses = async (AddressType: string) =>
  (await request(mainlandShopApi.getMyAddressList, { AddressType })).List ?? [];

export const fetchShops = ({ latitude, longitude }: DeliveryPosition, pageIndex: number) =>
  request(GetFastDeliveryShopList, { lat: latitude, lng: longitude, pageIndex, pageSize: 20 });

export const fetchProducts = (saleChannelId: number, pageIndex: number) =>
  request(GetFastDeliveryShopProducts, { saleChannelId, pageIndex, pageSize: 10 });
