import type { DeliveryCheckParams, DeliveryParams } from '@/appModules/hkShop/store/deposit/types';
import type { HKDepositPayState } from '@/appModules/hkShop/store/order/types';
import type { HKApiResponse } from '@/store/api/records';
import { refuse } from '../../routing';
import { DOOR_DELIVERY_MINIMUM } from '../orders';
import { bare, hkAccountApi, hkApi } from '../routing';
import {
  addBill,
  checkCollection,
  completeBill,
  depositOf,
  payStateOf,
  pickUpDays,
  unpaidBillOf,
} from '../storage';
import type { Account } from '../types';

const collectable = (account: Account, depositId: unknown) => {
  const deposit = depositOf(account, depositId);
  if (unpaidBillOf(deposit)) refuse('该寄存单有待支付的提货单，请先支付或取消');
  return deposit;
};

const submit = (way: 'Free' | 'Price' | 'Point') =>
  hkAccountApi<DeliveryParams>(
    'POST',
    `/web/delivery-bills/deliverySubmitBy${way}`,
    ({ hk, account, body }): HKApiResponse<HKDepositPayState> => {
      const deposit = collectable(account, body.depositId);
      if (!body.deliveryProductVos?.length) refuse('请选择提货商品');
      const due = checkCollection(deposit, body.deliveryProductVos);
      const fee = way === 'Price' ? due.deliveryPrice : 0;
      const points = way === 'Point' ? due.deliveryPoint : 0;
      if (
        due.isCharge === (way === 'Free') ||
        (body.depositFee ?? 0) !== fee ||
        (body.depositPoint ?? 0) !== points
      )
        refuse('寄存费已变更，请重新确认');
      if (points > account.profile.point) refuse('积分不足');
      if (body.deliveryMode === 'SM_EXPRESS' && due.finalPrice <= DOOR_DELIVERY_MINIMUM)
        refuse('提货金额未达到上门配送标准');
      if (body.deliveryMode === 'SELF_GET' && !body.reserveTime) refuse('请选择自提时间');

      const bill = addBill(hk, account, deposit, body);
      if (fee) return { code: 10001, object: {}, message: bill.encryptDeliveryNo ?? '' };
      account.profile.point -= points;
      completeBill(hk, account, bill);
      return { code: 10001, object: payStateOf(bill), message: '提货申请已提交' };
    },
    bare,
  );

export default [
  hkAccountApi(
    'GET',
    '/web/delivery-bills/checkDeliveryIsPay/:id',
    ({ account, params }) => void collectable(account, params.id),
  ),
  hkAccountApi<DeliveryCheckParams>('POST', '/web/delivery-bills/checkDeliveryProduct', ({ account, body }) =>
    checkCollection(
      account.deposits.find(({ orderId }) => orderId === Number(body.orderId)) ?? refuse('寄存单不存在'),
      body.deliveryProducts,
    ),
  ),
  hkApi('GET', '/web/delivery-bills/getCanSelfGetTime', pickUpDays),
  submit('Free'),
  submit('Price'),
  submit('Point'),
  hkAccountApi('GET', '/web/delivery-bills/cancelDelivery/:id', ({ account, params }) => {
    const bill = account.deposits
      .flatMap(deposit => deposit.deliveryBills)
      .find(({ deliveryId }) => deliveryId === Number(params.id));
    if (bill?.deliveryState !== 'TO_BE_PAY') return refuse('该提货单不能取消');
    bill.deliveryState = 'CANCELLED';
  }),
];
