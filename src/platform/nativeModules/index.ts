import { DeviceEventEmitter, NativeModules as Host, NativeEventEmitter } from 'react-native';
import { osIsIos } from '../os';
import { androidFallbacks } from './fallbacks/android';
import { iosFallbacks } from './fallbacks/ios';
import type { IsHostModule, NativeModules, OnNativeEvent } from './types';

/** The host app's module where it has one, otherwise the fallback of the same name. */
export const nativeModules = new Proxy<NativeModules>(osIsIos ? iosFallbacks : androidFallbacks, {
  get: (fallbacks, name: keyof NativeModules) => Host[name] ?? fallbacks[name],
});

export const isHostModule: IsHostModule = name => !!Host[name];

export const onNativeEvent: OnNativeEvent = (module, event, listener) => {
  const native = Host[module];
  // An iOS module only sends events while it knows of a listener. Fallbacks emit on the device emitter.
  const emitter = osIsIos && native ? new NativeEventEmitter(native) : DeviceEventEmitter;
  return emitter.addListener(event, payload => listener(payload));
};
