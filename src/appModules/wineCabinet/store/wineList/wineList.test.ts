import { expect, test } from 'vitest';
import { FooterRequestState } from '@/constants/enums';
import type { WinePosition } from '../api/records';
import { testCabinet } from '../testCabinet';
import { WineListActions as actions } from './actions';

const app = testCabinet();
const list = () => app.state().WineListStore;
const history = () => app.state().WineListHistoryStore;

const openAndAdd = async () => {
  await app.open(7);
  const positions = await app.result<WinePosition[]>((callBackSuccessFn, callBackFailFn) =>
    actions.GetProductPositionsInCabinet_RequestStart({ productId: 1001, callBackSuccessFn, callBackFailFn }),
  );
  return actions.AddWineToChooseWineList_RequestStart({
    Positions: positions.map((position, index) => ({ ...position, isExist: index < 2 })),
    callBackSuccessFn: app.logCall('added'),
    callBackFailFn: app.logCall('failed'),
  });
};

test('chooses two bottles, deletes one, sends the list and finds it in the history', async () => {
  await app.run(await openAndAdd());
  await app.run(actions.GetListData_RequestStart());
  expect(list().ListData.map(({ position }) => position)).toEqual(['2层B', '2层A', '2层D']);

  const ids = String(list().ListData[0]!.id);
  await app.run(
    actions.DeleteWineFromChooseWineList_RequestStart({ ids }),
    actions.RemoveByIdFromChoiceWineList([ids]),
  );
  expect(list().ListData).toHaveLength(2);

  const chooseId = list().ChooseId;
  await app.run(
    actions.SendChooseWineListToCabinet_RequestStart({ chooseWineListId: chooseId, shopUserName: '' }),
  );
  await app.run(
    actions.GetListData_RequestStart(),
    actions.GetHistoryListData_RequestStart({ pageIndex: 1 }),
    actions.GetHistoryDetailData_RequestStart({ chooseId }, app.logCall('sent')),
  );
  expect(list().ShowFoot).toBe(FooterRequestState.NO_DATA);
  expect(history()).toMatchObject({ PageNo: 2, ShowFoot: FooterRequestState.SUCCESS });
  expect(app.calls().at(-1)).toMatchObject(['sent', { length: 2 }]);

  await app.run(actions.GetHistoryListData_RequestStart({ pageIndex: 2 }));
  expect(history()).toMatchObject({ ShowFoot: FooterRequestState.NO_MORE_DATA, ListData: { length: 13 } });
});

test('a list whose response is lost has been sent, and one that the server missed has not', async () => {
  await app.open(7);
  await app.run(actions.GetListData_RequestStart());
  const send = () =>
    app.run(
      actions.SendChooseWineListToCabinet_RequestStart({
        chooseWineListId: list().ChooseId,
        shopUserName: '',
        callBackSuccessFn: app.logCall('sent'),
        callBackFailFn: app.logCall('failed'),
      }),
    );
  await app.fault({ path: 'SendChooseWineList', drop: true });
  await send();
  await app.fault({ path: 'SendChooseWineList', drop: true, afterHandling: true });
  await send();
  expect(app.calls()).toEqual([['failed', undefined], ['sent']]);
});

test.each([
  [501, '已取出'],
  [500, undefined],
])('an add refused with %i reports %s', async (resultCode, text) => {
  await app.fault({
    path: 'AddWineToChoose',
    body: { resultState: false, resultCode, resultMessage: '已取出' },
  });
  await app.run(await openAndAdd());
  expect(app.calls()).toEqual([['failed', text]]);
});

test('a cancelled add calls nothing back, and the list shows what the server has done', async () => {
  await app.fault({ path: 'AddWineToChoose', delayMs: 100 });
  await app.run(await openAndAdd(), actions.AddWineToChooseWineList_RequestCancel());
  expect(app.calls()).toEqual([]);
  expect(list().ListData).toHaveLength(3);
});

test('failed loads end in the error footer', async () => {
  await app.open(7);
  await app.fault({ path: 'Choose', drop: true, times: 2 });
  await app.run(
    actions.GetListData_RequestStart({}),
    actions.GetHistoryListData_RequestStart({ pageIndex: 1 }),
  );
  expect([list().ShowFoot, history().ShowFoot]).toEqual([FooterRequestState.ERROR, FooterRequestState.ERROR]);
});

test('a bottle joins the local list once, and only its own position leaves it', async () => {
  const bottle = { id: 1, rfid: 'aa', position: '2层A' };
  const twin = { ...bottle, id: 2, position: '2层B' };
  await app.run(...[bottle, bottle, twin, { position: '2层C' }].map(actions.JoinToChoiceWineList));
  await app.run(actions.RemoveFromChoiceWineList(twin));
  expect(list().ListData).toMatchObject([bottle]);
});
