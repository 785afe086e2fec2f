import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import { onMessage } from './onMessage';
import type { WebViewContainer } from './WebViewContainer';

const shop = UrlUtil.getAppBaseUrl();

/** The container calls that a message causes. */
const effects = (text: string, url = `${shop}/page`, isInterceptUrlFlag = false) => {
  const done: unknown[] = [];
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      void done.push([name, ...JSON.parse(JSON.stringify(given.filter(Boolean)))]);
  const container = {
    isInterceptUrlFlag,
    open: note('open'),
    replace: note('replace'),
    openLogin: note('openLogin'),
    refreshAccount: note('refresh'),
    callback() {},
    progress: { clear() {} },
    props: { loginRoute: 'SmsLogin' },
  };
  // The parts of a container that these commands use.
  onMessage(container as unknown as WebViewContainer, { text, url });
  return done;
};
const command = (name: string, payload?: object) => JSON.stringify({ command: name, payload });

test.each([
  `${shop}.evil.example/`,
  `https://evil.example/${hostName('appWeb')}/`,
  `${shop}@evil.example/`,
  'about:srcdoc',
])('%s cannot send bridge commands', url => expect(effects(command('openCartPage'), url)).toEqual([]));

test.each(['', 'null', '"openCartPage"', '{"command":"__proto__","payload":{}}', command('openPage')])(
  'the message %s does nothing',
  text => expect(effects(text)).toEqual([]),
);

const webPage = {
  url: `${shop}/a?name=%E8%AE%A2%E5%8D%95`,
  title: '订单',
  showNavBar: true,
  hideStatusBar: false,
};

test.each<[string, object | undefined, unknown[][]]>([
  ['openCartPage', undefined, [['open', 'Cart', { isNewPage: true }]]],
  [
    'openPage',
    { url: webPage.url, memberCenterReload: true },
    [['refresh'], ['open', 'WebViewPage', webPage]],
  ],
  [
    'openPage',
    { url: `${shop}/account/chooseOrderAddress?addressId=7` },
    [['open', 'OrderChooseAddressList', { addressId: '7' }]],
  ],
  ['openPage', { url: '/cart' }, [['open', 'Cart', { isNewPage: true }]]],
  ['openReplacePage', { url: webPage.url, hideStatusBar: 'true' }, [['replace', 'WebViewPage', webPage]]],
  ['openShortVideoDetailPage', { videoId: 'v', pageIndex: 0 }, []],
  ['openShortVideoDetailPage', { videoId: 'v', pageIndex: '1' }, []],
  ['openLoginPageWithParams', undefined, [['openLogin']]],
  [
    'openLoginPageWithParams',
    { pageName: 'Search', isReplace: true },
    [['replace', 'SmsLogin', { pageName: 'Search' }]],
  ],
])('%s %o', (name, payload, expected) => expect(effects(command(name, payload))).toEqual(expected));

test('a product replaces a page that is still loading', () => {
  const product = command('openPage', { url: `${UrlUtil.getMmallBaseUrl()}/esproduct/9?buyCode=A1` });
  const params = {
    productId: '9',
    productType: 3,
    productPictureUrls: [],
    buyCode: 'A1',
    urlQueryParams: 'buyCode=A1',
  };
  expect(effects(product)).toEqual([['open', 'ProductInfo', params]]);
  expect(effects(product, undefined, true)).toEqual([['replace', 'ProductInfo', params]]);
});
