import { call, put, select } from 'typed-redux-saga';
import { DeviceEvents } from '@/constants/events';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { marvessanApi2 } from '@/store/api/marvessanApi2';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { dataOf, request, requestForMember, safeCall } from '@/store/kit/request';
import { eventBus } from '@/utils/eventBus';
import {
  accountIndexActions as actions,
  type CheckAccount,
  type ConfirmGoods,
  type MemberCentreParams,
  type WuliuParams,
} from './actions';
import type { AccountData, AccountReply, MemberCentreData } from './records';
import type { AccountIndexStore } from './reducer';

/** Only the newest check decides who is logged in; an older one that ends later fails. */
let newest: CheckAccount = {};
/** Counts logins and logouts. A restore is neither: the member stays the same. */
let memberChanges = 0;

const selectAccount = ({ accountIndexStore }: { accountIndexStore: AccountIndexStore }) => accountIndexStore;

/** An account without its member is a broken response. */
const accountOf = (body?: AccountReply) => {
  const account = dataOf(body);
  return account?.UserInfo ? account : undefined;
};

export function* checkAccount({ params }: Start<CheckAccount | undefined>) {
  const check = (newest = { ...params });
  if (check.exitAccount && !check.token) {
    yield* logOut();
    safeCall(check.callBackSuccessFn);
    return;
  }

  let hasToken = true;
  if (check.token) memberChanges++;
  if (check.token) mainlandShopApi.setMainlandShopToken(check.token, check.Aun ?? '');
  else hasToken = yield* call(mainlandShopApi.initTokenFromStore);

  const { body } = hasToken && check === newest ? yield* request(mainlandShopApi.getAccountIndex) : {};
  if (check !== newest) {
    safeCall(check.callBackFailFn);
    return;
  }
  const account = accountOf(body);
  if (account) {
    yield* clearPreviousMember(account);
    yield* put(actions.accountInit_LoginStateTrue());
    yield* put(actions.accountIndex_requestSuccess(account));
    safeCall(check.callBackSuccessFn, check.token ? account.UserInfo : undefined);
  } else {
    const { LoginState } = yield* select(selectAccount);
    // A stored login survives a network failure or a broken response: only the server's rejection ends it.
    if (check.token || !hasToken || body?.ResultState === false) {
      yield* logOut();
      // The app-wide logout also clears the cookies and the stored token.
      if (LoginState || (hasToken && !check.token)) eventBus.emit(DeviceEvents.LogoutListener, {});
    } else if (!LoginState) {
      // The app shows a guest until the next start, so its requests must be a guest's too.
      mainlandShopApi.setMainlandShopToken('', '');
    }
    safeCall(check.callBackFailFn);
  }
  if (body) yield* put(actions.accountIndex_OtherInfo_requestSuccess(body));
}

function* logOut() {
  memberChanges++;
  yield* put(actions.accountInit_LoginStateFlase());
  mainlandShopApi.setMainlandShopToken('', '');
  marvessanApi2.forgetUserName();
  marvessanMoblieApi.forgetUserName();
  yield* put(actions.accountIndex_requestError('未登录'));
}

/** When a login expires, web pages open the login page, where a different member may log in. */
function* clearPreviousMember({ UserInfo }: AccountData) {
  const before = (yield* select(selectAccount)).UserInfo.AccountId;
  if (!before || before === UserInfo?.AccountId) return;
  memberChanges++;
  yield* put(actions.accountInit_LoginStateFlase());
  yield* put(actions.accountIndex_requestError('未登录'));
}

/** Never logs out. */
export function* refreshAccount({ params }: Start<RequestCallbacks | undefined>) {
  const changesBefore = memberChanges;
  const { body } = yield* request(mainlandShopApi.getAccountIndex);
  const account = accountOf(body);
  // After a login or logout these are another member's counts.
  if (account && changesBefore === memberChanges) {
    yield* put(actions.accountIndex_requestSuccess(account));
    safeCall(params?.callBackSuccessFn);
  } else safeCall(params?.callBackFailFn);
}

export function* loadMemberCentre({ params }: Start<MemberCentreParams>) {
  const { requestType } = params;
  const { body } = yield* requestType === 'gradeRights'
    ? requestForMember(mainlandShopApi.getAccountIndexGradeRights)
    : request(mainlandShopApi.getAccountIndexDataModel);
  const found = dataOf(body);
  if (!found) return safeCall(params.callBackFailFn);
  const data: MemberCentreData = { ...found, requestType };
  yield* put(actions.getAccountIndexDataModel_requestSuccess(data));
  safeCall(params.callBackSuccessFn, data);
}

export function* trackOrder({ params }: Start<WuliuParams>) {
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(() => mainlandShopApi.getWuliuInfo(params.no, params.type));
  const tracking = dataOf(body);
  if (tracking) safeCall(params.callBackSuccessFn, tracking);
  else safeCall(params.callBackFailFn, paramsError ? '请求数据发生错误' : '请求数据为空');
}

export function* confirmGoods({ params }: Start<ConfirmGoods>) {
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(() => mainlandShopApi.confirmOrderGoods(params.Id));
  if (body?.ResultState) safeCall(params.callBackSuccessFn);
  else safeCall(params.callBackFailFn, paramsError ? '操作发生错误' : '确认收货失败');
}

export function* setPersonalRecommend({
  params: { isEnable },
}: ReturnType<typeof actions.setPersonalRecommendIsEnable_requestStart>) {
  mainlandShopApi.setPersonalRecommendIsEnable(isEnable);
  yield* put(actions.setPersonalRecommendIsEnable(isEnable));
}

export function* addHeader({ headerName, headerValue }: ReturnType<typeof actions.addMainlandShopApiHeader>) {
  mainlandShopApi.addMainlandShopApiHeader(headerName, headerValue);
}
