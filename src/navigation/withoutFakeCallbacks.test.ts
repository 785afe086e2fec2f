import { expect, test } from 'vitest';
import { withoutFakeCallbacks } from './withoutFakeCallbacks';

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
