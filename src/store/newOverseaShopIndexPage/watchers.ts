import { lazyWorkers, watch } from '@/store/kit/watch';
import { newOverseaShopIndexPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const newOverseaShopIndexPageWatchers = [
  watch(newOverseaShopIndexPageActions.productList_requestStart, worker('loadTopic')),
];
