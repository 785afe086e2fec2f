import type { ProductItemModel } from '@/store/productList/records';
import { shopApi } from '../../routing';
import { findProducts, listItem, pageOf } from '../catalogue';

const WHITE = 4;

interface TopicListBody {
  t: number | string;
  sort: string;
  direction: string;
  pageIndex: number;
  PriceIds?: number;
  ScoreId?: number;
  TopicCategoryIds?: number;
  showWhiteWine?: boolean;
  q?: string;
}

export default [
  shopApi<TopicListBody>(
    '/Product/IndexProductList',
    ({ body, shop }): { Productlist: ProductItemModel[]; TotalCount: number } => {
      const { t, sort, direction, pageIndex, showWhiteWine, q, ...ids } = body;
      const found = findProducts(shop.products, {
        ...ids,
        Type: Number(t),
        VarietyIds: showWhiteWine ? WHITE : 0,
        SearchValue: q,
        Sort: sort,
        Direction: direction,
      });
      return {
        Productlist: pageOf(found, pageIndex).map(product => listItem(product, q)),
        TotalCount: found.length,
      };
    },
  ),
];
