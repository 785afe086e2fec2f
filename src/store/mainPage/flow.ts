/*
 * Returns a new object on each call, with the same idle value under every watcher name; the pairs
 * that lead to workers are in watchers.ts.
 */
import { idle } from '@/store/kit/watch';

export const mainPageSaga = () => ({
  watcher_getMainPageData: idle,
  watcher_GetAPPHomeDesign: idle,
  watcher_learnWineAdverts: idle,
  watcher_recommend: idle,
  watcher_getAPPHomeRecommend: idle,
  watcher_StationSystemMessage: idle,
  watcher_SendClickModule: idle,
  watcher_AIRecommendProductBySkip: idle,
  watcher_GetAppPopupAd: idle,
  watcher_GetLiveAdver: idle,
  watcher_mrjd: idle,
  watcher_getHomePageJsonAllCount: idle,
  watcher_getHKIndexProducts: idle,
});
