import {
  getHkLoginRandomStringStart,
  hkLoginWithMainlandStart,
} from '@/appModules/hkShop/store/mainlandLogin/actions';
import { getUserOrderNumGroupActionStartCreate } from '@/appModules/hkShop/store/orderNumGroup/actions';
import { setTokenActionStartCreate } from '@/appModules/hkShop/store/session/actions';
import type { HKSession } from '@/appModules/hkShop/store/session/types';
import { userBaseInfoUtil } from '@/appModules/hkShop/store/session/userBaseInfoUtil';
import { HkAesUtil } from '@/appModules/hkShop/utils/HkAesUtil';
import { isCompleteSession, signToken } from '@/appModules/hkShop/utils/hkToken';
import { DeviceEvents } from '@/constants/events';
import { requstCode } from '@/constants/hkReplies';
import { reportError } from '@/platform/reportError';
import { isProtectedStoragePersistent } from '@/platform/storage';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { loginRecord } from '@/store/api/loginRecord';
import type { HKApiResponse } from '@/store/api/records';
import { appCoreActions } from '@/store/appCore/actions';
import { cartActions } from '@/store/cart/actions';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import { memberShopIndexPageActions } from '@/store/memberShopIndexPage/actions';
import { clearByName, setCookie } from '@/utils/device/cookies';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { eventBus } from '@/utils/eventBus';
import { ShanYanHelper } from '@/utils/nativeModules/ShanYanHelper';
import { AliasType, UmengPush } from '@/utils/nativeModules/UmengPush';
import { shopHelper } from '@/utils/shopHelper';
import { store } from './store';

const { dispatch, getState } = store;

// ---- The carrier's one-key login

/** Uses the key from the server's configuration by default. */
export const setAppInitShanYanSdk = (key?: string | null) => {
  const known = key || getState().appCoreStore.ShanYanSecretKey;
  if (!known) return;
  const settle = (isReady: boolean) => () =>
    void dispatch(appCoreActions.updateShanYanSdkInitialState(isReady));
  ShanYanHelper.init(known).then(settle(true), settle(false));
};

export const retryShanYanSdk = () => {
  if (!getState().appCoreStore.isShanYanSdkInit) setAppInitShanYanSdk();
};

// ---- Login and logout of the whole app

/**
 * Web pages identify the member by these. They must not outlive the token, or the next start would show a
 * guest in the app and the member in its web pages.
 */
export const plantLoginCookies = (
  { accessToken, Aun, accountId }: Login,
  isTokenStored = isProtectedStoragePersistent,
) => {
  const expiration = isTokenStored ? undefined : END_OF_SESSION;
  for (const [name, value] of Object.entries({ 'WINE.AUTH': accessToken, Aun, aid: accountId }))
    if (value) setCookie(String(value), name, expiration);
};

const END_OF_SESSION = '';
let currentLogin: Login | undefined;

export const uploadDeviceToken = (accountId: number, deviceToken: string) => {
  const timestamp = Date.now();
  const md5Code = shopHelper.getShopApiMd5SignStr(`${accountId}${deviceToken}${timestamp}`);
  dispatch(appCoreActions.SetUMPushDeviceToken_requestStart({ accountId, deviceToken, md5Code, timestamp }));
};

export interface Login {
  accountId?: number | string;
  userName?: string;
  accessToken?: string;
  Aun?: string;
  callbackFn?: () => void;
}

