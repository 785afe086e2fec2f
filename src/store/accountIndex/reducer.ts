import { AppConfig } from '@/config/AppConfig';
import type { AddressModel } from '@/store/address/records';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { CouponGuideModal } from '@/store/popup/records';
import type { AccountIndexAction } from './actions';
import { localMenuConfig } from './memberMenu';
import type {
  AccountData,
  GradeRights,
  MemberCounts,
  MenuConfig,
  PendingReceiptOrder,
  PointsAdvert,
  UserGradeModel,
  UserInfo,
} from './records';

/** The login state and the member centre's data. */
export interface AccountIndexStore extends MemberCounts {
  statusTip: string;
  statusCode: StoreStatusCode;
  errorMessage: string | null;
  LoginState: boolean;
  HKShopLoginState: boolean;
  HKUserInfo: object;
  UMengDeviceToken: string | null;

  UserInfo: UserInfo;
  UserGradeModel: UserGradeModel | null;
  jifenAdModel: PointsAdvert | null;
  IsVip: boolean;
  IsPlusUser: boolean;
  IsShowPlusTag: boolean;
  IsWineCabinetUser: boolean;
  IsCompany: boolean;
  SysMsgNum: number;
  AccountWineCoupon: number;
  OrderWuliuInfo: PendingReceiptOrder[];

  CheckHotUpdateFlag?: string;
  HKShopSiteIP?: string;
  /** "true" or "false". */
  PersonalRecommendIsEnable: string;
  getMyAddressListStatusCode: StoreStatusCode;
  getMyAddressListErrorMessage: string | null;
  MyAddressList: AddressModel[];
  memberCenterBottomAdverts: AdvertItem[] | null;
  gradeRights: GradeRights | null;
  bfGradeRights: GradeRights | null;
  MenuConfig: MenuConfig;
  /** How many labels a guest has had recognised. */
  discernWineTimes: number;

  /** From 1 to 12; 0 for never. */
  UnFillInBirthdayLastHintMonth: number;
  IsFillInBirthday: boolean;
  UnBirthdayGuide: CouponGuideModal | null;
}

/** The fields that a logout resets. */
const guest = {
  UserInfo: {},
  UserGradeModel: null,
  jifenAdModel: null,
  IsFillInBirthday: false,
  IsVip: false,
  IsPlusUser: false,
  IsShowPlusTag: false,
  IsWineCabinetUser: false,
  IsCompany: false,
  SysMsgNum: 0,
  NotPayOrderCount: 0,
  PaidOrderCount: 0,
  ShippedOrderCount: 0,
  PaidNotCompletedOrderCount: 0,
  GiftCardNum: 0,
  BuyCodeCount: 0,
  CouponCount: 0,
  PlusCouponCount: 0,
  AccountWineCoupon: 0,
  MyAddressList: [],
  OrderWuliuInfo: [],
  gradeRights: null,
  bfGradeRights: null,
};

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: AccountIndexStore = {
  ...statusOf(IDLE),
  errorMessage: null,
  LoginState: false,
  HKShopLoginState: false,
  HKUserInfo: {},
  UMengDeviceToken: null,
  ...guest,
  CheckHotUpdateFlag: '0',
  HKShopSiteIP: '',
  PersonalRecommendIsEnable: 'true',
  getMyAddressListStatusCode: IDLE,
  getMyAddressListErrorMessage: null,
  memberCenterBottomAdverts: null,
  MenuConfig: localMenuConfig,
  discernWineTimes: 0,
  UnFillInBirthdayLastHintMonth: 0,
  UnBirthdayGuide: {
    modalType: 'UnBirthdayGuide',
    modalUrl: AppConfig.UnBirthdayGuideUrl,
    CouponList: [
      { CouponCategoryName: '跨境8折券', Description: '1张' },
      { CouponCategoryName: '现货8.5折券', Description: '1张' },
      { CouponCategoryName: '香港商城现货8.5折券', Description: '1张' },
    ],
  },
};

