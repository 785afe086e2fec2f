import type { ComponentType } from 'react';
import { AppRegistry, InteractionManager, LogBox } from 'react-native';
import type { LaunchOptions } from './host.types';

export const startApp = (name: string, root: ComponentType<LaunchOptions>) => {
  LogBox.ignoreAllLogs();
  AppRegistry.registerComponent(name, () => root);
};

/** Runs the callback once the animations and gestures under way have ended. */
export const afterInteractions = (callback: () => void) => {
  InteractionManager.runAfterInteractions(callback);
};
