import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { cartActions } from '@/store/cart/actions';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';
import type { ShortVideoRecord } from '@/store/shortVideo/records';

/** The video's product, if it is on sale. It is requested each time the video comes on screen, until it has arrived. */
export const useLinkedProduct = ({ ProductId, ProductType }: ShortVideoRecord, isCurrent: boolean) => {
  const dispatch = useDispatch();
  const [model, setModel] = useState<ProductDetailModel>();

  const getProductInfo = useEffectEvent(() => {
    if (!ProductId || model) return;
    dispatch(
      productDetailActions.productDetail_requestStart({
        productId: ProductId,
        productType: Number(ProductType) || undefined,
        callBackSuccessFn: product => {
          setModel(product);
          dispatch(cartActions.cartProductSum_requestStart());
        },
      }),
    );
  });
  useEffect(() => {
    if (isCurrent) getProductInfo();
  }, [isCurrent]);

  return {
    product: model?.IsPublished && Number(model.StockQuantity) > 0 ? model : undefined,
    setIsFavorite: (isStoreProductOfUser: boolean) =>
      setModel(known => known && { ...known, isStoreProductOfUser }),
  };
};
