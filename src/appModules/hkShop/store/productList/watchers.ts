import { idle } from '@/store/kit/watch';

export const requstTopicProductsListDataSaga = () => ({ watcher: idle });
export const requstTopicListTopicIconDataSaga = () => ({ watcher: idle });
export const requstPushListPageDataSaga = () => ({ watcher: idle });
