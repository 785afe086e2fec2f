import { useSelector } from 'react-redux';
import type { Store } from 'redux';
import type { AccountIndexStore } from '@/store/accountIndex/reducer';
import type { AppCoreStore } from '@/store/appCore/reducer';
import type { MainPageStore } from '@/store/mainPage/reducer';
import type { MessageStore } from '@/store/message/reducer';

/** What the home page reads of the store. */
export interface HomeStores {
  mainPageStore: MainPageStore;
  accountIndexStore: Pick<AccountIndexStore, 'LoginState' | 'UserInfo'>;
  appCoreStore: Pick<AppCoreStore, 'launchInfo'>;
  MessageStore: Pick<MessageStore, 'ListData'>;
  /** The member's smart cabinets. */
  WineCabinetRootStore: { BindCabinetStore?: { cabinetList?: unknown[] } };
}
export type HomeStore = Store<HomeStores>;

export const useHomeStore = useSelector.withTypes<HomeStores>();

/** To the privacy terms. */
export const hasConsent = ({ appCoreStore }: HomeStores) => !!appCoreStore.launchInfo;

export const hasCabinets = ({ accountIndexStore, WineCabinetRootStore }: HomeStores) =>
  accountIndexStore.LoginState && !!WineCabinetRootStore.BindCabinetStore?.cabinetList?.length;

export const userNameOf = ({ accountIndexStore: { LoginState, UserInfo } }: HomeStores) =>
  (LoginState && UserInfo?.UserName) || null;
