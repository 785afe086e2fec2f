import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { phone, phoneSetting } from '../phone/phone';
import { scrollByMouse } from './mouseDrag.web';
import type { LaunchOptions } from './types';

export const startApp = (name: string, root: ComponentType<LaunchOptions>) => {
  const initialProps = phoneSetting('launch') ?? {};
  phone.set('launch', undefined);
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root'), initialProps });
  scrollByMouse();
  // The control panel needs a wide window, and must not delay the start.
  if (matchMedia('(min-width: 1000px)').matches)
    setTimeout(async () => (await import('../phone/panel')).showPanel(), 1500);
};

/** Runs the callback after the next frame has been painted. */
export const afterInteractions = (callback: () => void) => {
  // A hidden page gets no frames.
  if (document.hidden) setTimeout(callback);
  else requestAnimationFrame(() => setTimeout(callback));
};

/** Simulates the app's exit. */
export const exitApp = async () => (await import('../phone/box')).showClosedApp();
