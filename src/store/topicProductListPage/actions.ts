import type { Id } from '@/store/api/params';
import { requestActions } from '@/store/kit/actions';
import type { ProductPage } from '@/store/productList/records';

export interface TopicProductsParams {
  productType: Id;
  sort: string;
  direction: string;
  pageIndex: number;
  priceId?: Id;
  scoreId?: Id;
  topicCategoryId?: Id;
  showWhiteWine?: boolean;
  keyword?: string;
}

/** A page with the index that was requested. */
type ArrivedProductPage = ProductPage & { PageIndex: number };

export const topicProductListPageActions = requestActions<
  TopicProductsParams,
  ArrivedProductPage | undefined
>()('productList', 'topic_ProductList');
