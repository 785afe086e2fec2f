import type { PriceNoteModel, ProductDetailModel } from '@/store/productDetail/records';
import type { PriceBadgeModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '@/theme/hkColors';
import { isCrossBorder, isFutures, numberOf } from '../productModel';

/** A piece of a price line. */
export interface Run {
  text: string;
  size: number;
  isRed: boolean;
}

/** A badge when it has a background, plain grey text otherwise. */
export interface PriceTitle {
  text: string;
  background?: string;
  color?: string;
}

export interface PriceRow {
  kind: 'limitTime' | 'promotion' | 'main' | 'plus' | 'custom' | 'gift';
  title?: PriceTitle;
  amount: Run[];
  /** Beside the amount on the page, under it in the purchase modal. */
  note?: PriceNoteModel | null;
  noteList?: PriceNoteModel[];
  /** Plain text under the amount. */
  line?: string;
  bottomNote?: PriceNoteModel | null;
}

type Product = ProductDetailModel;
type Optional<T> = T | false | undefined;

const present = <T>(...entries: Optional<T>[]) => entries.filter(entry => !!entry) as T[];
const red = (text: string | number, size = 22): Run => ({ text: String(text), size, isRed: true });
const dark = (text: string, size = 13): Run => ({ text, size, isRed: false });
const isAboveZero = (value?: number | string) => numberOf(value) > 0;

export const badgeColor = (color?: string) =>
  !color || color.toLowerCase() === CommonStyle.bgred_old ? CommonStyle.bgred : color;

const titleOf = (
  model: PriceBadgeModel | null | undefined,
  label: string | undefined,
  fallback: string,
): PriceTitle =>
  model
    ? {
        text: model.Content ?? fallback,
        background: badgeColor(model.BGColor),
        color: model.Color ?? CommonStyle.white,
      }
    : { text: label ?? fallback };

const ownTitle = (
  product: Product,
  text: string | undefined,
  hasChannelBadge: boolean,
): PriceTitle | undefined => {
  if (product.PriceTitleModel) return titleOf(product.PriceTitleModel, text, '价格');
  if (!text) return undefined;
  const background = isCrossBorder(product)
    ? CommonStyle.cbpbg
    : isFutures(product)
      ? CommonStyle.futurebg
      : undefined;
  return hasChannelBadge && background ? { text, background, color: CommonStyle.white } : { text };
};

const plusTitle = ({ PlusPriceTitle }: Product, model?: PriceBadgeModel | null): PriceTitle => ({
  text: model?.Content ?? PlusPriceTitle ?? 'Plus特惠',
  background: model?.BGColor ?? CommonStyle.deepBlue_old,
  color: model?.Color ?? ColorInfo.plusText,
});

const cashAndPoints = (cash?: number, points?: number) =>
  present(red(`¥${cash}`), isAboveZero(points) && red(` +${points} 积分`, 16));

const noteOf = (content?: string, url?: string, hideNavBar?: boolean) =>
  content ? { content, url, hideNavBar } : undefined;

const promotionRow = (product: Product): PriceRow => ({
  kind: 'promotion',
  title: titleOf(product.PromotionPriceTitleModel, product.PromotionPriceTitle, '活动优惠价'),
  amount: cashAndPoints(product.PromotionPrice, product.IntegrationValue),
  note: noteOf(
    product.PromotionPriceDesc,
    product.PromotionPriceDescUrl,
    product.PromotionPriceDescHideNavBar,
  ),
});

interface AmountWording {
  isUndercut?: boolean;
  saving: [opening: string, currency: string];
  pointsPlus: string;
}

const ownAmount = (product: Product, packIndex: number, wording: AmountWording): Run[] => {
  const { Price, IntegrationValue: points, PriceQuantityDesc: condition } = product;
  if (!isAboveZero(Price)) return isAboveZero(points) ? [red(`${points}`), red('积分', 14)] : [];
  if (isAboveZero(points))
    return present(
      red(`${points}`),
      red(wording.pointsPlus, 14),
      red(`${Price}元`, 16),
      !!condition && dark(` ${condition}`, 12),
    );

  const pack = product.SpecPrice?.[packIndex];
  const [opening, currency] = wording.saving;
  const saves = numberOf(pack?.Specification) > 1 && isAboveZero(pack?.DiscountPrice);
  return present(
    { ...red(`¥${Price}`), isRed: !wording.isUndercut },
    !!condition && { ...red(` ${condition}`, 13), isRed: !product.PriceQuantityDescIsBlack },
    ...(saves ? [dark(opening), red(`${currency}${pack?.DiscountPrice}`, 13), dark('）')] : []),
  );
};

const plusBenefits = (product: Product): Run[] => {
  const { plusReducePrice, plusReducePriceText = '节省', GetPlusQuanValue } = product;
  const saving =
    plusReducePrice === undefined ? [] : [dark(plusReducePriceText), red(`¥${plusReducePrice}`, 13)];
  const hasGift = isAboveZero(GetPlusQuanValue) && product.GetPlusQuanValueShow;
  const gift = hasGift ? [dark('获赠'), red(`${GetPlusQuanValue}`, 13), dark('积分')] : [];
  if (saving.length + gift.length === 0) return [];
  return present(dark(' ('), ...saving, saving.length > 0 && hasGift && dark(' , '), ...gift, dark(')'));
};

/** The rows of the page, for a product that carries the prices of the pack at `packIndex`. */
export const pagePriceRows = (product: Product, packIndex: number): PriceRow[] => {
  const {
    LimitTimePromotionPrice,
    PromotionPrice,
    PlusPrice,
    PromotionPriceQuantityDesc: condition,
  } = product;
  const isFirstPack = packIndex === 0;
  const promotion = promotionRow(product);
  const hasOfferBadge = !!(product.PromotionPriceTitleModel || product.LimitTimePromotionPriceTitleModel);
  return present<PriceRow>(
    isFirstPack &&
      isAboveZero(LimitTimePromotionPrice) && {
        kind: 'limitTime',
        title: titleOf(
          product.LimitTimePromotionPriceTitleModel,
          product.LimitTimePromotionPriceTitle,
          '限时特惠价',
        ),
        amount: cashAndPoints(LimitTimePromotionPrice, product.LimitTimeIntegrationValue),
        note: noteOf(
          product.LimitTimePromotionPriceDesc,
          product.LimitTimePromotionPriceDescUrl,
          product.LimitTimePromotionPriceDescHideNavBar,
        ),
      },
    isFirstPack &&
      isAboveZero(PromotionPrice) && {
        ...promotion,
        amount: present(...promotion.amount, !!condition && dark(` ${condition}`, 14)),
      },
    // The other packs have no offer in whose favour their price could be hidden.
    !(isFirstPack && product.NoShowOriginalPrice) && {
      kind: 'main',
      title: ownTitle(product, product.PriceTitle, !hasOfferBadge),
      amount: ownAmount(product, packIndex, {
        isUndercut: isFirstPack && [PromotionPrice, LimitTimePromotionPrice, PlusPrice].some(isAboveZero),
        saving: ['（可节省', '￥'],
        pointsPlus: '积分+',
      }),
      note: product.PriceAfterModel,
      noteList: product.PriceAfterModelList,
      bottomNote: product.PriceBottomDesModel,
    },
    product.isPlusProduct &&
      isAboveZero(PlusPrice) && {
        kind: 'plus',
        title: plusTitle(product, product.PlusPriceTitleModel),
        amount: [red(`¥${PlusPrice}`), ...plusBenefits(product)],
        note: product.PlusPriceAfterModel,
        noteList: product.PlusPriceAfterModelList,
        line: product.PlusDeadLineTimeDesc,
        bottomNote: product.PlusPriceBottomDesModel,
      },
  );
};

export interface Buyer {
  isPlusUser: boolean;
  hasCode: boolean;
  /** The price that the chosen Plus buy method pays, if one was chosen. */
  pays?: 'plus' | 'original';
}

/** The rows at the top of the purchase modal. */
export const modalPriceRows = (
  product: Product,
  packIndex: number,
  { isPlusUser, hasCode, pays }: Buyer,
): PriceRow[] => {
  const { PopPriceTitleModel: pop, CustomPrice, PriceTitle, isPlusProduct } = product;
  if (pop)
    return [
      {
        kind: 'main',
        title: titleOf(pop.PriceTitleModel, undefined, '价格'),
        amount: present(pop.PopPrice !== undefined && red(`¥${pop.PopPrice}`)),
        note: product.PopPriceAfterModel,
      },
    ];

  // The promotion price is that of the first pack; beside another pack it would understate what is charged.
  const hasPromotion = packIndex === 0 && isAboveZero(product.PromotionPrice) && product.IsPromotionTime;
  const hasPlusPrice = isPlusProduct && isAboveZero(product.PlusPrice);
  const paysPlusPrice = hasPlusPrice && (pays ? pays === 'plus' : isPlusUser && !product.showMemberPrice);
  const title = isFutures(product) && (!PriceTitle || PriceTitle === '期酒价') ? '期酒完税价' : PriceTitle;
  const isPlusPurchase = isPlusProduct && (isPlusUser || pays === 'plus');
  const gift = isPlusPurchase ? product.GetPlusQuanValue : hasCode ? 0 : product.GetQuanValue;
  return present<PriceRow>(
    hasPromotion && { ...promotionRow(product), line: product.PromotionPriceQuantityDesc },
    !(paysPlusPrice || hasPromotion || CustomPrice) && {
      kind: 'main',
      title: ownTitle(product, title, true),
      amount: ownAmount(product, packIndex, { saving: ['（共节省', '¥'], pointsPlus: '积分 +' }),
      note: product.PriceAfterModel,
    },
    hasPlusPrice &&
      pays !== 'original' && {
        kind: 'plus',
        title: plusTitle(product),
        amount: [red(`¥${product.PlusPrice}`)],
        note: product.PlusPriceAfterModel,
      },
    !!CustomPrice && { kind: 'custom', amount: [red(`¥${CustomPrice}`)] },
    isAboveZero(gift) && { kind: 'gift', amount: [dark('送'), red(`${gift}`, 13), dark('积分')] },
  );
};
