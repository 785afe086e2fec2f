import { cartTypeName, cartTypeNumber } from '@/components/product/cartTypes';
import { UrlUtil } from '@/config/UrlUtil';
import { ProductTypes } from '@/constants/enums';
import type { ProductDetailModel } from '@/store/productDetail/records';
import type { PriceBadgeModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '@/theme/hkColors';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { OVERSEA } = ProductTypes;
const FROM_SHORT_VIDEO = 3;

type Product = Pick<ProductDetailModel, 'Id' | 'Type' | 'SpecPrice'>;

interface PriceRow {
  amount?: number;
  tag?: { text: string; backgroundColor: string; color: string };
}

const or = (text: string | null | undefined, fallback: string) =>
  ExtraUtil.isNullStr(text) ? fallback : text;

const row = (
  amount: number | undefined,
  model: PriceBadgeModel | null | undefined,
  text: string,
): PriceRow => ({
  amount,
  tag: model
    ? {
        text: or(model.Content, text),
        backgroundColor: or(model.BGColor, CommonStyle.bgred),
        color: or(model.Color, CommonStyle.white),
      }
    : undefined,
});

const hasAmount = ({ amount }: PriceRow) => Number(amount) > 0;

/** Promotions hide the other prices. Only a Plus member buys at the Plus price, so others see both. */
export const priceRows = (product: Partial<ProductDetailModel>, isPlusUser: boolean): PriceRow[] => {
  const promotions = [
    row(product.LimitTimePromotionPrice, product.LimitTimePromotionPriceTitleModel, '限时特惠价'),
    row(product.PromotionPrice, product.PromotionPriceTitleModel, '活动优惠价'),
  ].filter(hasAmount);
  if (promotions.length > 0) return promotions;
  const plus = row(
    product.isPlusProduct ? product.PlusPrice : 0,
    { Content: product.PlusPriceTitle ?? '', BGColor: CommonStyle.deepBlue_old, Color: ColorInfo.plusText },
    'Plus特惠',
  );
  // One pack of the first size is bought.
  const own = row(product.SpecPrice?.[0]?.Price ?? product.Price, product.PriceTitleModel, '价格');
  const hidesOwn = product.NoShowOriginalPrice || (isPlusUser && hasAmount(plus));
  return (hidesOwn ? [plus] : [own, plus]).filter(hasAmount);
};

/** Markup; nothing for a product that can be returned without remarks. */
export const serviceLine = ({ NoReasonReturn, NoReasonReturnDesc }: Partial<ProductDetailModel>) =>
  NoReasonReturn && ExtraUtil.isNullStr(NoReasonReturnDesc)
    ? undefined
    : `${or(NoReasonReturnDesc, '不支持7天无理由退换货')}&nbsp; | &nbsp;坏损包退&nbsp; | &nbsp;包邮`;

const specOf = ({ SpecPrice }: Product) => SpecPrice?.[0]?.Specification ?? 1;

export const addToCartParams = (product: Product, videoId: string) => ({
  productId: product.Id,
  cartType: cartTypeNumber(product.Type),
  num: 1,
  isUpdate: false,
  spec: specOf(product),
  cartFromType: FROM_SHORT_VIDEO,
  cartFromTypeId: videoId,
});

export const buyNowPage = (product: Product, videoId: string) => {
  const order = `${UrlUtil.getAppBaseUrl()}/order`;
  const [id, video, spec] = [product.Id, videoId, specOf(product)].map(encodeURIComponent);
  const kind = cartTypeName(product.Type);
  return Number(product.Type) === OVERSEA
    ? {
        url: `${order}/ActivityConfirm?ids=${id}&quantity=1&cartType=${kind}&isCheckCoupon=true&spec=${spec}`,
        title: '确认兑换',
        showNavBar: true,
      }
    : {
        url: `${order}/ImmediateConfirm?productId=${id}&quantity=1&PGF=ShortVideo_${video}&cartType=${kind}&spec=${spec}`,
        title: '确认订单',
        showNavBar: true,
      };
};
