/*
 * Draws the mall's top bar as a column: the status bar, then a row with a left item, a title area
 * and a right item. `NavigationBar` calls the item functions it is given while it renders, and the
 * two ready-made buttons build on `BarButton`, whose square size comes from the same height as the
 * row.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { CommonStyle } from '@/theme/CommonStyle';

/**
 * Also the width and height of a `BarButton`, so the buttons stay square and as tall as the row
 * when this changes.
 */
export const BAR_HEIGHT = 45;

interface Props {
  leftItem?: () => ReactNode;
  /**
   * The title's box is drawn even without this, and its `flex: 1` keeps the right item at the far
   * end.
   */
  titleItem?: () => ReactNode;
  rightItem?: () => ReactNode;
  /**
   * Fills the outer view, which holds the status bar as well as the row.
   */
  navBarColor?: string;
  /** 0 counts as missing: the bar always has a line. */
  borderBottomWidth?: number;
  borderColor?: string;
  /**
   * Comes last in the row's style list, so it can override the height and the border.
   */
  navBarStyle?: StyleProp<ViewStyle>;
}

/** The top bar of the mall's pages, status bar included. Pass it to `Page` as its `bar`. */
export const NavigationBar = ({
  navBarColor = CommonStyle.white,
  borderColor = CommonStyle.bggray,
  ...props
}: Props) => (
  <View style={{ backgroundColor: navBarColor }}>
    <CustomStatusBar />
    <View
      style={[
        styles.bar,
        { borderBottomWidth: props.borderBottomWidth || 1, borderColor },
        props.navBarStyle,
      ]}
    >
      {props.leftItem?.()}
      <View style={styles.title}>{props.titleItem?.()}</View>
      {props.rightItem?.()}
    </View>
  </View>
);

/** A square button at one end of the bar. */
export const BarButton = ({ style, ...props }: ButtonProps) => (
  <Button {...props} style={[styles.button, style]} />
);

export const BackButton = ({ onPress }: { onPress?: () => void }) => (
  <BarButton label="返回" onPress={onPress}>
    <Iconfont name="icon-arrow-left" size={22} />
  </BarButton>
);

export const SearchButton = ({ onPress }: { onPress: () => void }) => (
  <BarButton guard="main" label="搜索" onPress={onPress}>
    <Iconfont name="icon-search" size={22} />
  </BarButton>
);

const styles = StyleSheet.create({
  bar: { height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { width: BAR_HEIGHT, height: BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
