import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import type { HKNavigation } from '../hkParams';

export const selectIsHKLoggedIn = (state: RootState) => state.hkRootStore.UserLoginBaseInfoStore.loginState;

/** An empty record for a guest. */
export const selectHKLoginSubject = (state: RootState) => state.hkRootStore.UserLoginBaseInfoStore.ResultData;

export const isHKLoggedIn = () => selectIsHKLoggedIn(currentStore().getState());

/** Runs `next` for a customer who is logged in. A guest gets the login page instead, and `next` is dropped. */
export const requireHKLogin = (navigation: HKNavigation, next: () => void) =>
  isHKLoggedIn() ? next() : navigation.navigate('Login');
