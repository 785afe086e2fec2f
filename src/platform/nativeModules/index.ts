import { DeviceEventEmitter, NativeModules as Host, NativeEventEmitter } from 'react-native';
import { osIsIos } from '../os';
import type { NativeModules, OnNativeEvent } from './types';

export const nativeModules: NativeModules = Host;

export const onNativeEvent: OnNativeEvent = (module, event, listener) => {
  const native = Host[module];
  if (!native) return { remove() {} };
  // A module of iOS sends only while it knows of a listener.
  const emitter = osIsIos ? new NativeEventEmitter(native) : DeviceEventEmitter;
  return emitter.addListener(event, payload => listener(payload));
};
