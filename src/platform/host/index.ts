import { preventAutoHideAsync } from 'expo-splash-screen';
import type { ComponentType } from 'react';
import { AppRegistry, BackHandler, InteractionManager } from 'react-native';
import { osIsAndroid } from '../os';
import type { LaunchOptions } from './types';

export const startApp = (name: string, root: ComponentType<LaunchOptions>) => {
  // It stays until the launch sequence hides it, not just until the first view is drawn.
  void preventAutoHideAsync().catch(() => {});
  // Android would report every logged error as an exception of the app.
  if (osIsAndroid) Object.assign(console, { reportErrorsAsExceptions: false });
  AppRegistry.registerComponent(name, () => root);
};

/** Runs the callback once the animations and gestures under way have ended. */
export const afterInteractions = (callback: () => void) => {
  InteractionManager.runAfterInteractions(callback);
};

/** Ends the app as the system does it. iOS leaves that to the host: `RNBridgeModule.exitApp`. */
export const exitApp = () => BackHandler.exitApp();
