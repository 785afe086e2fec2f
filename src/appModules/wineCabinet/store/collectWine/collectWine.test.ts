/*
 * Drives the wine list, layers, filters, detail and keyword search through a test cabinet, from
 * dispatched action to store state and callbacks. Tests open a cabinet first, then run actions, in
 * some cases after planting a fault for one path. Callbacks made with logCall are read back
 * through app.calls(), while app.result waits for a single answer.
 */
import { expect, test } from 'vitest';
import { RequestState } from '../../constants/enums';
import type { FilterParams } from '../api/params';
import type { CabinetProductModel } from '../api/records';
import { testCabinet } from '../testCabinet';
import { CollectWineActions as actions, productActions } from './actions';
import { type CabinetFilterModel, CollectWineFilterService } from './CollectWineFilterService';

const app = testCabinet();
const store = () => app.state().CollectWineStore;
/**
 * Filter fields are spread in beside the paging fields, as the list request takes them in one flat
 * object.
 */
const page = (pageIndex: number, filter?: FilterParams) =>
  actions.getCabinetWineListStart(
    { pageIndex, pageSize: 10, sort: 'price', direction: 'desc', ...filter },
    app.logCall('loaded'),
  );

// The two cabinets cover both branches of the free-layer choice.
test.each([
  [7, [0, 6, 13]],
  [8, [13]],
])('cabinet %i keeps big bottles on the layers %j', async (id, free) => {
  await app.open(id);
  await app.run(actions.getCabinetWineLayerListStart({}));
  const layers = store().wineLayerList;
  expect(layers.flatMap((layer, index) => (layer.isFreeStorage ? [index] : []))).toEqual(free);
  const top = layers.find(layer => !layer.isFreeStorage)!.layerProductList!;
  // Column G has no bottle; its entry must still be there, or H would move up one place.
  expect(top.map(({ columnName, wineItem }) => (wineItem ? columnName : '-')).join('')).toBe('ABCDEF-H');
});

test('pages to the end; a failed page keeps the wines and an empty one ends the list', async () => {
  await app.open(7);
  await app.run(page(1));
  await app.fault({ path: 'GetNewAllProducts', status: 500 });
  await app.run(page(2));
  // The start of page 2 had already set pageIndex to 2, and the error leaves it there, so the same
  // page can be asked for again.
  expect(store()).toMatchObject({
    getWineListRequestState: RequestState.ERROR,
    pageIndex: 2,
    wineList: { length: 10 },
  });
  await app.run(page(2));
  await app.run(page(3));
  // The pages bring 10, 10 and 4 wines. The last one reaches the total of 24, so pageIndex stays
  // at 3.
  expect(store()).toMatchObject({
    getWineListRequestState: RequestState.NO_MORE_DATA,
    pageIndex: 3,
    wineList: { length: 24 },
  });

  await app.run(page(1));
  await app.fault({
    path: 'GetNewAllProducts',
    body: { resultState: true, resultData: { totalCount: 24, listData: [] } },
  });
  // Only 10 of 24 wines are held here, so it is the empty page, not the count, that ends the list.
  await app.run(page(2));
  expect(store().getWineListRequestState).toBe(RequestState.NO_MORE_DATA);
});

test('a filter ticked while the unfiltered page loads gives the filtered list, and both callbacks run', async () => {
  await app.open(7);
  const model = await app.result<CabinetFilterModel>((ok, failed) =>
    actions.getFilterGroupsStart({}, ok, failed),
  );
  // This group has no request field, so it stays empty whatever the server sends.
  expect(model.filterGroups[0]).toMatchObject({ title: '酒款', filters: [] });
  model.filterGroups.find(({ title }) => title === '价格')!.filters.at(-1)!.isChecked = true;
  const filter = CollectWineFilterService.transformFilterParams(model.filterGroups);
  const { count } = await app.result<{ count: number }>((ok, failed) =>
    actions.getResultCountByFiltersStart(filter, ok, failed),
  );

  // Both requests start together. The store must end with the filtered wines, though the
  // unfiltered request was started too.
  await app.run(page(1), page(1, filter));
  expect(store().wineList).toHaveLength(count);
  expect(store().wineList.every(({ price }) => Number(price) >= 3000)).toBe(true);
  // Two entries show that the overtaken request still answers its caller, even though its wines
  // are not in the store.
  expect(app.calls()).toHaveLength(2);
});

test('a cancelled detail request calls nothing back, and the next one works', async () => {
  await app.open(7);
  const params = { productId: 1001 };
  // The cancel follows at once, so the 'detail' callback must not show up in the log checked at
  // the end.
  await app.run(
    productActions.GetListData_RequestStart({ params, callBackSuccessFn: app.logCall('detail') }),
    productActions.GetListData_RequestCancel(),
  );
  const detail = await app.result<CabinetProductModel>((callBackSuccessFn, callBackFailFn) =>
    productActions.GetListData_RequestStart({ params, callBackSuccessFn, callBackFailFn }),
  );
  expect(detail).toMatchObject({ positionStr: '2层A、2层B、2层C', isLike: true });
  expect(app.calls()).toEqual([]);
});

test('a keyword is encoded, and searched in one cabinet or in all', async () => {
  await app.open(7);
  const search = (keyWord: string, isSearchAll: boolean) =>
    app.run(
      actions.getCabinetWinesByKeywordStart(
        { keyWord, isSearchAll, pageIndex: 1, pageSize: 10 },
        app.logCall('found'),
      ),
    );
  await search('a&b= c', false);
  await search('2009年拉菲', true);
  // The characters &, = and the space have to arrive unchanged, together with the id of the open
  // cabinet.
  expect((await app.requests('ProductsBySearch'))[0]!.body).toMatchObject({
    keyWord: 'a&b= c',
    cabinetId: '7',
  });
  // The first keyword finds nothing; the second finds one wine, 12 bottles spread over 4 cabinets.
  expect(app.calls()).toMatchObject([
    ['found', { totalCount: 0 }],
    ['found', { listData: [{ count: 12, wineCabinetAndCount: { length: 4 } }] }],
  ]);
});
