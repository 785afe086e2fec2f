import { expect, test } from 'vitest';
import { Shop } from '../shop';
import {
  addOnLine,
  billOf,
  cancelOrder,
  choose,
  chosenLines,
  giftFor,
  placeOrder,
  priced,
  purchaseError,
  useableCoupons,
} from './checkout';
import { savingOf } from './coupons';
import { finishPayment, startPayment } from './payments';
import { burgundyCoupon, type CouponTerms, couponOffers, memberCoupon } from './seed/coupons';

const line = (productId: number, quantity = 1, spec = 1) => ({ productId, quantity, spec });

test.each<[string, number, { spec?: number; isPlus?: boolean; code?: string }, number]>([
  ['the promotion', 2003, {}, 388],
  ['a case of six', 2001, { spec: 6 }, 1128],
  ['Plus price for a member of it', 2002, { isPlus: true }, 798],
  ['the usual price for others', 2002, {}, 898],
  ['by invitation', 2007, { code: 'GRAPE888' }, 1280],
  ['a wrong invitation', 2007, { code: 'GRAPE' }, 1680],
])('%s', (_, id, { spec = 1, isPlus = false, code = '' }, price) =>
  expect(priced(new Shop(), { isPlus }, [line(id, 1, spec)], code)[0]!.price).toBe(price),
);

test.each([
  ['as many as there are', 2012, 2, '', undefined],
  ['above the limit', 2012, 3, '', '该次限购数量2'],
  ['above the stock', 2012, 6, '', '库存不足'],
  ['an invitation has its own limit', 2007, 4, 'GRAPE888', '该次限购数量3'],
  ['only with a code', 2004, 1, '', '需凭邀请码购买'],
  ['with the code', 2004, 6, 'AGAIN024', undefined],
  ['half a bottle', 2001, 0.5, '', '请输入购买数量'],
  ['no number', 2001, Number.NaN, '', '请输入购买数量'],
  ['taken off the shelf', 2010, 1, '', '商品已下架'],
])('%s', (_, id, quantity, code, reason) =>
  expect(purchaseError(new Shop().product(id), quantity, 1, code)).toBe(reason),
);

test.each<[string, CouponTerms, [productId: number, quantity?: number][], number]>([
  ['from its amount on', memberCoupon, [[1068], [1021]], 100],
  ['less than that', memberCoupon, [[1021]], 0],
  ['another shop’s goods don’t count', memberCoupon, [[4001], [1021]], 0],
  ['nor do those for points', couponOffers['STOCK50']!, [[2016, 6]], 0],
  ['a discount on one region', burgundyCoupon, [[1064, 2], [1021]], 65.4],
  ['a discount on a whole shop', couponOffers['CROSS95']!, [[4001], [1021]], 99],
])('a coupon takes off what it promises: %s', (_, coupon, goods, saving) => {
  const shop = new Shop();
  const lines = goods.map(([id, quantity]) => line(id, quantity));
  expect(savingOf(coupon, priced(shop, { isPlus: false }, lines))).toBe(saving);
});

test('the total of every order is the sum of its rows', () => {
  const shop = new Shop();
  for (const member of shop.members)
    for (const order of member.orders)
      expect([order.no, billOf(priced(shop, member, order.lines), order).total]).toEqual([
        order.no,
        order.total,
      ]);
});

test('an order takes stock, points and the coupon; cancelled, it gives them back', () => {
  const shop = new Shop();
  const member = shop.members[0]!;
  const lines = priced(shop, member, [line(1011), line(2013)]);
  const [coupon] = useableCoupons(member, lines);
  expect(billOf(lines, { coupon })).toMatchObject({ goods: 2280, off: 100, total: 2180, points: 4600 });

  const left = () => [shop.product(2013)!.stock, member.points, coupon!.state];
  const order = placeOrder(shop, member, { lines, coupon, opensPlus: false, address: member.addresses[0] });
  expect(left()).toEqual([59, 2220, 'used']);
  const again = () => placeOrder(shop, member, { lines, opensPlus: false, address: member.addresses[0] });
  expect(again).toThrow('积分不足');
  cancelOrder(shop, member, order);
  expect(left()).toEqual([60, 6820, 'useable']);
});

test('two bottles on promotion bring a gift, and wine coupons pay a part that a cancelled order returns', () => {
  const shop = new Shop();
  const member = shop.members[0]!;
  expect(giftFor(shop, [line(2003)])).toEqual([]);
  const wanted = [line(2003, 2)];
  const lines = priced(shop, member, [...wanted, ...giftFor(shop, wanted), addOnLine()]);
  expect(lines.map(({ price, points }) => [price, points])).toEqual([
    [388, 0],
    [0, 0],
    [58, 0],
  ]);
  const { wineCoupon, addresses } = member;
  const order = placeOrder(shop, member, { lines, wineCoupon, opensPlus: false, address: addresses[0] });
  expect([order.total, member.wineCoupon]).toEqual([834 - wineCoupon, 0]);
  cancelOrder(shop, member, order);
  expect(member.wineCoupon).toBe(wineCoupon);
});

test('one order brings no more across the border than the customs allow', () => {
  const shop = new Shop();
  const member = shop.members[0]!;
  const order = (quantity: number) => () =>
    placeOrder(shop, member, {
      lines: priced(shop, member, [line(4001, quantity), line(1003)]),
      opensPlus: false,
      address: member.addresses[0],
    });
  expect(order(3)).toThrow('跨境商品单笔限额5000元');
  expect(order(2)).not.toThrow();
});

test('an extra in the cart is sold only with its wine', () => {
  const shop = new Shop();
  const member = shop.members[0]!;
  const [wine, addOn] = [line(2003), addOnLine()];
  member.cart = [wine, addOn];
  expect(chosenLines(shop, member)).toEqual([wine, addOn]);
  choose(shop, wine, false);
  expect(chosenLines(shop, member)).toEqual([]);
});

test('a payment counts once, and for the member who made it', () => {
  const shop = new Shop();
  const [member, other] = shop.members as [Shop['members'][0], Shop['members'][0]];
  let paid = 0;
  const payment = { member, title: '', total: 1, settle: () => paid++, morePath: '' };
  const { payload } = startPayment(shop, 'WXPay', payment) as { payload: { payResultUrl: string } };
  const number = new URL(payload.payResultUrl).searchParams.get('no')!;
  expect(finishPayment(shop, other, number)).toBeUndefined();
  expect(finishPayment(shop, member, number)?.title).toBe('');
  finishPayment(shop, member, number);
  expect(paid).toBe(1);
});
