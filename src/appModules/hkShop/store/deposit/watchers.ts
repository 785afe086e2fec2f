import { idle } from '@/store/kit/watch';

export const requstDepositOrderDeliverySubmitPageDataSaga = () => ({
  checkDeliveryProduct_watcher: idle,
  deliverySubmit_watcher: idle,
  cancelDelivery_watcher: idle,
  checkDeliveryIsPay_watcher: idle,
  getCanSelfGetTime_watcher: idle,
});
