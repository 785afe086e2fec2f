import { watch, workOf } from '@/store/kit/watch';
import { mainPageActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const mainPageWatchers = [
  watch(actions.requestStart, work('loadConfiguration')),
  watch(actions.GetAPPHomeDesign_requestStart, work('loadDesign')),
  watch(actions.learnWineAdverts_requestStart, work('loadTile')),
  watch(actions.requestStart_recommend, work('loadRecommendBlock')),
  watch(actions.requestStart_getAPPHomeRecommend, work('loadRecommendList')),
  watch(actions.requestStart_StationSystemMessage, work('loadStationMessages')),
  watch(actions.requestStart_SendClickModule, work('sendClickedModule')),
  watch(actions.requestStart_AIRecommendProductBySkip, work('loadRecommendedProducts')),
  watch(actions.requestStart_GetAppPopupAd, work('loadPopup')),
  watch(actions.requestStart_GetLiveAdver, work('loadLiveAdvert')),
  watch(actions.requestStart_mrjd, work('loadArticles')),
  watch(actions.requestStart_getHomePageJsonAllCount, work('loadKnowledgeCounts')),
  watch(actions.requestStart_getHKIndexProducts, work('loadHKProducts')),
];
