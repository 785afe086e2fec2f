import type { AddressInfo } from 'node:net';
import { createServer } from '@standin/server';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { setBackendOrigin } from '@/platform/backend/index.web';
import { phone } from '@/platform/phone/phone';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { UserBaseInfo } from '@/store/api/loginRecord';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { clearByName, setCookie } from '@/utils/device/cookies';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { eventBus } from '@/utils/eventBus';
import { shopHelper } from '@/utils/shopHelper';
import { _hkShopLogin, onLogin, onLogout } from './session';
import { initAppInfo } from './startUp';
import { store } from './store';

vi.mock('@/utils/device/cookies', () => ({ setCookie: vi.fn(), setHKCookie: vi.fn(), clearByName: vi.fn() }));
const storage = vi.hoisted(() => ({ isPersistent: true }));
vi.mock('@/platform/storage', async original => ({
  ...(await original<object>()),
  get isProtectedStoragePersistent() {
    return storage.isPersistent;
  },
}));

let address = '';
const until = <Result>(check: () => Result) => vi.waitFor(check, 5000);
const requests = async (path: string): Promise<{ body: object; headers: Record<string, string> }[]> =>
  (await fetch(`${address}/_control/requests?path=${encodeURIComponent(path)}`)).json();
const rule = (wanted: object) =>
  fetch(`${address}/_control/rules`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(wanted),
  });
const refuse = (path: string) => rule({ path, body: { code: 10002 } });

