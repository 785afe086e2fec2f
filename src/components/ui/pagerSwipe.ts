import type { GestureResponderEvent } from 'react-native';

let swipeCount = 0;

/** For a pager, when a finger begins to turn it. */
export const notePagerSwipe = () => {
  swipeCount += 1;
};

export const pressStart = ({ nativeEvent }: GestureResponderEvent) => ({ nativeEvent, swipeCount });

/** Whether the finger turned a pager. While the script is busy, react-native-pager-view ends its press too late. */
export const endsSwipe = (
  start: ReturnType<typeof pressStart> | undefined,
  { nativeEvent }: GestureResponderEvent,
) =>
  start !== undefined &&
  start.swipeCount !== swipeCount &&
  Math.hypot(nativeEvent.pageX - start.nativeEvent.pageX, nativeEvent.pageY - start.nativeEvent.pageY) > 10;
