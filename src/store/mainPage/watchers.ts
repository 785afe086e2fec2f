/*
 * Pairs each of the home page's start actions with the name of the generator in workers.ts that
 * carries it out. Success and error actions aren't listed, since the reducer takes them directly.
 * A new request needs an entry here, or its start action has no effect.
 */
import { lazyWorkers, watch } from '@/store/kit/watch';
import { mainPageActions as actions } from './actions';

/**
 * The import sits inside a function, so loading this module doesn't load the workers and their API
 * clients by itself.
 */
const worker = lazyWorkers(() => import('./workers'));

export const mainPageWatchers = [
  watch(actions.requestStart, worker('loadConfiguration')),
  watch(actions.GetAPPHomeDesign_requestStart, worker('loadDesign')),
  watch(actions.learnWineAdverts_requestStart, worker('loadTile')),
  watch(actions.requestStart_recommend, worker('loadRecommendBlock')),
  watch(actions.requestStart_getAPPHomeRecommend, worker('loadRecommendList')),
  watch(actions.requestStart_StationSystemMessage, worker('loadStationMessages')),
  watch(actions.requestStart_SendClickModule, worker('sendClickedModule')),
  watch(actions.requestStart_AIRecommendProductBySkip, worker('loadRecommendedProducts')),
  watch(actions.requestStart_GetAppPopupAd, worker('loadPopup')),
  watch(actions.requestStart_GetLiveAdver, worker('loadLiveAdvert')),
  watch(actions.requestStart_mrjd, worker('loadArticles')),
  watch(actions.requestStart_getHomePageJsonAllCount, worker('loadKnowledgeCounts')),
  watch(actions.requestStart_getHKIndexProducts, worker('loadHKProducts')),
];
