import { expect, test } from 'vitest';
import { feeChoices, feeMessage, newBillOf } from './collection';

test.each([
  [{ deliveryPrice: 0, deliveryPoint: 20 }, ['Point'], '需扣减20积分。'],
  [{ deliveryPrice: 35, deliveryPoint: null }, ['Price'], '需缴纳35元港币'],
])('a fee of %j', (fee, choices, ending) => {
  expect(feeChoices(fee)).toEqual(choices);
  expect(feeMessage(fee)).toBe(`此订单酒款已超出免费储存期限，${ending}`);
});

test('a lost collection is told from an older one of the same wines', () => {
  const bill = (deliveryId: number, ...wines: [saleProductId: number, deliveryQuantity: number][]) => ({
    deliveryId,
    deliveryBillProducts: wines.map(([saleProductId, deliveryQuantity]) => ({
      saleProductId,
      deliveryQuantity,
    })),
  });
  const products = [
    { saleProductId: 1, num: 2 },
    { saleProductId: 2, num: 1 },
  ];
  const older = bill(7, [1, 2], [2, 1]);
  const same = bill(8, [2, 1], [1, 2]);
  const other = bill(9, [1, 2]);
  const found = (...deliveryBills: ReturnType<typeof bill>[]) =>
    newBillOf(products, { deliveryBills: [older] }, { deliveryBills });
  expect(found(older)).toBeUndefined();
  expect(found(other, older)).toBeUndefined();
  expect(found(other, same, older)).toBe(same);
});
