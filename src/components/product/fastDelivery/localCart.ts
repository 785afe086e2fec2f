import { UrlUtil } from '@/config/UrlUtil';
import type { WebViewPageParams } from '@/navigation/rootParams';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { fastDeliveryActions } from '@/store/fastDelivery/actions';
import type { ProductItemModel } from '@/store/productList/records';
import { withinBounds } from '../purchaseCount';

// A fast-delivery cart has no record of its own: it is the `inputNumValue` of the shop's products. The shop
// page and the product page write into the same records, so never copy them.

export interface CartSums {
  cartProductSumNum: number;
  /** Whole yuan, rounded down. */
  cartProductSumPrice: number;
  cartProductDeliveryPrice: number;
}

/** The route param with which the product page continues a shop's cart. */
export interface FastDeliveryShopContext extends CartSums {
  saleChannelId: number;
  productList: ProductItemModel[];
  setCartSumNumAndPrice?: (sums: CartSums) => void;
}

/** In `urlQueryParams`, it puts the product page into fast-delivery mode. */
export const FAST_DELIVERY_QUERY = 'fromCode=Jifengpei';
export const EMPTY_CART_NOTICE = '请先选购商品!';
const CART_TYPE = 10;

export const chosenProducts = (productList: ProductItemModel[]) =>
  productList.filter(({ inputNumValue }) => Number(inputNumValue) > 0);

interface Checkout {
  toastShowMsg(text: string): void;
  inputNumValueChangeFn(): void;
  openPage(page: WebViewPageParams): void;
}

/** Opens the order page. A quantity that can't be bought is corrected instead, and the customer reads why. */
export const checkout = (
  saleChannelId: number,
  productList: ProductItemModel[],
  { toastShowMsg, inputNumValueChangeFn, openPage }: Checkout,
) => {
  // The tap may have come from a field that still has the focus, and then its quantity is unchecked.
  const corrected = chosenProducts(productList)
    .map(product => ({ product, ...withinBounds(product) }))
    .filter(({ product, count }) => count !== product.inputNumValue);
  for (const { product, count } of corrected)
    Object.assign(product, { inputNumValue: count, inputIsEmpty: false });
  if (corrected.length > 0) inputNumValueChangeFn();
  const notice = corrected.find(({ notice }) => notice)?.notice;
  if (notice) return toastShowMsg(notice);

  const ids = chosenProducts(productList)
    .map(({ Id, inputNumValue }) => `${Id},${inputNumValue}`)
    .join(';');
  if (!ids) return toastShowMsg(EMPTY_CART_NOTICE);
  const query = `fromType=2&fromTypeId=${saleChannelId}&ids=${encodeURIComponent(ids)}`;
  openPage({ url: `${UrlUtil.getAppBaseUrl()}/order/confirm?${query}`, title: '确认订单', showNavBar: true });
};

// One counter for both pages: a late response to the shop must not undo a change made on the product page.
let latestRequest = 0;

/** Calls `onSums` at once with a local total and the previous fee, then again with the server's figures. */
export const recomputeSums = (
  productList: ProductItemModel[],
  previous: CartSums,
  request: typeof fastDeliveryActions.GetData_RequestStart,
  onSums: (sums: CartSums) => void,
) => {
  const requestNumber = ++latestRequest;
  const chosen = chosenProducts(productList);
  let cartProductSumNum = 0;
  let cents = 0;
  for (const { Price, inputNumValue } of chosen) {
    cartProductSumNum += Number(inputNumValue);
    cents += Math.round((Number(Price) || 0) * 100) * Number(inputNumValue);
  }
  const local = {
    cartProductSumNum,
    cartProductSumPrice: Math.floor(cents / 100),
    cartProductDeliveryPrice: chosen.length > 0 ? previous.cartProductDeliveryPrice : 0,
  };
  onSums(local);
  if (chosen.length === 0) return;

  const cartSelectModels = chosen.map(({ Id, inputNumValue }) => ({
    ProductId: Id,
    Quantity: Number(inputNumValue),
    CartType: CART_TYPE,
  }));
  request(
    mainlandShopApi.FastDeliveryController.GetAllDiscountPrice,
    { cartSelectModels },
    ({ DiscountModel }) => {
      if (requestNumber !== latestRequest || !DiscountModel) return;
      onSums({
        cartProductSumNum,
        cartProductSumPrice: Math.floor(DiscountModel.OriginTotalPrice ?? local.cartProductSumPrice),
        cartProductDeliveryPrice: DiscountModel.DeliveryFee ?? 0,
      });
    },
  );
};
