import type { StyleProp, TextStyle } from 'react-native';
import { codePoints } from './icons/codePoints';
import { Text } from './Text';

export type IconName = keyof typeof codePoints;

/** For names that come from a server. */
export const isIconName = (name: unknown): name is IconName =>
  typeof name === 'string' && Object.hasOwn(codePoints, name);

type Props = {
  name: IconName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
};

export const Iconfont = ({ name, size = 20, color, style }: Props) => (
  <Text
    testID={name}
    aria-hidden
    selectable={false}
    style={[{ fontFamily: 'iconfont', fontSize: size, lineHeight: size }, color ? { color } : null, style]}
  >
    {String.fromCodePoint(codePoints[name])}
  </Text>
);
