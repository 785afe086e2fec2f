import type { ProductPage } from '@/store/api/records';
import { findProducts, listItem, type ProductQuery, pageOf } from '../catalogue';
import { shopApi } from '../routing';

export default [
  shopApi<ProductQuery & { PageIndex: string; PageSize: string }>(
    '/Product/GetIndexProductBySkip',
    ({ body, query: { Sort, Direction }, shop }): ProductPage => {
      const found = findProducts(shop.products, { ...body, Sort, Direction });
      const page = pageOf(found, body.PageIndex, body.PageSize);
      return {
        ProductList: page.map(product => listItem(product, body.SearchValue)),
        TotalCount: found.length,
      };
    },
  ),
];
