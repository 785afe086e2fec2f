import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import type { LaunchOptions } from './host.types';

export const startApp = (name: string, root: ComponentType<LaunchOptions>) => {
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root'), initialProps: {} });
};

/** Runs the callback once the animations and gestures under way have ended. */
export const afterInteractions = (callback: () => void) => {
  requestAnimationFrame(() => callback());
};
