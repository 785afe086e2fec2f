import type { ProductDetailModel } from '@/store/productDetail/records';
import { isPointsItem } from '../productModel';

export type PurchaseKind = 'cart' | 'buynow';

export interface PurchaseButton {
  text: string;
  /** Without one it is a grey block that can't be tapped. */
  kind?: PurchaseKind;
}

export const unavailableText = ({ IsPublished }: ProductDetailModel, stock: number) =>
  stock <= 0 ? '已售罄' : IsPublished ? undefined : '未上架';

export const purchaseButtons = (product: ProductDetailModel, stock: number): PurchaseButton[] => {
  const unavailable = unavailableText(product, stock);
  if (unavailable) return [{ text: unavailable }];
  const buttons: PurchaseButton[] = [];
  if (!isPointsItem(product)) {
    if (product.VipBuy) buttons.push({ text: '仅限VIP购买' });
    else if (!product.NoCanAddCart) buttons.push({ text: '加入购物车', kind: 'cart' });
  }
  if (!product.IsNotSeparateBuy)
    buttons.push({ text: isPointsItem(product) ? '立即兑换' : '立即购买', kind: 'buynow' });
  return buttons;
};
