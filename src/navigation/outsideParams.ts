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

// A link to ScanningLogin could carry a stranger's token, and one tap would confirm that login.
const internalRoutes: unknown[] = ['Splash', 'ScanningLogin'];

/** Whether the page or params of a link or push name a route that only the app may open, also as a login's target. */
export const namesInternalRoute = (value: unknown): boolean => {
  if (typeof value === 'object') return Object.values(value ?? {}).some(namesInternalRoute);
  if (typeof value !== 'string' || !/^\s*\{/.test(value)) return internalRoutes.includes(value);
  try {
    return namesInternalRoute(JSON.parse(value));
  } catch {
    return false;
  }
};
