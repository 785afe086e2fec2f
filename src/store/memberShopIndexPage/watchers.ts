import { lazyWorkers, watch } from '@/store/kit/watch';
import { memberShopIndexPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const memberShopIndexPageWatchers = [
  watch(memberShopIndexPageActions.firstScreen_requestStart, worker('loadFirstScreen')),
  watch(memberShopIndexPageActions.topic_requestStart, worker('loadTopic')),
];
