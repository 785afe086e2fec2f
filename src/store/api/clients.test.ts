import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { pointsMall } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { reach } from '@/platform/backend/index.web';
import { testServers } from '@/store/kit/testShop';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { artificialRecognitionWineApi } from './artificialRecognitionWineApi';
import { dataAnalysisApi } from './dataAnalysisApi';
import { createClient } from './httpClient';
import { jfShopApi } from './jfShopApi';
import { mainlandShopApi } from './mainlandShopApi';
import { marvessanApi2 } from './marvessanApi2';

const servers = testServers();
const lastRequest = async () => (await servers.requests('')).at(-1)!;

const { MessageController, ChineseWinesController } = mainlandShopApi;
const page = { Sort: 'price', Direction: 'asc', PageIndex: 2, PageSize: 10 };

test.each([
  [
    'a first screen without params',
    () => mainlandShopApi.getMainPageFirstScreen(),
    '/product/index',
    { type: 1, cty: '' },
  ],
  [
    'a stock check without a type',
    () => mainlandShopApi.checkProductStoreHouse(7, 2),
    '/Product/CheckProductStoreHouse',
    { id: 7, quantity: 2, type: '1' },
  ],
  [
    'a product list: lists as text, an empty one too, 0 as it is, no store',
    () =>
      mainlandShopApi.newGetProductList({
        ...page,
        Type: 1,
        AreaIds: [3, 5],
        PriceIds: [],
        ScoreId: 0,
        StoreId: 1,
      }),
    '/Product/GetIndexProductBySkip?Sort=price&Direction=asc',
    { Type: '1', AreaIds: '3,5', PriceIds: '', ScoreId: 0, PageIndex: '2', PageSize: '10', version: 'new' },
  ],
  [
    'a product list of the airport shop names the store',
    () => mainlandShopApi.newGetProductList({ ...page, Type: [6], StoreId: 1 }),
    '/Product/GetIndexProductBySkip?Sort=price&Direction=asc',
    { Type: '6', StoreId: '1', PageIndex: '2', PageSize: '10', version: 'new' },
  ],
  [
    'messages come by ten',
    () => MessageController.GetMessageListByType({ Type: 3, PageIndex: 1 }),
    '/Message/GetPageByType',
    { type: 3, page: 1, limit: 10 },
  ],
  [
    'a request with a query has no body',
    () => ChineseWinesController.GetHighScoreChineseWines({ type: '2', pageIndex: 3 }),
    '/product/GetHighScoreChineseWines?type=2&pageSize=10&pageIndex=3',
    {},
  ],
])('%s', async (_, send, address, body) => {
  await send();
  const { path, query, body: sent } = await lastRequest();
  const text = new URLSearchParams(query).toString();
  expect({ address: path + (text && `?${text}`), sent }).toEqual({ address, sent: body });
});

test.each([
  ['a stored login', { WINEAUTH: 'WINE.AUTH=abc123', Aun: '' }, true, 'abc123'],
  ['the record that a logout leaves', { WINEAUTH: '', Aun: '' }, false, ''],
  ['nothing stored', undefined, false, ''],
])('%s: the headers of a start', async (_, stored, restored, token) => {
  await KeyValueStore.delete('UserBaseInfo');
  if (stored) await KeyValueStore.save('UserBaseInfo', stored);
  expect(await mainlandShopApi.initTokenFromStore()).toBe(restored);
  await mainlandShopApi.getAccountIndex();
  expect((await lastRequest()).headers).toMatchObject({
    'wine.auth': token,
    aun: '',
    appplatform: 'Android',
  });
});

test('the first request of a start already carries the stored login', async () => {
  const origin = reach(UrlUtil.getImageResourceBaseUrl()).split('/_host')[0]!;
  vi.resetModules();
  (await import('@/platform/backend/index.web')).setBackendOrigin(origin);
  const storage = await import('@/utils/device/KeyValueStore');
  await storage.KeyValueStore.save('UserBaseInfo', { WINEAUTH: 'WINE.AUTH=abc123', Aun: 'a' });
  const started = await import('./mainlandShopApi');
  await started.mainlandShopApi.getCartProductSum();
  expect((await lastRequest()).headers).toMatchObject({ 'wine.auth': 'abc123', aun: 'a' });
});

