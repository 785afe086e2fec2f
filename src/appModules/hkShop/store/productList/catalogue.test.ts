import type { Action } from 'redux';
import { expect, test, vi } from 'vitest';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import {
  getActiviteTitlePicByCodeActionStartCreate,
  requstActiviteProductListByCodeActionStartCreate,
} from '../activity/actions';
import { getConfigStart, getVipInfoStart } from '../config/actions';
import {
  checkWineFilterDataActionStartCreate,
  filterWineCountByConditionActionStartCreate,
  requstSearchTipNameActionStartCreate,
} from '../filter/actions';
import {
  boxTopicIconDataActionStartCreate,
  futureTopicIconDataActionStartCreate,
  homeAdDataActionStartCreate,
  homePushWineListDataActionStartCreate,
  homeRecommendProductsDataActionStartCreate,
  homeTopicIconDataActionStartCreate,
  homeTopicProductsDataActionStartCreate,
  requstBoxHomeProductsListDataActionStartCreate,
  requstFutureHomeProductsListDataActionStartCreate,
} from '../home/actions';
import { testHkShop } from '../kit/testHkShop';
import {
  futureRatingAgencyActionStartCreate,
  getBuyRulesActionStartCreate,
  getDeliveryRulesActionStartCreate,
  getSaleProductDeliveryActionStartCreate,
  requstProducetInfoActionStartCreate,
} from '../product/actions';
import {
  requstPushListPageDataActionStartCreate,
  requstTopicProductsListDataActionResetCreate,
  requstTopicProductsListDataActionStartCreate,
  topicListTopicIconDataActionStartCreate,
} from './actions';
import type { HKProductListParams } from './types';

const shop = testHkShop();
const { state } = shop;
const { LoadSuccess, NetworkError, NoData, NoDataToAll, RefreshToGetMore } = LoadDataStateCode;

const loadList = (params: HKProductListParams, onSuccess?: () => void) =>
  requstTopicProductsListDataActionStartCreate(
    { pageIndex: state().topicProductsListDataStore.page, pageSize: 10, ...params },
    onSuccess,
  );
const list = () => state().topicProductsListDataStore;

test('the requests of the shop’s pages fill their slices', async () => {
  await shop.run(
    homeAdDataActionStartCreate(),
    homeTopicIconDataActionStartCreate(),
    homePushWineListDataActionStartCreate(),
    homeTopicProductsDataActionStartCreate(1),
    homeRecommendProductsDataActionStartCreate({ pushType: 'recmmand', page: 1, size: 10 }),
    futureTopicIconDataActionStartCreate(),
    boxTopicIconDataActionStartCreate(),
    requstFutureHomeProductsListDataActionStartCreate({
      saleProductType: ['FUTURE'],
      year: '2023',
      productCapacity: '750ml',
      pageIndex: 1,
    }),
    requstBoxHomeProductsListDataActionStartCreate({ saleProductType: ['OVERSEA'], pageIndex: 1 }),
    requstPushListPageDataActionStartCreate({ pushType: 'newPro', page: 1, size: 10 }),
    topicListTopicIconDataActionStartCreate('FUTURE'),
    checkWineFilterDataActionStartCreate(),
    requstSearchTipNameActionStartCreate({ searchName: '拉菲', type: ['SPOT', 'FUTURE'] }),
    getActiviteTitlePicByCodeActionStartCreate('bordeaux'),
    requstActiviteProductListByCodeActionStartCreate({
      code: 'bordeaux',
      interfaceType: 'app',
      page: 0,
      size: 10,
      topicCategory: '',
    }),
    requstProducetInfoActionStartCreate({ params: 8010 }),
    futureRatingAgencyActionStartCreate(8101),
    getSaleProductDeliveryActionStartCreate({ saleProductType: 'SPOT' }),
    getBuyRulesActionStartCreate({ saleProductType: 'OVERSEA' }),
    getDeliveryRulesActionStartCreate(),
    getVipInfoStart(),
  );
  const requested = Object.entries(state()).filter(([key]) =>
    /^(home|future|box|push|topicListT|checkWineF|searchTip|activite|productInfo|sale|buy|delivery|vip)/.test(
      key,
    ),
  );
  for (const [key, slice] of requested) {
    expect(slice, key).toMatchObject({ loadDataStateCode: LoadSuccess });
    expect(slice, key).not.toMatchObject({ ResultData: [] });
  }
  expect(state().buyRulesStore.ResultData).toMatchObject({ spotBuyRules: [], fclBuyRules: { length: 3 } });
  expect(state().productInfoStore.ResultData.suitProductListVos).toHaveLength(3);
});

