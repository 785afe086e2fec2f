import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { HKParams } from './hkParams';
import { withRootNavigation } from './utils/withRootNavigation';

/** The screen of every route of the shop, loaded when it is first opened. */
export const hkRoutes: Chunks<HKParams, SubAppScreenProps> = {
  HKIndexTabContain: () => import('./HKIndexTabContain'),

  // Catalogue
  BoxWineList: () => import('./pages/lists/BoxWineList'),
  SpotWineList: () => import('./pages/lists/SpotWineList'),
  FutureWineList: () => import('./pages/lists/FutureWineList'),
  HKQijiuIndex: () => import('./pages/lists/HKQijiuIndex'),
  Search: () => import('./pages/search/HKSearch'),
  HKShopAllCategoryPage: () => import('./pages/home/HKShopAllCategoryPage'),
  Recommend: () => import('./pages/lists/Recommend'),
  ActivityPage: () => import('./pages/lists/ActivityPage'),
  PushPageTwoColumnWithoutHeader: () => import('./pages/lists/PushPageTwoColumnWithoutHeader'),

  // Product
  ProductInfo: () => import('./pages/product/HKProductInfo'),
  PurchaseNotice: () => import('./pages/product/PurchaseNotice'),

  // Login
  Login: () => import('./pages/login/HKLogin'),
  SmsLogin: () => import('./pages/login/HKSmsLogin'),
  Register: () => import('./pages/login/Register'),
  UsageAgreement: () => import('./pages/login/UsageAgreement'),
  RegisteWithCheckPhoneNum: () => import('./pages/login/RegisteWithCheckPhoneNum'),
  LookForPassword: () => import('./pages/login/LookForPassword'),
  LookForPWToChangePW: () => import('./pages/login/LookForPWToChangePW'),

  // Member
  SetPage: () => import('./pages/settings/SetPage'),
  ChangeEMail: () => import('./pages/settings/ChangeEMail'),
  ChangePWByOldPW: () => import('./pages/settings/ChangePWByOldPW'),
  AddressManageList: () => import('./pages/address/HKAddressManageList'),
  AddressAddOrEdit: () => import('./pages/address/HKAddressAddOrEdit'),
  InvitationCodePage: () => import('./pages/invitationCode/InvitationCodePage'),
  VipRankPage: () => import('./pages/vipRank/VipRankPage'),
  CouponPage: () => import('./pages/coupon/CouponPage'),
  AvailableCouponsPage: () => import('./pages/coupon/AvailableCouponsPage'),
  PromotionProductsPage: () => import('./pages/coupon/PromotionProductsPage'),
  WineCashPage: () => import('./pages/wineCash/WineCashPage'),

  // Orders
  HKCartIndex: () => import('./pages/cart/HKCartIndex'),
  PaymentNavigator: () => import('./pages/checkout/PaymentNavigator'),
  OrderListPage: () => import('./pages/order/HKOrderListPage'),
  OrderInfoPage: () => import('./pages/order/OrderInfoPage'),
  DeliveryRecordListPage: () => import('./pages/deposit/DeliveryRecordListPage'),
  DepositOrderDeliverySubmitPage: () => import('./pages/deposit/DepositOrderDeliverySubmitPage'),
  DeliveryNotesPage: () => import('./pages/delivery/DeliveryNotesPage'),

  WebViewPage: async () => withRootNavigation((await import('@/pages/webView/WebViewPage')).default),
};
