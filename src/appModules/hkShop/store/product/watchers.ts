import { idle } from '@/store/kit/watch';

export const requstProducetInfoSaga = () => ({ watcher: idle });
export const getSaleProductSaga = () => ({ watcher: idle });
export const getSaleProductDeliverySaga = () => ({ watcher: idle });
export const getBuyRulesSaga = () => ({ watcher: idle });
export const getDeliveryRulesSaga = () => ({ watcher: idle });
