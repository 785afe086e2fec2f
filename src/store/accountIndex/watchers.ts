import { watch, workOf } from '@/store/kit/watch';
import { accountIndexActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const accountIndexWatchers = [
  watch(actions.accountIndex_requestStart, work('checkAccount')),
  watch(actions.accountIndex_getAccountDataNum_requestStart, work('refreshAccount')),
  watch(actions.getAccountIndexDataModel_requestStart, work('loadMemberCentre')),
  watch(actions.getWuliuInfo_requestStart, work('trackOrder')),
  watch(actions.confirmOrderGoods_requestStart, work('confirmGoods')),
  watch(actions.setPersonalRecommendIsEnable_requestStart, work('setPersonalRecommend')),
  watch(actions.addMainlandShopApiHeader, work('addHeader')),
];
