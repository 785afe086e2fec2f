import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { activityZoneActions } from './actions';
import { activityZoneStore } from './reducer';
import { activityZoneWatchers } from './watchers';

const shop = testShop({ activityZoneStore }, activityZoneWatchers);

test('a rejected request keeps the stored list', async () => {
  shop.dispatch(activityZoneActions.activityZone_requestStart());
  await shop.settle();
  const { ActivityList } = shop.state().activityZoneStore;
  expect(ActivityList).toHaveLength(3);
  await shop.fault({ path: '/Product/ActivityZone', body: { ResultState: false } });
  shop.dispatch(activityZoneActions.activityZone_requestStart());
  await shop.settle();
  expect(shop.state().activityZoneStore).toMatchObject({
    statusCode: '-1',
    errorMessage: '获取数据为空',
    ActivityList,
  });
});
