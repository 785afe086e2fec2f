import { baseUrls } from '@/config/settings';
import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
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
import type { OlderPhases, Phase } from '../kit/phases';
import { filled, objectOf } from '../kit/replies';
import {
  appended,
  dataSlice,
  ended,
  firstPage,
  inState,
  loaded,
  notLoaded,
  pagedSlice,
  progressOf,
  reducerOf,
} from '../kit/slices';
import type { HKSaleProduct } from '../product/types';
import type { HKProductPage } from '../productList/types';
import type { HKHomeAdvert, HKPushBlock, HKTopicCategory } from './types';

const { NetworkError, NoData } = LoadDataStateCode;

export const homeAdDataStore = dataSlice(homeAdDataActionTypes, [] as HKHomeAdvert[], filled<HKHomeAdvert>);

/** Only `object` decides, whatever the code. An empty list keeps the icons of the last run. */
export const topicsSlice = (types: OlderPhases) =>
  dataSlice(types, [] as HKTopicCategory[], (body: HKApiResponse<HKTopicCategory[]>) => filled(body.object));

export const homeTopicIconDataStore = topicsSlice(homeTopicIconTypes);
export const futureTopicIconDataStore = topicsSlice(futureTopicIconTypes);
export const boxTopicIconDataStore = topicsSlice(boxTopicIconTypes);

export const homePushWineListDataStore = reducerOf(
  { ...notLoaded<HKPushBlock[]>([]), version: 3 },
  {
    ...progressOf(homePushWineListTypes),
    [homePushWineListTypes.success]: (_, { res }: Phase<HKApiResponse<{ resultdata?: HKPushBlock[] }>>) => {
      const page = objectOf(res);
      const blocks = filled(page?.resultdata);
      return blocks ? { ...loaded(blocks), version: 1 } : inState(page ? NoData : NetworkError);
    },
  },
);

/** One topic for each page; a topic without products is skipped and doesn't end the list. */
export const homeTopicProductsDataStore = pagedSlice(
  homeTopicProductsTypes,
  { ...notLoaded<HKPushBlock[]>([]), page: 1, buyRulePic: `${baseUrls.hkSite}/images/saleProcess.jpg` },
  (slice, body: HKApiResponse<HKPushBlock>) => {
    const block = objectOf(body);
    return block ? appended(slice, filled(block.saleProductMobileList) ? [block] : []) : ended(slice);
  },
);

export const homeRecommendProductsDataStore = pagedSlice(
  homeRecommendTypes,
  firstPage<HKSaleProduct>(),
  (slice, body: HKApiResponse<HKSaleProduct[]>) => {
    const products = filled(objectOf(body));
    return products ? appended(slice, products) : inState(objectOf(body) ? NoData : NetworkError);
  },
);

export const futureHomeProductsListDataStore = pagedSlice(
  futureProductsTypes,
  { ...firstPage<HKSaleProduct>(), FuturePageTopPic: `${baseUrls.hkSite}/images/qjindex.jpg` },
  (slice, body: HKApiResponse<HKProductPage>) => {
    const page = objectOf(body);
    if (!page) return ended(slice);
    const products = filled(page.saleProductList);
    return products ? appended(slice, products) : { ...inState(NoData), page: slice.page + 1 };
  },
);

export const boxHomeProductsListDataStore = pagedSlice(
  boxProductsTypes,
  firstPage<HKSaleProduct>(),
  (slice, body: HKApiResponse<HKProductPage>) => {
    const products = filled(objectOf(body)?.saleProductList);
    return products ? appended(slice, products) : ended(slice);
  },
);
