import { cartTypeName, cartTypeNumber } from '@/components/product/cartTypes';
import { UrlUtil } from '@/config/UrlUtil';
import type { WebViewPageParams } from '@/navigation/rootParams';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { isPointsItem } from '../productModel';

export interface Order {
  /** Packs, as typed. */
  quantity: string;
  /** Bottles in a pack. */
  spec: number;
  storeId: number | string;
  /** An invite code that the server has accepted. */
  buycode?: string;
  buyPlusType?: number | string;
}

const page = (
  path: string,
  title: string,
  query: Record<string, string | number | boolean | undefined>,
): WebViewPageParams => {
  const pairs = Object.entries(query).flatMap(([key, value]) =>
    value === undefined ? [] : `${key}=${encodeURIComponent(value)}`,
  );
  return { url: `${UrlUtil.getAppBaseUrl()}/order/${path}?${pairs.join('&')}`, title, showNavBar: true };
};

export const buyNowPage = (
  product: ProductDetailModel,
  { quantity, spec, storeId, buycode, buyPlusType }: Order,
) => {
  const cartType = cartTypeName(product.Type);
  if (isPointsItem(product))
    return page('ActivityConfirm', '确认兑换', {
      ids: product.Id,
      quantity,
      cartType,
      isCheckCoupon: true,
      spec,
    });
  const terms = buycode ? { buycode, buyPlusType } : { spec, buyPlusType, storeId };
  return page('ImmediateConfirm', '确认订单', { productId: product.Id, quantity, cartType, ...terms });
};

export const twiceBuyPage = ({ Id, Type }: ProductDetailModel, quantity: number, twiceBuyCode: string) =>
  page('ImmediateConfirm', '确认订单', {
    productId: Id,
    quantity,
    cartType: cartTypeNumber(Type),
    twiceBuyCode,
  });
