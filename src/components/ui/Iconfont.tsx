import type { StyleProp, TextStyle } from 'react-native';
import { codePoints } from './icons/codePoints';
import { Text } from './Text';

type Props = {
  /** "icon-" and the glyph's name; an unknown name renders nothing. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

// Aliases that tickets and headers use for the selection marks.
const otherNames: Record<string, string> = {
  'ios-checkmark-circle': 'icon-ok',
  'ios-radio-button-off': 'icon-no-select',
};

export const Iconfont = ({ name, size = 20, color, style }: Props) => {
  const codePoint = codePoints[otherNames[name] ?? name];
  // Names also come from servers, and "constructor" would find an inherited property.
  if (typeof codePoint !== 'number') return null;
  return (
    <Text
      testID={name}
      aria-hidden
      selectable={false}
      style={[{ fontFamily: 'iconfont', fontSize: size, lineHeight: size }, color ? { color } : null, style]}
    >
      {String.fromCodePoint(codePoint)}
    </Text>
  );
};
