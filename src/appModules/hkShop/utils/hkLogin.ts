import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { LoadDataStateCode } from '../constants/LoadDataStateCode';
import type { HKNavigation } from '../hkParams';
import { currentLogin } from '../store/session/refreshSubject';

export const selectIsHKLoggedIn = (state: RootState) => state.hkRootStore.UserLoginBaseInfoStore.loginState;

/** An empty record for a guest. */
export const selectHKLoginSubject = (state: RootState) => state.hkRootStore.UserLoginBaseInfoStore.ResultData;

/** Whose submissions wait for each other. The store forgets the customer for a moment whenever a token is set. */
export const hkCustomer = () => currentLogin.username;

export const isHKLoggedIn = () => selectIsHKLoggedIn(currentStore().getState());

/** Runs `next` for a customer who is logged in. A guest gets the login page instead, and `next` is dropped. */
export const requireHKLogin = (navigation: HKNavigation, next: () => void) =>
  isHKLoggedIn() ? next() : navigation.navigate('Login');

/**
 * Calls back when a login arrives or ends. A page opened at launch may be there before the login, and a change of
 * customer drops the running requests of the one before. Returns the function that unsubscribes.
 */
export const onHKCustomerChange = (listener: () => void) => {
  const login = () => currentStore().getState().hkRootStore.UserLoginBaseInfoStore;
  let { username } = login().ResultData;
  return currentStore().subscribe(() => {
    const { ResultData, loadDataStateCode } = login();
    // The slice is empty for a moment whenever a token is set.
    if (loadDataStateCode === LoadDataStateCode.LoadingData || ResultData.username === username) return;
    username = ResultData.username;
    listener();
  });
};
