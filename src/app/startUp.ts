import { getConfigStart } from '@/appModules/hkShop/store/config/actions';
import { AppConfig } from '@/config/AppConfig';
import { DeviceEvents } from '@/constants/events';
import { nativeModules } from '@/platform/nativeModules';
import { reportError } from '@/platform/reportError';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { loginRecord } from '@/store/api/loginRecord';
import { appCoreActions } from '@/store/appCore/actions';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import { searchKeyWordPopActions } from '@/store/search/searchKeyWordPop/actions';
import { setCookie, setHKCookie } from '@/utils/device/cookies';
import { eventBus } from '@/utils/eventBus';
import { Hepler } from '@/utils/Hepler';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { UmengPush } from '@/utils/nativeModules/UmengPush';
import { shopHelper } from '@/utils/shopHelper';
import { _hkShopLogin, onLogin, plantLoginCookies, setAppInitShanYanSdk, uploadDeviceToken } from './session';
import { store } from './store';

const { dispatch, getState } = store;

/** Sets the cookies that web pages read, and the ids of this installation and this run. */
export const setAppInitCookies = () => {
  setCookie('true', 'isRNApp');
  setHKCookie('true', 'isRNApp');
  const isEnable = String(getState().accountIndexStore.PersonalRecommendIsEnable === 'true');
  setCookie(isEnable, 'perRecommendIsEnable');
  dispatch(accountIndexActions.setPersonalRecommendIsEnable_requestStart({ isEnable }));
  setCookie(AppConfig.AppVersionCode, 'AppVersionCode');
  setCookie(AppConfig.AppPlatform, 'AppPlatform');
  if (!getState().appCoreStore.clientId) dispatch(appCoreActions.save_ClientId(Hepler.genId()));
  dispatch(appCoreActions.update_ClientSessionId(Hepler.genId()));
};

/**
 * Sends the launch requests. It waits for the user's consent: at the first launch it runs right
 * after that, and then there is no stored login to restore.
 */
export const initAppInfo = (isFirstLaunch: boolean) => {
  const { LoginState } = getState().accountIndexStore;
  RNBridgeModuleUtil.initUMengSDK();
  dispatch(dataAnalyticsActions.getSession_requestStart());
  const timestamp = Date.now();
  dispatch(
    appCoreActions.AppInitConfig_requestStart({
      md5Code: shopHelper.getShopApiMd5SignStr(timestamp),
      timestamp,
      callBackSuccessFn({ ShanYanSecretKey }) {
        if (ShanYanSecretKey && !getState().accountIndexStore.LoginState)
          setAppInitShanYanSdk(ShanYanSecretKey);
      },
    }),
  );
  dispatch(
    accountIndexActions.accountIndex_requestStart({
      callBackSuccessFn: LoginState ? undefined : announceLogin,
    }),
  );
  if (LoginState && !isFirstLaunch) restoreLogin();
  dispatch(getConfigStart());
  if (LoginState && !isFirstLaunch) _hkShopLogin();
  dispatch(searchKeyWordPopActions.searchKeyWordPop_requestStart());
  checkNetwork().catch(reportError);
  setTimeout(renewDeviceToken, 3000);
  eventBus.emit(DeviceEvents.AppMessageClick, { remark: '打开app', traceRoute: 'AppFirstOpen' });
};

const restoreLogin = async () => {
  const {
    accountIndexStore: { UserInfo },
    appCoreStore: { isBindClientIdWithShopAccountId, clientId },
  } = getState();
  if (!isBindClientIdWithShopAccountId && clientId && UserInfo.AccountId)
    dispatch(
      dataAnalyticsActions.bindSessionWithUserName_requestStart({
        clientId,
        shopAccountId: UserInfo.AccountId,
      }),
    );
  const { token, Aun } = await readLogin();
  if (!token) return setAppInitShanYanSdk();
  // The account check may have ended the login while the storage was read.
  if (!getState().accountIndexStore.LoginState) return;
  plantLoginCookies({ accessToken: token, Aun });
  if (UserInfo.AccountId) AnalyticsUtil.profileSignInWithPUID(String(UserInfo.AccountId));
};

/**
 * The last start could not read the stored login: it showed a guest and removed the login's cookies. So the rest
 * of the app takes this restore for a login.
 */
const announceLogin = async () => {
  const { token, Aun, UserName } = await readLogin();
  const { LoginState, UserInfo } = getState().accountIndexStore;
  if (token && LoginState)
    onLogin({ accountId: UserInfo.AccountId, userName: UserName, accessToken: token, Aun });
};

const readLogin = async () => {
  const stored = await loginRecord.read().catch(() => undefined);
  return { ...stored, token: Hepler.GetUrlQueryString(stored?.WINEAUTH ?? '', 'WINE.AUTH') };
};

/** iOS shows its own notice. */
const checkNetwork = async () => {
  const { VersionModule } = nativeModules;
  if (!VersionModule || (await VersionModule.isNetworkConnected())) return;
  NoticeUtil.showDialog({
    tipTitle: '温馨提示',
    title: '当前无网络，请在设置中检查是否允许澄醴阁App访问网络权限!',
    confirmButtonText: '前去设置',
    callbackConfirm: VersionModule.gotoDefaultSetting,
  });
};

/** The push service may have given the phone a new token since the last start. */
const renewDeviceToken = () =>
  UmengPush.getDeviceToken(deviceToken => {
    const { LoginState, UserInfo, UMengDeviceToken } = getState().accountIndexStore;
    if (!deviceToken || deviceToken === UMengDeviceToken) return;
    dispatch(accountIndexActions.setUMengPushDeviceToken(deviceToken));
    if (LoginState && UserInfo.AccountId) uploadDeviceToken(UserInfo.AccountId, deviceToken);
  });

/** No page requests these, so after a discard they would be missing until the next start. */
export const reloadDiscardedData = () => {
  dispatch(getConfigStart());
  dispatch(searchKeyWordPopActions.searchKeyWordPop_requestStart());
};
