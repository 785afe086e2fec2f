import { BackHandler } from 'react-native';

type Listener = () => boolean;

const overlays: Listener[] = [];
const pressOverlays = () => [...overlays].reverse().some(listener => listener());

/** Listeners run newest first, until one returns true. Those of overlays run before those of pages. */
export const onBackButton = (listener: Listener, isOverlay = false): { remove(): void } => {
  if (isOverlay) overlays.push(listener);
  const subscription = BackHandler.addEventListener(
    'hardwareBackPress',
    () => pressOverlays() || (!isOverlay && listener()),
  );
  return {
    remove() {
      subscription.remove();
      if (isOverlay) overlays.splice(overlays.lastIndexOf(listener), 1);
    },
  };
};
