import { expect, test, vi } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { setCurrentNavigation } from './currentNavigation';
import { nativePushNavigate } from './nativePushNavigate';
import { withoutFakeCallbacks } from './outsideParams';
import type { RootNavigation } from './rootParams';

const callback = () => {};

test.each([
  [
    { url: 'x', callback: 1, goBackFn: 'a', callbackUrl: 'y' },
    { url: 'x', callbackUrl: 'y' },
  ],
  [
    { recoveryParams: { pageName: 'Cart', paramCallBackSuccessFn: {} } },
    { recoveryParams: { pageName: 'Cart' } },
  ],
  [{ callback }, { callback }],
  [5, {}],
])('the params %j keep only real callbacks', (params, expected) =>
  expect(withoutFakeCallbacks(params)).toStrictEqual(expected),
);

test.each([
  ['Splash', { advertModel: {} }, 0],
  ['ScanningLogin', { token: 't' }, 0],
  ['SmsLogin', { pageName: 'ScanningLogin', params: { token: 't' } }, 0],
  ['SmsLogin', { pageName: 'Login', params: '{"pageName":"\\u0053canningLogin"}' }, 0],
  ['SmsLogin', { pageName: 'Cart' }, 1],
])('a link or push to %s with %j opens %i pages', async (pagename, pageparams, count) => {
  const query = `pagename=${pagename}&pageparams=${encodeURIComponent(JSON.stringify(pageparams))}`;
  for (const payload of [
    { uri: `${UrlUtil.getAppBaseUrl()}/open?${query}` },
    { ULink_path: 'open', ULink_params: { pagename, pageparams } },
    { page: pagename, params: JSON.stringify(pageparams) },
  ]) {
    const open = vi.fn();
    setCurrentNavigation({ open } as unknown as RootNavigation);
    await nativePushNavigate(payload);
    expect(open).toHaveBeenCalledTimes(count);
  }
});

test('a fragment is no part of a product id', async () => {
  const open = vi.fn();
  setCurrentNavigation({ open } as unknown as RootNavigation);
  await nativePushNavigate({ uri: `${UrlUtil.getAppBaseUrl()}/esproduct/9#a` });
  expect(open.mock.calls[0]![0].params).toMatchObject({ productId: '9', productType: 3 });
});
