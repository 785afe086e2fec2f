// The container decides anew about each page that a link from outside has opened. Whatever the door lets through
// must be harmless there, too.
import { createRequire } from 'node:module';
import { URL as BrowserUrl } from 'node:url';
import fc from 'fast-check';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { hkDomain, mainDomain } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { setCurrentNavigation } from '@/navigation/currentNavigation';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { nativePushNavigate } from '@/navigation/nativePushNavigate';
import { openInPlace } from '@/navigation/openInPlace';
import { outsideNavigation, outsideTarget } from '@/navigation/outsideTarget';
import type { RootNavigation } from '@/navigation/rootParams';
import type { Params, Target } from '@/navigation/types';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import type { WebViewContainer } from '@/webContainer/WebViewContainer';
import { onShouldStartLoadWithRequest } from '@/webContainer/webUrlInterception';
import { withHKUserName } from './hkUserName';

const state = { accountIndexStore: { LoginState: false }, appCoreStore: {} } as RootState;
vi.mock('@/store/currentStore', () => ({ currentStore: () => ({ getState: () => state }) }));
vi.mock('@/platform/linking', () => ({ linking: { openURL: async () => {} } }));
vi.mock('@/platform/alipay', () => ({ alipay: { payUrl: async () => {} } }));
vi.mock('@/navigation/weChatLinks', () => ({ openMiniProgram() {}, shareMiniProgram() {} }));

/** Expo installs this class on phones. Unlike a browser's, it leaves the letters of a host as they are. */
const PhoneUrl: typeof BrowserUrl = createRequire(
  createRequire(import.meta.url).resolve('expo/package.json'),
)('whatwg-url-minimum').URL;

const foreign = 'https://foreign.test/';
const shop = `https://${hostName('appWeb')}`;

// What the app does with an address

type Action = (navigation: RootNavigation) => unknown;

const openedBy = async (act: Action) => {
  const opened: Target[] = [];
  const navigation = { routeName: 'Other', open: (target: Target) => opened.push(target), goBack() {} };
  await Promise.resolve(act(navigation as unknown as RootNavigation)).catch(() => {});
  return opened;
};

/** Returns whether the page loads in a container that has just opened it, or that shows a foreign page. */
const load = (url: string, navigation: RootNavigation, { isForeign = false, ...params }: Params) => {
  const open = (routeName: string, params?: object) => navigation.open({ routeName, params });
  const source = isForeign ? foreign : url;
  const container = {
    shownPage: {
      ...params,
      source,
      currentUrl: source,
      isForeign,
      isLoadingFinished: isForeign,
      loginRoute: 'SmsLogin',
    },
    isInterceptUrlFlag: !isForeign,
    open,
    replace: open,
    openHKShop: (data: object, replaces: boolean) =>
      nativeHKPushNavigate(data, replaces, isForeign ? outsideNavigation(navigation) : navigation),
    onLoadError() {},
    updateIsForeign() {},
    resetBarButtons() {},
    webViewGoBack() {},
  };
  return onShouldStartLoadWithRequest(container as unknown as WebViewContainer, url);
};

// What is wrong with that

const isOurs = (url: string) => {
  const { protocol, hostname } = new BrowserUrl(url);
  return protocol === 'https:' && [mainDomain, hkDomain].some(name => `.${hostname}`.endsWith(`.${name}`));
};

const problemsOf = async (target: Target, depth = 0): Promise<string[]> => {
  if (depth > 5) return ['an endless chain of pages'];
  if (!outsideTarget(target)) return [`a closed page: ${JSON.stringify(target)}`];
  const params = (target.params ?? {}) as Params;
  const problems: string[] = [];
  const follow = async (act: Action) => {
    for (const next of await openedBy(act)) problems.push(...(await problemsOf(next, depth + 1)));
  };
  if (/Login$/.test(target.routeName) && params['pageName'])
    await follow(navigation =>
      openInPlace(navigation, String(params['pageName']), params['params'] as Params),
    );
  for (const page of [params, params['item'], params['initialRouteParams']] as (Params | undefined)[]) {
    if (typeof page?.['url'] !== 'string') continue;
    const shown = [withHKUserName(page['url']), withHKUserName(page['url'], 'ann')];
    // iOS reports the address as its web view writes it.
    for (const url of [...shown, ...shown.map(address => new BrowserUrl(address).href)])
      await follow(navigation => {
        if (load(url, navigation, page) && !isOurs(url)) problems.push(`a foreign page: ${url}`);
      });
  }
  return problems;
};

// Addresses

const hosts = (['appWeb', 'hkWeb', 'mall', 'mobileMall', 'miniMall', 'knowledge', 'pointsWeb'] as const).map(
  kind => hostName(kind),
);
const naming = (page: string, params: object) =>
  `pagename=${page}&pageparams=${encodeURIComponent(JSON.stringify(params))}`;
