import { memo } from 'react';
import { View } from 'react-native';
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

const themeStyles: { [Name in Theme]: SystemBarStyle } = {
  [themeSet.BLACK_THEME]: { content: 'light-content', background: CommonStyle.black },
  [themeSet.WHITE_THEME]: { content: 'light-content', background: 'transparent' },
  [themeSet.RED_THEME]: { content: 'light-content', background: CommonStyle.bgred },
  [themeSet.BLUE_THEME]: { content: 'light-content', background: CommonStyle.jfshopBuleColor },
};
const defaultStyle: SystemBarStyle = { content: 'dark-content', background: 'transparent' };

/** Keeps a page's content clear of the phone's status bar and sets the bar's colours. */
export const CustomStatusBar = memo(({ theme, barStyle, hidden }: CustomStatusBarProps) => {
  // Web pages may send a theme that isn't in the table.
  const { content, background } = (theme && themeStyles[theme]) ?? defaultStyle;
  return (
    // Newer Androids ignore the bar's own colour, so the strip behind it carries it on both systems.
    <View style={{ paddingTop: screen.statusBarHeight, backgroundColor: background }}>
      <SystemBar content={barStyle ?? content} background={background} hidden={osIsAndroid && hidden} />
    </View>
  );
});
