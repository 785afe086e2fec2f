/*
 * Runs the advert watchers and sagas against a test shop whose replies can be delayed or dropped,
 * and checks which callbacks reach the screen.
 */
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
const send = () => actions.appScreenAdvert_requestStart({ userName: '', time: '', ...callbacks() });
/**
 * Callbacks are logged as arrays such as ['fail'] and actions as strings, so this keeps the
 * callbacks alone.
 */
const received = () => shop.actionLog().filter(Array.isArray);

test('a cancelled launch advert request calls no callback, and the next one works', async () => {
  // The delay keeps the request open while the cancel is dispatched.
  await shop.fault({ path: 'GetAppScreenAdvertByUserName', delayMs: 30 });
  shop.dispatch(send());
  shop.dispatch(actions.appScreenAdvert_requestCancel());
  await shop.settle();
  expect(received()).toEqual([]);

  shop.dispatch(send());
  await shop.settle();
  // The log still covers the first round, so a single entry also shows that the cancelled request
  // stayed silent.
  expect(received()).toEqual([
    ['success', expect.objectContaining({ AppFullPictureUrl: expect.any(String) })],
  ]);
});

test('a banner that is missing or never arrives fails without a message', async () => {
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'MQJBANNER', ...callbacks() }));
  await shop.settle();
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'NONE', ...callbacks() }));
  await shop.settle();
  // The same code succeeded above, so the last failure comes from the dropped reply.
  await shop.fault({ path: '/Common/GetAd', drop: true });
  shop.dispatch(actions.getBannerAd_requestStart({ code: 'MQJBANNER', ...callbacks() }));
  await shop.settle();
  expect(received()).toEqual([['success', expect.any(Array)], ['fail'], ['fail']]);
});
