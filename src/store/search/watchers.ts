import { watch, watchLatest, workOf } from '@/store/kit/watch';
import { searchPageActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const searchWatchers = [
  watch(actions.getSearchHistoryList_requestStart, work('publishHistory')),
  watch(actions.getHotProductList_requestStart, work('loadHotWines')),
  // Every keystroke sends a request; a late response must not replace newer tips.
  watchLatest(actions.getSearchTipList_requestStart, work('loadTips')),
];
