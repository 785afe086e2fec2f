import { SaleProductType } from '../constants/SaleProductType';
import type { HKQuantityRules } from '../store/product/types';

/** `inputQuantity` is '' while the field is empty. */
export type QuantitySource = HKQuantityRules & { inputQuantity?: number | '' | null };

export const ValidationResult = {
  SUCCESS: 'SUCCESS',
  /** Between two steps. */
  INVALID: 'INVALID',
  OVER_STOCK: 'OVER_STOCK',
  OVER_QUOTA: 'OVER_QUOTA',
  UNDER_LEAST: 'UNDER_LEAST',
} as const;

export interface QuantityValidation {
  originQuantity: number;
  /** The nearest valid quantity; 0 when not even the minimum can be bought. */
  validatedQuantity: number;
  result: keyof typeof ValidationResult;
}

const rulesOf = (source: QuantitySource) => {
  const stock = source.stock ?? 0;
  const quota = source.quota ?? 0;
  const byCase = source.saleProductType === SaleProductType.FCL;
  const byBox = byCase && source.boxSell;
  const step = (byCase && (byBox ? source.bottleQuantity : source.increment)) || 1;
  const minimum = (byCase && !byBox && source.minPurchaseQuantity) || step;
  const stockCap = byBox ? (source.bottleStock ?? 0) * step : stock;
  const hasQuota = quota > 0 && quota <= stockCap;
  return { byCase, minimum, step, stock, hasQuota, limit: hasQuota ? quota : stockCap };
};

/** The largest `minimum + k × step` within the limit, or 0 when there is none. */
const getMaxPurchaseQuantityCommon = (minimum = 0, step = 1, limit = 0) =>
  limit < minimum ? 0 : step * Math.floor((limit - minimum) / step) + minimum;

const getMinPurchaseQuantity = (source: QuantitySource) => rulesOf(source).minimum;

/** For wine sold by the bottle this is the stock, whatever the quota. */
const getMaxPurchaseQuantity = (source: QuantitySource) => {
  const { byCase, minimum, step, stock, limit } = rulesOf(source);
  return byCase ? getMaxPurchaseQuantityCommon(minimum, step, limit) : stock;
};

export const validateQuantity = (source: QuantitySource): QuantityValidation => {
  const { byCase, minimum, step, stock, hasQuota, limit } = rulesOf(source);
  const wanted = source.inputQuantity || 0;
  const overLimit = hasQuota ? 'OVER_QUOTA' : 'OVER_STOCK';
  if (limit < minimum) return { originQuantity: wanted, validatedQuantity: 0, result: overLimit };
  if (wanted < minimum)
    return { originQuantity: byCase ? wanted : 0, validatedQuantity: minimum, result: 'UNDER_LEAST' };
  const valid = getMaxPurchaseQuantityCommon(minimum, step, Math.min(wanted, limit));
  const isOver = wanted > (hasQuota ? limit : stock);
  const result = isOver ? overLimit : wanted === valid ? 'SUCCESS' : 'INVALID';
  return { originQuantity: wanted, validatedQuantity: valid, result };
};

/** The quantity after "+", or undefined when the stock is used up. */
export const increaseQuantity = (source: QuantitySource) => {
  const maximum = getMaxPurchaseQuantity(source);
  if ((source.inputQuantity || 0) >= maximum) return undefined;
  const valid = validateQuantity(source).validatedQuantity;
  return valid === source.quota ? valid : Math.min(valid + rulesOf(source).step, maximum);
};

export const decreaseQuantity = (source: QuantitySource) => {
  const { minimum, step } = rulesOf(source);
  const valid = validateQuantity(source).validatedQuantity;
  return valid > minimum ? valid - step : valid;
};

/** The quantity for a text that is being typed: not above the maximum, but otherwise unchecked. */
export const typedQuantity = (source: QuantitySource, text: string) => {
  const digits = text.replace(/\D/g, '');
  return digits === '' ? '' : Math.min(Number(digits) || 1, getMaxPurchaseQuantity(source));
};

/** Why a quantity was corrected; nothing for a valid one. */
export const quantityNotice = (source: QuantitySource, { result, validatedQuantity }: QuantityValidation) =>
  ({
    UNDER_LEAST: `当前商品起购${getMinPurchaseQuantity(source)}瓶`,
    OVER_QUOTA: `当前商品限购${validatedQuantity}瓶`,
    OVER_STOCK: '购买数量超出库存',
    INVALID: '购买数量无效',
    SUCCESS: undefined,
  })[result];

const service = {
  validateInputQuantity: (source: QuantitySource, callback?: (validation: QuantityValidation) => void) =>
    callback?.(validateQuantity(source)),
  getMaxPurchaseQuantityCommon,
  getMinPurchaseQuantity,
  getMaxPurchaseQuantity,
};

export const QuantityInputService = { getInstance: () => service };
