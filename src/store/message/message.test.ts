import { expect, test } from 'vitest';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { testShop } from '@/store/kit/testShop';
import { MessageActions as actions, type UnreadChange } from './actions';
import type { MessageCategory } from './records';
import { initialState, MessageStore } from './reducer';
import { messageWatchers } from './watchers';

const shop = testShop({ MessageStore }, messageWatchers);
const messages = () => shop.state().MessageStore;
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
const unread = () =>
  Object.fromEntries(messages().ListData.map(({ Type, UnReadCount }) => [Type, UnReadCount]));

const loadCategories = async () => {
  shop.dispatch(actions.GetListData_RequestStart(callbacks()));
  await shop.settle();
};
const send = (Type: number) =>
  shop.dispatch(
    actions.GetItemListData_RequestStart({
      Type,
      PageIndex: messages().MessageItemListPageNo,
      ...callbacks(),
    }),
  );

test('a member finds the message categories and their adviser; a logout clears both', async () => {
  await shop.logIn();
  await loadCategories();
  expect(unread()).toEqual({ 0: 2, 1: 4, 2: 1, 3: 1, 4: 1, 5: 0, 6: 1 });
  expect(messages().ExclusiveChatCustomer).toMatchObject({
    ShowFlag: true,
    Telephone: '021-6100 0000',
    UnReadCount: 1,
    LastMsg: expect.stringContaining('2016'),
  });
  expect(shop.actionLog().slice(-2)).toEqual([
    'GetListData_RequestDone_Message',
    ['success', messages().ListData],
  ]);

  // "清除未读" also clears the adviser's card.
  shop.dispatch(actions.ReduceUnReadCount_RequestStart({ UnReadCount: 0 }));
  expect(messages().ExclusiveChatCustomer).toMatchObject({ ShowFlag: true, UnReadCount: 0 });

  shop.dispatch(actions.GetListData_RequestStart(callbacks()));
  shop.dispatch(accountIndexActions.accountInit_LoginStateFlase());
  await shop.settle();
  expect(messages()).toEqual(initialState);
  expect(shop.actionLog().at(-1)).toEqual(['fail']);
});

test('without an adviser the card goes, and what it held stays', async () => {
  await shop.logIn();
  await loadCategories();
  const { ExclusiveChatCustomer: before } = messages();
  await shop.fault({ path: 'LatestOneMessage', body: { ResultState: true, ResultData: [] } });
  await loadCategories();
  expect(messages().ExclusiveChatCustomer).toEqual({ ...before, ShowFlag: false });
});

test('25 messages come in three pages, and opening them clears their count', async () => {
  await shop.logIn();
  await loadCategories();
  while ([0, 2].includes(messages().MessageItemListShowFoot)) {
    send(1);
    await shop.settle();
    expect(unread()[1]).toBe(0);
  }
  expect(messages()).toMatchObject({ MessageItemListShowFoot: 3, MessageItemListPageNo: 3 });
  expect(new Set(messages().MessageItemListData.map(({ Id }) => Id)).size).toBe(25);
  const sent = await shop.requests('/Message/GetPageByType');
  expect(sent.map(({ body }) => body)).toEqual([1, 2, 3].map(page => ({ type: 1, page, limit: 10 })));

  shop.dispatch(actions.GetItemListData_Reset());
  send(7);
  await shop.settle();
  expect(messages()).toMatchObject({ MessageItemListShowFoot: 4, MessageItemListData: [] });
});

test('a failed page keeps the others and can be retried', async () => {
  await shop.logIn();
  send(1);
  await shop.settle();
  await shop.fault({ path: 'GetPageByType', drop: true });
  send(1);
  await shop.settle();
  expect(messages()).toMatchObject({ MessageItemListShowFoot: -1, MessageItemListPageNo: 2 });
  expect(shop.actionLog().at(-1)).toEqual(['fail']);
  send(1);
  await shop.settle();
  expect(messages().MessageItemListData).toHaveLength(20);
});

test.each([
  ['with more to come', 1, { MessageItemListShowFoot: 2, MessageItemListPageNo: 2 }],
  ['the only one', 6, { MessageItemListShowFoot: 3, MessageItemListPageNo: 1 }],
])('a page that is requested twice counts once: %s', async (_, type, foot) => {
  await shop.logIn();
  send(type);
  send(type);
  await shop.settle();
  const ids = messages().MessageItemListData.map(({ Id }) => Id);
  expect(ids).not.toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
  expect(messages()).toMatchObject(foot);
});

test('a late page of another category changes nothing', async () => {
  await shop.logIn();
  await shop.fault({ path: 'GetPageByType', delayMs: 40 });
  send(1);
  shop.dispatch(actions.GetItemListData_Reset());
  send(6);
  await shop.settle();
  expect(new Set(messages().MessageItemListData.map(({ Type }) => Type))).toEqual(new Set([6]));
});

test('read messages stay read', async () => {
  await shop.logIn();
  await shop.fault({ path: 'SetRead', drop: true });
  for (let times = 0; times < 2; times++) {
    shop.dispatch(actions.SetRead_RequestStart({ messageId: -1, ...callbacks() }));
    await shop.settle();
  }
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['fail'], ['success']]);
  await loadCategories();
  expect(Object.values(unread())).toEqual(Array(7).fill(0));
});

const counts = (change?: UnreadChange) => {
  const ListData = [0, 2, 0].map((UnReadCount, Type) => ({ Type, UnReadCount }) as MessageCategory);
  const { ListData: changed } = MessageStore(
    { ...initialState, ListData },
    actions.ReduceUnReadCount_RequestStart(change),
  );
  return changed.map(({ UnReadCount }) => UnReadCount);
};
test.each<[string, UnreadChange | undefined, number[]]>([
  ['one fewer', { messageParentType: '1' }, [0, 1, 0]],
  ['never below none', { messageParentType: 2 }, [0, 2, 0]],
  ['as many as given', { messageParentType: 1, UnReadCount: 0 }, [0, 0, 0]],
  ['all read', { UnReadCount: 0 }, [0, 0, 0]],
  ['nothing said', undefined, [0, 2, 0]],
])('unread: %s', (_, change, expected) => expect(counts(change)).toEqual(expected));
