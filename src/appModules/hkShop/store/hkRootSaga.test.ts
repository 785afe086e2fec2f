import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { beforeEach, expect, test } from 'vitest';
import { listener_EventEmitter } from '@/constants/hkEvents';
import { persisted } from '@/store/kit/persistence';
import { testServers } from '@/store/kit/testShop';
import { eventBus } from '@/utils/eventBus';
import { HkAesUtil } from '../utils/HkAesUtil';
import { signToken } from '../utils/hkToken';
import { getConfigStart } from './config/actions';
import { hkRootSaga } from './hkRootSaga';
import { hkRootPersistConfig, hkRootStore } from './hkRootStore';
import { homeAdDataActionStartCreate } from './home/actions';
import { getHkLoginRandomStringStart, hkLoginWithMainlandStart } from './mainlandLogin/actions';
import { getUserOrderNumGroupActionStartCreate } from './orderNumGroup/actions';
import { type HKSession, setTokenActionStartCreate } from './session/actions';
import { userBaseInfoUtil } from './session/userBaseInfoUtil';

const servers = testServers();
/** A busy machine takes its time. */
const patience = { timeout: 5000 };

const openStore = () => {
  const runner = createSagaMiddleware();
  const store = legacy_createStore(persisted(hkRootPersistConfig, hkRootStore), applyMiddleware(runner));
  runner.run(hkRootSaga);
  return store;
};
let store: ReturnType<typeof openStore>;
beforeEach(() => {
  store = openStore();
});

const MOBILE = '13800138000';
const randomText = (mobile = MOBILE) =>
  new Promise<{ code: number; object?: string }>((resolve, reject) =>
    store.dispatch(getHkLoginRandomStringStart({ mobile }, resolve, reject)),
  );
const login = (sign: string) =>
  new Promise<{ code: number; object?: HKSession }>((resolve, reject) =>
    store.dispatch(hkLoginWithMainlandStart({ sign }, resolve, reject)),
  );
const setToken = (session: HKSession, token = signToken(session)) =>
  new Promise(callBack =>
    store.dispatch(
      setTokenActionStartCreate({ params: token, loginSubject: session.loginSubject, callBack }),
    ),
  );
const loadCounters = () =>
  new Promise(callBack => store.dispatch(getUserOrderNumGroupActionStartCreate({ callBack })));
const stored = () => new Promise<HKSession | null>(userBaseInfoUtil.getUserBaseInfo);
const save = (session: HKSession) => new Promise(done => userBaseInfoUtil.push(session, done));

const loggedIn = async () => {
  const text = (await randomText()).object!;
  return (await login(HkAesUtil.getLoginSecret(MOBILE, text))).object!;
};

test('a member is logged in with the secret, once, and the signed token opens the account', async () => {
  const text = (await randomText()).object!;
  const sign = HkAesUtil.getLoginSecret(MOBILE, text);
  const { object: session } = await login(sign);
  expect((await login(sign)).code).toBe(10002);

  expect(await setToken(session!)).toEqual({ code: 10001 });
  expect(store.getState().UserLoginBaseInfoStore).toMatchObject({
    loginState: true,
    ResultData: { username: MOBILE },
  });
  await loadCounters();
  expect(store.getState().userOrderNumGroupStore).toMatchObject({
    loadDataStateCode: 'LoadDataStateCode_LoadSuccess',
    ResultData: { CartNum: 2, SpellNum: 0, DepositNum: 0 },
  });
});

test('a stranger gets no text, a dead network the words for it', async () => {
  expect((await randomText('13900000000')).code).toBe(10002);
  await servers.fault({ path: 'getLoginSecret', drop: true });
  expect(await randomText().catch(message => message)).toBe('网络请求出错,请重试');
});

test('a refused token ends the stored session that it belongs to, and no newer one', async () => {
  const heard: unknown[] = [];
  const listener = eventBus.on(listener_EventEmitter.setToken, payload => heard.push(payload));
  const session = await loggedIn();
  await save({ ...session, authToken: 'newer' });
  await setToken(session, { ...signToken(session), signature: 'forged' });
  expect(await loadCounters()).toMatchObject({ code: 10002, message: '无效的认证信息' });
  expect(await stored()).toMatchObject({ authToken: 'newer' });
  expect(heard).toEqual([]);

  await save(session);
  await loadCounters();
  await expect.poll(stored, patience).toBeNull();
  expect(heard).toEqual([undefined]);
  expect(store.getState().userOrderNumGroupStore.ResultData).toEqual({});
  listener.remove();
});

test('adverts outlive an empty and a failed load', async () => {
  const load = async (state: string) => {
    store.dispatch(homeAdDataActionStartCreate());
    await expect.poll(() => store.getState().homeAdDataStore.loadDataStateCode, patience).toMatch(state);
    return store.getState().homeAdDataStore.ResultData;
  };
  const adverts = await load('LoadSuccess');
  expect(adverts).toHaveLength(2);
  await servers.fault({ path: 'getAllIndexPage', body: [] });
  expect(await load('RefreshToGetMore')).toBe(adverts);
  await servers.fault({ path: 'getAllIndexPage', drop: true });
  expect(await load('NetworkError')).toBe(adverts);
});

test('a new configuration replaces what it holds and keeps the rest', async () => {
  const { PropertyMenuConfig } = store.getState().configStore.hkConfigData;
  await servers.fault({ path: 'hkConfigData', body: { PropertyMenuConfigCellNumber: 3 } });
  await new Promise(done => store.dispatch(getConfigStart(done)));
  expect(store.getState().configStore.hkConfigData).toEqual({
    PropertyMenuConfigCellNumber: 3,
    PropertyMenuConfig,
  });
});
