import { expect, test } from 'vitest';
import { type Delivery, offersDoorDelivery } from '../delivery/deliveryRules';
import { type OrderForm, orderParamsOf, orderProblem, pricedFields } from './orderForm';

const formWith = (delivery: Partial<Delivery>): OrderForm => ({
  delivery: { deliveryType: 'zt', fullName: '陈嘉明', mobile: '61234567', ...delivery },
  email: '',
  remark: '',
  confirmYear: true,
  confirmRules: true,
  promotionInfo: {},
  selectedCouponList: [],
  giveSaleProductList: [],
});

test.each<[Partial<Delivery>, string | undefined]>([
  [{}, undefined],
  [{ deliveryType: 'sf' }, '请选择收货地址'],
  [{ deliveryType: 'sm', selectedAddress: { id: 1 }, mobile: '' }, undefined],
  [{ fullName: '' }, '请输入收货人'],
  [{ deliveryType: 'st', fullName: '' }, '请输入寄存人姓名'],
])('a spot order with %j', (delivery, problem) =>
  expect(orderProblem(formWith(delivery), false)).toBe(problem),
);

test('storage sends no address, and a courier no contact', () => {
  const sent = (deliveryType: Delivery['deliveryType']) =>
    orderParamsOf(formWith({ deliveryType, selectedAddress: { id: 1 } }), false);
  expect(sent('st')).not.toHaveProperty('addressId');
  expect(sent('sf')).not.toHaveProperty('mobile');
});

test('a gift stays chosen only while it is offered', () => {
  const chosenAfter = (id: number) =>
    pricedFields({ giveSaleProductList: [{ id }] }, [], 7).selectedGiveSaleProductId;
  expect([chosenAfter(7), chosenAfter(8)]).toEqual([7, undefined]);
});

test('door delivery needs the rules and more than their amount', () =>
  expect([
    offersDoorDelivery({ je: 2000 }, 2000),
    offersDoorDelivery({ je: 2000 }, 2000.1),
    offersDoorDelivery(null, 9000),
  ]).toEqual([false, true, false]));
