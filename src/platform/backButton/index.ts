import { BackHandler } from 'react-native';

/** The newest listener is asked first; the first that answers true has handled the press. */
export const onBackButton = (listener: () => boolean): { remove(): void } =>
  BackHandler.addEventListener('hardwareBackPress', listener);
