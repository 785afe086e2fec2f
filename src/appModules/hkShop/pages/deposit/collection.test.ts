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
  const bill = (deliveryState: string, ...wines: [saleProductId: number, deliveryQuantity: number][]) => ({
    deliveryState,
    deliveryBillProducts: wines.map(([saleProductId, deliveryQuantity]) => ({
      saleProductId,
      deliveryQuantity,
    })),
  });
  const record = (deliveryQuantity: number, ...deliveryBills: ReturnType<typeof bill>[]) => ({
    SaleProductList: [{ saleProductId: 1, depositQuantity: 9, deliveryQuantity }],
    deliveryBills,
  });
  const products = [
    { saleProductId: 1, num: 2 },
    { saleProductId: 2, num: 1 },
  ];
  const older = bill('COMPLETED', [1, 2], [2, 1]);
  const same = bill('COMPLETED', [2, 1], [1, 2]);
  const unpaid = bill('TO_BE_PAY', [1, 2], [2, 1]);
  const other = bill('TO_BE_PAY', [1, 2]);
  const { SaleProductList } = record(2);
  const found = (now: ReturnType<typeof record>) => newBillOf(products, now, { SaleProductList });
  expect(found(record(2, older))).toBeUndefined();
  expect(found(record(2, other, older))).toBeUndefined();
  expect(found(record(2, unpaid, older))).toBe(unpaid);
  expect(found(record(4, same, older))).toBe(same);
});
