import { idle } from '@/store/kit/watch';

export const requstOrderListDataSaga = () => ({ watcher: idle });
export const requstOrderInfoDataSaga = () => ({ watcher: idle });
export const editOrderSaga = () => ({ watcher: idle });
export const getOrderStateSaga = () => ({
  watcher: idle,
  getPaySuccessInfo_watcher: idle,
  getJFShopRecommendProductListForPaySuccess_watcher: idle,
});
