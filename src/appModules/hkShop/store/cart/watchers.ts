import { idle } from '@/store/kit/watch';

export const shoppingCartSaga = () => ({
  watcher: idle,
  updateProductQuantityWatcher: idle,
  deleteSingleProductWatcher: idle,
  deleteProductsWatcher: idle,
});
export const addProductToCartSaga = () => ({ watcher: idle });
export const requstCartTapNumSaga = () => ({ watcher: idle });
