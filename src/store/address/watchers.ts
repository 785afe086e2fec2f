import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const address = () => ({
  watcher: watch('getMyAddressList_REQUEST_START', work('loadAddresses')),
  watcher_setDefaultAddress: watch('setDefaultAddress_REQUEST_START', work('setDefaultAddress')),
  watcher_deleteAddress: watch('deleteAddress_REQUEST_START', work('deleteAddress')),
  watcher_getAddressChooseOptionByParentId: watch(
    'getAddressChooseOptionByParentId_REQUEST_START',
    work('findRegions'),
  ),
  watcher_getAddressDistricts: watch('getAddressDistricts_REQUEST_START', work('findDistrict')),
  watcher_saveAddress: watch('saveAddress_REQUEST_START', work('saveAddress')),
});
