import { wineNamed } from '@standin/mall/seed/wines';
import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import {
  checkYearWineInfoActions,
  type WineInfoResult,
  wineDataBaseActions,
  wineryWinesActions,
} from './actions';
import type { WineDatabaseReply } from './records';
import { wineInfoWatchers } from './watchers';

const shop = testShop({}, wineInfoWatchers);
const { guid } = wineNamed('佩萨涅克酒庄');
const callBack = (result: object) => shop.logCall('received')(result);
const loading = ['received', { code: 100001 }];

test('the callback gets each step, in order with the actions', async () => {
  const send = wineDataBaseActions.getDataBaseActionStartCreate({ id: guid, callBack });
  shop.dispatch(send);
  await shop.settle();
  await shop.fault({ path: 'asmx/Wine', drop: true });
  shop.dispatch(send);
  await shop.settle();
  const start = ['getDataBaseActionTypes_wrr_start', 'getDataBaseActionTypes_wrr_requsting', loading];
  expect(shop.actionLog()).toEqual([
    ...start,
    ['received', expect.objectContaining({ code: 10001, Result: true, VintageShowYear: 2024 })],
    'getDataBaseActionTypes_wrr_success',
    ...start,
    ['received', { code: 100002, message: '网络请求出错,请重试' }],
    'getDataBaseActionTypes_wrr_error',
  ]);
});

test('from a wine to its vintage, its estate and wines like it', async () => {
  let wine: WineInfoResult<WineDatabaseReply> | undefined;
  shop.dispatch(
    wineDataBaseActions.getDataBaseActionStartCreate({ id: guid, callBack: result => (wine = result) }),
  );
  await shop.settle();
  const { Vintages, Chateau, Price, AreaId } = wine!.wineData!;
  const vintage = Vintages!.find(({ Year }) => Year === 2018)!;
  const received = async (input: { type: string }) => {
    shop.dispatch(input);
    await shop.settle();
    return shop.actionLog().findLast(Array.isArray);
  };
  expect(
    await received(
      checkYearWineInfoActions.getCheckYearWineInfoActionStartCreate({
        vintageid: vintage.Id,
        wineid: vintage.WineId,
        callBack,
      }),
    ),
  ).toEqual(['received', expect.objectContaining({ code: 10001, years: '2018', hj: expect.any(Array) })]);
  expect(
    await received(wineryWinesActions.getWineryWinesActionStartCreate({ id: Chateau!.Fid!, callBack })),
  ).toMatchObject(['received', { rows: [{ cname: '佩萨涅克酒庄' }, { cname: '佩萨涅克酒庄干白' }] }]);
  expect(
    await received(
      wineDataBaseActions.getPlusProductAdInfoActionStartCreate({
        wineId: guid,
        price: Price,
        areaId: AreaId,
        callBack,
      }),
    ),
  ).toMatchObject(['received', { ResultState: true, ResultData: { recommentProducts: { length: 4 } } }]);
});