beforeAll(async () => {
  const server = await createServer();
  await server.listen({ port: 0, host: '127.0.0.1' });
  address = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}`;
  setBackendOrigin(address);
  eventBus.on(DeviceEvents.WINE_EVENTS_HK_LOGIN, _hkShopLogin);
  eventBus.on(DeviceEvents.LogoutListener, onLogout);
  return () => server.close();
});

const events: unknown[] = [];
for (const name of [
  DeviceEvents.loginStateChange,
  DeviceEvents.WINE_EVENTS_HK_LOGIN,
  DeviceEvents.cartReload,
  DeviceEvents.ShowGuideModalByPageCode,
])
  eventBus.on(name, (payload?: unknown) => void events.push([name, payload]));
beforeEach(() => {
  vi.clearAllMocks();
  events.length = 0;
  storage.isPersistent = true;
});

/** What a login page does. */
const logIn = async (userName = '13800138000') => {
  const md5Code = shopHelper.getShopApiMd5SignStr(`${userName}grape-2026`);
  const { Secret, Aun } = (await mainlandShopApi.login(userName, 'grape-2026', md5Code)).data!.ResultData!;
  await new Promise<unknown>(callBackSuccessFn =>
    store.dispatch(accountIndexActions.accountIndex_requestStart({ token: Secret, Aun, callBackSuccessFn })),
  );
  const { AccountId } = store.getState().accountIndexStore.UserInfo;
  onLogin({
    accountId: String(AccountId),
    userName,
    accessToken: Secret,
    Aun,
    callbackFn: () => events.push('done'),
  });
  return { accountId: AccountId!, Secret, Aun };
};
const hkLogin = () => store.getState().hkRootStore.UserLoginBaseInfoStore;
/** Runs the login there and waits for the last thing that it does. */
const inHKShop = async <Result>(login: () => Result) => {
  const counted = (await requests('getOrderNumGroup')).length;
  const result = await login();
  await until(async () => {
    expect(await requests('getOrderNumGroup')).toHaveLength(counted + 1);
    expect(store.getState().hkRootStore.userOrderNumGroupStore.loadDataStateCode).toContain('LoadSuccess');
  });
  return result;
};
const stored = () => KeyValueStore.get<UserBaseInfo>('UserBaseInfo');

test('a login reaches web pages, storage, statistics, push service and the Hong Kong shop', async () => {
  const { accountId, Secret, Aun } = await logIn();
  expect(events).toEqual([
    [DeviceEvents.loginStateChange, { type: 'Signin', selfFlag: true }],
    [DeviceEvents.WINE_EVENTS_HK_LOGIN, {}],
    [DeviceEvents.cartReload, {}],
    [DeviceEvents.ShowGuideModalByPageCode, { pageCode: 'AppHome', pageData: null }],
    'done',
  ]);
  expect(vi.mocked(setCookie).mock.calls).toEqual([
    [Secret, 'WINE.AUTH', undefined],
    [Aun, 'Aun', undefined],
    [String(accountId), 'aid', undefined],
  ]);
  await until(async () => {
    expect(await stored()).toEqual({ UserName: '13800138000', WINEAUTH: `WINE.AUTH=${Secret}`, Aun });
    expect(store.getState().cartStore.cartProductSum).toBeGreaterThan(0);
    expect(hkLogin()).toMatchObject({ loginState: true, ResultData: { username: '13800138000' } });
    expect(store.getState().hkRootStore.userOrderNumGroupStore.ResultData.CartNum).toBeGreaterThan(0);
  });
  await until(async () => {
    const [upload] = await requests('SetUMPushDeviceToken');
    expect(upload?.body).toMatchObject({ accountId, deviceToken: 'browser-phone' });
    expect(await requests('messageClickInfer')).toHaveLength(1);
  });
});

test('the next start restores the login, and uploads the push token only when it has changed', async () => {
  const { accountId, Secret, Aun } = await inHKShop(logIn);
  const uploads = async () => (await requests('SetUMPushDeviceToken')).length;
  const before = await uploads();

  const start = async () => {
    vi.clearAllMocks();
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    initAppInfo(false);
    vi.advanceTimersByTime(3000);
    vi.useRealTimers();
    await until(() => expect(setCookie).toHaveBeenCalledWith(Aun, 'Aun', undefined));
    expect(setCookie).toHaveBeenCalledWith(Secret, 'WINE.AUTH', undefined);
  };
  await inHKShop(start);
  expect(await uploads()).toBe(before);
  phone.set('pushToken', 'renewed');
  await inHKShop(start);
  await until(async () => expect(await uploads()).toBe(before + 1));
  expect((await requests('SetUMPushDeviceToken')).at(-1)?.body).toMatchObject({
    accountId,
    deviceToken: 'renewed',
  });
});

test('a logout ends the login everywhere but in the Hong Kong shop', async () => {
  await inHKShop(logIn);
  events.length = 0;
  await onLogout();
  await until(() => expect(events).toEqual([[DeviceEvents.loginStateChange, { type: 'Logout' }]]));
  expect(vi.mocked(clearByName).mock.calls.flat()).toEqual(['Aun', 'aid', 'WINE.AUTH', 'un', 'LOG_USERNAME']);
  expect(await stored()).toEqual({ UserName: '', WINEAUTH: '', Aun: '' });
  const { accountIndexStore, cartStore } = store.getState();
  expect([accountIndexStore.LoginState, cartStore.cartProductSum, hkLogin().loginState]).toEqual([
    false,
    0,
    true,
  ]);
});

test.each([
  ['the server rejects the token', () => rule({ path: 'GetAccountIndex', body: { ResultState: false } })],
  ['the token is gone', () => KeyValueStore.delete('UserBaseInfo')],
])('a restore logs out everywhere when %s', async (_, breakLogin) => {
  await inHKShop(logIn);
  await breakLogin();
  events.length = 0;
  store.dispatch(accountIndexActions.accountIndex_requestStart());
  await until(() => expect(events).toEqual([[DeviceEvents.loginStateChange, { type: 'Logout' }]]));
  expect(clearByName).toHaveBeenCalledWith('WINE.AUTH');
  expect(await stored()).toEqual({ UserName: '', WINEAUTH: '', Aun: '' });
});

test.each([
  ['is kept in memory', () => void (storage.isPersistent = false)],
  [
    'fails to be written',
    () => {
      vi.spyOn(console, 'error').mockImplementationOnce(() => {});
      vi.spyOn(KeyValueStore, 'update').mockRejectedValueOnce(new Error('full'));
    },
  ],
])('the login cookies end with the session when the token %s', async (_, prepare) => {
  prepare();
  await inHKShop(logIn);
  const expirations = Object.fromEntries(vi.mocked(setCookie).mock.calls.map(([, name, end]) => [name, end]));
  expect(expirations).toEqual({ 'WINE.AUTH': '', Aun: '', aid: '' });
});

test('when the Hong Kong login fails, only the same member keeps the stored session', async () => {
  await inHKShop(logIn);
  await refuse('/SecretLogin');
  await inHKShop(_hkShopLogin);
  expect(hkLogin().loginState).toBe(true);

  await refuse('/getLoginSecret');
  store.dispatch(
    accountIndexActions.accountIndex_requestSuccess({
      ...store.getState().accountIndexStore,
      UserInfo: { UserName: '13900139000' },
    }),
  );
  vi.spyOn(KeyValueStore, 'save').mockRejectedValueOnce(new Error('The phone is full'));
  _hkShopLogin();
  await until(() => expect(hkLogin().loginState).toBe(false));
  expect(await KeyValueStore.get('RN_MarvessanHKShop_UserBaseInfo')).toBeUndefined();
});

test('a slow Hong Kong login doesn’t put the next member into the account of the last one', async () => {
  await rule({ path: '/SecretLogin', delayMs: 500 });
  const sent = (await requests('/SecretLogin')).length;
  await logIn();
  await until(async () => expect(await requests('/SecretLogin')).toHaveLength(sent + 1));
  await inHKShop(() => logIn('13800138001'));
  await new Promise(resolve => setTimeout(resolve, 600));
  expect(hkLogin().ResultData).toMatchObject({ username: '13800138001' });
});
