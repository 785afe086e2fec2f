import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { pressGuards } from '@/utils/pressGuards';

export interface ButtonProps extends Omit<TouchableOpacityProps, 'onPress'> {
  onPress?: () => void;
  /** Drops the second of two quick taps. Set it where a tap opens a page or sends a request. */
  guard?: keyof typeof pressGuards;
  /** For screen readers and tests; needed when the button shows no text. */
  label?: string;
}

/** Anything that can be tapped. */
export const Button = ({ onPress, guard, label, ...props }: ButtonProps) => (
  <TouchableOpacity
    role="button"
    aria-label={label}
    activeOpacity={0.8}
    {...props}
    onPress={onPress && (() => (guard ? pressGuards[guard].onPress(onPress) : onPress()))}
  />
);
