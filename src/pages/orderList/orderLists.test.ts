import { expect, test } from 'vitest';
import { orderLists } from './orderLists';

test.each([
  [{}, ['state=-1', 'hiddenBar=true&status=', 'ALL']],
  [{ state: 'REQUIRE_PAYING' }, ['state=1', 'hiddenBar=true&status=WAIT_PAY', 'NotPay']],
  [{ state: 'PAYING', url: '/list?own' }, ['state=11', 'hiddenBar=true&status=', 'ALL']],
  [{ url: 'HTTPS://shop.example/list?own' }, ['own', 'hiddenBar=true&status=COMPLETED', 'ALL']],
  [{ state: 'other' }, ['state=5', 'hiddenBar=true&status=COMPLETED', 'ALL']],
])('%j', (params, expected) => {
  const { mallUrl, pointsUrl, hkState } = orderLists(params);
  expect([mallUrl.split('?')[1], pointsUrl.split('?')[1], hkState]).toEqual(expected);
});
