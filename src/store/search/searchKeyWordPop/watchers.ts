import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const searchKeyWordPop = () => ({
  watcher: watch('searchKeyWordPop_REQUEST_START', work('loadSearchPops')),
});
