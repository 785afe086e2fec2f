import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { shortVideoActions as actions } from './actions';
import { shortVideoStore } from './reducer';
import { shortVideoWatchers } from './watchers';

const shop = testShop({ shortVideoStore }, shortVideoWatchers);
const list = () => shop.state().shortVideoStore;
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});

const load = async (pageIndex = list().pageNo) => {
  shop.dispatch(actions.GetListData_RequestStart({ pageIndex, pageSize: 3, ...callbacks() }));
  await shop.settle();
};

test('the list fills until an empty page; a page that came twice counts once', async () => {
  await load();
  expect(shop.actionLog().slice(1)).toEqual([
    'GetListData_RequestDoing_ShortVideo',
    ['success', { VideoList: list().videoList, pageIndex: 1 }, 1],
    'GetListData_RequestDone_ShortVideo',
  ]);
  await load(1);
  expect(list().videoList).toHaveLength(3);
  await load();
  await shop.fault({ path: 'GetShortVideoList', body: { ResultState: true, ResultData: { VideoList: [] } } });
  await load();
  expect(list()).toMatchObject({ showFoot: 3, pageNo: 3 });
  expect(list().videoList.map(({ Id }) => Id)).toEqual(['v1', 'v2', 'v3', 'v4', 'v5', 'v6']);
});

test('it can start at the page of one video, and earlier pending pages are dropped', async () => {
  shop.dispatch(actions.GetListData_RequestStart({ pageIndex: 1, pageSize: 3, ...callbacks() }));
  shop.dispatch(actions.GetListData_Reset(2));
  await load();
  expect(list()).toMatchObject({ pageNo: 3, videoList: [{ Id: 'v4' }, { Id: 'v5' }, { Id: 'v6' }] });
  expect(shop.actionLog().filter(Array.isArray)).toHaveLength(1);
  await shop.fault({ path: 'GetShortVideoList', status: 500 });
  await load();
  expect(list()).toMatchObject({
    showFoot: -1,
    pageNo: 3,
    videoList: [{ Id: 'v4' }, { Id: 'v5' }, { Id: 'v6' }],
  });
});

test('members like a video, and may take it back', async () => {
  const send = async (input: { updateFavorite?: boolean; isCancel?: boolean } = {}) => {
    shop.dispatch(actions.GetShortVideoInfo_RequestStart({ videoId: 'v2', ...input, ...callbacks() }));
    await shop.settle();
    return shop.actionLog().at(-1);
  };
  const liked = (IsFavorite: boolean, FavoriteCount: number) => [
    'success',
    expect.objectContaining({ IsFavorite, FavoriteCount }),
  ];
  expect(await send({ updateFavorite: true })).toEqual(['fail']);
  await shop.logIn();
  expect(await send({ updateFavorite: true, isCancel: false })).toEqual(['success', undefined]);
  expect(await send()).toEqual(liked(true, 1));
  await send({ updateFavorite: true, isCancel: true });
  expect(await send()).toEqual(liked(false, 0));
});
