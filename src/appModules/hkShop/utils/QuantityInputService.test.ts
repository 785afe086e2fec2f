import { expect, test } from 'vitest';
import {
  decreaseQuantity,
  increaseQuantity,
  type QuantitySource,
  typedQuantity,
  validateQuantity,
} from './QuantityInputService';

const bottles = { saleProductType: 'SPOT', stock: 10 } as const;
const steps = { saleProductType: 'OVERSEA', minPurchaseQuantity: 12, increment: 6, stock: 100 } as const;
const boxes = {
  saleProductType: 'OVERSEA',
  boxSell: true,
  bottleQuantity: 6,
  bottleStock: 3,
  stock: 18,
} as const;

test.each<[string, QuantitySource, number | '', number, string, number | undefined, number]>([
  // The wanted quantity, the valid one, the result, then what "+" and "-" give.
  ['an empty field', bottles, '', 1, 'UNDER_LEAST', 2, 1],
  ['the last bottle', { ...bottles, stock: 1 }, '', 1, 'UNDER_LEAST', 1, 1],
  ['all the stock', bottles, 10, 10, 'SUCCESS', undefined, 9],
  ['sold out', { ...bottles, stock: 0 }, '', 0, 'OVER_STOCK', undefined, 0],
  ['above the stock', { ...bottles, quota: 20 }, 15, 10, 'OVER_STOCK', undefined, 9],
  ['above the quota', { ...bottles, quota: 6 }, 7, 6, 'OVER_QUOTA', 6, 5],
  ['below the minimum', steps, 5, 12, 'UNDER_LEAST', 18, 12],
  ['between steps', steps, 20, 18, 'INVALID', 24, 12],
  ['steps above the stock', steps, 120, 96, 'OVER_STOCK', undefined, 90],
  ['a quota between steps', { ...steps, quota: 32 }, 40, 30, 'OVER_QUOTA', undefined, 24],
  ['a missing step', { ...steps, increment: 0 }, 13, 13, 'SUCCESS', 14, 12],
  ['part of a box', boxes, 7, 6, 'INVALID', 12, 6],
  ['all boxes', boxes, 18, 18, 'SUCCESS', undefined, 12],
  ['less than a case in stock', { ...steps, stock: 4 }, 12, 0, 'OVER_STOCK', undefined, 0],
])('%s', (_, rules, inputQuantity, validatedQuantity, result, more, less) => {
  const source = Object.freeze({ ...rules, inputQuantity });
  expect(validateQuantity(source)).toEqual({ originQuantity: inputQuantity || 0, validatedQuantity, result });
  expect([increaseQuantity(source), decreaseQuantity(source)]).toEqual([more, less]);
});

test('typing keeps the digits, up to the maximum', () =>
  expect(['a1b2', '0', '', '-', '140'].map(text => typedQuantity(steps, text))).toEqual([12, 1, '', '', 96]));
