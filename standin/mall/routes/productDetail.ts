import type { CombinationProducts, GradesAndAwards } from '@/store/productDetail/records';
import { bottlePicture, iconPicture } from '../../pictures/addresses';
import { memberApi, type RouteRequest, refuse, shopApi } from '../../routing';
import type { Product, Shop } from '../../shop';
import { competition, listItem, medalOf, scoresOf } from '../catalogue';
import { productRecord, promotionsOf } from '../productRecord';
import { countries, guides, named, regions } from '../seed/geography';

type ProductId = number | string;

const productOf = (shop: Shop, id: ProductId) => shop.product(id) ?? refuse('商品不存在');

const model = ({ shop, member }: RouteRequest<unknown>, product: Product) => ({
  Model: productRecord(shop, product, member),
});

/** Bottles that the bonded warehouse can ship at once. */
const bondedStock = ({ stock }: Product) => Math.floor(stock / 2);

const gradesAndAwards = (shop: Shop, { wine }: Product): GradesAndAwards => {
  const vintages = shop.products
    .filter(product => wine && product.wine?.guid === wine.guid && product.type !== 3)
    .sort((a, b) => b.year - a.year)
    .filter(({ year }, index, all) => year !== all[index - 1]?.year);
  return {
    TastingNoteModels: vintages.map(vintage => ({
      key: String(vintage.year),
      data: scoresOf(vintage).map(({ ScoreString }, index) => ({
        LogoSrc: iconPicture('book-open-variant', '#8f713c'),
        ChineseName: guides[index]!.Name,
        Score: ScoreString,
      })),
    })),
    AwardModels: vintages.flatMap(vintage => {
      const AwardGrade = medalOf(vintage);
      return AwardGrade
        ? [{ key: String(vintage.year), data: [{ Chinesename: competition, AwardGrade }] }]
        : [];
    }),
  };
};

const combination = (shop: Shop, { bundle }: Product): CombinationProducts => {
  const parts = (bundle ?? refuse('不是套装商品')).map(({ productId, count }) => ({
    count,
    product: productOf(shop, productId),
  }));
  return {
    SumCount: parts.reduce((sum, { count }) => sum + count, 0),
    CombinationRelatedProductModelList: parts.map(({ count, product }) => ({
      ProductId: product.id,
      Type: product.type,
      Product2Name: product.name,
      Product2NameEn: product.nameEn,
      ProductPictureUrl: bottlePicture(product.id),
      pictureUrls: listItem(product).pictureUrls,
      Score: scoresOf(product),
      Country: product.wine && named(countries, named(regions, product.wine.regionId).countryId).Name,
      Count: count,
      SalePrice: product.price,
      IntegrationValue: product.points ?? 0,
    })),
  };
};

export default [
  shopApi<{ id: ProductId }>('/Product/GetProductInfo', request =>
    model(request, productOf(request.shop, request.body.id)),
  ),
  shopApi<{ id: ProductId }>('/Product/GetProductInfoByProductId', request =>
    model(request, productOf(request.shop, request.body.id)),
  ),
  shopApi<{ wineGuid: string; year: ProductId }>('/Product/GetProductInfoByWineIdAndYear', request => {
    const { wineGuid, year } = request.body;
    const bottled = request.shop.products.find(
      product =>
        product.published &&
        product.wine?.guid.toLowerCase() === wineGuid.toLowerCase() &&
        product.year === Number(year),
    );
    return model(request, bottled ?? refuse('商城暂无此酒款'));
  }),

  shopApi<{ productId: ProductId }>('/Product/GetProductPromotions', ({ body, shop, member }) =>
    promotionsOf(shop, productOf(shop, body.productId), member),
  ),
  shopApi<{ productId: ProductId }>(
    '/Product/GetAllGradeAndAward',
    ({ body, shop }): { VintageModel: GradesAndAwards } => ({
      VintageModel: gradesAndAwards(shop, productOf(shop, body.productId)),
    }),
  ),
  shopApi<{ combinationProductId: ProductId }>(
    '/Product/GetCombinationRelatedProductModelList',
    ({ body, shop }) => combination(shop, productOf(shop, body.combinationProductId)),
  ),

  memberApi<{ id: ProductId; action: boolean }>('/Product/StoreProduct', ({ body, member, shop }) => {
    const { id } = productOf(shop, body.id);
    const others = member.favourites.filter(favourite => favourite !== id);
    member.favourites = body.action ? [id, ...others] : others;
    return body.action ? 1 : 2;
  }),
  memberApi<{ ProductId: ProductId }>('/Account/RecordFootprint', ({ body, member, shop }) => {
    const { id } = productOf(shop, body.ProductId);
    member.footprints = [id, ...member.footprints.filter(seen => seen !== id)];
  }),

  shopApi<{ pid: ProductId; buycode: string }>('/Product/CheckVerCode', ({ body, shop }) => {
    if (productOf(shop, body.pid).inviteCode?.code !== body.buycode) refuse('邀请码无效');
  }),
  shopApi<{ pid: ProductId; twiceBuyCode: string }>(
    '/Product/CheckTwiceBuyCode',
    ({ body, shop }): { quantity: number } => {
      const { twiceBuyCode } = productOf(shop, body.pid);
      return twiceBuyCode?.code === body.twiceBuyCode
        ? { quantity: twiceBuyCode.bottles }
        : refuse('邀请码无效或不适用于本期酒');
    },
  ),
  shopApi<{ id: ProductId; quantity: ProductId }>('/Product/CheckProductStoreHouse', ({ body, shop }) => {
    const product = productOf(shop, body.id);
    if (product.type === 4 && Number(body.quantity) > bondedStock(product))
      refuse(`保税仓现有${bondedStock(product)}瓶，其余约7日后补发，是否继续？`);
  }),
];
