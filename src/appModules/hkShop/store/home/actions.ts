import type { HKApiResponse } from '@/store/api/records';
import {
  boxProductsTypes,
  boxTopicIconTypes,
  futureProductsTypes,
  futureTopicIconTypes,
  homeAdDataActionTypes,
  homePushWineListTypes,
  homeRecommendTypes,
  homeTopicIconTypes,
  homeTopicProductsTypes,
} from '../actionTypes';
import { creatorOf, pairStartOf, startOf } from '../kit/creators';
import type { HKProductListParams, HKProductPage, HKPushListParams } from '../productList/types';

export const homeAdDataActionStartCreate = startOf(homeAdDataActionTypes);
export const homeTopicIconDataActionStartCreate = startOf(homeTopicIconTypes);
export const homePushWineListDataActionStartCreate = startOf(homePushWineListTypes);
export const futureTopicIconDataActionStartCreate = startOf(futureTopicIconTypes);
export const boxTopicIconDataActionStartCreate = startOf(boxTopicIconTypes);

/** Takes the page number. */
export const homeTopicProductsDataActionStartCreate = startOf<number>(homeTopicProductsTypes);
export const homeTopicProductsDataActionResetCreate = creatorOf(homeTopicProductsTypes.reset);

export const homeRecommendProductsDataActionStartCreate = startOf<HKPushListParams>(homeRecommendTypes);
export const homeRecommendProductsDataActionResetCreate = creatorOf(homeRecommendTypes.reset);

export const requstFutureHomeProductsListDataActionStartCreate =
  startOf<HKProductListParams>(futureProductsTypes);
export const requstFutureHomeProductsListDataActionResetCreate = creatorOf(futureProductsTypes.reset);

export const requstBoxHomeProductsListDataActionStartCreate = pairStartOf<
  HKProductListParams,
  HKApiResponse<HKProductPage>
>(boxProductsTypes);
