import { idle, watch, workOf } from '@/store/kit/watch';
import { homeAdDataActionTypes } from './actions';

const work = workOf(() => import('./workers'));

export const requstHomeAdDataSaga = () => ({
  watcher: watch(homeAdDataActionTypes.start, work('getHomeAdData')),
});
export const requstHomeTopicIconDataSaga = () => ({ watcher: idle });
export const requstHomeTopicProductsDataSaga = () => ({ watcher: idle });
export const requstHomePushWineListDataSaga = () => ({ watcher: idle });
export const requstHomeRecommendProductsDataSaga = () => ({ watcher: idle });
export const requstFutureTopicIconDataSaga = () => ({ watcher: idle });
export const requstBoxTopicIconDataSaga = () => ({ watcher: idle });
export const requstFutureHomeProductsListDataSaga = () => ({ watcher: idle });
export const requstBoxHomeProductsListDataSaga = () => ({ watcher: idle });
