import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const accountIndex = () => ({
  watcher: watch('accountIndex_REQUEST_START', work('checkAccount')),
  watcher_getAccountDataNum: watch('accountIndex_getAccountDataNum_REQUEST_START', work('refreshAccount')),
  getAccountIndexDataModel_watcher: watch('getAccountIndexDataModel_REQUEST_START', work('loadMemberCentre')),
  getWuliuInfo_watcher: watch('getWuliuInfo_REQUEST_START', work('trackOrder')),
  confirmOrderGoods_watcher: watch('confirmOrderGoods_REQUEST_START', work('confirmGoods')),
  watcher_setPersonalRecommendIsEnable: watch(
    'SET_PersonalRecommendIsEnable_Start',
    work('setPersonalRecommend'),
  ),
  watcher_addMainlandShopApiHeader: watch('addMainlandShopApiHeader_Start', work('addHeader')),
});
