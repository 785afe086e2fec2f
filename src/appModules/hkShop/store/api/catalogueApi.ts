import type { HKActivity, HKActivityListParams } from '../activity/types';
import type { FilterConditions, HKConditionParams, HKSearchTip, HKSearchTipParams } from '../filter/types';
import type { HKHomeAdvert, HKPushBlock, HKTopicCategory } from '../home/types';
import type {
  ChannelParams,
  HKCriticReview,
  HKDeliveryRules,
  HKSaleProduct,
  HKSaleProductLookup,
} from '../product/types';
import type {
  HKProductListParams,
  HKProductPage,
  HKPushListParams,
  HKSpellListParams,
} from '../productList/types';
import { get, json, pick, post, url } from './hkClients';

/** Misspelt on the server. */
const MOBILE = '/SaleProductMoblie';

const conditionsOf = (params: HKConditionParams) => ({
  productCapacity: params.productCapacity,
  saleProductType: params.saleProductType || null,
  rating: params.rating ?? null,
  country: params.country || null,
  grape: params.grape || null,
  topicCategory: params.topicCategory || null,
  priceCategory: params.priceCategory || null,
  productCategory: params.productCategory || null,
});

export const catalogueApi = {
  requstHomeAdData: () => json.get<HKHomeAdvert[]>('/IndexPage/getAllIndexPage'),
  requstTopicIconData: (saleProductType: string) =>
    get<HKTopicCategory[]>(`${MOBILE}/getTopicListBySaleProductType`, { saleProductType }),
  requstHomeTopicIconData: (saleProductType: string) =>
    get<HKTopicCategory[]>(`${MOBILE}/getIndexTopicByType`, { saleProductType }),
  getHomePushWineList: (params: HKPushListParams) =>
    get<HKSaleProduct[]>('/PushProduct/getSaleProductsByPushType', pick(params, 'pushType', 'page', 'size')),
  requstHomePushWineList: () =>
    get<{ resultdata?: HKPushBlock[] }>(`${MOBILE}/getIndexSaleProductList`, { page: 1, size: 4 }),
  getMainPageTopic: (page: number) => get<HKPushBlock>(`${MOBILE}/SaleProductListByTopic`, { page }),

  getFilterData: (saleProductType: string) =>
    get<FilterConditions>(`${MOBILE}/getConditions`, { saleProductType }),
  getSaleProductListByCondition: (params: HKProductListParams) =>
    post<HKProductPage>(`${MOBILE}/getSaleProductListByCondition`, {
      ...conditionsOf(params),
      name: params.name ?? null,
      brand: params.brand || null,
      pageIndex: params.pageIndex || null,
      pageSize: params.pageSize || null,
      sortCondition: params.sortCondition ?? null,
      sortWay: params.sortWay ?? null,
      year: params.year ?? null,
    }),
  getSaleProductCountByCondition: (params: HKConditionParams) =>
    post<number>(`${MOBILE}/getSaleProductCountByCondition`, conditionsOf(params)),
  requstSearchTipName: ({ searchName, type }: HKSearchTipParams) =>
    get<HKSearchTip[]>(`${MOBILE}/searchPageByName`, {
      searchName,
      type: type?.join(',') || null,
      start: 1,
      end: 20,
    }),
  getSpellSaleProducts: (params: HKSpellListParams) =>
    post<HKProductPage>(
      `${MOBILE}/getSpellSaleProducts`,
      pick(params, 'pageIndex', 'pageSize', 'sortCondition', 'sortWay', 'topicCategory', 'spell'),
    ),

  getActiviteTitlePicByCode: (code: string) => get<HKActivity>('/Activite/getActivitePlanByCode', { code }),
  getSaleProductByCodeNew: (params: HKActivityListParams) =>
    post<{ rows?: HKSaleProduct[] }>('/Activite/getSaleProductByCodeNew', params),

  requstProducetInfo: (id: number | string) =>
    post<HKSaleProduct>(url`/saleproduct/getSaleProductById/${id}`),
  requstFutureRatingAgency: (id: number | string) =>
    json.post<HKCriticReview[]>(url`/futureproduct/futureRatingAgency/${id}`),
  getSaleProduct: ({ productId, saleProductType }: { productId: number; saleProductType: string }) =>
    json.post<HKSaleProductLookup>(url`/saleproduct/getSaleProductBy/${productId}/${saleProductType}`),
  getSaleProductDelivery: ({ saleProductType, id }: ChannelParams) =>
    get<string[]>(`${MOBILE}/getSaleProductDelivery`, { plat: 'app', saleProductType, id }),
  getBuyRules: ({ saleProductType, id }: ChannelParams) =>
    get<string[]>(`${MOBILE}/getBuyRules`, { saleProductType, id }),
  getDeliveryRules: () => get<HKDeliveryRules>(`${MOBILE}/getDeliveryRule`),
};
