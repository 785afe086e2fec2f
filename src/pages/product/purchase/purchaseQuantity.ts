import type { ProductDetailModel } from '@/store/productDetail/records';
import { isFutures, isSingleWine, numberOf } from '../productModel';

const OUT_OF_STOCK = '库存不足';
const MAX_SHOWN_STOCK = 60;

export const packSize = ({ SpecPrice }: ProductDetailModel, packIndex: number) =>
  numberOf(SpecPrice?.[packIndex]?.Specification) || 1;

export const stockInPacks = (product: ProductDetailModel, packIndex: number) =>
  Math.floor(numberOf(product.StockQuantity) / packSize(product, packIndex));

export const stockText = (product: ProductDetailModel, packIndex: number) => {
  const stock = stockInPacks(product, packIndex);
  const amount = product.StockQuantityDesc ?? (stock > MAX_SHOWN_STOCK ? `${MAX_SHOWN_STOCK}+` : stock);
  const unit = isSingleWine(product) && !product.SpecPrice?.length ? ' 瓶' : '';
  return `${isFutures(product) ? '可售' : '库存'} ${amount}${unit}`;
};

/** An invite code has its own limit. */
const orderLimit = ({ LimitQuantity, BuyCodeLimitQuantity }: ProductDetailModel, hasCode: boolean) =>
  Math.max(0, numberOf(hasCode ? BuyCodeLimitQuantity : LimitQuantity)) || Number.POSITIVE_INFINITY;

/** The order limit's error for this many packs, if any. */
export const limitRefusal = (product: ProductDetailModel, quantity: number, hasCode: boolean) => {
  const limit = orderLimit(product, hasCode);
  if (quantity <= limit) return undefined;
  return (hasCode ? product.BuyCodeLimitQuantityDes : product.LimitQuantityDes) ?? `该次限购数量${limit}`;
};

/** Why "+" can't go up to this many packs: the lower of stock and limit. */
export const stepRefusal = (
  product: ProductDetailModel,
  packIndex: number,
  quantity: number,
  hasCode: boolean,
) => {
  const stock = stockInPacks(product, packIndex);
  return quantity > stock && stock <= orderLimit(product, hasCode)
    ? OUT_OF_STOCK
    : limitRefusal(product, quantity, hasCode);
};

/** Why this many packs can't be confirmed. With a code the limit waits until the server has checked it. */
export const confirmRefusal = (
  product: ProductDetailModel,
  packIndex: number,
  quantity: number,
  hasCode: boolean,
) => {
  if (quantity < 1) return '购买数量必须大于0';
  if (!hasCode) return stepRefusal(product, packIndex, quantity, false);
  return quantity > stockInPacks(product, packIndex) ? OUT_OF_STOCK : undefined;
};
