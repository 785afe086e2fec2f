import { currentStore } from '@/store/currentStore';
import { eventBus } from '@/utils/eventBus';
import { listener_EventEmitter as events } from './constants/hkConstants';
import { requstUserInfoAndEMailActionStartCreate } from './store/account/actions';
import { requstAddressListActionStartCreate } from './store/address/actions';
import { requstCartTapNumActionStartCreate } from './store/cart/actions';
import { isSuccess } from './store/kit/replies';
import { getUserOrderNumGroupActionStartCreate } from './store/orderNumGroup/actions';
import { setTokenActionStartCreate } from './store/session/actions';
import type { HKSession } from './store/session/types';
import { userBaseInfoUtil } from './store/session/userBaseInfoUtil';
import { isHKLoggedIn, onHKCustomerChange } from './utils/hkLogin';
import { isCompleteSession, signToken } from './utils/hkToken';

let openShops = 0;
let subscriptions: { remove(): void }[] = [];

/**
 * Keeps the token and the customer's data current while the shop is open. All open containers share one set of
 * listeners, so that an event causes one reload. Returns the function that releases it.
 */
export const retainHKSession = () => {
  if (openShops++ === 0)
    subscriptions = [
      eventBus.on(events.setToken, setToken),
      eventBus.on(events.ReloadOrderListAndInfo, reloadUserShoppingAccounts),
      eventBus.on(events.ReloadUserShoppingAccounts, reloadUserShoppingAccounts),
      eventBus.on(events.userAddressListChanged, reloadAddress),
      eventBus.on(events.changeUserInfoSuccess, refreshUserInfo),
      // The main shop's login also logs in here, perhaps after this shop has opened.
      { remove: onHKCustomerChange(reloadData) },
    ];
  if (isHKLoggedIn()) reloadData();
  else setToken();
  return () => {
    if (--openShops === 0) for (const subscription of subscriptions) subscription.remove();
  };
};

const setToken = (session?: HKSession) => {
  if (isCompleteSession(session)) requstSetToken(session);
  else userBaseInfoUtil.getUserBaseInfo(requstSetToken);
};

const requstSetToken = (session: HKSession | null) => {
  const token = isCompleteSession(session)
    ? { params: signToken(session), loginSubject: session.loginSubject }
    : { params: { authToken: '', nonce: '', signature: '' } };
  currentStore().dispatch(setTokenActionStartCreate({ ...token, callBack: onTokenSet }));
};

const onTokenSet = (result: { code: number }) => {
  if (isSuccess(result)) eventBus.emit(events.loginStateChanged);
};

const reloadData = () => {
  reloadAddress();
  reloadUserShoppingAccounts();
  refreshUserInfo();
};

const reloadAddress = () => void currentStore().dispatch(requstAddressListActionStartCreate());

const reloadUserShoppingAccounts = () => {
  currentStore().dispatch(getUserOrderNumGroupActionStartCreate());
  currentStore().dispatch(requstCartTapNumActionStartCreate());
};

const refreshUserInfo = () => void currentStore().dispatch(requstUserInfoAndEMailActionStartCreate());