/** Passes a completed login on to the rest of the app. */
export const onLogin = (login: Login) => {
  const { accountId, userName, accessToken, Aun, callbackFn } = login;
  currentLogin = login;
  if (accessToken) {
    plantLoginCookies(login, isProtectedStoragePersistent && !!userName);
    if (userName)
      loginRecord
        .save({ UserName: userName, WINEAUTH: `WINE.AUTH=${accessToken}`, Aun: Aun ?? '' })
        .catch(error => {
          reportError(error);
          if (currentLogin === login) plantLoginCookies(login, false);
        })
        .then(() => {
          dispatch(cartActions.cartProductSum_requestStart());
          dispatch(memberShopIndexPageActions.firstScreen_requestStart());
        });
  }
  eventBus.emit(DeviceEvents.loginStateChange, { type: 'Signin', selfFlag: true });
  eventBus.emit(DeviceEvents.WINE_EVENTS_HK_LOGIN, {});
  eventBus.emit(DeviceEvents.cartReload, {});
  eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, { pageCode: 'AppHome', pageData: null });
  callbackFn?.();
  if (accountId) {
    UmengPush.setAlias(String(accountId), AliasType.Marvessan);
    AnalyticsUtil.profileSignInWithPUID(String(accountId));
    const { clientId } = getState().appCoreStore;
    dispatch(
      dataAnalyticsActions.bindSessionWithUserName_requestStart({ clientId, shopAccountId: accountId }),
    );
  }
  UmengPush.getDeviceToken(deviceToken => {
    if (!deviceToken) return;
    dispatch(accountIndexActions.setUMengPushDeviceToken(deviceToken));
    if (accountId) uploadDeviceToken(Number(accountId), deviceToken);
  });
};

/** Handles every logout, including one forced by the server. The Hong Kong shop stays logged in. */
export const onLogout = async () => {
  currentLogin = undefined;
  for (const name of ['Aun', 'aid', 'WINE.AUTH', 'un', 'LOG_USERNAME']) clearByName(name);
  await loginRecord.clear().catch(reportError);
  dispatch(
    accountIndexActions.accountIndex_requestStart({
      exitAccount: true,
      callBackSuccessFn() {
        eventBus.emit(DeviceEvents.loginStateChange, { type: 'Logout' });
        dispatch(memberShopIndexPageActions.firstScreen_requestStart());
        retryShanYanSdk();
        AnalyticsUtil.profileSignOff();
      },
    }),
  );
};

// ---- The Hong Kong shop

const isSuccess = ({ code }: { code: number }) => code === requstCode.success;

let newestMember: string | undefined;

/** Logs the member into the Hong Kong shop as well; their user name is their mobile number. */
export const _hkShopLogin = async () => {
  const mobile = getState().accountIndexStore.UserInfo.UserName;
  if (!mobile) return;
  newestMember = mobile;
  await forgetSessionOfAnother(mobile).catch(reportError);
  dispatch(
    getHkLoginRandomStringStart({ mobile }, reply => {
      if (!isSuccess(reply) || !reply.object) return;
      const sign = HkAesUtil.getLoginSecret(mobile, reply.object);
      // A slow response must not log the next member into this one's account.
      const settle = (answer?: HKLoginReply) => mobile === newestMember && onHkLogin(answer);
      dispatch(hkLoginWithMainlandStart({ sign }, settle, () => settle()));
    }),
  );
};

type HKLoginReply = HKApiResponse<HKSession>;

const onHkLogin = (reply?: HKLoginReply) => {
  if (!reply?.object || !isSuccess(reply)) return _setHkToken();
  const { authToken, secretKey, loginSubject } = reply.object;
  const session = { authToken, secretKey, loginSubject };
  userBaseInfoUtil.push(session, () => _setHkToken(session));
};

/** Falls back to the stored session when this one is incomplete. */
const _setHkToken = (session?: HKSession) => {
  if (isCompleteSession(session)) _sendSettingHkTokenReq(session);
  else userBaseInfoUtil.getUserBaseInfo(_sendSettingHkTokenReq);
};

const _sendSettingHkTokenReq = (session: HKSession | null) => {
  if (!isCompleteSession(session)) return;
  dispatch(
    setTokenActionStartCreate({
      params: signToken(session),
      loginSubject: session.loginSubject,
      callBack: reply => isSuccess(reply) && dispatch(getUserOrderNumGroupActionStartCreate()),
    }),
  );
};

/** The session outlives a logout, but not the login of another member. */
const forgetSessionOfAnother = async (mobile: string) => {
  const before = await KeyValueStore.get<string>('HKShopMember');
  if (before === mobile) return;
  if (before) {
    await new Promise<string>(userBaseInfoUtil.removeUserBaseInfo);
    const params = { authToken: '', nonce: '', signature: '' };
    dispatch(setTokenActionStartCreate({ params, callBack() {} }));
  }
  // Last: a full phone refuses it.
  await KeyValueStore.save('HKShopMember', mobile);
};
