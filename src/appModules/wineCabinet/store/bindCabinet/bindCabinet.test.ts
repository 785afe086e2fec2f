import { decipher } from '@standin/cabinet/api';
import { expect, onTestFinished, test, vi } from 'vitest';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { eventBus } from '@/utils/eventBus';
import { CollectWineActions } from '../collectWine/actions';
import { OWNER, testCabinet } from '../testCabinet';
import { WineListActions } from '../wineList/actions';
import { BindCabinetActions as actions } from './actions';

const app = testCabinet();
const ids = () => app.state().BindCabinetStore.cabinetList.map(({ id }) => id);
const loadList = (userName = OWNER) =>
  app.run(actions.getCabinetListStart({ userName }, app.logCall('list')));

test('a request dispatched with the cabinet carries it in its headers; the list carries no cabinet token', async () => {
  await app.run(
    actions.saveCurrentUserName(OWNER),
    actions.saveCurrentCabinet({ id: 7 }),
    CollectWineActions.getCabinetWineLayerListStart({}),
  );
  await loadList();

  const [layers] = await app.requests('GetPositionWineByCabinet');
  const [list] = await app.requests('GetAllCabinetsAndNotices');
  expect(layers).toMatchObject({
    query: { pageIndex: '1', cabinetId: '7' },
    headers: { uid: OWNER, cabinetid: '7' },
  });
  expect(decipher(layers!.headers.curruserheaderkey)).toEqual([OWNER, '7']);
  expect(list!.headers).not.toHaveProperty('curruserheaderkey');
  expect(list!.headers.authheaderkey).not.toBe(layers!.headers.authheaderkey);
  expect(ids()).toEqual([7, 8, 9, 12, 101]);
});

test('a foreign cabinet raises the auth event and fails with 502', async () => {
  const listener = vi.fn();
  onTestFinished(eventBus.on('ERROR_CABINET_AUTH_EVENT', listener).remove);
  await app.open(22);
  await app.run(
    CollectWineActions.getCabinetWineLayerListStart({}, app.logCall('ok'), app.logCall('failed')),
  );
  expect(listener.mock.calls).toEqual([[{ message: '当前酒柜已被其他用户绑定' }]]);
  expect(app.calls()).toEqual([['failed', '当前酒柜已被其他用户绑定', 502]]);
});

test('taking a cabinet over needs number 2, and its former owner is told until they acknowledge', async () => {
  const bind = (number: 1 | 2) =>
    app.run(
      actions.bindCabinetStart(
        { userName: '13800138000', cabinetCode: 'A0B1C2D3E408', number },
        app.logCall('bound'),
        app.logCall('refused'),
      ),
    );
  await bind(1);
  await bind(2);
  await loadList();
  expect(app.calls()).toMatchObject([
    ['refused', expect.any(String), { resultCode: 501 }],
    ['bound', { id: 8, isFirst: true }],
    ['list', { notices: [{}] }],
  ]);
  expect(ids()).not.toContain(8);

  await app.run(actions.updateCabinetNoticeStateStart({ ids: [app.calls()[2]![1].notices[0].id] }));
  await loadList();
  expect(app.calls().at(-1)).toMatchObject(['list', { notices: [] }]);
});

test('binds a cabinet without a screen, unbinds one that is not current, and keeps a new order', async () => {
  await app.open(7);
  await app.run(
    actions.bindCabinetStart({ userName: OWNER, cabinetCode: 'A0B1C2D3E423', deviceModel: 'LB360' }),
    actions.unbindCabinetStart({ userName: OWNER, cabinetId: 9 }),
  );
  await app.run(actions.updateCabinetSortList([8, 7, 23, 12].map(id => ({ id }))));
  await loadList();
  expect(ids()).toEqual([8, 7, 23, 12, 101]);
});

test('a poll leaves the state as it is until the list or the outcome changes', async () => {
  await loadList();
  const loaded = app.state();
  await loadList();
  expect(app.state()).toBe(loaded);

  await app.fault({ path: 'GetAllCabinets', drop: true, times: 2 });
  await loadList();
  const failed = app.state();
  expect(failed.BindCabinetStore.getCabinetListMessage).toBe('网络请求失败，请稍候再试');
  await loadList();
  expect(app.state()).toBe(failed);

  await app.run(actions.unbindCabinetStart({ userName: OWNER, cabinetId: 9 }));
  await loadList();
  expect(ids()).not.toContain(9);
});

test('the data outlives a failed load, but not another cabinet, another user or a logout', async () => {
  await loadList();
  await app.open(7);
  await app.fault({ path: 'GetAllCabinets', drop: true });
  await app.run(actions.getCabinetListStart({ userName: OWNER }), WineListActions.GetListData_RequestStart());
  expect(app.state().BindCabinetStore.getCabinetListMessage).toBe('网络请求失败，请稍候再试');
  expect(app.state().WineListStore.ListData).toHaveLength(1);

  await app.open(8);
  expect(app.state().WineListStore.ListData).toEqual([]);
  expect(ids()).toHaveLength(5);

  await app.run(actions.saveCurrentUserName('13800138000'));
  expect(app.state().BindCabinetStore).toMatchObject({ cabinetList: [], currentCabinet: null });

  await loadList();
  await app.run(
    actions.getCabinetListStart({ userName: OWNER }),
    accountIndexActions.accountInit_LoginStateFlase(),
  );
  expect(ids()).toEqual([]);
  await app.run(actions.getAdvertsInCabinetListStart({ userName: '' }));
  expect((await app.requests('GetAdvertList'))[0]!.headers).not.toHaveProperty('uid');
});

test('a late statistics page of an earlier choice is dropped', async () => {
  await app.open(7);
  await app.fault({ path: 'GetBindCabinetFilterList', delayMs: 100 });
  await app.run(
    actions.getCabinetWineStatisticsListStart({ cabientIds: '7,8', pageIndex: 1 }),
    actions.resetCabinetWineStatisticsList(),
    actions.getCabinetWineStatisticsListStart({ cabientIds: '9', pageIndex: 1 }),
  );
  expect(app.state().BindCabinetStore.cabinetWineStatisticsList.map(({ wineNum }) => wineNum)).toEqual([
    3, 2,
  ]);
});
