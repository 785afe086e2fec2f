import { addressActions } from '@/store/address/actions';
import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { AccountData, AccountReply, MemberCentreData, MenuConfig, UserInfo, WuliuInfo } from './records';

/**
 * With a token it checks a new login, with `exitAccount` it logs out, and otherwise it restores the stored
 * login. Only a new login hands the member to its callback.
 */
export interface CheckAccount extends RequestCallbacks<UserInfo | undefined> {
  token?: string;
  Aun?: string;
  exitAccount?: boolean;
}

export interface MemberCentreParams extends RequestCallbacks<MemberCentreData> {
  requestType: MemberCentreData['requestType'];
}

export interface WuliuParams extends RequestCallbacks<WuliuInfo> {
  /** The order's number and type. */
  no: string;
  type: Id;
}

export interface ConfirmGoods extends RequestCallbacks {
  /** The order id. */
  Id: Id;
}

export const accountIndexActions = {
  ...requestActions<CheckAccount | undefined, AccountData>()('accountIndex'),
  accountIndex_OtherInfo_requestSuccess: (responseData: AccountReply) =>
    ({ type: 'accountIndex_OtherInfo_REQUEST_DONE', responseData }) as const,
  accountInit_LoginStateTrue: () => ({ type: 'account_init_LoginStateTrue' }) as const,
  // Misspelt, but part of the action type. Don't correct it.
  accountInit_LoginStateFlase: () => ({ type: 'account_init_LoginStateFlase' }) as const,
  accountIndex_getAccountDataNum_requestStart: (params?: RequestCallbacks) =>
    ({ type: 'accountIndex_getAccountDataNum_REQUEST_START', params }) as const,

  getAccountIndexDataModel_requestStart: (params: MemberCentreParams) =>
    ({ type: 'getAccountIndexDataModel_REQUEST_START', params }) as const,
  getAccountIndexDataModel_requestSuccess: (responseData: MemberCentreData) =>
    ({ type: 'getAccountIndexDataModel_REQUEST_DONE', responseData }) as const,
  requestSuccess_accountIndexPageMenuData: (responseData: MenuConfig) =>
    ({ type: 'accountIndex_REQUEST_DONE_accountIndexPageMenuData', responseData }) as const,
  getWuliuInfo_requestStart: (params: WuliuParams) =>
    ({ type: 'getWuliuInfo_REQUEST_START', params }) as const,
  confirmOrderGoods_requestStart: (params: ConfirmGoods) =>
    ({ type: 'confirmOrderGoods_REQUEST_START', params }) as const,

  /** The switch is the text "true" or "false", as the servers read it. */
  setPersonalRecommendIsEnable_requestStart: (params: { isEnable: string }) =>
    ({ type: 'SET_PersonalRecommendIsEnable_Start', params }) as const,
  setPersonalRecommendIsEnable: (recommendIsEnable: string) =>
    ({ type: 'SET_PersonalRecommendIsEnable', recommendIsEnable }) as const,
  /** A header that all later requests to the main shop carry. */
  addMainlandShopApiHeader: (headerName: string, headerValue: string) =>
    ({ type: 'addMainlandShopApiHeader_Start', headerName, headerValue }) as const,
  setDiscernWineTimes: (discernWineTimes: number) =>
    ({ type: 'SET_DISCERN_WINE_TIMES', discernWineTimes }) as const,
  setUMengPushDeviceToken: (UMengDeviceToken: string) =>
    ({ type: 'SET_UMengPushDeviceToken', UMengDeviceToken }) as const,
  updateUnBirthdayGuide_LastMonth: (month: number) =>
    ({ type: 'UPDATE_UnBirthdayGuide_LastMonth_STATE', month }) as const,

  ...addressActions,
};

export type AccountIndexAction = ActionsOf<typeof accountIndexActions>;
/** Other features' slices also clear the member's data on this action. */
export type Logout = ReturnType<typeof accountIndexActions.accountInit_LoginStateFlase>;
