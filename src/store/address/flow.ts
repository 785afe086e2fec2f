import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./work'));

export const address = () => ({
  // After a logout no address of the former member may arrive any more.
  watcher: watchWithCancel(
    'getMyAddressList_REQUEST_START',
    'account_init_LoginStateFlase',
    work('loadAddresses'),
  ),
  watcher_setDefaultAddress: watch('setDefaultAddress_REQUEST_START', work('setDefaultAddress')),
  watcher_deleteAddress: watch('deleteAddress_REQUEST_START', work('deleteAddress')),
  watcher_getAddressChooseOptionByParentId: watch(
    'getAddressChooseOptionByParentId_REQUEST_START',
    work('findRegions'),
  ),
  watcher_getAddressDistricts: watch('getAddressDistricts_REQUEST_START', work('findDistrict')),
  watcher_saveAddress: watch('saveAddress_REQUEST_START', work('saveAddress')),
});