export const accountIndexStore = sliceReducer(
  initialState,
  (slice, action: AccountIndexAction): AccountIndexStore => {
    switch (action.type) {
      case 'account_init_LoginStateTrue':
        return { ...slice, LoginState: true };
      case 'account_init_LoginStateFlase':
        return { ...slice, LoginState: false };
      case 'accountIndex_REQUEST_DOING':
        return { ...slice, ...statusOf(DOING), errorMessage: null };
      case 'accountIndex_REQUEST_DONE':
        return { ...slice, ...statusOf(DONE), ...memberOf(action.responseData) };
      case 'accountIndex_OtherInfo_REQUEST_DONE':
        return {
          ...slice,
          CheckHotUpdateFlag: action.responseData.EnableCheckHotUpdateFlag,
          HKShopSiteIP: action.responseData.HKShopSiteIP,
        };
      case 'accountIndex_REQUEST_ERROR':
        return { ...slice, ...statusOf(FAILED), ...guest, errorMessage: action.errorMessage ?? null };
      case 'getAccountIndexDataModel_REQUEST_DONE': {
        const { requestType, gradeRights, bfGradeRights, btmResult } = action.responseData;
        return requestType === 'gradeRights'
          ? { ...slice, gradeRights: gradeRights || null, bfGradeRights: bfGradeRights || null }
          : { ...slice, memberCenterBottomAdverts: btmResult || null };
      }
      case 'accountIndex_REQUEST_DONE_accountIndexPageMenuData':
        return { ...slice, ...statusOf(DONE), MenuConfig: action.responseData };

      case 'getMyAddressList_REQUEST_DOING':
        return { ...slice, getMyAddressListStatusCode: DOING, getMyAddressListErrorMessage: null };
      case 'getMyAddressList_REQUEST_DONE':
        return { ...slice, getMyAddressListStatusCode: DONE, MyAddressList: action.responseData };
      case 'getMyAddressList_REQUEST_ERROR':
        return {
          ...slice,
          getMyAddressListStatusCode: FAILED,
          getMyAddressListErrorMessage: action.errorMessage ?? null,
        };
      case 'getMyAddressList_RESET':
        return { ...slice, getMyAddressListStatusCode: IDLE };
      case 'getMyAddressList_CHANGE':
        return { ...slice, MyAddressList: action.MyAddressList };

      case 'SET_DISCERN_WINE_TIMES':
        return { ...slice, discernWineTimes: action.discernWineTimes };
      case 'SET_PersonalRecommendIsEnable':
        return { ...slice, PersonalRecommendIsEnable: action.recommendIsEnable };
      case 'UPDATE_UnBirthdayGuide_LastMonth_STATE':
        return { ...slice, UnFillInBirthdayLastHintMonth: action.month };
      case 'SET_UMengPushDeviceToken':
        return { ...slice, UMengDeviceToken: action.UMengDeviceToken };
      default:
        return slice;
    }
  },
);

/** Picks the known fields; the response may hold more. */
const memberOf = (data: AccountData) => ({
  UserInfo: data.UserInfo || {},
  IsVip: data.IsVip,
  IsCompany: data.IsCompany,
  SysMsgNum: data.SysMsgNum,
  NotPayOrderCount: data.NotPayOrderCount,
  PaidOrderCount: data.PaidOrderCount,
  ShippedOrderCount: data.ShippedOrderCount,
  PaidNotCompletedOrderCount: data.PaidNotCompletedOrderCount,
  GiftCardNum: data.GiftCardNum,
  BuyCodeCount: data.BuyCodeCount,
  CouponCount: data.CouponCount,
  AccountWineCoupon: data.AccountWineCoupon,
  OrderWuliuInfo: data.OrderWuliuInfo,
  IsFillInBirthday: data.IsFillInBirthday,
  PlusCouponCount: data.PlusCouponCount || 0,
  IsPlusUser: data.IsPlusUser || false,
  IsShowPlusTag: data.IsShowPlusTag || false,
  IsWineCabinetUser: data.IsWineCabinetUser || false,
  UserGradeModel: data.UserGradeModel || null,
  jifenAdModel: data.jifenAdModel || null,
  UnBirthdayGuide: data.UnBirthdayGuide || null,
});
