import { idle } from '@/store/kit/watch';

export const accountIndex = () => ({
  watcher: idle,
  watcher_getAccountDataNum: idle,
  getAccountIndexDataModel_watcher: idle,
  getWuliuInfo_watcher: idle,
  confirmOrderGoods_watcher: idle,
  watcher_setPersonalRecommendIsEnable: idle,
  watcher_addMainlandShopApiHeader: idle,
});
