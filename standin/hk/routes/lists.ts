import type { HKActivity, HKActivityListParams } from '@/appModules/hkShop/store/activity/types';
import type { HKSearchTip } from '@/appModules/hkShop/store/filter/types';
import type { HKSaleProduct } from '@/appModules/hkShop/store/product/types';
import type {
  HKProductListParams,
  HKProductPage,
  HKSpellListParams,
} from '@/appModules/hkShop/store/productList/types';
import { bannerPicture } from '../../pictures/addresses';
import { refuse } from '../../routing';
import { channelNames, conditionsOf, onShelf, search } from '../catalogue';
import { listRecordOf } from '../productRecord';
import { hkApi } from '../routing';
import type { HkProduct } from '../types';
import { pageOf } from '../units';

const productPage = (products: HkProduct[], query: HKProductListParams): HKProductPage => ({
  saleProductList: pageOf(search(products, query), Number(query.pageIndex) - 1, query.pageSize).map(
    listRecordOf,
  ),
});

const activities: Record<string, { name: string; text: string; regionId: number }> = {
  bordeaux: { name: '波尔多名庄节', text: '两岸佳酿，一次备齐', regionId: 101 },
};
const activityOf = (code = '') => activities[code] ?? refuse('活动不存在或已结束');

export default [
  hkApi('GET', '/SaleProductMoblie/getConditions', ({ hk, query }) =>
    conditionsOf(onShelf(hk, query.saleProductType)),
  ),
  hkApi<HKProductListParams>('POST', '/SaleProductMoblie/getSaleProductListByCondition', ({ hk, body }) =>
    productPage(onShelf(hk), body),
  ),
  hkApi<HKProductListParams>(
    'POST',
    '/SaleProductMoblie/getSaleProductCountByCondition',
    ({ hk, body }) => search(onShelf(hk), body).length,
  ),
  hkApi<HKSpellListParams>('POST', '/SaleProductMoblie/getSpellSaleProducts', ({ hk, body }) =>
    productPage(
      onShelf(hk).filter(({ spellSale, spelling }) => spellSale && (spelling || !body.spell)),
      body,
    ),
  ),
  hkApi('GET', '/SaleProductMoblie/searchPageByName', ({ hk, query }): HKSearchTip[] =>
    search(onShelf(hk), { name: query.searchName, saleProductType: query.type?.split(',') })
      .slice(0, Number(query.end))
      .map(({ id, productName, productNameEn, saleProductType }) => ({
        id,
        name: productName,
        nameEn: productNameEn,
        saleProductType,
        typeName: channelNames[saleProductType],
      })),
  ),

  hkApi('GET', '/Activite/getActivitePlanByCode', ({ query }): HKActivity => {
    const { name, text } = activityOf(query.code);
    return {
      name,
      appPic: bannerPicture(750, 360, { title: name, text, theme: 'gold', bottles: [2002, 2011] }),
    };
  }),
  hkApi<HKActivityListParams>(
    'POST',
    '/Activite/getSaleProductByCodeNew',
    ({ hk, body }): { rows: HKSaleProduct[]; count: number } => {
      const { regionId } = activityOf(body.code);
      const products = onShelf(hk, 'SPOT').filter(({ source }) => source.wine?.regionId === regionId);
      const found = search(products, { ...body, topicCategory: [body.topicCategory ?? ''] });
      return { rows: pageOf(found, body.page, body.size).map(listRecordOf), count: found.length };
    },
  ),
];
