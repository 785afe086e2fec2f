import { expect, test } from 'vitest';
import { RequestState } from '../../constants/enums';
import { SettingsActions } from '../settings/actions';
import { testCabinet } from '../testCabinet';
import { WineDiscernActions } from '../wineDiscern/actions';
import { cabinet512Actions as actions } from './actions';

const app = testCabinet();
const store = () => app.state().Cabinet512Store;
const cabinet = { cabinetCode: 'A0B1C2D3E412', deviceModel: 'LB360' };
const from = (pageIndex: number) =>
  actions.getCabinetWineListStart({ pageIndex, pageSize: 10, sort: 'year', direction: 'asc' });

test('pages by position, also after a deletion; a search leaves the list alone', async () => {
  await app.open(12);
  await app.run(
    from(1),
    actions.getCabinetWineListStart(
      { isSearch: true, keyWord: '婚礼', pageIndex: 1, pageSize: 10 },
      app.logCall('found'),
    ),
  );
  expect(app.calls()).toMatchObject([['found', { totalCount: 1 }]]);
  await app.run(
    actions.updateOrDeleteWineInNoScreenCabinet('delete', {
      ...cabinet,
      id: store().wineList[3]!.id,
      index: 5,
    }),
  );
  expect(store().pageIndex).toBe(10);
  await app.run(from(10));
  await app.run(from(store().pageIndex));
  expect(store().getWineListRequestState).toBe(RequestState.NO_MORE_DATA);
  expect(new Set(store().wineList.map(({ id }) => id)).size).toBe(24);
});

test('a stored custom wine can be renamed; a catalogue wine keeps its name', async () => {
  await app.open(12);
  await app.run(
    WineDiscernActions.submitCustomWineDataStart({ ...cabinet, name: '家酿', year: '1990', count: 2 }),
  );
  await app.run(from(1));
  const [, custom, known] = store().wineList;
  const change = { ...cabinet, name: '新名字', price: 99, year: '2001', count: 5 };
  await app.run(
    ...[custom!, known!].map(({ id, wineId }) =>
      actions.updateOrDeleteWineInNoScreenCabinet('update', { ...change, id, wineId }),
    ),
  );
  expect(custom!.name).toBe('家酿');
  expect(store().wineList.slice(1, 3)).toMatchObject([
    { name: '新名字', price: 99, count: 5 },
    { name: known!.name, price: known!.price, count: 5, year: '2001' },
  ]);
});

test('a temperature frame counts only with the right CRC', async () => {
  await app.open(12);
  for (const [queryCommand, value] of [
    ['AA0106060C1F', 12],
    ['AA010606101F', 16],
  ] as const)
    await app.run(
      actions.sendOrderToCabinetNoScreen_RequestStart(
        { ...cabinet, queryCommand, instruction: '06', value },
        undefined,
        app.logCall('set'),
        app.logCall('failed'),
      ),
    );
  expect(app.calls()).toEqual([
    ['set', undefined],
    ['failed', '指令校验失败', 500],
  ]);
});

test('the settings of a cabinet with a screen follow its commands; one in stand-by refuses them', async () => {
  const heat = SettingsActions.SendCabinetSettingOrder_RequestStart({
    dataType: 'UpdateTemperature',
    value: 16,
    callBackFailFn: app.logCall('failed'),
  });
  await app.open(9);
  await app.run(heat);
  await app.open(8);
  await app.run(
    heat,
    SettingsActions.SendCabinetSettingOrder_RequestStart({ dataType: 'DoorAlarmSwitch', value: '0' }),
  );
  await app.run(
    SettingsActions.GetCabinetSettingInfo_RequestStart({ callBackSuccessFn: app.logCall('read') }),
  );
  expect(app.calls()).toMatchObject([
    ['failed', '酒柜已离线，请检查酒柜网络'],
    ['read', { temperature: 16 }],
  ]);
  expect(app.state().SettingsStore.IsEnableDoorCloseAlarm).toBe(false);
});
