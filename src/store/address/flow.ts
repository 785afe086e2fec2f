import { idle } from '@/store/kit/watch';

export const address = () => ({
  watcher: idle,
  watcher_setDefaultAddress: idle,
  watcher_deleteAddress: idle,
  watcher_getAddressChooseOptionByParentId: idle,
  watcher_getAddressDistricts: idle,
  watcher_saveAddress: idle,
});
