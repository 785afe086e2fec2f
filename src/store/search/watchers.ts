import { watch, watchLatest, workOf } from '@/store/kit/watch';
import { searchPageActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const searchWatchers = [
  watch(actions.getSearchHistoryList_requestStart, work('publishHistory')),
  watch(actions.getHotProductList_requestStart, work('loadHotWines')),
  // Each letter asks anew, and tips for fewer letters must not follow those for more.
  watchLatest(actions.getSearchTipList_requestStart, work('loadTips')),
];
