import { watch, workOf } from '@/store/kit/watch';
import { addressActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const addressWatchers = [
  watch(actions.getMyAddressList_requestStart, work('loadAddresses')),
  watch(actions.setDefaultAddress_requestStart, work('setDefaultAddress')),
  watch(actions.deleteAddress_requestStart, work('deleteAddress')),
  watch(actions.getAddressChooseOptionByParentId_requestStart, work('findRegions')),
  watch(actions.getAddressDistricts_requestStart, work('findDistrict')),
  watch(actions.saveAddress_requestStart, work('saveAddress')),
];
