import { persistBranch } from '@/store/kit/persistence';

/** The state of the general cabinet. */
export const WineCabinetRootStore_vir = (state: object = {}) => state;

/** Nothing of the branch has an entry of its own; the root entry holds it. */
export const WineCabinetRootPersistConfig_vir = persistBranch({
  key: 'WineCabinetRootStore_vir',
  version: 19,
  whitelist: [],
  migrated: () => ({}),
});
