import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { appScreenAdvertActions as actions } from './actions';
import { appScreenAdvertStore } from './reducer';
import { appScreenAdvertWatchers } from './watchers';

const shop = testShop({ appScreenAdvertStore }, appScreenAdvertWatchers);
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
const ask = () => actions.appScreenAdvert_requestStart({ userName: '', time: '', ...callbacks() });
const heard = () => shop.actionLog().filter(Array.isArray);

test('whoever gives up waiting for the launch advert hears nothing of it, and the next one does', async () => {
  await shop.fault({ path: 'GetAppScreenAdvertByUserName', delayMs: 30 });
  shop.dispatch(ask());
  shop.dispatch(actions.appScreenAdvert_requestCancel());
  await shop.settle();
  expect(heard()).toEqual([]);

  shop.dispatch(ask());
  await shop.settle();
  expect(heard()).toEqual([['success', expect.objectContaining({ AppFullPictureUrl: expect.any(String) })]]);
});

test('a banner that is missing or never arrives is a failure without words', async () => {
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'MQJBANNER', ...callbacks() }));
  await shop.settle();
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'NONE', ...callbacks() }));
  await shop.settle();
  await shop.fault({ path: '/Common/GetAd', drop: true });
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'MQJBANNER', ...callbacks() }));
  await shop.settle();
  expect(heard()).toEqual([['success', expect.any(Array)], ['fail'], ['fail']]);
});
