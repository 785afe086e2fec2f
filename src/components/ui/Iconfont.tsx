import type { StyleProp, TextStyle } from 'react-native';
import { codePoints } from './icons/codePoints';
import { Text } from './Text';

type Props = {
  /** "icon-" and the glyph's name; any other draws nothing. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

// Selection marks that tickets and headers name as a well-known icon set does.
const otherNames: Record<string, string> = {
  'ios-checkmark-circle': 'icon-ok',
  'ios-radio-button-off': 'icon-no-select',
};

/** One glyph of the app's icon font, in a box as high and wide as its size. */
export const Iconfont = ({ name, size = 20, color, style }: Props) => {
  const codePoint = codePoints[otherNames[name] ?? name];
  // Servers give names too: one such as "constructor" finds something that is no glyph.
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
