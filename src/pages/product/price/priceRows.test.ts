import { expect, test } from 'vitest';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { loadedProduct, withPack } from '../productModel';
import { type Buyer, modalPriceRows, type PriceRow, pagePriceRows } from './priceRows';

type Fields = Partial<ProductDetailModel>;

const productOf = (fields: Fields, pack = 0) =>
  withPack(loadedProduct({ Id: 1, Type: 1, Name: '酒', ...fields }), pack);

/** A badge is written in brackets, a dark main amount with a tilde. */
const written = ({ title, amount }: PriceRow) =>
  [
    title && (title.background ? `[${title.text}]` : title.text),
    (amount[0]?.size === 22 && !amount[0].isRed ? '~' : '') + amount.map(({ text }) => text).join(''),
  ]
    .filter(Boolean)
    .join(' ');

const plus = { Price: 299, isPlusProduct: true, PlusPrice: 249 };
const packed: Fields = {
  ...plus,
  PromotionPrice: 259,
  IsPromotionTime: true,
  SpecPrice: [
    { SpecStr: '单支', Specification: 1, Price: 299 },
    { SpecStr: '6支装', Specification: 6, Price: 1680, DiscountPrice: 114 },
  ],
};
const gift = { GetPlusQuanValue: 50, GetPlusQuanValueShow: true };

test.each<[string, Fields, number, string[]]>([
  ['first pack', packed, 0, ['活动优惠价 ¥259', '~¥299', '[Plus特惠] ¥249']],
  ['second pack', packed, 1, ['¥1680（可节省￥114）']],
  [
    'own price hidden beside an offer',
    { ...packed, NoShowOriginalPrice: true },
    0,
    ['活动优惠价 ¥259', '[Plus特惠] ¥249'],
  ],
  [
    'own price of a pack without an offer',
    { ...packed, NoShowOriginalPrice: true },
    1,
    ['¥1680（可节省￥114）'],
  ],
  ['points only', { Price: 0, IntegrationValue: 500 }, 0, ['500积分']],
  ['points and cash', { Price: 20, IntegrationValue: 500 }, 0, ['500积分+20元']],
  [
    'limit time with points, own price hidden',
    { Price: 9, NoShowOriginalPrice: true, LimitTimePromotionPrice: 5, LimitTimeIntegrationValue: 30 },
    0,
    ['限时特惠价 ¥5 +30 积分'],
  ],
  ['channel badge', { Type: 4, Price: 9, PriceTitle: '跨境价' }, 0, ['[跨境价] ¥9']],
  [
    'an offer takes the badge',
    { Type: 4, Price: 9, PriceTitle: '跨境价', PromotionPrice: 8, PromotionPriceTitleModel: { Content: '' } },
    0,
    ['[活动优惠价] ¥8', '跨境价 ~¥9'],
  ],
  ['"null" is no text', { Price: 9, PriceTitle: 'null', PriceQuantityDesc: 'undefined' }, 0, ['¥9']],
  [
    'Plus saving and gift',
    { ...plus, ...gift, plusReducePrice: 50 },
    0,
    ['~¥299', '[Plus特惠] ¥249 (节省¥50 , 获赠50积分)'],
  ],
  [
    'a Plus saving of 0 is not empty',
    { ...plus, plusReducePrice: 0 },
    0,
    ['~¥299', '[Plus特惠] ¥249 (节省¥0)'],
  ],
  ['hidden Plus gift', { ...plus, GetPlusQuanValue: 50 }, 0, ['~¥299', '[Plus特惠] ¥249']],
])('page: %s', (_, fields, pack, rows) =>
  expect(pagePriceRows(productOf(fields, pack), pack).map(written)).toEqual(rows),
);

test.each<[string, Fields, number, Partial<Buyer>, string[]]>([
  ['a promotion replaces the own price', packed, 0, {}, ['活动优惠价 ¥259', '[Plus特惠] ¥249']],
  ['another pack has its own price only', packed, 1, {}, ['¥1680（共节省¥114）']],
  ['promotion not running', { Price: 9, PromotionPrice: 8 }, 0, {}, ['¥9']],
  [
    'Plus member',
    { ...plus, ...gift, GetQuanValue: 29 },
    0,
    { isPlusUser: true },
    ['[Plus特惠] ¥249', '送50积分'],
  ],
  [
    'Plus member who sees both',
    { ...plus, showMemberPrice: true },
    0,
    { isPlusUser: true },
    ['¥299', '[Plus特惠] ¥249'],
  ],
  [
    'Plus method',
    { ...plus, ...gift, GetQuanValue: 29 },
    0,
    { pays: 'plus' },
    ['[Plus特惠] ¥249', '送50积分'],
  ],
  ['Plus method, for a pack without a Plus price', packed, 1, { pays: 'plus' }, ['¥1680（共节省¥114）']],
  ['ordinary method, chosen by a Plus member', plus, 0, { isPlusUser: true, pays: 'original' }, ['¥299']],
  ['no Plus price for a Plus member', { ...plus, PlusPrice: 0 }, 0, { isPlusUser: true }, ['¥299']],
  ['ordinary method', { ...plus, GetQuanValue: 29 }, 0, { pays: 'original' }, ['¥299', '送29积分']],
  ['no points with a code', { Price: 9, GetQuanValue: 1 }, 0, { hasCode: true }, ['¥9']],
  ['futures', { Type: 3, Price: 9, PriceTitle: '期酒价' }, 0, {}, ['[期酒完税价] ¥9']],
  ['custom price', { Price: 9, CustomPrice: '7-9' }, 0, {}, ['¥7-9']],
  ['pop price', { ...packed, PopPriceTitleModel: { PopPrice: 199 } }, 0, {}, ['价格 ¥199']],
])('modal: %s', (_, fields, pack, buyer, rows) =>
  expect(
    modalPriceRows(productOf(fields, pack), pack, { isPlusUser: false, hasCode: false, ...buyer }).map(
      written,
    ),
  ).toEqual(rows),
);

test('the former red of a badge becomes the shop red', () => {
  const [row] = pagePriceRows(
    productOf({ Price: 9, PriceTitleModel: { Content: '', BGColor: '#ac1630' } }),
    0,
  );
  expect(row?.title).toMatchObject({ text: '价格', background: '#d33e4c' });
});
