import { expect, test } from 'vitest';
import type { BillboardWine } from '@/store/chineseWines/records';
import { billboardWineTarget, tileTarget } from './channelLinks';

test.each([
  [{ LinkURL: '/product/gaofen', PageName: 'Search' }, 'ChineseWineHighScore'],
  [{ LinkURL: '/product/GaoFen', PageName: 'Search' }, 'Search'],
  [{ LinkURL: 'https://a.example/GaoFen' }, 'WebViewPage'],
  [{ LinkURL: '/gaofen/bangDan' }, 'ChineseWineRanking'],
  [{ LinkURL: '/product/list', PageName: 'WebViewPage' }, undefined],
  [{}, undefined],
])('tile %j', (item, routeName) => expect(tileTarget(item)?.routeName).toBe(routeName));

test.each([
  [
    { ProductId: 7, Type: '4', PictureUrl: 'p' },
    {
      routeName: 'ProductInfo',
      params: { productId: 7, productType: 4, productPictureUrls: [{ BigPic: 'p' }] },
    },
  ],
  [
    { IsMarvessanWine: true, WineUrl: 'https://a.example/', Title: '云岭' },
    { routeName: 'WebViewPage', params: { url: 'https://a.example/', title: '云岭', showNavBar: true } },
  ],
  [{ IsMarvessanWine: true, WineUrl: '/wine/7' }, undefined],
])('billboard wine %j', (wine, target) => expect(billboardWineTarget(wine as BillboardWine)).toEqual(target));
