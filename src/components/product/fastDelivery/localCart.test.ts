import { expect, test } from 'vitest';
import { fastDeliveryActions } from '@/store/fastDelivery/actions';
import type { ProductItemModel } from '@/store/productList/records';
import { type CartSums, checkout, recomputeSums } from './localCart';

const products = (...rows: [Id: number, Price: number | string, inputNumValue?: number][]) =>
  rows.map(([Id, Price, inputNumValue]) => ({ Id, Price, inputNumValue }) as ProductItemModel);

const cartOf = (list: ProductItemModel[]) => {
  let sums: CartSums = { cartProductSumNum: 0, cartProductSumPrice: 0, cartProductDeliveryPrice: 0 };
  const requests: { params: unknown; respond(total: number, fee: number): void }[] = [];
  const request: typeof fastDeliveryActions.GetData_RequestStart = (method, params, onSuccess) => {
    const respond = (OriginTotalPrice: number, DeliveryFee: number) =>
      onSuccess?.({ DiscountModel: { OriginTotalPrice, DeliveryFee } } as never);
    requests.push({ params, respond });
    return fastDeliveryActions.GetData_RequestStart(method, params);
  };
  return {
    requests,
    sums: () => Object.values(sums),
    recompute: () => recomputeSums(list, sums, request, next => (sums = next)),
  };
};

test('shows a local total until the server has priced the cart', () => {
  const cart = cartOf(products([11, 99.5, 2], [12, '45.25', 1], [13, 80]));
  cart.recompute();
  expect(cart.sums()).toEqual([3, 244, 0]);
  expect(cart.requests[0]!.params).toEqual({
    cartSelectModels: [
      { ProductId: 11, Quantity: 2, CartType: 10 },
      { ProductId: 12, Quantity: 1, CartType: 10 },
    ],
  });
  cart.requests[0]!.respond(230.8, 12);
  expect(cart.sums()).toEqual([3, 230, 12]);
});

test('ignores responses for an older selection, and sends nothing for an empty cart', () => {
  const list = products([11, 9.999, 1]);
  const cart = cartOf(list);
  const choose = (count: number) => {
    list[0]!.inputNumValue = count;
    cart.recompute();
  };
  choose(1);
  choose(2);
  cart.requests[1]!.respond(19, 12);
  cart.requests[0]!.respond(9, 15);
  expect(cart.sums()).toEqual([2, 19, 12]);
  choose(3);
  expect(cart.sums()).toEqual([3, 30, 12]);
  choose(0);
  cart.requests[2]!.respond(29, 12);
  expect(cart.sums()).toEqual([0, 0, 0]);
  expect(cart.requests).toHaveLength(3);
});

const [first, second] = [
  { Id: 11, StockQuantity: 64, inputNumValue: 2 },
  { Id: 12, StockQuantity: 64 },
];

test.each<[string, Partial<ProductItemModel>[], string]>([
  ['two products', [first, { ...second, inputNumValue: 1 }], 'fromType=2&fromTypeId=7&ids=11%2C2%3B12%2C1'],
  ['one of two', [first, second], 'fromType=2&fromTypeId=7&ids=11%2C2'],
  ['none', [second], '请先选购商品!'],
  ['a typed quantity above the stock', [first, { ...second, inputNumValue: 999 }], '库存不足'],
  [
    'an emptied field',
    [first, { ...second, inputNumValue: 5, inputIsEmpty: true }],
    'fromType=2&fromTypeId=7&ids=11%2C2',
  ],
])('checkout of %s', (_, list, outcome) => {
  const outcomes: unknown[] = [];
  checkout(7, list as ProductItemModel[], {
    toastShowMsg: text => outcomes.push(text),
    inputNumValueChangeFn: () => {},
    openPage: ({ url }) => outcomes.push(url?.split('?')[1]),
  });
  expect(outcomes).toEqual([outcome]);
});
