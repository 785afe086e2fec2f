import { watch, watchLatest, workOf } from '@/store/kit/watch';

export { searchKeyWordPop } from './searchKeyWordPop/watchers';

const work = workOf(() => import('./workers'));

export const getSearchHistoryList = () => ({
  watcher: watch('search_SearchHistoryList_REQUEST_START', work('publishHistory')),
});

export const getHotProductList = () => ({
  watcher: watch('search_GetHotProductList_REQUEST_START', work('loadHotWines')),
});

export const getSearchTipList = () => ({
  // Each letter asks anew, and tips for fewer letters must not follow those for more.
  watcher: watchLatest('search_KeyWordTipList_REQUEST_START', work('loadTips')),
});
