import { idle } from '@/store/kit/watch';

export const requstCheckWineFilterDataSaga = () => ({ watcher: idle });
export const requstSpotTopicFilterDataSaga = () => ({ watcher: idle });
export const requstSearchTopicFilterDataSaga = () => ({ watcher: idle });
export const requstCheckWineCountByConditionSaga = () => ({ watcher: idle });
export const requstFilterWineCountByConditionSaga = () => ({ watcher: idle });
export const requstSearchTipNameSaga = () => ({ watcher: idle });
