import { expect, test } from 'vitest';
import { feeChoices, feeMessage } from './collection';

test.each([
  [{ deliveryPrice: 0, deliveryPoint: 20 }, ['Point'], '需扣减20积分。'],
  [{ deliveryPrice: 35, deliveryPoint: null }, ['Price'], '需缴纳35元港币'],
])('a fee of %j', (fee, choices, ending) => {
  expect(feeChoices(fee)).toEqual(choices);
  expect(feeMessage(fee)).toBe(`此订单酒款已超出免费储存期限，${ending}`);
});
