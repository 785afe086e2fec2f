import type { HKGiveSaleProduct } from '@/appModules/hkShop/store/product/types';
import { bottlePicture } from '../pictures/addresses';
import type { HkShop } from './HkShop';
import type { HkProduct } from './types';

/** The spot wines of this series are "满1000减100". */
const PROMOTED_SERIES = 1;

export const PROMOTION_NAME = '中级庄满1000减100';

export const isPromoted = ({ id, saleProductType, source }: HkProduct) =>
  id < 8000 && saleProductType === 'SPOT' && source.wine?.seriesId === PROMOTED_SERIES;

const isNow = (start?: number | null, end?: number | null) =>
  (start ?? 0) <= Date.now() && (!end || Date.now() <= end);

/** The special price that is in force for everybody, with its caption. */
export const specialPriceOf = (product: HkProduct): { price?: number | null; name: string } | undefined => {
  const [future] = product.futurePrices ?? [];
  if (future)
    return isNow(future.startTime, future.endTime) ? { price: future.price, name: '期酒限时价' } : undefined;
  if (product.saleType === 'vip' && isNow(product.vipPriceStartTime, product.vipPriceEndTime))
    return { price: product.vipPrice, name: '限时优惠价' };
  if (product.saleType === 'app' && isNow(product.appPriceStartTime, product.appPriceEndTime))
    return { price: product.appPrice, name: 'APP专享价' };
  return product.saleType === 'plus' ? { price: product.activitePrice, name: '优惠价' } : undefined;
};

export const priceOf = (product: HkProduct) => specialPriceOf(product)?.price ?? product.price;

export const pictureOf = ({ source }: HkProduct) => bottlePicture(source.id);

export const giftsOf = (hk: HkShop, product: HkProduct): HKGiveSaleProduct[] =>
  (product.giftIds ?? [])
    .map(id => hk.product(id))
    .filter(gift => gift.stock > 0)
    .map(gift => ({
      id: gift.id,
      title: '以下赠品任选一件',
      saleProductPictures: [{ pictureUrl: pictureOf(gift) }],
      product: { productName: gift.productName },
      price: gift.price,
      quantity: 1,
    }));
