import { ModelActivityType, SaleType } from '../constants/hkConstants';
import { SaleProductType } from '../constants/SaleProductType';
import type { HKSaleProduct } from '../store/product/types';
import { getDateTimeFromTS, getModelPriceName } from './hkCommonUtil';
import { roundToCents } from './roundToCents';

type Product = Partial<HKSaleProduct>;

const paymentKinds: unknown[] = [SaleType.pr, SaleType.po, SaleType.pap];

const defaults = {
  priceName: '',
  /** How it is paid: "pr", "po", "pap" or "default". Special prices are in `activityType`. */
  saleType: SaleType.default as string,
  activityType: ModelActivityType.default as string,
  activityStartTime: undefined as number | null | undefined,
  activityStartTimeDes: '',
  activityEndTime: undefined as number | null | undefined,
  activityEndTimeDes: '',
  effectiveActivity: true,
  /** Stays at the special price even outside its window; see `effectiveActivity`. */
  price: 0 as number | null | undefined,
  plusPriceName: '',
  plusPrice: 0,
  /** The list price. A product may have none. */
  realPrice: 0 as number | null | undefined,
  /** The points paid and the points earned. */
  nPoint: 0,
  point: 0,
  minAccount: 1,
  maxAccount: 0,
  addAccount: 1,
  codePriceName: '',
};
type Fields = typeof defaults;

export interface SaleProductPriceModel extends Fields {}

