import { watch, workOf } from '@/store/kit/watch';
import { searchKeyWordPopActions } from './actions';

const work = workOf(() => import('./workers'));

export const searchKeyWordPopWatchers = [
  watch(searchKeyWordPopActions.searchKeyWordPop_requestStart, work('loadSearchPops')),
];
