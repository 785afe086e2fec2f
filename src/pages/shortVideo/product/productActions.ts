import { shareProduct } from '@/components/product/shareProduct';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';
import type { Params } from '@/navigation/types';
import { cartActions } from '@/store/cart/actions';
import { currentStore } from '@/store/currentStore';
import { StoreStatusCode } from '@/store/kit/slice';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectIsLoggedIn } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { addToCartParams, buyNowPage } from './purchaseRules';

export const ITEM_CODE_TAG = 'ShortVideoDetailItem/';

interface Context {
  product: ProductDetailModel;
  videoId: string;
  /** The video's place in the pager, for analytics. */
  index: number;
  navigation: RootNavigation;
  setIsFavorite(isFavorite: boolean): void;
}

export type ProductActions = ReturnType<typeof productActions>;

const toast = (text: string) => NoticeUtil.showToast({ text });

/** What the buttons of the purchase modal do. */
export const productActions = ({ product, videoId, index, navigation, setIsFavorite }: Context) => {
  const { dispatch, getState } = currentStore();
  const nav = pageNavigator(navigation, ITEM_CODE_TAG);
  const productTrace = `${videoId}/${product.Id}`;
  const track = (remark: string, traceRoute = videoId) => nav.track({ remark, traceRoute, location: index });

  const openAsMember = (pageName: 'Cart' | 'WebViewPage', params: Params) => {
    if (selectIsLoggedIn(getState())) navigation.open({ routeName: pageName, params });
    else navigation.navigate('OneKeyLogin', { pageName, params });
  };

  return {
    openProduct() {
      const cover = product.DefaultPictureUrl?.BigPic;
      const params = {
        productId: product.Id,
        productType: product.Type,
        isCombination: product.IsCombination,
        isWine: product.IsWine,
        productName: product.Name,
        productNameEn: product.NameEn,
        productPictureUrls: product.pictureUrls ?? (cover ? [{ BigPic: cover }] : []),
      };
      nav.open(
        { routeName: 'ProductInfo', params },
        { traceRoute: `${productTrace}/`, location: index, remark: '去商品详情页' },
      );
    },

    openMall() {
      track('去商城首页');
      navigation.navigate('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' });
    },

    openChat() {
      track('品酒师');
      navigation.navigate('ChatCustomer', { productName: product.Name });
    },

    openCart() {
      track('去购物车');
      openAsMember('Cart', { isNewPage: true });
    },

    toggleFavorite: () =>
      nav.requireLogin(() =>
        dispatch(
          productDetailActions.productFavoriteOrCancel_requestStart({
            productId: product.Id,
            productType: product.Type,
            action: !product.isStoreProductOfUser,
            callBackSuccessFn: isFavorite => {
              setIsFavorite(isFavorite);
              toast(isFavorite ? '收藏成功' : '取消收藏');
            },
            callBackFailFn: message => toast(message || '收藏失败'),
          }),
        ),
      ),

    addToCart: () =>
      nav.requireLogin(() => {
        // A slow request outlasts the double-tap guard, and a second tap would add another bottle.
        if (getState().cartStore.cartAddOrUpdateProductNumStatusCode === StoreStatusCode.DOING) return;
        track('加入购物车', productTrace);
        dispatch(
          cartActions.cartAddOrUpdateProductNum_requestStart({
            ...addToCartParams(product, videoId),
            callBackSuccessFn: () => {
              toast('加入购物车成功');
              dispatch(cartActions.cartProductSum_requestStart());
              eventBus.emit(DeviceEvents.cartReload, {});
            },
            callBackFailFn: message => toast(message || '加入购物车失败'),
          }),
        );
      }),

    buyNow() {
      track('立即购买', productTrace);
      openAsMember('WebViewPage', buyNowPage(product, videoId));
    },

    share: () => shareProduct(product, ITEM_CODE_TAG),
  };
};
