import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { nativeModules } from '@/platform/nativeModules';
import { phone } from '@/platform/phone/phone';
import { RNBridgeModuleUtil } from './RNBridgeModuleUtil';
import { UmengPush } from './UmengPush';

const state = vi.hoisted(() => ({ app: 'active' }));
vi.mock('@/platform/appState', () => ({ appState: { current: () => state.app } }));

beforeEach(() => {
  state.app = 'active';
});
afterEach(UmengPush.clearOpenMessageSubscription);

test('the badge is capped at 99', () => {
  const set = vi.spyOn(nativeModules.VersionModule!, 'setAppIconBadgeNumber').mockReturnValue();
  for (const count of [150, 0, '5', undefined]) RNBridgeModuleUtil.setAppIconBadgeNumber(count);
  expect(set.mock.calls).toEqual([[99], [0]]);
});

test('pushes reach the first handler until all are cleared, and none in the background', () => {
  const [first, second, received] = [vi.fn(), vi.fn(), vi.fn()];
  UmengPush.didOpenMessage(first);
  UmengPush.didOpenMessage(second);
  UmengPush.didReceiveMessage(received);
  phone.send('link', 'marvessan://x');
  phone.send('push', { title: '新酒', text: '到店' });
  state.app = 'background';
  phone.send('push', { title: '新酒', text: '到店' });
  expect([first, second, received].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);

  UmengPush.clearOpenMessageSubscription();
  UmengPush.didOpenMessage(second);
  phone.send('link', 'marvessan://x');
  expect(second).toHaveBeenCalledOnce();
});

test('iOS reports a payment by an event, and one that nobody waits for is dropped', async () => {
  vi.resetModules();
  vi.doMock('@/platform/os', () => ({ osIsIos: true, osIsAndroid: false, isBrowser: true }));
  const { phone } = await import('@/platform/phone/phone');
  const { UnionPayModule } = await import('./UnionPayModule');
  phone.answer('unionPay', 'cancel');
  await expect(UnionPayModule.startPay('tn')).resolves.toBe('cancel');
  phone.answer('unionPay', { fails: 'no card' });
  await expect(UnionPayModule.startPay('tn')).rejects.toBe('no card');
});
