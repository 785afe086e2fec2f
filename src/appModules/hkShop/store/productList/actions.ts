import type { HKApiResponse } from '@/store/api/records';
import { pushListTypes, seriesProductsTypes, topicListIconTypes, topicProductsTypes } from '../actionTypes';
import { creatorOf, pairStartOf, startOf } from '../kit/creators';
import type { HKProductListParams, HKProductPage, HKPushListParams } from './types';

export const requstTopicProductsListDataActionStartCreate = pairStartOf<
  HKProductListParams,
  HKApiResponse<HKProductPage>
>(topicProductsTypes);
export const requstTopicProductsListDataActionResetCreate = creatorOf(topicProductsTypes.reset);

/** The same list for a page that keeps its own rows: no reducer handles it. */
export const requstSeriesProductsActionStartCreate = pairStartOf<
  HKProductListParams,
  HKApiResponse<HKProductPage>
>(seriesProductsTypes);

/** Takes the sale channel. */
export const topicListTopicIconDataActionStartCreate = startOf<string>(topicListIconTypes);

export const requstPushListPageDataActionStartCreate = startOf<HKPushListParams>(pushListTypes);
export const requstPushListPageDataActionResetCreate = creatorOf(pushListTypes.reset);
