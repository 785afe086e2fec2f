import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import type { Orientation } from './types';

// A tablet in split view can't be locked; the page then stays as the user holds it.
const lock = (side: OrientationLock) => void lockAsync(side).catch(() => {});

export const orientation: Orientation = {
  lockToPortrait: () => lock(OrientationLock.PORTRAIT_UP),
  lockToLandscapeLeft: () => lock(OrientationLock.LANDSCAPE_LEFT),
};
