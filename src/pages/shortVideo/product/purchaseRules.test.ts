import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { addToCartParams, buyNowPage, priceRows, serviceLine } from './purchaseRules';

const tagged = {
  LimitTimePromotionPriceTitleModel: { Content: '' },
  PromotionPriceTitleModel: { Content: '' },
};
const plus = { isPlusProduct: true, PlusPrice: 259 };

test.each([
  [
    'two promotions',
    { ...tagged, ...plus, LimitTimePromotionPrice: 199, PromotionPrice: 219 },
    ['限时特惠价 199', '活动优惠价 219'],
  ],
  ['an ordinary price without a tag', {}, ['- 299']],
  ['a tag of its own', { PriceTitleModel: { Content: '会员价' } }, ['会员价 299']],
  [
    'the pack that is bought',
    { SpecPrice: [{ SpecStr: '6支装', Specification: 6, Price: 1680 }] },
    ['- 1680'],
  ],
  ['a hidden price', { NoShowOriginalPrice: true }, []],
  ['a Plus price', plus, ['- 299', 'Plus特惠 259']],
  ['a Plus price, for a Plus member', plus, ['Plus特惠 259'], true],
  ['a Plus price that is not offered', { ...plus, isPlusProduct: false }, ['- 299']],
])('price rows: %s', (_, product, rows, isPlusUser = false) =>
  expect(
    priceRows({ Price: 299, ...product }, isPlusUser).map(
      ({ tag, amount }) => `${tag?.text ?? '-'} ${amount}`,
    ),
  ).toEqual(rows),
);

test.each([
  [1, 0, '确认订单', 'ImmediateConfirm?productId=123&quantity=1&PGF=ShortVideo_V&cartType=&spec=6'],
  [2, 2, '确认兑换', 'ActivityConfirm?ids=123&quantity=1&cartType=&isCheckCoupon=true&spec=6'],
  [3, 2, '确认订单', 'ImmediateConfirm?productId=123&quantity=1&PGF=ShortVideo_V&cartType=Expect&spec=6'],
  [
    4,
    4,
    '确认订单',
    'ImmediateConfirm?productId=123&quantity=1&PGF=ShortVideo_V&cartType=CrossBorder&spec=6',
  ],
])('buying a product of type %i', (Type, cartType, title, path) => {
  const product = { Id: 123, Type, SpecPrice: [{ SpecStr: '整箱', Specification: 6, Price: 1 }] };
  expect(addToCartParams(product, 'V')).toMatchObject({ cartType, num: 1, spec: 6 });
  expect(buyNowPage(product, 'V')).toMatchObject({
    title,
    url: `${UrlUtil.getAppBaseUrl()}/order/${path}`,
  });
});

test('the service line is left out only when returns need no remark', () => {
  expect(serviceLine({})).toMatch(/^不支持7天无理由退换货.+包邮$/);
  expect(serviceLine({ NoReasonReturn: true, NoReasonReturnDesc: '支持退换' })).toMatch(/^支持退换/);
  expect(serviceLine({ NoReasonReturn: true, NoReasonReturnDesc: '' })).toBeUndefined();
});
