import { persistBranch } from '@/store/kit/persistence';

/** The state of the smart cabinet. */
export const WineCabinetRootStore = (state: object = {}) => state;

/** Nothing of the branch has an entry of its own; the root entry holds it. */
export const WineCabinetRootPersistConfig = persistBranch({
  key: 'WineCabinetRootStore',
  version: 10,
  whitelist: [],
  migrated: () => ({}),
});
