import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import type { WebViewPageParams } from '@/navigation/rootParams';
import type { PageNavigation, PageProps } from '@/navigation/types';
import type { Vintage } from './data/checkYearData';
import type { HKAddressModel } from './store/address/types';
import type { HKOrder } from './store/order/types';
import type { HKSaleProduct } from './store/product/types';
import type { LoginSubject } from './store/session/types';
import type { FilterSelection } from './utils/filterSelection';

type None = object;

export interface FromSplash {
  /** Opened by the launch advert: going back shows the shop's tabs in this page's place. */
  isFromSplash?: boolean;
}

export type HKTabRoute = 'HKHomeIndex' | 'HKCheckWineIndex' | 'JiFenShop' | 'HKCartIndex' | 'HKUserIndex';

export interface HKProductInfoParams {
  /** Lists pass their whole record; links pass only an id, as text. */
  data: { id: number | string } & Pick<
    HKSaleProduct,
    'productName' | 'productNameEn' | 'price' | 'productType'
  >;
  /** A code that the server has accepted already. */
  invitationCode?: string | number;
}

export interface HKSearchParams {
  /** Opens on the results instead of the search box. */
  showProductList: boolean;
  checkedFilterData?: Partial<FilterSelection>;
}

export interface FutureWineListParams {
  saleProductType: 'FUTURE' | 'OVERSEA';
  topicCategory?: number | string;
  checkedYear?: Partial<Vintage>;
  spellSaleInfoVisible?: boolean;
  sortTypes?: string;
  sortDirection?: string;
}

export interface PaymentNavigatorParams {
  /** A route of the checkout stack; 'EditOrder' by default. */
  initialRouteName?: string;
  initialRouteParams?: object | null;
}

/** The routes of the Hong Kong shop. Some share their name with a root route; `homeNavigation` opens those. */
export interface HKParams {
  HKIndexTabContain: { initialRouteName?: HKTabRoute; initialRouteParams?: object };

  // Catalogue
  BoxWineList: FromSplash & { spellSaleInfoVisible?: boolean };
  SpotWineList: FromSplash & { topicCategory?: number | string };
  FutureWineList: FutureWineListParams;
  HKQijiuIndex: FromSplash & { productCapacity?: string };
  Search: HKSearchParams;
  HKShopAllCategoryPage: FromSplash;
  /** The title is percent-encoded when it comes from a link. */
  Recommend: { headerTitle?: string };
  ActivityPage: FromSplash & { activiteCode: string };
  PushPageTwoColumnWithoutHeader: FromSplash & { pushType: string; headerTitle?: string };

  // Product
  ProductInfo: FromSplash & HKProductInfoParams;
  PurchaseNotice: { cartType?: string };

  // Login
  Login: { hideRegisteBT?: boolean };
  SmsLogin: None;
  Register: { hideLoginBT?: boolean };
  UsageAgreement: None;
  RegisteWithCheckPhoneNum: { phoneNumber: string; isChinaMainland: boolean; registerSmsSign: string };
  LookForPassword: None;
  LookForPWToChangePW: { phoneNumber: string; modifyPasswordSign: string };

  // Member
  SetPage: None;
  ChangeEMail: None;
  ChangePWByOldPW: None;
  /** With `callBack` the list picks an address for an order. */
  AddressManageList: { callBack?: (address: HKAddressModel) => void };
  AddressAddOrEdit: { address?: HKAddressModel };
  InvitationCodePage: None;
  VipRankPage: { loginSubject?: LoginSubject };
  CouponPage: None;
  AvailableCouponsPage: None;
  PromotionProductsPage: { couponId: number; couponName?: string | null };
  WineCashPage: None;

  // Orders
  HKCartIndex: None;
  PaymentNavigator: PaymentNavigatorParams;
  OrderListPage: FromSplash & { orderState: string; isSpellSaleOrder?: boolean; isStorageOrder?: boolean };
  /** For a storage record `orderId` is its `depositId`. */
  OrderInfoPage: FromSplash & { orderId: number | string; isStorageOrder?: boolean };
  DeliveryRecordListPage: FromSplash & { orderId: number | string };
  DepositOrderDeliverySubmitPage: { model: HKOrder };
  DeliveryNotesPage: None;

  WebViewPage: WebViewPageParams;
}

export type HKRoute = keyof HKParams;
export type HKNavigation = PageNavigation<HKParams>;
export type HKPageProps<Name extends HKRoute> = PageProps<HKParams, Name, SubAppScreenProps>;
export type HKTabPageProps = TabPageProps<HKParams, SubAppScreenProps>;
