import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./work'));

export const searchKeyWordPop = () => ({
  watcher: watch('searchKeyWordPop_REQUEST_START', work('loadSearchPops')),
});
