import { lazyWorkers, watch } from '@/store/kit/watch';
import { searchKeyWordPopActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const searchKeyWordPopWatchers = [
  watch(searchKeyWordPopActions.searchKeyWordPop_requestStart, worker('loadSearchPops')),
];
