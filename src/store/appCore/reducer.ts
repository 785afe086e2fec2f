import type { BindSession } from '@/store/dataAnalytics/actions';
import { sliceReducer } from '@/store/kit/slice';
import type { AppCoreAction, AppInitConfigReply, AppVersionInfo, LaunchInfo } from './actions';
import {
  isValidTabItem,
  localAppIndexTabItems,
  localShopMainCenterTabItem,
  type MainTabItem,
  type MainTabItems,
  tabKeys,
} from './tabItems';

interface AppCoreStore {
  /** Identifies this installation in analytics. */
  clientId: string;
  /** Identifies this run in analytics. */
  clientSessionId: string;
  /** Whether the request that links `clientId` to a member has been sent. */
  isBindClientIdWithShopAccountId: boolean;
  /** For the carrier's one-key login; held for the run and never stored. */
  ShanYanSecretKey: string | null;
  appVersionInfo: AppVersionInfo;
  /** Absent until the user has accepted the privacy terms. */
  launchInfo: LaunchInfo | null;
  /** A page has crashed since the server data was last discarded. */
  hasCrashed: boolean;
  isShanYanSdkInit: boolean;
  /** Whether a login begins with the one-key page or with the one for SMS codes. */
  isEnableShanYanSdk: boolean;
  appIndexTabItemsV8: MainTabItems;
  /** The raised centre button of the shops' tab bars. */
  shopMainCenterTabItemV3: MainTabItem;
}

export const initialState: AppCoreStore = {
  clientId: '',
  clientSessionId: '',
  isBindClientIdWithShopAccountId: false,
  ShanYanSecretKey: null,
  appVersionInfo: {},
  launchInfo: null,
  hasCrashed: false,
  isShanYanSdkInit: false,
  isEnableShanYanSdk: true,
  appIndexTabItemsV8: localAppIndexTabItems,
  shopMainCenterTabItemV3: localShopMainCenterTabItem,
};

export const appCoreStore = sliceReducer(
  initialState,
  (slice, action: AppCoreAction | BindSession): AppCoreStore => {
    switch (action.type) {
      case 'appCore_AppInitConfig_REQUEST_DONE':
        return withConfiguration(slice, action.responseData);
      case 'SAVE_APP_VERSION_INFO':
        return { ...slice, appVersionInfo: action.appVersionInfo };
      case 'SAVE_LAUNCH_INFO':
        return { ...slice, launchInfo: action.launchInfo };
      case 'RECORD_CRASH':
        return { ...slice, hasCrashed: true };
      case 'Save_ClientId':
        return { ...slice, clientId: action.clientId };
      case 'Update_ClientSessionId':
        return { ...slice, clientSessionId: action.clientSessionId };
      case 'UPDATE_SHANYAN_SDK_INITIAL_STATE':
        return { ...slice, isShanYanSdkInit: action.isShanYanSdkInit };
      case 'UPDATE_EnableShanYanSdk_STATE':
        return { ...slice, isEnableShanYanSdk: action.isEnableShanYanSdk };
      case 'dataAnalytics_bindSessionWithUserName_REQUEST_START':
        return { ...slice, isBindClientIdWithShopAccountId: true };
      default:
        return slice;
    }
  },
);

const withConfiguration = (slice: AppCoreStore, reply: AppInitConfigReply): AppCoreStore => {
  const held = slice.appIndexTabItemsV8;
  return {
    ...slice,
    appIndexTabItemsV8: Object.fromEntries(
      tabKeys.map(key => [key, newer(held?.[key], reply.appMainTabItems?.[key], localAppIndexTabItems[key])]),
    ) as MainTabItems,
    shopMainCenterTabItemV3: newer(
      slice.shopMainCenterTabItemV3,
      reply.shopMainCenterTabItem,
      localShopMainCenterTabItem,
    ),
    ShanYanSecretKey: reply.ShanYanSecretKey || null,
    isEnableShanYanSdk: reply.IsEnableShanYanSdk !== false,
  };
};

const newer = (stored: unknown, sent: unknown, builtIn: MainTabItem) => {
  const current = isValidTabItem(stored) ? stored : builtIn;
  return isValidTabItem(sent) && sent.Id > current.Id ? sent : current;
};
