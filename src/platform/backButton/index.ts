import { BackHandler } from 'react-native';

/** Listeners run newest first, until one returns true. */
export const onBackButton = (listener: () => boolean): { remove(): void } =>
  BackHandler.addEventListener('hardwareBackPress', listener);
