import type { Params } from './types';

const callbackName = /call[bB]ack(?!Url)|Fn$|^on[A-Z]/;

/** Links, pushes and web pages send JSON, which holds no functions: calling their "callback" would throw. */
export const withoutFakeCallbacks = (params: unknown): Params => {
  if (!params || typeof params !== 'object') return {};
  return Object.fromEntries(
    Object.entries(params)
      .filter(([name, value]) => typeof value === 'function' || !callbackName.test(name))
      .map(([name, value]) => [name, name === 'recoveryParams' ? withoutFakeCallbacks(value) : value]),
  );
};
