import { beforeEach, expect, test } from 'vitest';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { testShop } from '@/store/kit/testShop';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { shopHelper } from '@/utils/shopHelper';
import { accountIndexActions as actions } from './actions';
import { accountIndexStore } from './reducer';
import { accountIndexWatchers } from './watchers';

const shop = testShop({ accountIndexStore }, accountIndexWatchers);
const account = () => shop.state().accountIndexStore;
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});

/** Gets a token without running the account check. */
const secretsOf = async (userName: string) => {
  const md5Code = shopHelper.getShopApiMd5SignStr(`${userName}grape-2026`);
  const { Secret, Aun } = (await mainlandShopApi.login(userName, 'grape-2026', md5Code)).data!.ResultData!;
  return { token: Secret, Aun };
};
const store = ({ token, Aun }: { token: string; Aun: string }) =>
  KeyValueStore.save('UserBaseInfo', { UserName: '', WINEAUTH: token && `WINE.AUTH=${token}`, Aun });
const check = async (params?: Parameters<typeof actions.accountIndex_requestStart>[0]) => {
  shop.dispatch(actions.accountIndex_requestStart(params));
  await shop.settle();
};

const loggedOut = ['account_init_LoginStateFlase', 'accountIndex_REQUEST_ERROR', ['fail']] as const;

beforeEach(() => store({ token: '', Aun: '' }));

test('a new login loads the member and sends its token with every request', async () => {
  await check({ ...(await secretsOf('13800138000')), ...callbacks() });
  expect(shop.actionLog()).toEqual([
    'accountIndex_REQUEST_START',
    'account_init_LoginStateTrue',
    'accountIndex_REQUEST_DONE',
    ['success', expect.objectContaining({ UserName: '13800138000', AccountId: 10001 })],
    'accountIndex_OtherInfo_REQUEST_DONE',
  ]);
  expect(account()).toMatchObject({
    LoginState: true,
    NotPayOrderCount: 1,
    ShippedOrderCount: 2,
    CheckHotUpdateFlag: '1',
  });
  expect((await mainlandShopApi.getMyAddressList({})).data?.ResultState).toBe(true);
});

test.each([
  ['refused', undefined, 'accountIndex_OtherInfo_REQUEST_DONE'],
  ['without a reply', { path: 'GetAccountIndex', drop: true }, undefined],
])('a new login %s fails', async (_, fault, after) => {
  if (fault) await shop.fault(fault);
  await check({ token: 'forged', Aun: 'forged', ...callbacks() });
  expect(shop.actionLog().slice(1)).toEqual([...loggedOut, ...(after ? [after] : [])]);
  expect(account()).toMatchObject({ LoginState: false, errorMessage: '未登录' });
});

test('a start restores the stored login, and only a rejection ends it', async () => {
  const login = await secretsOf('13800138001');
  await store(login);
  await check(callbacks());
  expect(account()).toMatchObject({ LoginState: true, IsPlusUser: true });

  await shop.fault({ path: 'GetAccountIndex', drop: true });
  await check(callbacks());
  expect(account()).toMatchObject({ LoginState: true, UserInfo: { UserName: '13800138001' } });

  await store({ ...login, token: 'expired' });
  await check(callbacks());
  expect(account()).toMatchObject({ LoginState: false, UserInfo: {} });
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['success', undefined], ['fail'], ['fail']]);
});

test('a guest whose stored login can’t be checked shops as a guest', async () => {
  await check({ exitAccount: true });
  await store(await secretsOf('13800138001'));
  await shop.fault({ path: 'GetAccountIndex', drop: true });
  await check(callbacks());
  expect(account().LoginState).toBe(false);
  expect((await mainlandShopApi.getMyAddressList({})).data?.ResultState).toBe(false);

  await check(callbacks());
  expect(account()).toMatchObject({ LoginState: true, UserInfo: { UserName: '13800138001' } });
});

test('without a stored token no request is sent', async () => {
  await check(callbacks());
  expect(shop.actionLog().slice(1)).toEqual(loggedOut);
  expect(await shop.requests('GetAccountIndex')).toEqual([]);
});

