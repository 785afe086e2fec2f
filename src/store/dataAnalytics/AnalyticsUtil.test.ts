import { bindActionCreators } from 'redux';
import { expect, test, vi } from 'vitest';
import { appVersion } from '@/config/settings';
import { nativeModules } from '@/platform/nativeModules';
import { testShop } from '@/store/kit/testShop';
import { AnalyticsUtil } from './AnalyticsUtil';
import { dataAnalyticsActions } from './actions';
import { dataAnalyticsWatchers } from './watchers';

const shop = testShop({}, dataAnalyticsWatchers);
const bound = bindActionCreators(dataAnalyticsActions, action => {
  shop.dispatch(action);
  return action;
});
const arrived = async (path: string) => {
  await shop.settle();
  return (await shop.requests(`/visitRecord/${path}`)).map(({ body }) => body);
};

test("a member's visit is logged, a guest's isn't", async () => {
  for (const accountId of [10001, 0, undefined])
    AnalyticsUtil.onPageOpenLog(bound, { currentUrl: '/ProductInfo' }, accountId);
  expect(await arrived('insert')).toEqual([
    {
      currentUrl: '/ProductInfo',
      clientType: 3,
      siteId: 2,
      clientVersion: `Android/${appVersion.code}`,
      shopAccountId: '10001',
      visitorUUID: '',
    },
  ]);
});

test('a tap is reported with its trace route, without missing tags', async () => {
  const click = (traceRoute: string) =>
    AnalyticsUtil.onAppMessageClick(bound, undefined, traceRoute, 10001, 3, '点击', 'client', 'session');
  click('');
  click('AppHome/undefined/menu');
  expect(await arrived('appMessageClick')).toEqual([
    expect.objectContaining({ traceRoute: 'AppHome//menu', location: '3', client: 1 }),
  ]);
});

test('private fields are blanked in the report, not in the record of the caller', () => {
  const report = vi.spyOn(nativeModules.UMAnalyticsModule!, 'onEventWithMap').mockReturnValue();
  const plain = vi.spyOn(nativeModules.UMAnalyticsModule!, 'onEvent').mockReturnValue();
  const record = { title: '拉菲', count: 2 };
  AnalyticsUtil.onEventWithMap(null, 'share', record);
  AnalyticsUtil.onEventWithMap(null, 'open', {});
  expect(report.mock.calls).toEqual([['share', { title: '', count: 2 }]]);
  expect(plain.mock.calls).toEqual([['open']]);
  expect(record.title).toBe('拉菲');
});
