import type { TextProps } from 'react-native';
import { pressGuards } from '@/utils/pressGuards';
import { Text } from './Text';

interface Props extends Omit<TextProps, 'onPress'> {
  guard: keyof typeof pressGuards;
  onPress: () => void;
}

/** A guarded link inside a paragraph, where a `Button` wouldn't wrap with the text. */
export const TextLink = ({ guard, onPress, ...props }: Props) => (
  <Text role="link" {...props} onPress={() => pressGuards[guard].onPress(onPress)} />
);
