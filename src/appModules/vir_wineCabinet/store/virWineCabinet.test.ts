import type { Action } from 'redux';
import { expect, test } from 'vitest';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { discardServerData } from '@/store/kit/serverData';
import { testShop } from '@/store/kit/testShop';
import { CabinetActions, productActions, RequestActions, VirWineDiscernActions } from './actions';
import { allWines } from './CabinetStore';
import { selectCabinetStore } from './selectors';
import { virWineCabinetAppAPI as api } from './virWineCabinetAppAPI';
import { virWineCabinetWatchers } from './virWineCabinetWatchers';
import { WineCabinetRootStore_vir } from './WineCabinetRootStore_vir';

const OWNER = '13800138002';
const ADMINISTRATOR = '13800138001';

const shop = testShop({ WineCabinetRootStore_vir }, virWineCabinetWatchers);
const { logCall } = shop;
const state = () => selectCabinetStore(shop.state());
const calls = () => shop.actionLog().filter(Array.isArray);
const run = async (...actions: Action[]) => {
  for (const action of actions) shop.dispatch(action);
  await shop.settle();
};
const loadList = (userName: string) => CabinetActions.getCabinetListStart({ userName, userId: 1 });
const open = (userName = OWNER) =>
  run(
    loadList(userName),
    CabinetActions.saveCurrentGeneralCabinet({ id: 101, userName }),
    CabinetActions.getCabinetAllLayerListStart({}),
  );
const counts = () => [
  state().cabinetData.layerDetail?.map(({ wineCount }) => wineCount),
  state().cabinetData.wineTotalCount,
  state().generalCabinetList[0]?.wineCount,
];
const queuePhoto = CabinetActions.pushDiscernWineLableSuccess({ imageUri: 'file:///a.jpg', virWineIds: [1] });

test('the counts of layer, cabinet and list follow added and deleted bottles', async () => {
  await open();
  expect(counts()).toEqual([[4, 3, 1, 0], 8, 8]);
  await run(
    VirWineDiscernActions.submitCustomWineDataSuccess([1, 2].map(id => ({ id, layer: 4 }))),
    VirWineDiscernActions.submitCustomWineDataSuccess([{ id: 3, layer: 9 }]),
    CabinetActions.DelLayerWineInfoStart({ virWineId: '5001', layer: '1' }),
    CabinetActions.DelLayerWineInfoStart(
      { virWineId: 4999, layer: 1 },
      undefined,
      undefined,
      logCall('error'),
    ),
  );
  expect(counts()).toEqual([[3, 3, 1, 2], 9, 9]);
  expect(calls()).toEqual([['error', '酒款不存在']]);
});

test('a deletion whose response is lost has taken place, and one that the server missed has not', async () => {
  await open();
  const remove = (virWineId: number) =>
    run(
      CabinetActions.DelLayerWineInfoStart({ virWineId, layer: 1 }, undefined, undefined, logCall('error')),
    );
  await shop.fault({ path: 'DeleteVirtualCabinetWine', status: 502, afterHandling: true });
  await remove(5001);
  await shop.fault({ path: 'DeleteVirtualCabinetWine', status: 502 });
  await remove(5002);
  expect(counts()[1]).toBe(7);
  expect(calls()).toEqual([['error', '网络请求失败，请稍候再试']]);
});

test('a waiting bottle is queued once, however often the home page opens', async () => {
  await open();
  await run(
    VirWineDiscernActions.submitCustomWineDataSuccess([1, 2].map(id => ({ id, layer: 4 }))),
    queuePhoto,
    CabinetActions.initDiscernWineLableData(),
    CabinetActions.initDiscernWineLableData(),
  );
  expect(state().discernWineLableQueueList.map(({ virWineIds }) => virWineIds)).toEqual([[1], [2]]);
});

test.each([
  ['the same user keeps everything', loadList(OWNER), 1, 8],
  ['a crash keeps the photos', discardServerData(), 1, 0],
  ['another user finds nothing', loadList(ADMINISTRATOR), 0, 0],
  ['a logout leaves nothing to show or upload', accountIndexActions.accountInit_LoginStateFlase(), 0, 0],
])('%s', async (_, action, photos, bottles) => {
  await open();
  await run(queuePhoto, action);
  expect(state().discernWineLableQueueList).toHaveLength(photos);
  expect(allWines(state().cabinetData)).toHaveLength(bottles);
});

test('after a logout the requests name no user, in headers that are still sent', async () => {
  await open();
  await run(accountIndexActions.accountInit_LoginStateFlase(), loadList(ADMINISTRATOR));
  const { headers } = (await shop.requests('GetVirtualCabinetList')).at(-1)!;
  expect(headers).toMatchObject({ uid: '', cabinetid: '', curruserheaderkey: expect.any(String) });
  expect(state().generalCabinetList.map(({ userType }) => userType)).toEqual([1, 0]);
});

test('an administrator can neither delete nor share the cabinet', async () => {
  await open(ADMINISTRATOR);
  const params = { virCabinetId: 101, userName: '13000000001' };
  await run(
    CabinetActions.deleteCabinetStart(params, undefined, logCall('deleted'), logCall('error')),
    RequestActions.requestStart(
      api.VirtualCabinetShare,
      params,
      undefined,
      logCall('shared'),
      logCall('error'),
    ),
  );
  expect(calls()).toEqual(Array(2).fill(['error', '只有酒柜创建者可以进行此操作']));
  expect(state().generalCabinetList).toHaveLength(2);
});

test('each flow takes its failure text from its own field', async () => {
  const body = { resultState: false, resultCode: 501, resultMessage: '列表', resultMsg: '其他' };
  await shop.fault({ path: 'GetVirtualCabinet', times: 2, body });
  await run(CabinetActions.getCabinetListStart({ userName: OWNER, userId: 1 }, undefined, logCall('list')));
  await run(CabinetActions.getCabinetAllLayerListStart({}, undefined, logCall('layers')));
  await shop.fault({ path: 'DetailInfo', body: { ...body, resultMsg: '' } });
  await run(
    productActions.GetListData_RequestStart({ params: { virWineId: 1 }, callBackFailFn: logCall('wine') }),
  );
  expect(calls()).toEqual([
    ['list', '列表'],
    ['layers', '其他', 501],
    ['wine', '加载数据失败!'],
  ]);
});

test('a cancelled wine detail never calls back, and the next one does', async () => {
  await open();
  const start = (virWineId: number) =>
    productActions.GetListData_RequestStart({
      params: { virWineId },
      callBackSuccessFn: ({ id }) => logCall('wine')(id),
    });
  await run(start(5001), productActions.GetListData_RequestCancel(), start(5003));
  expect(calls()).toEqual([['wine', 5003]]);
});