test('a filtered list pages in order up to the number that the count returned', async () => {
  const conditions = { saleProductType: ['SPOT'], country: ['1', 2], rating: 95 };
  await shop.run(filterWineCountByConditionActionStartCreate(conditions));
  do await shop.run(loadList({ ...conditions, sortCondition: 'rating', sortWay: 'desc' }));
  while (list().loadDataStateCode === LoadSuccess);

  const scores = list().ResultData.map(({ ratingAgencys }) => ratingAgencys?.[0]?.maScore ?? 0);
  expect(list().loadDataStateCode).toBe(NoData);
  expect(scores.length).toBeGreaterThan(10);
  expect(scores).toHaveLength(state().filterWineCountByConditionStore.ResultData);
  expect(scores).toEqual(scores.filter(score => score >= 95).sort((a, b) => b - a));
});

test.each([
  ['an empty page', { code: 10001, object: { saleProductList: [] } }, NoDataToAll],
  ['a refusal with an empty page', { code: 10002, object: { saleProductList: [] } }, NoData],
  ['any other refusal', { code: 10002, message: '系统繁忙' }, NetworkError],
  ['the code as text', { code: '10001', object: { saleProductList: [{ id: 1 }] } }, NetworkError],
])('the product list after %s', async (_, body, loadDataStateCode) => {
  await shop.fault({ path: 'ListByCondition', body });
  await shop.run(loadList({}));
  expect(list()).toMatchObject({ loadDataStateCode, ResultData: [] });
});

test('a response that a reset or a newer request has overtaken calls back but stays out of the store', async () => {
  const overtake = async (action: Action) => {
    const onSuccess = vi.fn();
    const { length } = await shop.requests('ListByCondition');
    await shop.fault({ path: 'ListByCondition', delayMs: 200 });
    shop.dispatch(loadList({ saleProductType: ['SPOT'] }, onSuccess));
    await expect.poll(() => shop.requests('ListByCondition')).toHaveLength(length + 1);
    await shop.run(action);
    expect(onSuccess).toHaveBeenCalledOnce();
    return new Set(list().ResultData.map(product => product.saleProductType));
  };
  expect(await overtake(requstTopicProductsListDataActionResetCreate())).toEqual(new Set());
  expect(await overtake(loadList({ saleProductType: ['FUTURE'] }))).toEqual(new Set(['FUTURE']));
});

test('adverts outlive an empty and a failed load', async () => {
  await shop.run(homeAdDataActionStartCreate());
  const { ResultData } = state().homeAdDataStore;
  for (const [fault, loadDataStateCode] of [
    [{ body: [] }, RefreshToGetMore],
    [{ drop: true }, NetworkError],
  ] as const) {
    await shop.fault({ path: 'getAllIndexPage', ...fault });
    await shop.run(homeAdDataActionStartCreate());
    expect(state().homeAdDataStore).toEqual({ loadDataStateCode, ResultData });
  }
});

test.each([
  [{ PropertyMenuConfigCellNumber: 3 }, { PropertyMenuConfigCellNumber: 3 }],
  [{ PropertyMenuConfig: [{ Text: '甲' }, null] }, { PropertyMenuConfig: [{ Text: '甲' }] }],
  [{ PropertyMenuConfigCellNumber: '3', PropertyMenuConfig: {}, other: 1 }, {}],
  [['a list'], {}],
])('the configuration takes from %j only what has the right shape', async (body, taken) => {
  const before = state().configStore.hkConfigData;
  await shop.fault({ path: 'hkConfigData', body });
  await shop.run(getConfigStart());
  expect(state().configStore.hkConfigData).toEqual({ ...before, ...taken });
});
