import { watch, workOf } from '@/store/kit/watch';
import { memberShopIndexPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const memberShopIndexPageWatchers = [
  watch(memberShopIndexPageActions.firstScreen_requestStart, work('loadFirstScreen')),
  watch(memberShopIndexPageActions.topic_requestStart, work('loadTopic')),
];
