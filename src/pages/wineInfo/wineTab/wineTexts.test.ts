import { expect, test } from 'vitest';
import { overviewItem } from '../vintage/firstVintage';
import { infoRows, priceLine } from './wineTexts';

test.each([
  ['nothing known', { years: '2018' }, { kind: 'text', text: '暂无价格信息' }],
  [
    'a reference price',
    { price: '¥1280', years: '2018' },
    { kind: 'text', text: '国内市场参考价:  ¥1280(2018年)' },
  ],
  [
    'a mall price without its link',
    { mallPrices: '¥9', priceTextstr: '参考' },
    { kind: 'text', text: '参考:  暂无价格信息' },
  ],
  [
    'a link hides the reference price',
    { price: '¥1280', mallUrl: '/p' },
    { kind: 'mall', title: '会员商城价:', price: '暂无价格信息', note: '' },
  ],
  [
    'an empty badge',
    {
      mallUrl: '/p',
      mallPrices: '¥9',
      displayPriceModel: { PriceTitle: '', BGColor: 'null', Color: 'gold', YearCapaCityStr: '750ml' },
    },
    {
      kind: 'mall',
      title: '会员商城价',
      colors: { backgroundColor: '#d33e4c', color: 'gold' },
      price: '¥9',
      note: '(750ml)',
    },
  ],
])('price: %s', (_, info, expected) => expect(priceLine(info)).toEqual(expected));

test("info rows join the names, prefer the vintage's grapes and skip what is empty", () => {
  const named = (...all: string[]) => all.map(ChineseName => ({ ChineseName }));
  const wine = {
    Areas: named('法国', '', '波尔多'),
    Area: { ChineseName: '玛歌' },
    GrapeVarietys: named('梅洛', '品丽珠'),
  };
  const contents = (...args: Parameters<typeof infoRows>) => infoRows(...args).map(({ content }) => content);
  expect(contents(wine, overviewItem('w'), {})).toEqual(['法国 » 波尔多 » 玛歌', '梅洛 、品丽珠']);
  expect(contents(wine, { ...overviewItem('w'), Taste: '黑莓' }, { GrapeVariety: '西拉' }).slice(1)).toEqual([
    '西拉',
    '黑莓',
  ]);
});
