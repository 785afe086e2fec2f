import { expect, test } from 'vitest';
import { tabBadge } from './tabBadge';

test.each([
  ['Cart', { cartProductSum: 150 }, 150],
  ['Cart', { cartProductSum: 0, NotPayOrderCount: 2 }, undefined],
  ['ShopMemberCenter', { NotPayOrderCount: 2, cartProductSum: 3 }, 2],
  ['ShopMemberCenter', { NotPayOrderCount: 2, CouponCount: 1 }, 'dot'],
  ['ShopMemberCenter', {}, undefined],
  ['Index', { cartProductSum: 1, CouponCount: 1 }, undefined],
])('%s with %o', (type, counts, badge) => expect(tabBadge(type, counts)).toBe(badge));
