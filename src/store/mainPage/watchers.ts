import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const mainPageSaga = () => ({
  watcher_getMainPageData: watch('MAINPAGE_REQUEST_START', work('loadConfiguration')),
  watcher_GetAPPHomeDesign: watch('MAINPAGE_GetAPPHomeDesign_REQUEST_START', work('loadDesign')),
  watcher_learnWineAdverts: watch('MAINPAGE_learnWineAdverts_REQUEST_START', work('loadTile')),
  watcher_recommend: watch('recommend_REQUEST_START', work('loadRecommendBlock')),
  watcher_getAPPHomeRecommend: watch('getAPPHomeRecommend_REQUEST_START', work('loadRecommendList')),
  watcher_StationSystemMessage: watch('StationSystemMessage_REQUEST_START', work('loadStationMessages')),
  watcher_SendClickModule: watch('SendClickModule_REQUEST_START', work('sendClickedModule')),
  watcher_AIRecommendProductBySkip: watch(
    'AIRecommendProductBySkip_REQUEST_START',
    work('loadRecommendedProducts'),
  ),
  watcher_GetAppPopupAd: watch('GetAppPopupAd_REQUEST_START', work('loadPopup')),
  watcher_GetLiveAdver: watch('GetLiveAdver_REQUEST_START', work('loadLiveAdvert')),
  watcher_mrjd: watch('mrjd_REQUEST_START', work('loadArticles')),
  watcher_getHomePageJsonAllCount: watch(
    'getHomePageJsonAllCount_REQUEST_START',
    work('loadKnowledgeCounts'),
  ),
  watcher_getHKIndexProducts: watch('getHKIndexProducts_REQUEST_START', work('loadHKProducts')),
});
