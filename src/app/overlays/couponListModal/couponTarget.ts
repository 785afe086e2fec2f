import type { HKJumpData } from '@/navigation/nativeHKPushNavigate';
import type { PushPayload } from '@/navigation/nativePushNavigate';
import type { RootParams } from '@/navigation/rootParams';
import type {
  AdvertImageAd,
  CouponGuideModal,
  PopupAdvert,
  PopupCouponItem,
  RecommendProductAd,
} from '@/store/popup/records';
import { recordOf } from '@/utils/recordOf';
import { CouponModalTypes } from './CouponModalTypes';

/** The page that a press opens; undefined when it only closes the overlay. */
export type CouponTarget =
  | { main: PushPayload }
  | { hkShop: HKJumpData }
  | { browser: string }
  /** A link that may belong to a page of the app. */
  | { link: string; title?: string }
  | undefined;

interface Press {
  item?: PopupCouponItem | AdvertImageAd | RecommendProductAd;
  kind: string;
  model: PopupAdvert | CouponGuideModal;
  isLoggedIn: boolean;
}

export const couponTarget = ({ item, kind, model, isLoggedIn }: Press): CouponTarget => {
  if (model.AdType === 1) {
    const { Id: productId, ProductType: productType, Name: productName } = model.Data;
    return page('ProductInfo', { productId, productType, productName, productPictureUrls: [] });
  }
  if (model.AdType === 2) return advertTarget(model.Data, model.pageCode);

  const afterLogin = (pageName: string, params?: Record<string, unknown>, titleForGuests?: object) =>
    isLoggedIn
      ? { main: { page: pageName, params } }
      : page('OneKeyLogin', { pageName, ...(params && { params: { ...params, ...titleForGuests } }) });
  const { modalUrl: url } = model;
  switch (kind) {
    case CouponModalTypes.UnRegisterGuide:
      return isLoggedIn ? undefined : page('OneKeyLogin', {});
    case CouponModalTypes.UnBirthdayGuide:
      return url
        ? afterLogin('WebViewPage', { url, title: '填写生日', showNavBar: true })
        : afterLogin('MemberSetting');
    case CouponModalTypes.UnPlusFeeGuide:
      return url
        ? afterLogin('WebViewPage', { url, title: '', showNavBar: true }, { title: '开通Plus特权' })
        : undefined;
    default:
      return couponPage(item as PopupCouponItem | undefined); // A list of coupons has nothing else to press.
  }
};

const page = <Name extends keyof RootParams>(name: Name, params: RootParams[Name]) => ({
  main: { page: name, params: params as PushPayload['params'] },
});

const advertTarget = (advert: AdvertImageAd, pageCode?: string): CouponTarget => {
  const { Url: link, PageName, Title: title } = advert;
  if (!link) return undefined;
  if (PageName === 'openBrowser') return { browser: link };
  const isInHKShop = pageCode === 'App_HKShop_Home';
  if (!PageName) return isInHKShop ? { hkShop: { LinkURL: link } } : { link, title };
  return isInHKShop
    ? hkPage(PageName, advert.PageParams)
    : { main: { page: PageName, params: advert.PageParams } };
};

const hkPage = (jumpPageName: string, given: AdvertImageAd['PageParams']): CouponTarget => {
  try {
    const params = recordOf(given);
    // The Hong Kong shop's web pages render their own top bar.
    const jumpPageParams =
      params?.['url'] && params['showNavBar'] ? { ...params, showNavBar: false } : params;
    return { hkShop: { jumpPageName, jumpPageParams } };
  } catch {
    return undefined; // Invalid JSON.
  }
};

const couponPage = (coupon?: PopupCouponItem): CouponTarget => {
  if (!coupon?.JumpUrl) return undefined;
  if (coupon.JumpUrl.includes('MemberShopIndex'))
    return page('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' });
  return page('WebViewPage', {
    url: coupon.JumpUrl,
    title: coupon.CouponCategoryName || '',
    showNavBar: true,
  });
};
