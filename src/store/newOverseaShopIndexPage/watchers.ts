import { watch, workOf } from '@/store/kit/watch';
import { newOverseaShopIndexPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const newOverseaShopIndexPageWatchers = [
  watch(newOverseaShopIndexPageActions.productList_requestStart, work('loadTopic')),
];
