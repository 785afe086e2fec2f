import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { SystemBar, type SystemBarStyle } from './SystemBar';
import { type Theme, themeSet } from './themeSet';

export interface CustomStatusBarProps {
  theme?: Theme;
  /** Overrides the theme's. */
  barStyle?: SystemBarStyle['content'];
  /** Android only. */
  hidden?: boolean;
}

interface BarTheme {
  content: SystemBarStyle['content'];
  background: string;
}

const themeStyles: { [Name in Theme]: BarTheme } = {
  [themeSet.BLACK_THEME]: { content: 'light-content', background: CommonStyle.black },
  [themeSet.WHITE_THEME]: { content: 'light-content', background: 'transparent' },
  [themeSet.RED_THEME]: { content: 'light-content', background: CommonStyle.bgred },
  [themeSet.BLUE_THEME]: { content: 'light-content', background: CommonStyle.jfshopBuleColor },
};
const defaultStyle: BarTheme = { content: 'dark-content', background: 'transparent' };

/** Keeps a page's content clear of the phone's status bar and sets the bar's colours. */
export const CustomStatusBar = memo(({ theme, barStyle, hidden }: CustomStatusBarProps) => {
  // The bar's height may change with the window.
  useWindowDimensions();
  // Web pages may send a theme that isn't in the table.
  const { content, background } = (theme && themeStyles[theme]) ?? defaultStyle;
  return (
    <View style={{ paddingTop: screen.statusBarHeight, backgroundColor: background }}>
      <SystemBar content={barStyle ?? content} hidden={osIsAndroid && hidden} />
    </View>
  );
});
