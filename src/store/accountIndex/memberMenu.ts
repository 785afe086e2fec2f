import { UrlUtil } from '@/config/UrlUtil';
import type { MenuConfig, MenuItemConfig } from './records';

const item = (size: number, Text: string, icon: string): MenuItemConfig => ({
  Text,
  IconUrl: `${UrlUtil.getImageResourceBaseUrl()}/account-${icon}.png`,
  IconW: size,
  IconH: size,
});

const web = (path: string, title: string, needLogin = true): MenuItemConfig => ({
  PageName: 'WebViewPage',
  PageParams: { url: `${UrlUtil.getAppBaseUrl()}${path}`, title, showNavBar: true, needLogin },
});

const orders = (text: string, icon: string, NumberType: string, state: string): MenuItemConfig => ({
  ...item(25, text, icon),
  NumberType,
  PageName: 'OrderListPage',
  PageParams: { state, needLogin: true },
});

const property = (text: string, icon: string, path: string, NumberType = ''): MenuItemConfig => ({
  ...item(25, text, icon),
  NumberType,
  ...web(path, text),
});

const other = (text: string, icon: string, path: string, Type = '', needLogin = true): MenuItemConfig => ({
  ...item(20, text, icon),
  Type,
  ...web(path, text, needLogin),
});

/** The member centre's menus until the server sends its own. */
export const localMenuConfig: MenuConfig = {
  WineCabinetEnterShow: true,
  OrderMenuConfig: [
    orders('全部订单', 'order', 'ALL', 'ALL'),
    orders('待付款', 'o-pay', 'NotPayOrderCount', 'REQUIRE_PAYING'),
    property('付款未完结', 'o-pay-nofinish', '/account/paidnotcompleted', 'PaidNotCompletedOrderCount'),
    orders('待发货', 'o-fahuo', 'PaidOrderCount', 'DELIVERING_GOODS'),
    orders('待收货', 'o-truck', 'ShippedOrderCount', 'RECEIVING_GOODS'),
  ],
  PropertyMenuConfig: [
    {
      ItemsCellNumber: 5,
      Items: [
        property('积分', 'pelto', '/account/jifen'),
        property('邀请码', 'yq-coupon', '/account/myproductbuycode', 'BuyCodeCount'),
        property('提货卡', 'tihuo-card', '/account/giftcard', 'GiftCardNum'),
        property('代金券', 'cash-coupon', '/account/mycoupon', 'CouponCount'),
        property('红酒券', 'wine-coupon', '/account/quan'),
      ],
    },
    {
      ItemsCellNumber: 5,
      Items: [
        property('浏览历史', 'history', '/account/Footprint'),
        property('美酒收藏', 'favorite-gray', '/account/mystoredproducts'),
        property('常购清单', 'always-buy', '/account/OrderedList'),
        property('选酒单', 'winelist', '/account/MyWineMenu'),
      ],
    },
  ],
  OtherMenuConfig: [
    {
      Items: [
        other('会员权益', 'v', '/activity/ActivityPromotion88'),
        other('Plus会员特权', 'plus-rights', '/account/'),
      ],
    },
    {
      Items: [
        other('我的分享', 'user-add', '/account/MyInvitation', 'MyShare'),
        other('Plus会员券', 'coupon-full', '/account/', 'Plus'),
      ],
    },
    {
      Items: [
        other('联系我们', 'tel-full', '/account/contact', '', false),
        other('意见反馈', 'feedback', '/user/feedback'),
      ],
    },
  ],
};
