import type { Id } from '@/store/api/params';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { shopListActions } from '@/store/kit/shopList';

export const airportIndexPageActions = {
  ...shopListActions('airportIndexPage_ProductList'),
  getAirportAdverts_requestStart: (params: { storeId: Id }) =>
    ({ type: 'airportIndexPage_getAirportAdverts_REQUEST_START', params }) as const,
  getAirportAdverts_requestSuccess: (responseData: AdvertItem[]) =>
    ({ type: 'airportIndexPage_getAirportAdverts_REQUEST_DONE', responseData }) as const,
};