test('a login during the restore of an older one stays', async () => {
  await KeyValueStore.save('UserBaseInfo', { WINEAUTH: 'WINE.AUTH=old', Aun: 'old' });
  const restored = mainlandShopApi.initTokenFromStore();
  mainlandShopApi.setMainlandShopToken('new', 'new');
  expect(await restored).toBe(true);
  await mainlandShopApi.getAccountIndex();
  expect((await lastRequest()).headers).toMatchObject({ 'wine.auth': 'new', aun: 'new' });
});

test('the image host gets no login', async () => {
  mainlandShopApi.setMainlandShopToken('new', 'new');
  expect((await mainlandShopApi.getsearchKeyWordPopInfo()).data).not.toHaveLength(0);
  const { headers } = await lastRequest();
  expect(headers).not.toHaveProperty('wine.auth');
  expect(headers).not.toHaveProperty('aun');
});

test('a burst of requests without a network hides the loading indicator once; a server error leaves it', async () => {
  const hide = vi.spyOn(NoticeUtil, 'hideLoading');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await servers.fault({ path: 'LiveAdver', status: 500 });
  await servers.fault({ path: 'LiveAdver', drop: true, times: 2 });
  const problems = [];
  for (let times = 0; times < 3; times++) {
    vi.advanceTimersByTime(300);
    problems.push((await mainlandShopApi.GetLiveAdver()).problem);
  }
  expect(problems).toEqual(['SERVER_ERROR', 'NETWORK_ERROR', 'NETWORK_ERROR']);
  expect(hide).not.toHaveBeenCalled();
  vi.advanceTimersByTime(500);
  expect(hide).toHaveBeenCalledOnce();
  vi.useRealTimers();
});

test('the wine database gets the user name, if a header can carry it', async () => {
  const received = [];
  for (const userName of ['anna', '', '林疏影', 'anna']) {
    await marvessanApi2.getDataBase({ userName, id: 9 });
    received.push((await lastRequest()).headers.username);
  }
  marvessanApi2.forgetUserName();
  await marvessanApi2.getDataBase({ id: 9 });
  received.push((await lastRequest()).headers.username);
  expect(received).toEqual(['anna', 'anna', undefined, 'anna', undefined]);
});

test('a photo arrives in its form', async () => {
  const form = new FormData();
  form.append('userName', 'anna');
  form.append('photo', new Blob(['label']), 'label.jpg');
  await artificialRecognitionWineApi.fromDataFetchRequest(form);
  expect((await lastRequest()).body).toMatchObject({
    userName: 'anna',
    photo: { filename: 'label.jpg', size: 5 },
  });
});

test('an installation keeps the visitor id that its first start makes', async () => {
  vi.stubGlobal('document', {}); // takes the cookie
  const ids = [];
  for (let start = 0; start < 2; start++) {
    dataAnalysisApi.setDataAnalysisInfo();
    await new Promise(setImmediate);
    await dataAnalysisApi.appMessageClick({
      shopAccountId: 1,
      client: 1,
      location: 3,
      traceRoute: '',
      clientId: '',
      clientSessionId: '',
    });
    const { headers, body } = await lastRequest();
    expect(body).toMatchObject({ location: '3' });
    ids.push(headers['visitorunid'], await KeyValueStore.get('visitorunid'));
  }
  vi.unstubAllGlobals();
  expect(ids[0]).toMatch(/^\S{36}$/);
  expect(new Set(ids).size).toBe(1);
});

test('the points mall gets a signature and never the secret', async () => {
  await jfShopApi.getAppHomeSwiperAdverts();
  const { query } = await lastRequest();
  const { appKey, appSecret } = pointsMall;
  const signed = [appKey, query.nonce, 'wine-app', query.timestamp, appSecret].join('');
  expect(query.sign).toBe(createHash('sha256').update(signed).digest('hex'));
  expect(JSON.stringify(query)).not.toContain(appSecret);
});

test('null entries are dropped from lists at any depth, and other nulls and falsy entries stay', async () => {
  const ResultData = [null, { name: null, counts: [0, null, '', false] }];
  await servers.fault({ path: 'GetShopConfig', body: { ResultData } });
  const { data } = await createClient(UrlUtil.getHKShopAPIBaseUrl()).get('/GetShopConfig');
  expect(data).toEqual({ ResultData: [{ name: null, counts: [0, '', false] }] });
});
