import { beforeEach, expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import type { LoginRouteParams, RootNavigation } from '@/navigation/rootParams';
import type { CheckAccount } from '@/store/accountIndex/actions';
import type { LoginSecrets } from '@/store/login/records';
import { eventBus } from '@/utils/eventBus';
import { completeLogin, forwardedParams } from './completeLogin';

const web = UrlUtil.getAppBaseUrl();
const secrets: LoginSecrets = { Secret: 'token', Aun: 'aun' };
const redirect = { ...secrets, redirectUrl: 'https://a.example/hello' };

let seen: unknown[] = [];
beforeEach(() => {
  seen = [];
  const app = eventBus.on(DeviceEvents.umengPushDeviceTokenSetAlias, ({ callbackFn, ...login }) => {
    seen.push(login);
    callbackFn?.();
    seen.push('the app knows');
  });
  return app.remove;
});

/** A login page whose member is found, or not. */
const page = (params: LoginRouteParams, isFound = true) => {
  const note =
    (what: string) =>
    (...given: unknown[]) =>
      void seen.push([what, ...given]);
  const navigation = {
    open: (target: object, how: string) => seen.push([how, target]),
    replace: note('replace'),
    close: () => seen.push('back') > 0,
  } as unknown as RootNavigation;
  return {
    mounted: true,
    props: {
      navigation,
      params,
      accountIndex_requestStart({ callBackSuccessFn, callBackFailFn }: CheckAccount = {}) {
        if (isFound) callBackSuccessFn?.({ AccountId: 7, UserName: 'server' });
        else callBackFailFn?.();
        return { type: 'accountIndex_REQUEST_START', params: undefined } as const;
      },
    },
  };
};
const onFailed = () => seen.push('failed');
/** What the page does after the login event. */
const way = async (params: LoginRouteParams, reply = secrets, isRegistration = false) => {
  completeLogin(page(params), reply, { userName: '138', isRegistration, onFailed });
  await new Promise(resolve => setTimeout(resolve));
  return seen.filter(step => step !== 'the app knows').slice(1);
};
const called = () => seen.push('called');
const orders = { state: 'ALL', needLogin: true };

test.each<[string, LoginRouteParams, LoginSecrets, unknown[]]>([
  ['back', {}, secrets, ['back']],
  ['back, then on in a callback', { paramCallBackSuccessFn: called }, secrets, ['back', 'called']],
  [
    'on to a page',
    { pageName: 'OrderListPage', params: orders, paramCallBackSuccessFn: called },
    secrets,
    [['replace', { routeName: 'OrderListPage', params: orders }], 'called'],
  ],
  [
    'on to a page that asks for the name',
    { pageName: 'MemberSetting', params: { userName: '' } },
    secrets,
    [['replace', { routeName: 'MemberSetting', params: { userName: '138' } }]],
  ],
  [
    'on to the page of a link',
    { pageName: 'WebViewPage', params: { url: `${web}/product/chinesewine` } },
    secrets,
    [['replace', { routeName: 'ChineseWinesIndex', params: {} }]],
  ],
  [
    'on to the Hong Kong shop, which opens pages in its own way',
    { pageName: 'WebViewPage', params: { url: `${UrlUtil.getHKShopBaseUrl()}/oversea` } },
    secrets,
    [['replace', { routeName: 'HKContain', params: { initialRouteName: 'BoxWineList' } }]],
  ],
  [
    'back from a link that opens nothing',
    { pageName: 'WebViewPage', params: { url: '#' }, paramCallBackSuccessFn: called },
    secrets,
    ['called', 'back'],
  ],
  [
    "back from the shop's own login page",
    { pageName: 'WebViewPage', params: { url: `${web}/Account/Login?a=1` }, paramCallBackSuccessFn: called },
    secrets,
    ['back'],
  ],
  [
    "on to the server's page, which knows the way on",
    { pageName: 'Cart', paramCallBackSuccessFn: called },
    redirect,
    [
      [
        'replace',
        'WebViewPage',
        {
          url: redirect.redirectUrl,
          title: '',
          showNavBar: true,
          recoveryParams: { pageName: 'Cart', paramCallBackSuccessFn: called },
        },
      ],
    ],
  ],
])('after a login: %s', async (_, params, reply, steps) => expect(await way(params, reply)).toEqual(steps));

test('the login event names the member, and fires only once the account has loaded', () => {
  completeLogin(page({}), secrets, { onFailed });
  expect(seen).toEqual([
    { accountId: '7', userName: 'server', accessToken: 'token', Aun: 'aun' },
    'back',
    'the app knows',
  ]);
  seen = [];
  completeLogin(page({}, false), secrets, { onFailed });
  expect(seen).toEqual(['failed']);
});

test('a login whose page is left is cancelled, also while the account is loading', () => {
  const loggedOut = eventBus.on(DeviceEvents.LogoutListener, () => seen.push('logged out'));
  const left = page({});
  left.mounted = false;
  completeLogin(left, secrets, { onFailed });
  expect(seen).toEqual([]);

  const leaving = page({});
  const { accountIndex_requestStart } = leaving.props;
  leaving.props.accountIndex_requestStart = check => {
    leaving.mounted = false;
    return accountIndex_requestStart(check);
  };
  completeLogin(leaving, secrets, { onFailed });
  loggedOut.remove();
  expect(seen).toEqual(['logged out']);
});

test('a new member navigates last, and passes no params to a redirect from the server', async () => {
  completeLogin(page({ pageName: 'Cart' }), secrets, { isRegistration: true, onFailed });
  expect(seen.slice(1)).toEqual(['the app knows', ['replace', { routeName: 'Cart', params: undefined }]]);
  seen = [];
  expect(await way({ pageName: 'Cart' }, redirect, true)).toEqual([
    ['replace', 'WebViewPage', expect.objectContaining({ recoveryParams: undefined })],
  ]);
});

test.each<[LoginRouteParams, LoginRouteParams]>([
  [
    { pageName: 'Cart', params: orders, paramCallBackSuccessFn: called },
    { pageName: 'Cart', params: orders },
  ],
  [
    { paramCallBackSuccessFn: called, callbackFn: called, params: orders },
    { paramCallBackSuccessFn: called },
  ],
  [{ callbackFn: called }, {}],
])('from one login page to the next: %j', (given, kept) => expect(forwardedParams(given)).toEqual(kept));

test('a login completes when the account has no UserInfo', () => {
  const login = page({});
  login.props.accountIndex_requestStart = ({ callBackSuccessFn } = {}) => {
    callBackSuccessFn?.(null as never);
    return { type: 'accountIndex_REQUEST_START', params: undefined };
  };
  completeLogin(login, secrets, { userName: 'typed', onFailed });
  expect(seen).toEqual([expect.objectContaining({ userName: 'typed' }), 'back', 'the app knows']);
});
