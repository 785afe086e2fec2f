import { DeviceEventEmitter, NativeModules as Host, NativeEventEmitter } from 'react-native';
import { osIsIos } from '../os';
import { androidFallbacks } from './fallbacks/android';
import { iosFallbacks } from './fallbacks/ios';
import type { IsHostModule, NativeModules, OnNativeEvent } from './types';

/** The host app's modules. A fallback supplies each module or method that the host lacks. */
export const nativeModules = new Proxy<NativeModules>(osIsIos ? iosFallbacks : androidFallbacks, {
  get(fallbacks, name: keyof NativeModules) {
    const host = Host[name];
    const fallback = fallbacks[name];
    if (!host || !fallback) return host ?? fallback;
    return new Proxy(fallback, { get: (_, method) => host[method] ?? Reflect.get(fallback, method) });
  },
});

export const isHostModule: IsHostModule = (name, method) => !!(method ? Host[name]?.[method] : Host[name]);

export const onNativeEvent: OnNativeEvent = (module, event, listener) => {
  const native = Host[module];
  // An iOS module only sends events while it knows of a listener. Fallbacks emit on the device emitter.
  const emitter = osIsIos && native ? new NativeEventEmitter(native) : DeviceEventEmitter;
  return emitter.addListener(event, payload => listener(payload));
};
