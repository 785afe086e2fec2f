import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { fact, phone } from '../phone/phone';
import { scrollByMouse } from './mouseDrag.web';
import type { LaunchOptions } from './types';

export const startApp = (name: string, root: ComponentType<LaunchOptions>) => {
  const initialProps = fact('launch') ?? {};
  phone.set('launch', undefined);
  AppRegistry.registerComponent(name, () => root);
  AppRegistry.runApplication(name, { rootTag: document.getElementById('root'), initialProps });
  scrollByMouse();
  // Beside the phone, where there is room for it, and only once the phone has started.
  if (matchMedia('(min-width: 1000px)').matches)
    setTimeout(async () => (await import('../phone/panel')).showPanel(), 1500);
};

/** Runs the callback once the animations and gestures under way have ended. */
export const afterInteractions = (callback: () => void) => {
  // After the frame is drawn, not before it; a hidden page gets no frames.
  if (document.hidden) setTimeout(callback);
  else requestAnimationFrame(() => setTimeout(callback));
};

/** Ends the app as the system does it. */
export const exitApp = async () => (await import('../phone/box')).showClosedApp();
