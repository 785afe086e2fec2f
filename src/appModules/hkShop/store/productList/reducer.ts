import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { pushListTypes, topicListIconTypes, topicProductsTypes } from '../actionTypes';
import { topicsSlice } from '../home/reducer';
import type { Phase } from '../kit/phases';
import { filled, objectOf } from '../kit/replies';
import { appended, ended, firstPage, inState, pagedSlice } from '../kit/slices';
import type { HKSaleProduct } from '../product/types';
import type { HKProductPage } from './types';

const { NetworkError, NoData } = LoadDataStateCode;

export const topicProductsListDataStore = pagedSlice(
  topicProductsTypes,
  firstPage<HKSaleProduct>(),
  (slice, { object }: HKApiResponse<HKProductPage>) => {
    const products = filled(object?.saleProductList);
    return products ? appended(slice, products) : ended(slice);
  },
  {
    // The server may also end a list with a refusal that carries an empty page.
    [topicProductsTypes.error]: (_, { res }: Phase<HKApiResponse<HKProductPage> | undefined>) =>
      inState(res?.object?.saleProductList?.length === 0 ? NoData : NetworkError),
  },
);

export const topicListTopicIconDataStore = topicsSlice(topicListIconTypes);

export const pushListPageDataStore = pagedSlice(
  pushListTypes,
  firstPage<HKSaleProduct>(),
  (slice, body: HKApiResponse<HKSaleProduct[]>) => {
    const products = objectOf(body);
    if (!products) return inState(NetworkError);
    return filled(products) ? appended(slice, products) : ended(slice);
  },
);
