import { expect, test } from 'vitest';
import { type AccessRecordType, RequestState } from '../../constants/enums';
import { testCabinet } from '../testCabinet';
import { AccessRecordActions as actions } from './actions';

const app = testCabinet();
const store = () => app.state().AccessRecordStore;
const page = (type: AccessRecordType, pageIndex: number, dateTime: string | null = null) =>
  actions.GetListData_RequestStart({ type, pageIndex, dateTime });

test('each type pages on its own until a page is empty', async () => {
  await app.open(7);
  await app.run(page(0, 1), page(2, 1));
  await app.run(page(0, 2), page(2, 2));
  expect(store()).toMatchObject({
    allRecordsRequest: { stateCode: RequestState.SUCCESS, pageIndex: 3, records: { length: 15 } },
    pushRecordsRequest: { stateCode: RequestState.INITIAL },
    popRecordsRequest: { stateCode: RequestState.NO_MORE_DATA, records: { length: 8 } },
  });
  expect((await app.requests('GetAccessLogs'))[0]!.body).toMatchObject({ dateTime: 'null' });
});

test('a page of an earlier date is not filed under the new one', async () => {
  await app.open(7);
  await app.run(page(0, 1), page(0, 1, '2001-01-01'));
  expect(store().allRecordsRequest).toMatchObject({ stateCode: RequestState.NO_DATA, records: [] });
});

test('a note is saved, and a failed save reports its text', async () => {
  await app.open(7);
  await app.run(page(0, 1));
  const { id, logDate } = store().allRecordsRequest.records[1]!;
  const save = (content: string) =>
    app.run(actions.UpdateAccessLog_RequestStart({ id, logDate, content }, undefined, app.logCall('failed')));
  await save('生日 家宴');
  await app.fault({ path: 'UpdateAccessLog', status: 500 });
  await save('lost');
  await app.run(page(0, 1));
  expect(store().allRecordsRequest.records[1]!.logContent).toBe('生日 家宴');
  expect(app.calls()).toEqual([['failed', '网络请求失败，请稍后再试']]);
});
