import { idle } from '@/store/kit/watch';

export const addOrderSaga = () => ({ watcher: idle });
export const addOrderNowSaga = () => ({ watcher: idle });
export const checkCodeSaga = () => ({ watcher: idle });
export const orderSaga = () => ({ watcher_getPrivilegePreOrderResult: idle });
export const checkOrderValidationSaga = () => ({ watcher: idle });
export const addShoppingCartByOrderSaga = () => ({ watcher: idle });
