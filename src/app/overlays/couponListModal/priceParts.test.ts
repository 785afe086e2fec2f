import { expect, test } from 'vitest';
import { priceParts } from './priceParts';

test.each([
  ['199.50', '199', '.50'],
  ['199.00', '199', ''],
  ['9.9', '9', '.9'],
  ['1000.05', '1000', '.05'],
  ['12.999', '12', '.99'],
  ['388', '388', ''],
  ['.5', '.5', ''],
  // A server may send numbers, or no price at all.
  [99.5, '99', '.5'],
  [null, '', ''],
])('%s', (price, whole, decimals) => expect(priceParts(price)).toEqual({ whole, decimals }));
