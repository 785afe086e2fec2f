import { persistBranch } from '@/store/kit/persistence';

export const hkRootStore = (state: object = {}) => state;

export const hkRootPersistConfig = persistBranch({
  key: 'hkRootStore',
  version: 9,
  migrated: () => ({}),
});
