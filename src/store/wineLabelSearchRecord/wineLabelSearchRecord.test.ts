import { signature } from '@standin/routing';
import { expect, test } from 'vitest';
import { recordReadSalt } from '@/config/settings';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { discernWineStore } from '@/store/discernWine/reducer';
import { testShop } from '@/store/kit/testShop';
import { wineLabelSearchRecordActions as actions, type RecordType } from './actions';
import { recordsOf, wineLabelSearchRecordStore } from './reducer';
import { wineLabelSearchRecordWatchers } from './watchers';

const shop = testShop({ wineLabelSearchRecordStore, discernWineStore }, wineLabelSearchRecordWatchers);
const list = (type: RecordType) => recordsOf(shop.state().wineLabelSearchRecordStore, type);
const owner = { userName: '13800138000', machineCode: '' };
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
const load = async (type: RecordType) => {
  shop.dispatch(
    actions.wineLabelSearchRecordList_requestStart({
      ...owner,
      type,
      page: list(type).pageNo,
      ...callbacks(),
    }),
  );
  await shop.settle();
};

test('each list pages by itself to its end', async () => {
  await load(1);
  expect(list(1)).toMatchObject({ statusCode: '2', showFoot: 2, pageNo: 2 });
  await shop.fault({ path: 'GetWineLabelSearchRecordListByType', body: { result: false } });
  await load(1);
  expect(list(1)).toMatchObject({ statusCode: '-1', showFoot: -1, pageNo: 2, errorMessage: '请求失败' });
  await load(1);
  expect(list(1)).toMatchObject({ statusCode: '3', showFoot: 3, pageNo: 2 });
  expect(list(1).recordList).toHaveLength(13);
  await load(3);
  expect(list(3)).toMatchObject({ statusCode: '4', showFoot: 4, pageNo: 1 });
  expect(list(0)).toMatchObject({ statusCode: '0', showFoot: 0 });
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['success'], ['fail'], ['success'], ['success']]);
});

test('a reset drops that list’s pending page and no other', async () => {
  await shop.fault({ path: 'GetWineLabelSearchRecordListByType', times: 2, delayMs: 20 });
  const sent = [load(1), load(3)];
  shop.dispatch(actions.wineLabelSearchRecordList_reset(1));
  await Promise.all([...sent, load(1)]);
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['success'], ['success']]);
  expect(list(1).recordList).toHaveLength(10);
  expect(list(1).pageNo).toBe(2);
  expect(list(3).showFoot).toBe(4);
});

test('a record is read with its signature, and deleted', async () => {
  const unread = () =>
    shop.dispatch(actions.getWineLabelSearchRecordUnReadCount_requestStart({ ...owner, type: 1 }));
  await load(1);
  unread();
  await shop.settle();
  expect(shop.state().discernWineStore.searchRecordUnReadCount).toBe(2);

  const id = list(1).recordList[0]!.WineGuidID;
  for (const sent of ['WRONG', signature(id, recordReadSalt)]) {
    shop.dispatch(actions.updateWineLabelMessageState_requestStart({ id, signature: sent, ...callbacks() }));
    await shop.settle();
  }
  expect(
    list(1)
      .recordList.map(({ IsRead }) => IsRead)
      .slice(0, 3),
  ).toEqual([true, false, true]);
  await shop.fault({ path: 'UnReadCount', drop: true });
  unread();
  await shop.settle();
  expect(shop.state().discernWineStore.searchRecordUnReadCount).toBe(0);

  await shop.fault({ path: 'DeleteSelectWineLabel', drop: true });
  for (let times = 0; times < 3; times++) {
    shop.dispatch(actions.deleteWineLabelSearchRecord_requestStart({ ids: id, ...callbacks() }));
    await shop.settle();
  }
  expect(shop.actionLog().filter(Array.isArray)).toEqual([
    ['success'],
    ['fail', '签名错误'],
    ['success'],
    ['fail', undefined],
    ['success'],
    ['fail', '记录不存在'],
  ]);
});

test('a logout leaves no records and no unread count for the next member', async () => {
  const unreadCount = () => shop.state().discernWineStore.searchRecordUnReadCount;
  shop.dispatch(actions.getWineLabelSearchRecordUnReadCount_requestStart({ ...owner, type: 1 }));
  await load(1);
  expect([list(1).recordList.length, unreadCount()]).toEqual([10, 2]);
  shop.dispatch(accountIndexActions.accountInit_LoginStateFlase());
  expect([list(1).recordList.length, unreadCount()]).toEqual([0, 0]);
});
