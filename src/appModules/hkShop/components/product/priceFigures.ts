import { SaleType } from '../../constants/hkConstants';
import type { HKPrices } from '../../store/product/types';

/** A price model, or any record with the same field names. */
export type PriceData = Pick<
  HKPrices,
  'price' | 'plusPrice' | 'plusPriceName' | 'priceName' | 'saleType' | 'activitePrice' | 'nPoint'
> & {
  activityType?: string;
};

const specialPrices: unknown[] = [SaleType.app, SaleType.vip, SaleType.invite, SaleType.plus];

export const isSpecialPrice = ({ saleType }: PriceData) => specialPrices.includes(saleType);

export const positive = (amount?: number | null) => (amount && amount > 0 ? amount : 0);

/** The main figure of a price line, and the money part of "points and cash". */
export const priceFigures = (data: PriceData): [first: string, second?: string] => {
  const price = positive(data.price);
  const points = positive(data.nPoint) ? `${data.nPoint}积分` : '';
  if (isSpecialPrice(data)) return [`HK$ ${positive(data.activitePrice) || price}`];
  if (data.saleType === SaleType.pap && price) return [points, `${points && ' + '}HK$ ${price}`];
  if (data.saleType === SaleType.pap || data.saleType === SaleType.po) return [points || 'HK$ 0'];
  return [`HK$ ${price}`];
};