const returning = (url: string) => [`returnUrl=${url}`, `returnUrl=${encodeURIComponent(url)}`];

const oneOf = (texts: string) => fc.constantFrom(...texts.split(' '));
const rarely = <Value>(rare: fc.Arbitrary<Value>, usual: fc.Arbitrary<Value>) =>
  fc.oneof({ weight: 1, arbitrary: rare }, { weight: 5, arbitrary: usual });

const scheme = rarely(
  fc.constantFrom('HTTPS://', 'http://', 'https:/', 'https:\\\\', 'ht\ttps://', ' https://', '//', 'tel:'),
  oneOf('https:// marvessan://'),
);
const host = rarely(
  fc
    .tuple(
      fc.constantFrom('foreign.test', 'user', 'ｗww', ...hosts),
      fc.constantFrom(
        '\u00ad',
        '\t',
        ...'. @ :80@ :x@ \\ \\@ # ? / ／ ＼ ＃ ？ ＠ ： 。 %2F %5C@ %EF%BC%8F'.split(' '),
      ),
      fc.constantFrom('foreign.test', ...hosts, ...hosts.map(name => `.${name}`)),
    )
    .map(parts => parts.join('')),
  fc.constantFrom(...hosts),
);
const piece = fc.oneof(
  oneOf('? # & ? # &'),
  fc.constantFrom('\t', '\n', ...'/ \\ /x /. /.. /%2e%2E %2F %5C %252F ／ % ; 酒'.split(' ')),
  oneOf('/account /login /account/login /Account/Reg /account/%6Cogin /%61ccount%2Fcodelogin /%256Cogin'),
  oneOf('/cart /help /order/cashier /goods/5 /xproduct/5 /topic /winery/7 /wine/reco /search/1 /expectlist'),
  oneOf(
    'userName=a notintercept webviewnotintercept=true openBrowser=true topicId=5 id=7 showNavBar=false hideStatusBar=true',
  ),
  fc.constantFrom(
    naming('PaymentNavigator', { initialRouteName: 'Payment' }),
    naming('WebViewPage', { url: foreign }),
    ...returning(foreign),
    ...returning(`${shop}/account/login?returnUrl=${foreign}`),
  ),
);
const address = fc
  .tuple(scheme, host, rarely(oneOf(':443 :8443 .'), fc.constant('')), fc.array(piece, { maxLength: 7 }))
  .map(([scheme, host, port, pieces]) => scheme + host + port + pieces.join(''));

const byPage = (page: string, paramsFor: (url: string) => object) =>
  [page, (url: string) => nativePushNavigate({ page, params: { ...paramsFor(url) } }, 'outside')] as const;
const scanned = (url: string, navigation: RootNavigation) => {
  const target = { PageName: 'WebViewPage', PageParams: { url } };
  return JumpInterceptor.doJumpInterceptor(target, outsideNavigation(navigation), false, true);
};

describe.each([
  ['browsers', BrowserUrl],
  ['phones', PhoneUrl],
])('as %s read addresses', (_, parser) => {
  beforeEach(() => void vi.stubGlobal('URL', parser));

  test.each<readonly [string, (url: string, navigation: RootNavigation) => unknown]>([
    ['a link', uri => nativePushNavigate({ uri }, 'outside')],
    ['a scanned code', scanned],
    ['a link on a foreign page', (url, navigation) => void load(url, navigation, { isForeign: true })],
    byPage('WebViewPage', url => ({ url })),
    byPage('jfShopPage', url => ({ url })),
    byPage('VideoDetailPage', url => ({ item: { VideoSrc: url, url } })),
    byPage('HKContain', url => ({ initialRouteName: 'WebViewPage', initialRouteParams: { url } })),
    byPage('SmsLogin', url => ({ pageName: 'WebViewPage', params: { url } })),
  ])('%s opens no closed or foreign page and logs nobody out', async (_, enter) => {
    const onLogout = vi.fn();
    const listening = eventBus.on(DeviceEvents.LogoutListener, onLogout);
    let pages = 0;
    const property = fc.asyncProperty(address, fc.boolean(), async (url, isMember) => {
      state.accountIndexStore.LoginState = isMember;
      onLogout.mockClear();
      const opened = await openedBy(navigation => {
        setCurrentNavigation(navigation);
        return enter(url, navigation);
      });
      pages += opened.length;
      for (const target of opened) expect(await problemsOf(target)).toEqual([]);
      expect(onLogout).not.toHaveBeenCalled();
    });
    await fc.assert(property, { seed: 1, numRuns: 2000 });
    listening.remove();
    expect(pages).toBeGreaterThan(300);
  });
});
