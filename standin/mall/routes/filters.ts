import type { MatchCount, ProductCounts } from '@/store/filterData/actions';
import type { FilterDataResult } from '@/store/filterData/records';
import { shopApi } from '../../routing';
import { filterOptions, findProducts, type ProductQuery, subSeriesOf } from '../catalogue';

/** The shops behind the names that filters know them by. "Filter" is the stock shop, with a choice of others. */
const shopTypes: Record<string, number> = { Expect: 3, CBP: 4, Filter: 1 };

const idsOf = (ids: string) => ids.split(',').map(Number);

export default [
  shopApi<{ module: string; topicCategoryId: number; varietyId: number; Capacity?: string }>(
    '/Product/GetSeriesItemByModule',
    ({ body, shop }): FilterDataResult => {
      const query = {
        TopicCategoryIds: body.topicCategoryId,
        VarietyIds: body.varietyId,
        Capacity: body.Capacity,
      };
      const found = findProducts(shop.products, { ...query, Type: shopTypes[body.module] ?? 1 });
      const sections = filterOptions(found);
      const ranks = subSeriesOf(found, body.topicCategoryId);
      return {
        ...sections,
        ...(body.module === 'Filter' && {
          Channel: filterOptions(findProducts(shop.products, query)).Channel,
        }),
        ...(ranks.length > 0 && { SubTopicCategorys: ranks }),
      };
    },
  ),

  shopApi<ProductQuery>(
    '/Product/GetIndexCount',
    ({ body, shop }): MatchCount => ({
      Count: findProducts(shop.products, body).length,
    }),
  ),

  shopApi<{ xtid: string; module: string }>(
    '/Product/GetAllProductCountByCountryIds',
    ({ body, shop }): ProductCounts => ({
      XnumInts: idsOf(body.xtid).map(
        AreaIds => findProducts(shop.products, { AreaIds, Type: shopTypes[body.module] }).length,
      ),
    }),
  ),
  shopApi<{ xtid: string; module: string }>(
    '/Product/GetAllProductCountByTopicIds',
    ({ body, shop }): ProductCounts => ({
      XnumInts: idsOf(body.xtid).map(
        TopicCategoryIds =>
          findProducts(shop.products, { TopicCategoryIds, Type: shopTypes[body.module] }).length,
      ),
    }),
  ),
];
