import { memo } from 'react';
import { View } from 'react-native';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { SystemBar, type SystemBarLook } from './SystemBar';
import { type Theme, themeSet } from './themeSet';

export interface CustomStatusBarProps {
  theme?: Theme;
  /** Instead of the theme's own. */
  barStyle?: SystemBarLook['content'];
  /** Android only. */
  hidden?: boolean;
}

const looks: { [Name in Theme]: SystemBarLook } = {
  [themeSet.BLACK_THEME]: { content: 'light-content', background: CommonStyle.black },
  [themeSet.WHITE_THEME]: { content: 'light-content', background: 'transparent' },
  [themeSet.RED_THEME]: { content: 'light-content', background: CommonStyle.bgred },
  [themeSet.BLUE_THEME]: { content: 'light-content', background: CommonStyle.jfshopBuleColor },
};
const plain: SystemBarLook = { content: 'dark-content', background: 'transparent' };

/** Keeps a page's content clear of the phone's status bar and sets the bar's colours. */
export const CustomStatusBar = memo(({ theme, barStyle, hidden }: CustomStatusBarProps) => {
  // Web pages name themes too, and not only those of the table.
  const { content, background } = (theme && looks[theme]) ?? plain;
  return (
    // Newer Androids ignore the bar's own colour, so the strip behind it carries it on both systems.
    <View style={{ paddingTop: screen.statusBarHeight, backgroundColor: background }}>
      <SystemBar content={barStyle ?? content} background={background} hidden={osIsAndroid && hidden} />
    </View>
  );
});
