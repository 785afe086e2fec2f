import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { ProductPage } from '@/store/productList/records';
import { refuse, shopApi } from '../../routing';
import { findProducts, listItem, type ProductQuery, pageOf } from '../catalogue';

/** The airport shop's only store. */
const AIRPORT_STORE = 1;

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

  shopApi<{ storeid: number }>('/Product/GetStoreTopPictures', ({ body, shop }): AdvertItem[] =>
    Number(body.storeid) === AIRPORT_STORE
      ? (shop.content.banners['AIRPORT_SHOP'] ?? [])
      : refuse('门店不存在'),
  ),
];
