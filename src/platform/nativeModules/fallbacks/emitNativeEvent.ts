import { DeviceEventEmitter } from 'react-native';
import type { NativeEvents } from '../types';

export const emitNativeEvent = <Event extends keyof NativeEvents>(
  event: Event,
  payload: NativeEvents[Event],
) => DeviceEventEmitter.emit(event, payload);