/** The prices of a sale product at this moment. Build one for each render: it reads the clock only once. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: `initProps` sets every merged field.
export class SaleProductPriceModel {
  priceTitleViewBackgroundColor?: string | null;
  priceTitleViewTextColor?: string | null;
  /** `nPoint` under the name that the cart model reads. */
  npoint?: number;
  id?: number;
  saleProductId?: number;
  productName?: string | null;
  productNameEn?: string | null;
  picUrl?: string;
  inputQuantity?: number;
  quantity?: number;
  isChecked?: boolean;

  constructor(product?: Product | null) {
    this.initProps();
    if (!product) return;
    this.setSaleType(product.saleType);
    this.setActivityType(product);
    this.setActivityTime(product);
    this.setPrice(product);
    this.setAccount(product);
    this.priceName = product.priceName || getModelPriceName(this.activityType);
    this.plusPriceName = product.plusPriceName ?? '';
    this.codePriceName = product.codePriceName ?? '';
  }

  /** For cards and lists: the list price unless the special one is in force, and the Plus price. */
  static forList(product: Product) {
    const model = new SaleProductPriceModel(product);
    if (!model.effectiveActivity) model.price = model.realPrice;
    // The caption of a special price must not stand beside the list price. The server's may name either.
    if (model.price === model.realPrice)
      model.priceName =
        (model.effectiveActivity && product.priceName) || getModelPriceName(ModelActivityType.default);
    model.plusPrice = product.plusPrice ?? 0;
    return model;
  }

  initProps() {
    Object.assign(this, defaults);
  }

  setSaleType(saleType?: string | null) {
    if (saleType && paymentKinds.includes(saleType)) this.saleType = saleType;
  }

  setActivityType({ codeActivite, futurePrices, saleType }: Product) {
    if (codeActivite) this.activityType = ModelActivityType.code;
    else if (futurePrices?.length) this.activityType = ModelActivityType.futureTime;
    else if (saleType === SaleType.app || saleType === SaleType.vip) this.activityType = saleType;
  }

  setActivityTime(product: Product) {
    const { startTime, endTime } = timedOffer(product) ?? {};
    const end = typeof endTime === 'number' && endTime > 0 ? endTime : undefined;
    this.activityStartTime = startTime;
    this.activityEndTime = endTime;
    this.activityStartTimeDes = timeText(startTime);
    this.activityEndTimeDes = timeText(end);
    const now = Date.now();
    // A window without a start never expires.
    const isOutside = typeof startTime === 'number' && (now < startTime || (end !== undefined && end < now));
    // A code price applies only once the server has accepted the buyer's code.
    if (isOutside || product.codeActivite) this.effectiveActivity = false;
  }

  setPrice(product: Product) {
    this.priceTitleViewBackgroundColor = product.priceTitleViewBackgroundColor;
    this.priceTitleViewTextColor = product.priceTitleViewTextColor;
    this.setListPrice(product);
    const offer = timedOffer(product);
    if (product.codeActivite) this.setSpecialPrice(product.codePrice);
    else if (offer) this.setSpecialPrice(offer.price);
    else if (product.saleType === SaleType.plus && product.activitePrice) this.price = product.activitePrice;
  }

  setAccount(product: Product) {
    const stock = product.stock ?? 0;
    const quota = product.quota ?? 0;
    this.minAccount = product.minPurchaseQuantity ?? 1;
    this.maxAccount = quota > 0 ? Math.min(quota, stock) : stock;
    if (product.saleProductType !== SaleProductType.FCL) return;
    const step = (product.boxSell ? product.bottleQuantity : product.increment) || 1;
    this.addAccount = step;
    this.minAccount = Math.max(this.minAccount, step);
    this.maxAccount = Math.max(1, Math.floor(this.maxAccount / step)) * step;
  }

  /** Sets the final order price. A rank's discount is never added to an active special price. */
  checkOrderPrice(product: Product, rankType?: string | null) {
    if (this.activityType !== ModelActivityType.default && this.effectiveActivity) return;
    this.price = this.realPrice;
    this.applyRank(product, rankType);
  }

  /** Prices in one step, for an accepted invitation code (`true`) or a rank. */
  setPrice11(product: Product, codeOrRank?: boolean | string | null) {
    this.setListPrice(product);
    const offer = timedOffer(product);
    if (product.codeActivite) this.setSpecialPrice(codeOrRank === true ? product.codePrice : null);
    else if (offer) this.setSpecialPrice(offer.price);
    else this.applyRank(product, codeOrRank);
  }

  setBaseInfo({ id, productName, productNameEn, picUrls }: Product) {
    Object.assign(this, { id, saleProductId: id, productName, productNameEn, picUrl: picUrls?.[0] });
  }

  setInputQuantity(quantity?: number | '' | null) {
    this.inputQuantity = quantity || 0;
    this.quantity = this.inputQuantity;
  }

  toString() {
    return describedFields.map(field => `${field}:${this[field]}`);
  }

  private setListPrice({ price, nPoint }: Product) {
    this.nPoint = nPoint ?? 0;
    this.npoint = this.nPoint;
    this.realPrice = price;
    this.price = this.realPrice;
  }

  private setSpecialPrice(price: unknown) {
    if (typeof price === 'number') this.price = price;
  }

  private applyRank({ benefits }: Product, rankType: unknown) {
    const benefit = rankType
      ? benefits?.find(({ accountRankType }) => accountRankType === rankType)
      : undefined;
    if (!benefit) return;
    if (this.realPrice) this.price = roundToCents(this.realPrice * (benefit.discount ?? 1));
    this.point = benefit.point ?? 0;
  }
}

const describedFields = [
  'saleType',
  'activityType',
  'activityStartTime',
  'activityStartTimeDes',
  'activityEndTime',
  'activityEndTimeDes',
  'price',
  'realPrice',
] as const;

const timedOffer = (product: Product) => {
  if (product.futurePrices?.length) return product.futurePrices[0];
  if (product.saleType === SaleType.vip)
    return {
      startTime: product.vipPriceStartTime,
      endTime: product.vipPriceEndTime,
      price: product.vipPrice,
    };
  if (product.saleType === SaleType.app)
    return {
      startTime: product.appPriceStartTime,
      endTime: product.appPriceEndTime,
      price: product.appPrice,
    };
  return undefined;
};

const timeText = (time: unknown) => {
  const at = getDateTimeFromTS(time);
  return at ? `${at.year}年${at.month}月${at.day}日${at.hour}:${String(at.minutes).padStart(2, '0')}` : '';
};
