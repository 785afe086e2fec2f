import { lazyWorkers, watch } from '@/store/kit/watch';
import { addressActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const addressWatchers = [
  watch(actions.getMyAddressList_requestStart, worker('loadAddresses')),
  watch(actions.setDefaultAddress_requestStart, worker('setDefaultAddress')),
  watch(actions.deleteAddress_requestStart, worker('deleteAddress')),
  watch(actions.getAddressChooseOptionByParentId_requestStart, worker('findRegions')),
  watch(actions.getAddressDistricts_requestStart, worker('findDistrict')),
  watch(actions.saveAddress_requestStart, worker('saveAddress')),
];
