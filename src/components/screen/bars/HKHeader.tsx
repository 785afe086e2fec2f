import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '@/theme/colors';
import { ColorInfo } from '@/theme/hkColors';

export const HeaderSizeValue = { headerHeight: 44, titleSize: 18 } as const;

export const HeaderTypes = {
  renderView: 'renderView',
  LeftGoBackButton: 'LeftGoBackButton',
  Title: 'Title',
  CheckTitle: 'CheckTitle',
  RightSearchButton: 'RightSearchButton',
  RightCloseButton: 'RightCloseButton',
  RightText: 'RightText',
  RightIconfontButton: 'RightIconfontButton',
  IconfontButton: 'IconfontButton',
  IconButton: 'IconButton',
  SimpleLineIconsButton: 'SimpleLineIconsButton',
} as const;

/** Without `onPress` an element shows but can't be pressed. */
type Pressable = Pick<ButtonProps, 'onPress' | 'guard'>;
interface Glyph extends Pressable {
  name: IconName;
  /** For screen readers; the common glyphs have one by default. */
  label?: string;
  size?: number;
  color?: string;
}

/** The props of each element type. */
interface Elements {
  renderView: { renderView?: () => ReactNode };
  LeftGoBackButton: Pressable;
  Title: { text: string };
  CheckTitle: Pressable & { text: string; checking?: boolean };
  RightSearchButton: Pressable;
  RightCloseButton: Pressable;
  RightText: Pressable & { text: string; style?: StyleProp<TextStyle> };
  RightIconfontButton: Glyph;
  IconfontButton: Glyph;
  IconButton: Glyph;
  SimpleLineIconsButton: Glyph;
}
type Element<Type extends keyof Elements = keyof Elements> = {
  [Name in Type]: { type: Name } & Elements[Name];
}[Type];
type AnyGlyph = 'IconfontButton' | 'IconButton' | 'SimpleLineIconsButton';

export interface HKHeaderProps {
  headerLeft?: Element<'renderView' | 'LeftGoBackButton' | AnyGlyph> | null;
  title?: Element<'renderView' | 'Title' | 'CheckTitle'> | null;
  headerRight?: Element<
    'renderView' | 'RightSearchButton' | 'RightCloseButton' | 'RightText' | 'RightIconfontButton' | AnyGlyph
  > | null;
  backgroundColor?: string;
}

/** The Hong Kong shop's header row, configured by element descriptions. */
export const HKHeader = ({
  headerLeft,
  title,
  headerRight,
  backgroundColor = Colors.White,
}: HKHeaderProps) => {
  // Beside glyphs the title gets the room that a text button would need.
  const hasWideSide = [headerLeft, headerRight].some(
    slot => slot?.type === 'RightText' || slot?.type === 'renderView',
  );
  const side = { width: hasWideSide ? 100 : 60 };
  return (
    <View style={[styles.row, { backgroundColor }]}>
      <View style={[styles.left, side]}>{headerLeft && renderElement(headerLeft)}</View>
      <View style={styles.title}>{title && renderElement(title)}</View>
      <View style={[styles.right, side]}>{headerRight && renderElement(headerRight)}</View>
    </View>
  );
};

const renderElement = (element: Element) => {
  switch (element.type) {
    case 'renderView':
      return element.renderView?.();
    case 'LeftGoBackButton':
      return <GlyphButton {...element} name="icon-arrow-left" size={21} />;
    case 'Title':
      return (
        <Text style={styles.titleText} numberOfLines={1}>
          {element.text}
        </Text>
      );
    case 'CheckTitle':
      return <CheckTitle {...element} />;
    case 'RightSearchButton':
      return <GlyphButton {...element} name="icon-search" size={20} />;
    case 'RightCloseButton':
      return <GlyphButton {...element} name="icon-toclosed" size={22} />;
    case 'RightText':
      return (
        <HeaderButton style={styles.textButton} guard={element.guard} onPress={element.onPress}>
          <Text style={[styles.rightText, element.style]}>{element.text}</Text>
        </HeaderButton>
      );
    case 'RightIconfontButton':
    case 'IconfontButton':
      return <GlyphButton {...element} size={element.size || 22} />;
    case 'IconButton':
    case 'SimpleLineIconsButton':
      return <GlyphButton {...element} size={element.size || 30} />;
  }
};

const CheckTitle = ({ text, checking, guard, onPress }: Elements['CheckTitle']) => {
  const color = checking ? ColorInfo.bgred : ColorInfo.black3;
  return (
    <HeaderButton style={styles.checkTitle} guard={guard} onPress={onPress}>
      <Text style={[styles.titleText, styles.checkText, { color }]} numberOfLines={1}>
        {text}
      </Text>
      <Iconfont
        name={checking ? 'icon-triangle-top' : 'icon-triangle-bottom'}
        size={10}
        color={color}
        style={styles.triangle}
      />
    </HeaderButton>
  );
};

const glyphLabels: Record<string, string | undefined> = {
  'icon-arrow-left': '后退',
  'icon-search': '搜索',
  'icon-toclosed': '关闭',
  'icon-share': '分享',
  'icon-cart': '购物车',
  'icon-setting': '设置',
};

const GlyphButton = ({
  name,
  label = glyphLabels[name],
  size,
  color = ColorInfo.black3,
  guard,
  onPress,
}: Glyph) => (
  <HeaderButton style={styles.glyphButton} label={label} guard={guard} onPress={onPress}>
    <Iconfont name={name} size={size} color={color} />
  </HeaderButton>
);

const HeaderButton = (props: ButtonProps) => (
  <Button activeOpacity={0.6} disabled={!props.onPress} {...props} />
);

const styles = StyleSheet.create({
  row: { height: HeaderSizeValue.headerHeight, flexDirection: 'row', alignItems: 'center' },
  left: { alignItems: 'flex-start' },
  title: { flex: 1, alignItems: 'center' },
  right: { alignItems: 'flex-end', paddingRight: 10 },
  titleText: { fontSize: HeaderSizeValue.titleSize, color: ColorInfo.black3 },
  checkTitle: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  checkText: { flexShrink: 1 },
  triangle: { marginLeft: 5 },
  glyphButton: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  textButton: { height: 44, justifyContent: 'center', paddingRight: 10 },
  rightText: { fontSize: 15, color: ColorInfo.gray6 },
});
