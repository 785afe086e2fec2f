import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { HKParams } from './hkParams';
import { withRootNavigation } from './utils/withRootNavigation';

const notBuilt = () => import('@/pages/notBuilt/NotBuiltPage');

/** The screen of every route of the shop, loaded when it is first opened. */
export const hkRoutes: Chunks<HKParams, SubAppScreenProps> = {
  HKIndexTabContain: () => import('./HKIndexTabContain'),

  // Catalogue
  BoxWineList: notBuilt,
  SpotWineList: notBuilt,
  FutureWineList: notBuilt,
  HKQijiuIndex: notBuilt,
  Search: notBuilt,
  HKShopAllCategoryPage: notBuilt,
  Recommend: notBuilt,
  ActivityPage: notBuilt,
  PushPageTwoColumnWithoutHeader: notBuilt,

  // Product
  ProductInfo: notBuilt,
  PurchaseNotice: notBuilt,

  // Login
  Login: notBuilt,
  SmsLogin: notBuilt,
  Register: notBuilt,
  UsageAgreement: notBuilt,
  RegisteWithCheckPhoneNum: notBuilt,
  LookForPassword: notBuilt,
  LookForPWToChangePW: notBuilt,

  // Member
  SetPage: notBuilt,
  ChangeEMail: notBuilt,
  ChangePWByOldPW: notBuilt,
  AddressManageList: notBuilt,
  AddressAddOrEdit: notBuilt,
  InvitationCodePage: notBuilt,
  VipRankPage: notBuilt,
  CouponPage: notBuilt,
  AvailableCouponsPage: notBuilt,
  PromotionProductsPage: notBuilt,
  WineCashPage: notBuilt,

  // Orders
  HKCartIndex: notBuilt,
  PaymentNavigator: notBuilt,
  OrderListPage: notBuilt,
  OrderInfoPage: notBuilt,
  DeliveryRecordListPage: notBuilt,
  DepositOrderDeliverySubmitPage: notBuilt,
  DeliveryNotesPage: notBuilt,

  WebViewPage: async () => withRootNavigation((await import('@/pages/webView/WebViewPage')).default),
};