test('a slow check of an expired login leaves a fresh one alone', async () => {
  await store({ token: 'expired', Aun: '' });
  const login = await secretsOf('13800138000');
  await shop.fault({ path: 'GetAccountIndex', delayMs: 60 });
  shop.dispatch(actions.accountIndex_requestStart());
  while ((await shop.requests('GetAccountIndex')).length === 0);
  await check(login);
  expect(account().LoginState).toBe(true);
  expect((await mainlandShopApi.getMyAddressList({})).data?.ResultState).toBe(true);
});

test('a logout clears the member and drops pending counts', async () => {
  await check(await secretsOf('13800138001'));
  const { MenuConfig } = account();
  shop.dispatch(actions.accountIndex_getAccountDataNum_requestStart(callbacks()));
  await check({ exitAccount: true, callBackSuccessFn: shop.logCall('left') });
  expect(account()).toMatchObject({
    LoginState: false,
    UserInfo: {},
    IsShowPlusTag: false,
    IsPlusUser: false,
    CouponCount: 0,
    AccountWineCoupon: 0,
    OrderWuliuInfo: [],
    UserGradeModel: null,
    jifenAdModel: null,
    MenuConfig,
  });
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['left'], ['fail']]);
});

test('a login by another member clears the previous member’s data', async () => {
  await check(await secretsOf('13800138000'));
  shop.dispatch(actions.getAccountIndexDataModel_requestStart({ requestType: 'gradeRights' }));
  await shop.settle();
  expect(account().gradeRights).not.toBeNull();
  await check(await secretsOf('13800138001'));
  expect(account()).toMatchObject({
    LoginState: true,
    UserInfo: { UserName: '13800138001' },
    gradeRights: null,
  });
});

test('refreshing the counts never logs out', async () => {
  await check(await secretsOf('13800138000'));
  await shop.fault({ path: 'GetAccountIndex', body: { ResultState: false } });
  shop.dispatch(actions.accountIndex_getAccountDataNum_requestStart(callbacks()));
  await shop.settle();
  expect(account()).toMatchObject({ LoginState: true, NotPayOrderCount: 1 });

  shop.dispatch(actions.confirmOrderGoods_requestStart({ Id: 90015, ...callbacks() }));
  await shop.settle();
  shop.dispatch(actions.accountIndex_getAccountDataNum_requestStart(callbacks()));
  await shop.settle();
  expect(account().ShippedOrderCount).toBe(1);
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['fail'], ['success'], ['success']]);
});

test('grade rights and adverts land in their own places', async () => {
  await check(await secretsOf('13800138000'));
  for (const requestType of ['gradeRights', 'btmAdvert'] as const) {
    shop.dispatch(actions.getAccountIndexDataModel_requestStart({ requestType }));
    await shop.settle();
  }
  expect(account().gradeRights?.title).toBe('商城金卡会员权益');
  expect(account().memberCenterBottomAdverts).toHaveLength(2);
});

test('a restore of the same member does not fail a refresh of the counts', async () => {
  const login = await secretsOf('13800138000');
  await store(login);
  await check(login);
  shop.dispatch(actions.accountIndex_getAccountDataNum_requestStart(callbacks()));
  await check();
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['success']]);
});

test('a response without the member fails a new login and leaves an existing one alone', async () => {
  const broken = { path: 'GetAccountIndex', body: { ResultState: true, ResultData: { UserInfo: null } } };
  const login = await secretsOf('13800138000');
  await shop.fault(broken);
  await check({ ...login, ...callbacks() });
  expect(account().LoginState).toBe(false);

  await store(login);
  await check(login);
  await shop.fault({ ...broken, times: 2 });
  await check(callbacks());
  shop.dispatch(actions.accountIndex_getAccountDataNum_requestStart(callbacks()));
  await shop.settle();
  expect(account()).toMatchObject({ LoginState: true, UserInfo: { AccountId: 10001 } });
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['fail'], ['fail'], ['fail']]);
});
