import { SaleType } from '../../constants/hkConstants';
import type { HKPrices } from '../../store/product/types';
import { roundToCents } from '../../utils/roundToCents';

/** A price model, or any record with the same field names. */
export type PriceData = Pick<
  HKPrices,
  'price' | 'plusPrice' | 'plusPriceName' | 'priceName' | 'saleType' | 'activitePrice' | 'nPoint'
> & {
  activityType?: string;
};

const specialPrices: unknown[] = [SaleType.app, SaleType.vip, SaleType.invite, SaleType.plus];

export const isSpecialPrice = ({ saleType }: PriceData) => specialPrices.includes(saleType);

export const positive = (amount?: number | null) => Math.max(0, roundToCents(amount));

/** The main figure of a price line, and the money part of "points and cash". A missing price has none. */
export const priceFigures = (data: PriceData): [first?: string, second?: string] => {
  const price = positive(data.price);
  const points = positive(data.nPoint) ? `${data.nPoint}积分` : '';
  const activitePrice = isSpecialPrice(data) && positive(data.activitePrice);
  if (activitePrice) return [`HK$ ${activitePrice}`];
  if (data.saleType === SaleType.po) return [points || 'HK$ 0'];
  if (data.saleType === SaleType.pap && price) return [points, `${points && ' + '}HK$ ${price}`];
  if (data.saleType === SaleType.pap && points) return [points];
  return (data.price ?? '') === '' ? [] : [`HK$ ${price}`];
};
