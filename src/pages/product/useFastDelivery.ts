import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { FastDeliveryCartModalHandle } from '@/components/product/fastDelivery/FastDeliveryCartModal';
import {
  type CartSums,
  checkout,
  chosenProducts,
  EMPTY_CART_NOTICE,
  FAST_DELIVERY_QUERY,
  recomputeSums,
} from '@/components/product/fastDelivery/localCart';
import type { ProductInfoParams } from '@/navigation/rootParams';
import { fastDeliveryActions } from '@/store/fastDelivery/actions';
import { useLatest, useWhileMounted } from './hooks';
import { useProductPage } from './ProductPageContext';

/** Continues a fast-delivery shop's cart: the props of stepper, bar and modal. Undefined in the usual mode. */
export const useFastDelivery = ({ urlQueryParams, fastDeliveryShop: shop, productId }: ProductInfoParams) => {
  const { navigation, toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const whileMounted = useWhileMounted();
  const fastDeliveryCartModal = useRef<FastDeliveryCartModalHandle>(null);
  const [sums, setSums] = useState<CartSums>({
    cartProductSumNum: shop?.cartProductSumNum ?? 0,
    cartProductSumPrice: shop?.cartProductSumPrice ?? 0,
    cartProductDeliveryPrice: shop?.cartProductDeliveryPrice ?? 0,
  });
  const latestSums = useLatest(sums);
  if (!String(urlQueryParams).includes(FAST_DELIVERY_QUERY)) return undefined;

  const productList = Array.isArray(shop?.productList) ? shop.productList : [];
  const item = productList.find(({ Id }) => String(Id) === String(productId));

  const inputNumValueChangeFn = () =>
    recomputeSums(
      productList,
      latestSums.current,
      (...args) => dispatch(fastDeliveryActions.GetData_RequestStart(...args)),
      whileMounted(next => {
        setSums(next);
        shop?.setCartSumNumAndPrice?.(next);
      }),
    );

  const _openCartListModal = () =>
    sums.cartProductSumNum > 0
      ? fastDeliveryCartModal.current?._showModal()
      : toastShowMsg(EMPTY_CART_NOTICE);

  const editing = { toastShowMsg, inputNumValueChangeFn };
  const _goBuyPage = () =>
    checkout(shop?.saleChannelId || -1, productList, {
      ...editing,
      openPage: page => navigation.navigate('WebViewPage', page),
    });

  // Only an open shop lets its products be opened.
  const cart = { ...sums, onSale: true, _goBuyPage };
  return {
    stepper: item && { item, ...editing },
    bar: { ...cart, _openCartListModal },
    modal: { ...cart, ...editing, ref: fastDeliveryCartModal, productList: chosenProducts(productList) },
  };
};
