import { type Action, combineReducers } from 'redux';
import { DefaultStore } from '@/appModules/cabinetShared/store/DefaultStore';
import type { Logout } from '@/store/accountIndex/actions';
import { persistBranch } from '@/store/kit/persistence';
import type { discardServerData } from '@/store/kit/serverData';
import { AccessRecordStore } from './accessRecord/reducer';
import { AddWineStore } from './addWine/reducer';
import type { BindCabinetAction } from './bindCabinet/actions';
import { BindCabinetStore } from './bindCabinet/reducer';
import { Cabinet512Store } from './cabinet512/reducer';
import { CollectWineStore } from './collectWine/reducer';
import { LikeStore } from './like/reducer';
import { SettingsStore } from './settings/reducer';
import { WineDiscernStore } from './wineDiscern/reducer';
import { WineListHistoryStore, WineListStore } from './wineList/reducer';

const slices = combineReducers({
  DefaultStore,
  CollectWineStore,
  WineListStore,
  LikeStore,
  AccessRecordStore,
  BindCabinetStore,
  WineListHistoryStore,
  WineDiscernStore,
  AddWineStore,
  SettingsStore,
  Cabinet512Store,
});

type WineCabinetState = ReturnType<typeof slices>;

/** Clears another user's data and another cabinet's wines before the action is reduced. */
const withoutStaleData = (
  state: WineCabinetState,
  action: BindCabinetAction | Logout | ReturnType<typeof discardServerData>,
): Partial<WineCabinetState> => {
  const { BindCabinetStore, WineDiscernStore, AddWineStore } = state;
  switch (action.type) {
    case 'account_init_LoginStateFlase':
      return {};
    case 'DISCARD_SERVER_DATA':
      return {
        BindCabinetStore: { ...BindCabinetStore, cabinetList: [], cabinetTopFourWinesPictureList: [] },
      };
    case 'SAVE_CURRENT_UserName':
      return action.userName === BindCabinetStore.ownerName ? state : {};
    case 'GET_CABINET_LIST_START':
      return action.params.userName === BindCabinetStore.ownerName ? state : {};
    case 'SAVE_CURRENT_CABINET':
      return action.cabinet.id === BindCabinetStore.currentCabinet?.id
        ? state
        : { BindCabinetStore, WineDiscernStore, AddWineStore };
    default:
      return state;
  }
};

/** The state of the smart cabinets. */
export const WineCabinetRootStore = (state: WineCabinetState | undefined, action: Action): WineCabinetState =>
  slices(state?.BindCabinetStore && withoutStaleData(state, action as BindCabinetAction), action);

/** Nothing of the branch has an entry of its own; the root entry holds it. */
export const WineCabinetRootPersistConfig = persistBranch({
  key: 'WineCabinetRootStore',
  version: 10,
  whitelist: [],
  migrated: () => ({}),
});
