import { beforeEach, expect, test, vi } from 'vitest';
import type { ProductItemModel } from '@/store/productList/records';
import { setCookie } from '@/utils/device/cookies';
import { informationLines } from './informationLines';
import { openProduct } from './openProduct';
import { roomForPrefix } from './ProductName';
import { oneLess, oneMore, typedCount, withinBounds } from './purchaseCount';

vi.mock('@/utils/device/cookies', () => ({ setCookie: vi.fn() }));
beforeEach(() => void vi.spyOn(performance, 'now').mockReturnValue((clock += 1000)));
let clock = 0;

const limited = { StockQuantity: 5, LimitBuyCount: 2 };
const scarce = { StockQuantity: 2, LimitBuyCount: 3, LimitBuyCountDes: '每人三瓶' };

test.each([
  ['the first', oneMore, limited, undefined, 1],
  ['the last that the limit allows', oneMore, limited, 1, 2],
  ['above the limit', oneMore, limited, 2, 2, '该次限购数量2'],
  ["above the limit, in the shop's words", oneMore, { ...scarce, StockQuantity: 9 }, 3, 3, '每人三瓶'],
  ['above the stock', oneMore, { StockQuantity: 5, LimitBuyCount: 0 }, 5, 5, '库存不足'],
  ['without stock', oneMore, {}, 0, 0, '库存不足'],
  ['one less', oneLess, limited, 2, 1],
  ['less than none', oneLess, limited, 0, 0],
  ['typed, all of the stock', withinBounds, { StockQuantity: 5 }, 5, 5],
  ['typed, above the stock', withinBounds, scarce, 9, 2, '库存不足'],
  ['typed, above the stock and a lower limit', withinBounds, limited, 9, 2, '该次限购数量2'],
  ['typed, above the limit', withinBounds, limited, 3, 2, '该次限购数量2'],
] as const)('choosing %s', (_, choose, product, inputNumValue, count, notice?: string) =>
  expect(choose({ ...product, inputNumValue })).toEqual({ count, ...(notice && { notice }) }),
);

test.each([
  ['12', 12],
  ['瓶3', 3],
  ['1.5', 15],
  ['', undefined],
  ['-', undefined],
])('a typed "%s" is %s', (text, count) => expect(typedCount(text)).toBe(count));

test.each([
  [undefined, ''],
  [{ Content: '新品' }, '\u2002\u2002\u2002\u2002\u2005'],
  [{ Content: '新品', PrefixLength: 2 }, '\u2002\u2002\u2005'],
  [{ Content: '' }, '\u2005'],
])('a name leaves room for its badge: %o', (prefix, room) => expect(roomForPrefix(prefix)).toBe(room));

test.each([
  [
    'its origin',
    { FullAreaNames: '法国&nbsp;»&nbsp;波尔多', RecommendedReason: 'r', OverView: 'o' },
    ['法国 » 波尔多'],
  ],
  ['its grapes', { Rank: '一级庄', WineGrapeNames: '赤霞珠', RecommendedReason: 'r' }, ['一级庄', '赤霞珠']],
  ['why to buy it', { Summary: 's', RecommendedReason: 'r', OverView: 'o' }, ['s', 'r']],
  ['what it is', { RecommendedReason: 'null', OverView: 'o' }, ['o']],
])('a wide card shows %s', (_, item, texts) =>
  expect(informationLines(item as ProductItemModel).map(({ text }) => text)).toEqual(texts),
);

test('a tap opens the product and reports its location', () => {
  const customNavigate = vi.fn();
  const item = { Id: 7, Type: '3', Name: '拉菲', DefaultPictureUrl: 'a.png' };
  const tap = {
    customNavigate,
    TrackValue: 'T',
    pageCodeTag: 'Topic/',
    moduleName: '特惠',
    moduleLocation: 2,
  };
  openProduct(item, tap);
  const params = {
    productId: 7,
    productType: 3,
    productPictureUrls: [{ BigPic: 'a.png' }],
    urlQueryParams: null,
  };
  expect(customNavigate).toHaveBeenCalledExactlyOnceWith('ProductInfo', expect.objectContaining(params), {
    traceRoute: 'Topic/',
    remark: '特惠-详情',
    location: 2,
  });
  expect(setCookie).toHaveBeenCalledExactlyOnceWith('T', 'TrackValue');
});
