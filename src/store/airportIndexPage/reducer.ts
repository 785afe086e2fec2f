import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { noShopProducts, shopListReducer } from '@/store/kit/shopList';
import { sliceReducer } from '@/store/kit/slice';
import type { airportIndexPageActions } from './actions';

const initialState = { ...noShopProducts, adverts: [] as AdvertItem[] };
const productList = shopListReducer('airportIndexPage_ProductList', initialState);

export const airportIndexPageProductListStore = sliceReducer(
  initialState,
  (slice, action: ReturnType<typeof airportIndexPageActions.getAirportAdverts_requestSuccess>) =>
    action.type === 'airportIndexPage_getAirportAdverts_REQUEST_DONE'
      ? { ...slice, adverts: action.responseData }
      : productList(slice, action),
);
