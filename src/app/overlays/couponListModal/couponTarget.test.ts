import { expect, test } from 'vitest';
import type { AdvertImageAd, CouponGuideModal, PopupCouponItem } from '@/store/popup/records';
import { couponTarget } from './couponTarget';

const guide = (kind: string, isLoggedIn: boolean, modalUrl?: string, item?: PopupCouponItem) => {
  const model: CouponGuideModal = { modalType: kind, modalUrl, CouponList: [{}] };
  return couponTarget({ kind, model, isLoggedIn, item });
};
const web = (url: string, title: string) => ({ url, title, showNavBar: true });
const page = (name: string, params?: object) => ({ main: { page: name, params } });

test.each([
  ['a guest registers', guide('UnRegisterGuide', false), page('OneKeyLogin', {})],
  ['a member has nothing to register', guide('UnRegisterGuide', true), undefined],
  ['a birthday in the settings', guide('UnBirthdayGuide', true), page('MemberSetting')],
  ['a guest’s birthday', guide('UnBirthdayGuide', false), page('OneKeyLogin', { pageName: 'MemberSetting' })],
  ['a birthday on the web', guide('UnBirthdayGuide', true, 'u'), page('WebViewPage', web('u', '填写生日'))],
  [
    'a guest’s birthday on the web',
    guide('UnBirthdayGuide', false, 'u'),
    page('OneKeyLogin', { pageName: 'WebViewPage', params: web('u', '填写生日') }),
  ],
  ['Plus', guide('UnPlusFeeGuide', true, 'u'), page('WebViewPage', web('u', ''))],
  [
    'Plus for a guest',
    guide('UnPlusFeeGuide', false, 'u'),
    page('OneKeyLogin', { pageName: 'WebViewPage', params: web('u', '开通Plus特权') }),
  ],
  ['Plus without a page', guide('UnPlusFeeGuide', true), undefined],
  [
    'a coupon for the member shop',
    guide('register', true, undefined, { JumpUrl: 'https://x/MemberShopIndex?a=1' }),
    page('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }),
  ],
  [
    'a coupon with a page',
    guide('common', false, undefined, { JumpUrl: 'https://x/c', CouponCategoryName: '满减券' }),
    page('WebViewPage', web('https://x/c', '满减券')),
  ],
  ['a coupon without one', guide('register', true, undefined, {}), undefined],
])('%s', (_, target, expected) => expect(target).toEqual(expected));

const advert = (Data: AdvertImageAd, pageCode = 'AppHome') =>
  couponTarget({ kind: 'AdvertImg', model: { AdType: 2, Data, pageCode }, isLoggedIn: false });
const hkHome = 'App_HKShop_Home';

test.each([
  ['a page without a link only closes', advert({ PageName: 'Search' }), undefined],
  ['the system’s browser', advert({ Url: 'u', PageName: 'openBrowser' }), { browser: 'u' }],
  [
    'a page',
    advert({ Url: 'u', PageName: 'Search', PageParams: '{"a":1}' }),
    page('Search', '{"a":1}' as never),
  ],
  ['a link', advert({ Url: 'u', Title: 't' }), { link: 'u', title: 't' }],
  ['a link on the Hong Kong home', advert({ Url: 'u' }, hkHome), { hkShop: { LinkURL: 'u' } }],
  [
    'a web page of the Hong Kong shop, which has a bar of its own',
    advert({ Url: 'u', PageName: 'WebViewPage', PageParams: '{"url":"w","showNavBar":true}' }, hkHome),
    { hkShop: { jumpPageName: 'WebViewPage', jumpPageParams: { url: 'w', showNavBar: false } } },
  ],
  ['words that are no JSON', advert({ Url: 'u', PageName: 'P', PageParams: '{' }, hkHome), undefined],
])('an advert opens %s', (_, target, expected) => expect(target).toEqual(expected));
