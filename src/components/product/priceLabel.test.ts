import { expect, test } from 'vitest';
import type { ProductItemModel } from '@/store/productList/records';
import { type PriceLabel, priceLabel } from './priceLabel';

const words = ({ title, price, plus, former }: PriceLabel) =>
  [
    title && (title.background ? `[${title.text} ${title.color} ${title.background}]` : title.text),
    price && [price.figures, price.unit, price.rest].join(''),
    plus && `[${plus.title} ${plus.price}]`,
    former,
  ]
    .filter(Boolean)
    .join(' ');

const plus = { IsPlusProduct: true, Price: 399, PlusPrice: 359 };
const badge = { Content: '秒杀', BGColor: '#123456', Color: '#fedcba' };

test.each<[string, Partial<ProductItemModel>]>([
  ['会员商城价 ¥388', { Price: 388 }],
  ['会员商城价 ¥388.5 (原价¥0)', { Price: '388.5', OriginalPrice: 0 }],
  ['活动优惠价 ¥388 (原价¥480)', { Price: 388, PromotionPrice: 388, OriginalPrice: '480' }],
  ['活动优惠价', { Price: 0, PromotionPrice: '0' }],
  ['周三团购价 ¥388', { Price: 388, PromotionPrice: 388, PriceTitle: '周三团购价' }],
  ['积分兑换价 500 积分', { Price: 0, IntegrationValue: 500 }],
  ['会员商城价 500积分 + 10元', { Price: 10, IntegrationValue: 500 }],
  ['会员商城价 ¥一口价', { Price: 10, IntegrationValue: 500, CustomPrice: '一口价' }],
  ['[跨境商城价 #fff #708bbc] ¥388', { Type: '4', Price: 388 }],
  ['[期酒完税价 #fff #d0546a] ¥388', { Type: 3, Price: 388, PriceTitle: '期酒价' }],
  ['[预售价 #fff #d0546a] ¥388', { Type: 3, Price: 388, PriceTitle: '预售价' }],
  ['[秒杀 #fedcba #123456] ¥388', { Type: 3, Price: 388, PriceTitleModel: badge }],
  [
    '[价格 #fff #d33e4c] ¥388',
    { Price: 388, PriceTitleModel: { Content: 'null', BGColor: '#ac1630', Color: '' } },
  ],
  ['¥399 [Plus ¥359]', { ...plus, PromotionPrice: 0, OriginalPrice: 480, PlusPriceListTitle: 'null' }],
  ['¥399 [黑金价 ¥359]', { ...plus, PromotionPrice: '0', PlusPriceListTitle: '黑金价' }],
  ['活动优惠价 ¥399', { ...plus, PromotionPrice: 399 }],
  ['', { IsPlusProduct: true, Price: 0, PlusPrice: 0 }],
])('%s', (label, item) => expect(words(priceLabel({ Id: 1, Type: 1, Name: '', ...item }))).toBe(label));
