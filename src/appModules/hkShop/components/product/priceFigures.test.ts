import { expect, test } from 'vitest';
import { priceFigures } from './priceFigures';

test.each([
  [{ saleType: 'po', nPoint: 300, price: 9 }, '300积分'],
  [{ saleType: 'po', nPoint: 0, price: 9 }, 'HK$ 0'],
  [{ saleType: 'pap', nPoint: 200, price: 50 }, '200积分 + HK$ 50'],
  [{ saleType: 'pap', nPoint: 0, price: 50 }, 'HK$ 50'],
  [{ saleType: 'pap', nPoint: 200, price: 0 }, '200积分'],
  [{ saleType: 'vip', activitePrice: 880, price: 980 }, 'HK$ 880'],
  [{ saleType: 'plus', activitePrice: 0, price: 980 }, 'HK$ 980'],
  [{ saleType: 'pap', nPoint: 0, price: 0 }, 'HK$ 0'],
  [{ price: 0 }, 'HK$ 0'],
  [{ nPoint: 200, price: null }, ''],
  [{ price: 199.90000000000003 }, 'HK$ 199.9'],
])('%j reads %s', (data, text) => expect(priceFigures(data).join('')).toBe(text));
