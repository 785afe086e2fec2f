import { lazyWorkers, watch, watchLatest } from '@/store/kit/watch';
import { searchPageActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const searchWatchers = [
  watch(actions.getSearchHistoryList_requestStart, worker('publishHistory')),
  watch(actions.getHotProductList_requestStart, worker('loadHotWines')),
  // Every keystroke sends a request; a late response must not replace newer tips.
  watchLatest(actions.getSearchTipList_requestStart, worker('loadTips')),
];
