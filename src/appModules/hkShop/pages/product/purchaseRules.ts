import { FooterActionType, ModelActivityType, VipRankType } from '../../constants/hkConstants';
import { SaleProductType } from '../../constants/SaleProductType';
import { HKCartModel } from '../../store/cart/HKCartModel';
import type { EditOrderModel } from '../../store/newOrder/types';
import type { HKSaleProduct } from '../../store/product/types';
import { QuantityInputService } from '../../utils/QuantityInputService';
import { SaleProductPriceModel } from '../../utils/SaleProductPriceModel';

export const isDirectPurchase = (product: HKSaleProduct) => product.saleProductType === SaleProductType.FCL;

export const offersHalfCase = (product: HKSaleProduct) => isDirectPurchase(product) && !!product.spellSale;

/** The quantity that a product starts with: one case for direct purchase, otherwise one bottle. */
export const getInitWineCount = (product: HKSaleProduct) =>
  QuantityInputService.getInstance().getMinPurchaseQuantity(product);

export const halfCase = (product: HKSaleProduct) => Math.floor(getInitWineCount(product) / 2) || 1;

export interface Buyer {
  isLoggedIn: boolean;
  rank?: string | null;
}

const { NORMAL, VIP, VIPPlus } = VipRankType;

/** The first rule that matches decides, so a half-case offer is open to guests and to every rank. */
export const getShowFooterActionType = (product: HKSaleProduct, { isLoggedIn, rank }: Buyer) => {
  const { accountRankTypeForbidden: reservedFor } = product;
  const stock = product.stock ?? 0;
  const available = product.quota && product.quota > 0 ? Math.min(product.quota, stock) : stock;
  const hasFullQuantity = available >= getInitWineCount(product);
  if (!product.publish) return FooterActionType.OffShelf;
  if (offersHalfCase(product) && available >= halfCase(product))
    return hasFullQuantity ? FooterActionType.SpellSaleAndFullSale : FooterActionType.SpellSale;
  if (!hasFullQuantity) return FooterActionType.SellOut;
  if ((reservedFor === VIP || reservedFor === VIPPlus) && !isLoggedIn) return FooterActionType.Login;
  if (reservedFor === VIP && rank === NORMAL) return FooterActionType.Vip;
  if (reservedFor === VIPPlus && (rank === NORMAL || rank === VIP)) return FooterActionType.VIPPlus;
  return product.codeActivite && product.showPrice === false
    ? FooterActionType.CodeOnlySell
    : FooterActionType.Default;
};

/** The price that the page shows. An invitation-code price counts only with an accepted code. */
export const shownPrice = (product: HKSaleProduct, hasCode = false) => {
  const model = new SaleProductPriceModel(product);
  if (!hasCode || model.activityType !== ModelActivityType.code)
    return SaleProductPriceModel.forList(product);
  model.effectiveActivity = true;
  return model;
};

/** The points that a member of this rank earns with one bottle; a special price gives none. */
export const earnedPoints = (product: HKSaleProduct, rank?: string | null) => {
  const model = shownPrice(product, true);
  if (model.price !== model.realPrice) return 0;
  model.checkOrderPrice(product, rank);
  return model.point;
};

/** The one-product order that checkout starts from. */
export const orderOf = (
  product: HKSaleProduct,
  { quantity, rank, hasCode }: { quantity: number; rank?: string | null; hasCode?: boolean },
): EditOrderModel => {
  const model = shownPrice(product, hasCode);
  model.setBaseInfo(product);
  model.setInputQuantity(quantity);
  model.checkOrderPrice(product, rank);
  const { cartType, totalPrice, productQuantity } = new HKCartModel(
    product.saleProductType ?? undefined,
    [model],
    true,
  );
  const { picUrl, point, npoint, price, productName, productNameEn } = model;
  return {
    cartType,
    totalPrice,
    productQuantity,
    productList: [
      {
        id: product.id,
        quantity,
        picUrl: picUrl ? [picUrl] : [],
        point,
        npoint,
        price,
        productName,
        productNameEn,
        saleProductType: cartType,
      },
    ],
  };
};
