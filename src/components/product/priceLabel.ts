import { ProductTypes } from '@/constants/enums';
import type { PriceBadgeModel, ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { isNullStr } = ExtraUtil;

export interface PriceTitle {
  text: string;
  /** With a background it is a badge, otherwise plain words. */
  background?: string;
  color: string;
}

export interface PriceLabel {
  title?: PriceTitle;
  /** A number, its smaller unit and a trailing text. */
  price?: { figures: string; unit?: string; rest?: string; mayBeBold: boolean };
  plus?: { title: string; price: string };
  former?: string;
}

export const priceLabel = (item: ProductItemModel): PriceLabel => {
  const price = Number(item.Price) > 0 ? item.Price : undefined;
  const hasPromotion = !isNullStr(item.PromotionPrice) && item.PromotionPrice !== 0;

  if (item.IsPlusProduct && (!hasPromotion || item.PromotionPrice === '0')) {
    return {
      price: price === undefined ? undefined : { figures: `¥${price}`, mayBeBold: false },
      plus:
        Number(item.PlusPrice) > 0
          ? {
              title: isNullStr(item.PlusPriceListTitle) ? 'Plus' : item.PlusPriceListTitle,
              price: `¥${item.PlusPrice}`,
            }
          : undefined,
    };
  }
  return {
    title: titleOf(item, hasPromotion),
    price: priceOf(item, price),
    former: isNullStr(item.OriginalPrice) ? undefined : `(原价¥${item.OriginalPrice})`,
  };
};

const titleOf = (item: ProductItemModel, hasPromotion: boolean): PriceTitle => {
  if (item.PriceTitleModel) return badgeOf(item.PriceTitleModel);
  const given = isNullStr(item.PriceTitle) ? undefined : item.PriceTitle;
  const white = CommonStyle.white;
  if (Number(item.Type) === ProductTypes.CROSS_BORDER)
    return { text: given ?? '跨境商城价', background: CommonStyle.cbpbg, color: white };
  if (Number(item.Type) === ProductTypes.FUTURE) {
    const text = !given || given === '期酒价' ? '期酒完税价' : given;
    return { text, background: CommonStyle.futurebg, color: white };
  }
  const isForPoints = !(Number(item.Price) > 0) && Number(item.IntegrationValue) > 0;
  const usual = hasPromotion ? '活动优惠价' : isForPoints ? '积分兑换价' : '会员商城价';
  return { text: given ?? usual, color: CommonStyle.black3 };
};

const badgeOf = ({ Content, BGColor, Color }: PriceBadgeModel): PriceTitle => ({
  text: isNullStr(Content) ? '价格' : Content,
  // Servers still send the red of an older design.
  background: isNullStr(BGColor) || BGColor === CommonStyle.bgred_old ? CommonStyle.bgred : BGColor,
  color: isNullStr(Color) ? CommonStyle.white : Color,
});

const priceOf = (item: ProductItemModel, price?: number | string): PriceLabel['price'] => {
  if (!isNullStr(item.CustomPrice)) return { figures: `¥${item.CustomPrice}`, mayBeBold: true };
  const points = Number(item.IntegrationValue) > 0 ? `${item.IntegrationValue}` : undefined;
  if (points && price !== undefined)
    return { figures: points, unit: '积分 + ', rest: `${price}元`, mayBeBold: false };
  if (points) return { figures: points, unit: ' 积分', mayBeBold: false };
  return price === undefined ? undefined : { figures: `¥${price}`, mayBeBold: true };
};
