import { ProductTypes } from '@/constants/enums';
import type { RootParams } from '@/navigation/rootParams';
import {
  CHINESE_WINES_SERIES,
  initialRetrievalState,
  type RetrievalState,
  storeOf,
} from '@/pages/Retrieval/retrievalModel';

const shopNames: Record<number, string | undefined> = {
  [ProductTypes.CROSS_BORDER]: '跨境商城-',
  [ProductTypes.FUTURE]: '波尔多期酒-',
  [ProductTypes.OFFLINE]: '云港机场店-',
};

export const productTypeText = (productType: number) => shopNames[productType] ?? '';

/** The filter centre's shops win over the page's own, so that its count and the list agree. No shop means all. */
export const firstSearchState = (params: RootParams['Search']): RetrievalState => {
  const given = initialRetrievalState(params.newRetrievalInitStateParams);
  const isShopChosen = Array.isArray(params.newRetrievalInitStateParams?.Type) || Array.isArray(given.Type);
  const InitType = Number(params.productType) || ProductTypes.ALL;
  return {
    ...given,
    InitType,
    Type: isShopChosen ? given.Type : InitType,
    StoreId: storeOf(InitType, params.StoreId),
  };
};

/** The series that the search is limited to, or null. */
export const boundSeries = ({ TopicCategoryIds }: RetrievalState) =>
  [TopicCategoryIds].flat().some(id => id > 0) ? TopicCategoryIds : null;

export const placeholderOf = (productType: number, state: RetrievalState) =>
  `${Number(state.TopicCategoryIds) === CHINESE_WINES_SERIES ? '中国' : productTypeText(productType)}葡萄酒搜索`;
