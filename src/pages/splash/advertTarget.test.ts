import { expect, test, vi } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { advertTarget } from './advertTarget';

const openURL = vi.hoisted(() => vi.fn(async () => {}));
vi.mock('@/platform/linking', () => ({ linking: { openURL } }));

const shop = UrlUtil.getAppBaseUrl();
const hk = UrlUtil.getHKShopBaseUrl();
const product = (productId: string, productType: number) => ({
  routeName: 'ProductInfo',
  params: { productId, productType, productPictureUrls: [] },
});
const tab = (initialRouteName: string) => ({
  routeName: 'MemberShopTabContainer',
  params: { initialRouteName },
});
const webPage = (url: string) => ({ routeName: 'WebViewPage', params: { url, title: '', showNavBar: true } });

test.each([
  ['a spot wine', `${shop}/xproduct/12`, product('12', 1)],
  ['a cross-border wine, without the query', `${shop}/cproduct/12?buyCode=A1`, product('12', 4)],
  ['a futures wine', `${shop}/eproduct/12`, product('12', 3)],
  ['no wine, for want of an id', `${shop}/xproduct/?from=app`, webPage(`${shop}/xproduct/?from=app`)],
  ['the Hong Kong shop', `${hk}/goods/7`, { routeName: 'HKContain', params: { LinkURL: `${hk}/goods/7` } }],
  [
    'the Hong Kong shop by its own scheme',
    'app://hkshop/x',
    { routeName: 'HKContain', params: { LinkURL: 'app://hkshop/x' } },
  ],
  [
    'a foreign page that only names the shop',
    `https://evil.example/?x=//${hk.slice(8)}`,
    webPage(`https://evil.example/?x=//${hk.slice(8)}`),
  ],
  [
    'the futures',
    `${shop}/expectlist?sc=1&title=${encodeURIComponent('波尔多')}`,
    { routeName: 'ExpectShopInex', params: { sc: '1', cty: '', bncode: '', title: '波尔多' } },
  ],
  ['the cross-border tab', `${shop}/cbplist`, tab('OverseaShopInex')],
  ['the member tab', `${shop}/membershoplist`, tab('MemberShopIndex')],
  [
    'a page that only the link rules know',
    `${shop}/search/3`,
    { routeName: 'Search', params: { productType: 3 } },
  ],
  ['a web page', 'https://other.example/a', webPage('https://other.example/a')],
  ['nothing', 'other:a', undefined],
  ['nothing, as the link is handled already', '#', undefined],
  ['the browser, and no page here', `${shop}/a?openBrowser=true`, undefined],
])('a link leads to %s', async (_, LinkURL, target) =>
  expect(await advertTarget({ AppFullPictureUrl: 'p', LinkURL })).toEqual(target),
);

test.each([
  ['{"id":1}', { routeName: 'TopicProductList', params: { id: 1 } }],
  [undefined, { routeName: 'TopicProductList', params: undefined }],
  ['{broken', undefined],
])('a named page wins over the link, its parameters being %s', async (PageParams, target) =>
  expect(
    await advertTarget({ AppFullPictureUrl: 'p', PageName: 'TopicProductList', PageParams, LinkURL: shop }),
  ).toEqual(target),
);
