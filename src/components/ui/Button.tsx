import { useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';
import { pressGuards } from '@/utils/pressGuards';
import { endsSwipe, pressStart } from './pagerSwipe';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
  /** Drops the second of two quick taps. Set it where a tap opens a page or sends a request. */
  guard?: keyof typeof pressGuards;
  /** For screen readers and tests; needed when the button shows no text. */
  label?: string;
}

export const Button = ({ onPress, guard, label, activeOpacity = 0.8, ...props }: ButtonProps) => {
  const start = useRef<ReturnType<typeof pressStart>>(undefined);
  const shared = {
    role: 'button' as const,
    'aria-label': label,
    ...props,
    onPressIn: (event: GestureResponderEvent) => {
      start.current = pressStart(event);
      props.onPressIn?.(event);
    },
    onPress:
      onPress &&
      ((event: GestureResponderEvent) => {
        if (endsSwipe(start.current, event)) return;
        if (guard) pressGuards[guard].onPress(onPress);
        else onPress();
      }),
  };
  // Without a fade there is no need for an animated view, which counts in long lists.
  return activeOpacity === 1 ? (
    <Pressable {...shared} />
  ) : (
    <TouchableOpacity {...shared} activeOpacity={activeOpacity} />
  );
};
