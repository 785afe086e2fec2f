import { expect, test } from 'vitest';
import { appVersion } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { tileTarget } from './tileTarget';

const defaults = { bottomRightText: '红酒知识', defaultLinkUrl: '', defaultShowNavBar: false };
const know = UrlUtil.getWineKnowledgeBaseUrl();
const index = UrlUtil.getWineKnowledgeIndexUrl();

test.each([
  ['/cproduct/12?buyCode=1', 'ProductInfo', { productId: '12', productType: 4 }, '红酒知识'],
  ['https://a.example/eproduct/12', 'ProductInfo', { productId: '12', productType: 3 }, '红酒知识'],
  ['/xproduct/5?next=/cproduct/', 'ProductInfo', { productId: '5', productType: 4 }, '红酒知识'],
  [
    'https://a.example/xproduct/',
    'WebViewPage',
    { url: 'https://a.example/xproduct/', showNavBar: true },
    '标题',
  ],
  [
    `${know}/a?b=1`,
    'WebViewPage',
    { url: `${know}/a?b=1&appv=${appVersion.code}`, showNavBar: false },
    '标题',
  ],
  [index, 'WebViewPage', { url: `${index}?appv=${appVersion.code}`, showNavBar: false, title: '' }, '标题'],
  [
    `https://a.example/?x=${know}`,
    'WebViewPage',
    { url: `https://a.example/?x=${know}`, showNavBar: true },
    '标题',
  ],
  ['/notice/1', undefined],
])('a tile with the link %s opens %s', (linkUrl, routeName, params?: object, remark?: string) => {
  const target = tileTarget({ imgUrl: '', linkUrl, mainTitle: '标题' }, defaults);
  if (routeName) expect(target).toMatchObject({ routeName, params, remark });
  else expect(target).toBeUndefined();
});

test('an empty tile opens its own link, if it has one', () => {
  expect(tileTarget(undefined, defaults)).toBeUndefined();
  expect(tileTarget(undefined, { ...defaults, defaultLinkUrl: index })).toEqual({
    routeName: 'WebViewPage',
    params: {
      url: `${index}?appv=${appVersion.code}`,
      title: '红酒知识',
      showNavBar: false,
      isFirstIndex: true,
    },
    remark: '红酒知识',
  });
});
