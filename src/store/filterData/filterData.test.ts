import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import type { ProductConditions } from '@/store/productList/records';
import {
  filterDataActions,
  productCountByCountryIdsActions,
  productCountByFilterConditionsActions,
  productCountByTopicIdsActions,
  wineSelectionFilterDataActions,
  wineSelectionProductCountByFilterConditionsActions,
} from './actions';
import * as slices from './reducer';
import { filterDataWatchers } from './watchers';

const shop = testShop(slices, filterDataWatchers);

const everything: ProductConditions = {
  AreaIds: [0],
  ProductAreaIds: [0],
  VarietyIds: [0],
  GrapeIds: [0],
  PriceIds: [0],
  TopicCategoryIds: [-1],
  TopicGradingIds: [0],
  JiFenIds: [0],
  ScoreId: [0],
  Type: [1],
};

test('a filter bar is called for every phase, with the action that the store gets', async () => {
  const received: unknown[] = [];
  const send = filterDataActions.filterData_requestStart({
    module: 'Filter',
    topicCategoryId: 3,
    callBack: phase => received.push(phase),
  });
  shop.dispatch(send);
  await shop.settle();
  const { ResultData } = shop.state().filterDataStore;
  expect(ResultData?.SubTopicCategorys?.map(({ Name }) => Name)).toEqual([
    '一级庄',
    '二级庄',
    '三级庄',
    '四级庄',
    '五级庄',
  ]);
  expect(ResultData?.Channel?.map(({ Id }) => Id)).toEqual([1, 4, 3, 6]);

  await shop.fault({ path: 'GetSeriesItemByModule', body: { ResultState: false } });
  await shop.fault({ path: 'GetSeriesItemByModule', drop: true });
  for (const statusCode of ['1', '-1']) {
    shop.dispatch(send);
    await shop.settle();
    expect(shop.state().filterDataStore).toMatchObject({ statusCode, ResultData: null });
  }
  const doing = { type: 'filter_Data_REQUEST_DOING' };
  expect(received).toEqual([
    doing,
    { type: 'filter_Data_REQUEST_DONE', responseData: expect.objectContaining({ ResultData }) },
    doing,
    { type: 'filter_Data_REQUEST_DONE', responseData: undefined },
    doing,
    { type: 'filter_Data_REQUEST_ERROR', errorMessage: '请求失败' },
  ]);
  expect(shop.state().wineSelectionFilterDataStore.ResultData).toBeNull();
});

test('the filter centre keeps its own sections and counts', async () => {
  shop.dispatch(
    wineSelectionFilterDataActions.filterData_requestStart({
      module: 'CBP',
      callBack: ({ Channel }) => shop.logCall('sections')(Channel),
    }),
  );
  shop.dispatch(
    wineSelectionProductCountByFilterConditionsActions.productCountByFilterConditions_requestStart({
      ...everything,
      Type: [4],
    }),
  );
  await shop.settle();
  const state = shop.state();
  const [channel] = state.wineSelectionFilterDataStore.ResultData!.Channel!;
  expect(channel).toMatchObject({ Id: 4, Name: '跨境商城' });
  expect(state.wineSelectionProductCountByFilterConditionsStore.ResultData?.Count).toBe(channel!.Count);
  expect(shop.actionLog()).toContainEqual(['sections', [channel]]);
  expect([state.filterDataStore.statusTip, state.productCountByFilterConditionsStore.statusTip]).toEqual([
    '请求筛选栏数据',
    '依据筛选条件获取产品数量',
  ]);
});

test('the count follows the newest choice, and a failure keeps the last one', async () => {
  const count = (choice: Partial<ProductConditions>) =>
    shop.dispatch(
      productCountByFilterConditionsActions.productCountByFilterConditions_requestStart({
        ...everything,
        ...choice,
        callBack: ({ ResultData }) => shop.logCall('count')(ResultData?.Count),
      }),
    );
  await shop.fault({ path: 'GetIndexCount', delayMs: 40 });
  count({});
  count({ TopicCategoryIds: [3] });
  await shop.settle();
  await shop.fault({ path: 'GetIndexCount', status: 500 });
  count({ AreaIds: [2] });
  await shop.settle();
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['count', 45]]);
  expect(shop.state().productCountByFilterConditionsStore).toMatchObject({
    statusCode: '-1',
    errorMessage: '请求失败',
    ResultData: { Count: 45 },
  });
});

test('counts come in the order of the ids, and an empty record gives way to the next empty reply', async () => {
  const { productCountByTopicIds_requestStart } = productCountByTopicIdsActions;
  shop.dispatch(productCountByTopicIds_requestStart({ TopicIds: '99,3', Module: 'Filter' }));
  const send = productCountByCountryIdsActions.productCountByCountryIds_requestStart({
    CountryIds: '1,2',
    Module: 'CBP',
  });
  const fault = { path: 'GetAllProductCountByCountryIds' };
  await shop.fault({ ...fault, body: { ResultState: true, ResultData: {} } });
  await shop.fault({ ...fault, body: { ResultState: false } });
  const statuses: unknown[] = [];
  for (let times = 0; times < 3; times++) {
    shop.dispatch(send);
    await shop.settle();
    const { statusCode, ResultData } = shop.state().productCountByCountryIdsStore;
    statuses.push([statusCode, ResultData]);
  }
  expect(statuses).toEqual([
    ['2', {}],
    ['4', null],
    ['2', { XnumInts: [expect.any(Number), expect.any(Number)] }],
  ]);
  expect(shop.state().productCountByTopicIdsStore.ResultData).toEqual({ XnumInts: [0, 45] });
});
