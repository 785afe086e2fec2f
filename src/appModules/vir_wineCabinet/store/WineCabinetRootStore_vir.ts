import { combineReducers } from 'redux';
import { DefaultStore } from '@/appModules/cabinetShared/store/DefaultStore';
import { persistBranch } from '@/store/kit/persistence';
import { withServerData } from '@/store/kit/serverData';
import { CabinetStore } from './CabinetStore';

/** The state of the general cabinet. */
export const WineCabinetRootStore_vir = combineReducers({
  DefaultStore,
  CabinetStore: withServerData(CabinetStore, { only: ['generalCabinetList', 'cabinetData'] }),
  // Never changes: a recognition hands its result to its callbacks.
  WineDiscernStore: (state: object = { wineList: [], imageLabelUrl: '' }) => state,
});

/** Nothing of the branch has an entry of its own; the root entry holds it. */
export const WineCabinetRootPersistConfig_vir = persistBranch({
  key: 'WineCabinetRootStore_vir',
  version: 19,
  whitelist: [],
  migrated: () => ({}),
});
