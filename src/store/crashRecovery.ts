import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { accountIndexActions } from './accountIndex/actions';
import { appCoreActions } from './appCore/actions';
import { currentStore } from './currentStore';
import { discardServerData } from './kit/serverData';

/** Makes the next start discard the stored server data, which may be what the page crashed on. */
export const recordCrash = () => void currentStore().dispatch(appCoreActions.recordCrash());

/** Call before a crashed page renders again: it would crash before it could request new data. */
export const recoverFromCrash = () => {
  const { dispatch, getState } = currentStore();
  dispatch(discardServerData());
  const { appCoreStore, accountIndexStore } = getState();
  if (!appCoreStore.launchInfo) return;
  // The member's record is part of the login, so it is refetched and not discarded.
  if (accountIndexStore.LoginState)
    dispatch(accountIndexActions.accountIndex_getAccountDataNum_requestStart());
  // The other open pages have lost their data too. Without a type, this event only makes them reload.
  eventBus.emit(DeviceEvents.loginStateChange, {});
  eventBus.emit(DeviceEvents.serverDataDiscarded);
};
