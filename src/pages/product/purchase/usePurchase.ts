import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { cartTypeNumber } from '@/components/product/cartTypes';
import { DeviceEvents } from '@/constants/events';
import { cartActions } from '@/store/cart/actions';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { useWhileMounted } from '../hooks';
import { useProductPage } from '../ProductPageContext';
import { isPointsItem } from '../productModel';
import { buyNowPage, type Order } from './confirmPages';
import type { PurchaseKind } from './purchaseButtons';
import { limitRefusal } from './purchaseQuantity';

/** The requests between a confirmed quantity and the cart or the order page. */
export const usePurchase = (item: ProductDetailModel, closeModal: () => void) => {
  const { navigation, toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const whileMounted = useWhileMounted();
  const [requestIsLoading, setRequestIsLoading] = useState(false);
  /** Increment to drop what a running check would start: the customer has closed the modal. */
  const purchaseId = useRef(0);

  const cancel = () => {
    purchaseId.current++;
    setRequestIsLoading(false);
  };
  const unlessCancelled = <Args extends unknown[]>(callback: (...args: Args) => void) => {
    const id = purchaseId.current;
    return whileMounted((...args: Args) => id === purchaseId.current && callback(...args));
  };
  const afterCheck = (next: (message?: string) => void) =>
    unlessCancelled((message?: unknown) => {
      setRequestIsLoading(false);
      next(typeof message === 'string' ? message : undefined);
    });

  const addToCart = ({ quantity, spec, storeId }: Order) =>
    dispatch(
      cartActions.cartAddOrUpdateProductNum_requestStart({
        productId: item.Id,
        cartType: cartTypeNumber(item.Type),
        num: quantity,
        isUpdate: false,
        spec,
        storeId: Number(storeId) || 0,
        callBackSuccessFn: () => {
          toastShowMsg('加入购物车成功');
          closeModal();
          dispatch(cartActions.cartProductSum_requestStart());
          eventBus.emit(DeviceEvents.cartReload, {});
        },
        callBackFailFn: message => toastShowMsg(message || '加入购物车失败'),
      }),
    );

  const buyNow = (order: Order) => {
    const openOrderPage = () => {
      navigation.navigate('WebViewPage', buyNowPage(item, order));
      if (!isPointsItem(item)) closeModal();
    };
    if (!order.buycode || isPointsItem(item)) return openOrderPage();
    setRequestIsLoading(true);
    dispatch(
      productDetailActions.productCheckCDKey_requestStart({
        productId: item.Id,
        CDKey: order.buycode,
        IsOnlyTwiceCDkeyBuy: false,
        callBackSuccessFn: afterCheck(() => {
          const refusal = limitRefusal(item, Number(order.quantity), true);
          if (refusal) toastShowMsg(refusal);
          else openOrderPage();
        }),
        callBackFailFn: afterCheck(toastShowMsg),
      }),
    );
  };

  const confirm = (kind: PurchaseKind, order: Order) => {
    const proceed = () => void (kind === 'cart' ? addToCart(order) : buyNow(order));
    if (!item.IsNeedCheckStorehouse) return proceed();
    setRequestIsLoading(true);
    dispatch(
      productDetailActions.checkProductStoreHouse_requestStart({
        productId: item.Id,
        quantity: Number(order.quantity),
        type: item.Type,
        callBackSuccessFn: afterCheck(proceed),
        // The warehouse's message is only a warning: the customer may confirm it and buy.
        callBackFailFn: afterCheck(title =>
          NoticeUtil.showDialog({
            title,
            confirmButtonText: '我知道了',
            cancelButtonVisible: false,
            callbackConfirm: unlessCancelled(proceed),
          }),
        ),
      }),
    );
  };

  return { confirm, buyNow, cancel, requestIsLoading };
};
