import { ProductTypes } from '@/constants/enums';
import type { ProductInfoParams } from '@/navigation/rootParams';
import type { CommonPopupDetails, ProductDetailModel } from '@/store/productDetail/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

/**
 * A copy of a response without its empty values ("", "null", null …), at any depth. Everything the page shows
 * passes through here, so its parts only have to test whether a field is there.
 */
export const withoutEmpty = <T>(value: T): T => {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.filter(entry => !ExtraUtil.isNullStr(entry)).map(withoutEmpty) as T;
  const fields = Object.entries(value).filter(([, field]) => !ExtraUtil.isNullStr(field));
  return Object.fromEntries(fields.map(([name, field]) => [name, withoutEmpty(field)])) as T;
};

/** Amounts may arrive as text; a missing one is 0. */
export const numberOf = (value?: number | string | null) => Number(value) || 0;

/** What the route already knows, shown while the product loads. */
export const initialProduct = (params: ProductInfoParams): ProductDetailModel =>
  withoutEmpty({
    Id: 0,
    Type: Number.parseInt(String(params.productType), 10) || ProductTypes.ALL,
    Name: String(params.productName ?? ''),
    NameEn: String(params.productNameEn ?? ''),
    IsCombination: !!params.isCombination,
    IsWine: !!params.isWine,
  });

const pointsExplanation: CommonPopupDetails = {
  title: '积分',
  textLinkItems: [
    {
      content:
        '<b>如何获得</b><br>在澄醴阁商城购物即可获赠积分；通过伙伴积分计划，在一千多家网上商城购物也可累积。',
    },
    {
      content:
        '<b>如何使用</b><br>积分可在合作保险网站兑换健康保障，在澄醴阁商城兑换珍稀美酒与酒具，也可在伙伴积分计划兑换商品。',
    },
  ],
};

export const loadedProduct = (response: ProductDetailModel): ProductDetailModel => {
  const product = withoutEmpty(response);
  return {
    partnerJFPopupDetails: pointsExplanation,
    ...product,
    PTempls: [...(product.PTempls ?? []), ...(product.EndTempls ?? [])],
  };
};

/** The product with the prices of one pack. Only the first pack has a Plus price. */
export const withPack = (product: ProductDetailModel, index: number): ProductDetailModel => {
  const pack = product.SpecPrice?.[index];
  if (!pack) return product;
  const { Price, IntegrationValue, GetQuanValue, MemberGetQuanValue } = pack;
  const isPlusProduct = index === 0 && product.isPlusProduct;
  return { ...product, Price, IntegrationValue, GetQuanValue, MemberGetQuanValue, isPlusProduct };
};

/** An order with an invite code is always by the bottle: its address has no field for a pack. */
export const canOrderPacks = (product: ProductDetailModel, CDKey: string) =>
  isPointsItem(product) || !(CDKey || product.IsOnlyTwiceCDkeyBuy);

export const isSingleWine = ({ IsWine, IsCombination }: ProductDetailModel) => !!IsWine && !IsCombination;
export const isFutures = ({ Type }: ProductDetailModel) => Type === ProductTypes.FUTURE;
export const isCrossBorder = ({ Type }: ProductDetailModel) => Type === ProductTypes.CROSS_BORDER;
export const isPointsItem = ({ ProductType }: ProductDetailModel) => ProductType === 2;

/** Changes fields of the page's product until the next reload. */
export type UpdateProduct = (change: (product: ProductDetailModel) => Partial<ProductDetailModel>) => void;
