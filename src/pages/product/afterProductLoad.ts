import { bindActionCreators } from 'redux';
import { ProductTypes } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import { cartActions } from '@/store/cart/actions';
import { currentStore } from '@/store/currentStore';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import { mainPageActions } from '@/store/mainPage/actions';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectAccount } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';

/** Side effects of every product load. */
export const reportVisit = ({ Id, Type, Name }: ProductDetailModel) => {
  const { dispatch, getState } = currentStore();
  const { LoginState, PersonalRecommendIsEnable, UserInfo } = selectAccount(getState());
  eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, {
    pageCode: 'App_ProductDetail',
    pageData: { productId: Id, productType: Type },
  });
  dispatch(cartActions.cartProductSum_requestStart());
  if (LoginState && PersonalRecommendIsEnable === 'true') {
    const type = Type === ProductTypes.CROSS_BORDER ? ProductTypes.OVERSEA : Type;
    dispatch(productDetailActions.recordFootprint_requestStart({ productId: Id, type }));
  }
  AnalyticsUtil.onPageOpenLog(
    bindActionCreators(dataAnalyticsActions, dispatch),
    {
      currentUrl: '/ProductInfo',
      sourceUrl: null,
      urlType: 1,
      shopProductId: Id,
      pageTitle: Name,
      pageCode: 'ProductInfo',
      pageName: '商品详情页',
      areaCode: null,
      outAreaCode: null,
      shopAccountCode: UserInfo?.ShopAccountCode ?? '',
    },
    UserInfo?.AccountId,
  );
};

/** Once a month, shows a non-member what Plus would save on this product. */
export const showPlusGuideIfDue = (product: ProductDetailModel) => {
  const { dispatch, getState } = currentStore();
  const { UnPlusFeeGuide: guide, UnPlusFeeGuideLastHintMonth } = getState().mainPageStore;
  const month = new Date().getMonth() + 1;
  const hasPlusPrice = product.isPlusProduct || product.isPromotionPricePlusProduct;
  if (
    !guide ||
    !hasPlusPrice ||
    month === UnPlusFeeGuideLastHintMonth ||
    selectAccount(getState()).IsPlusUser
  )
    return;

  const ReducePrice = product.plusReducePrice?.toString();
  NoticeUtil.openCouponListModal({
    ...guide,
    CouponList: (guide.CouponList ?? []).map((entry, index) =>
      index === 0 ? { ...entry, ReducePrice } : entry,
    ),
  });
  dispatch(mainPageActions.updateUnPlusFeeGuide_LastMonth(month));
};
