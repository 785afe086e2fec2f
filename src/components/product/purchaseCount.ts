import type { ProductItemModel } from '@/store/productList/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

type Stocked = Pick<
  ProductItemModel,
  'StockQuantity' | 'LimitBuyCount' | 'LimitBuyCountDes' | 'inputNumValue' | 'inputIsEmpty'
>;

/** The quantity after a step, with a notice when it differs from the requested one. */
export interface PurchaseCount {
  count: number;
  notice?: string;
}

const OUT_OF_STOCK = '库存不足';

export const oneMore = (product: Stocked): PurchaseCount => {
  const { count, stock, limit, limitNotice } = read(product);
  if (count >= stock) return { count, notice: OUT_OF_STOCK };
  if (count >= limit) return { count, notice: limitNotice };
  return { count: count + 1 };
};

export const oneLess = (product: Stocked): PurchaseCount => ({ count: Math.max(read(product).count - 1, 0) });

/** The number in a typed text; undefined when there is none. */
export const typedCount = (text: string): number | undefined => {
  const count = Number.parseInt(text.replace(/\D/g, ''), 10);
  return Number.isNaN(count) ? undefined : count;
};

/** Typed values aren't clamped until the field loses focus, or the cart is bought. */
export const withinBounds = (product: Stocked): PurchaseCount => {
  const { count, stock, limit, limitNotice } = read(product);
  if (count <= Math.min(stock, limit)) return { count };
  return limit < stock ? { count: limit, notice: limitNotice } : { count: stock, notice: OUT_OF_STOCK };
};

const read = (product: Stocked) => ({
  count: (!product.inputIsEmpty && product.inputNumValue) || 0,
  stock: product.StockQuantity || 0,
  limit: Number(product.LimitBuyCount) > 0 ? Number(product.LimitBuyCount) : Number.POSITIVE_INFINITY,
  limitNotice: ExtraUtil.isNullStr(product.LimitBuyCountDes)
    ? `该次限购数量${product.LimitBuyCount}`
    : product.LimitBuyCountDes,
});
