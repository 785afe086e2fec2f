import { idle } from '@/store/kit/watch';

export const getPayOrderSaga = () => ({ watcher: idle });
export const getAlipayOrderInfoSaga = () => ({ watcher: idle });
export const getUpPayOrderInfoSaga = () => ({ watcher: idle });
export const getWeChatPayOrderInfoSaga = () => ({ watcher: idle });
export const getOrderSeriaNumbersSaga = () => ({ watcher: idle });
