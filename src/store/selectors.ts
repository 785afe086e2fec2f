import { useSelector } from 'react-redux';
import type { RootState } from '@/app/rootReducer';

export type { RootState };

export const useAppSelector = useSelector.withTypes<RootState>();

/** Whether the user has accepted the privacy terms. */
export const selectHasConsent = (state: RootState) => !!state.appCoreStore.launchInfo;

export const selectAccount = (state: RootState) => state.accountIndexStore;

export const selectIsLoggedIn = (state: RootState) => state.accountIndexStore.LoginState;

/** Null for a guest. */
export const selectUserName = ({ accountIndexStore: { LoginState, UserInfo } }: RootState) =>
  (LoginState && UserInfo?.UserName) || null;

export const selectLoginRoute = (state: RootState): 'OneKeyLogin' | 'SmsLogin' =>
  state.appCoreStore.isEnableShanYanSdk ? 'OneKeyLogin' : 'SmsLogin';
