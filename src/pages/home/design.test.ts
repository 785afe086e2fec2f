import { expect, test } from 'vitest';
import { linksOf } from './design';

const module = { Title: '名庄', LinkUrl: '/topic', CssType: 9 };
const product = { Name: '红酒', ProductUrl: '/xproduct/1' };

test.each([
  [1, 'mainContentView/1/3/', 2, 'mainContentView/1/3/item/', 5, 'mainContentView/1/3/4/', 2],
  [3, 'mainContentView/3/3/', 2, 'mainContentView/3/3/item/', 5, 'mainContentView/3/3/4/', 2],
  // A grid names its modules' kinds and counts within itself.
  [4, 'mainContentView/9/', 3, 'mainContentView/9/3/item/', 5, 'mainContentView/9/3/item/', 4],
])(
  'links of a block of kind %i',
  (CssType, headRoute, headAt, productRoute, productAt, advertRoute, advertAt) => {
    const links = linksOf({ CssType }, 2, module, 3);
    const head = {
      params: { url: '/topic', title: '名庄', showNavBar: true },
      trace: { traceRoute: headRoute, remark: '点击名庄', location: headAt },
    };
    expect(links.head).toEqual(head);
    expect(links.product(product, 5)).toEqual({
      params: { url: '/xproduct/1', title: '红酒', showNavBar: true },
      trace: { traceRoute: productRoute, remark: '点击红酒', location: productAt },
    });
    expect(links.advert({ LinkUrl: '/live' }, 4)).toEqual({
      params: { url: '/live', title: '', showNavBar: true },
      trace: { traceRoute: advertRoute, remark: '点击名庄', location: advertAt },
    });
    expect(links.product({ ...product, ProductUrl: '' }, 5)).toEqual(head);
    expect(links.advert({}, 4)).toEqual(head);
  },
);
