import { lazyWorkers, watch } from '@/store/kit/watch';
import { accountIndexActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const accountIndexWatchers = [
  watch(actions.accountIndex_requestStart, worker('checkAccount')),
  watch(actions.accountIndex_getAccountDataNum_requestStart, worker('refreshAccount')),
  watch(actions.getAccountIndexDataModel_requestStart, worker('loadMemberCentre')),
  watch(actions.getWuliuInfo_requestStart, worker('trackOrder')),
  watch(actions.confirmOrderGoods_requestStart, worker('confirmGoods')),
  watch(actions.setPersonalRecommendIsEnable_requestStart, worker('setPersonalRecommend')),
  watch(actions.addMainlandShopApiHeader, worker('addHeader')),
];
