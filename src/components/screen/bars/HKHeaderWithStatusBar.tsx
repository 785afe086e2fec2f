import type { ReactNode } from 'react';
import { View } from 'react-native';
import { screen } from '@/platform/screen';
import { ColorInfo } from '@/theme/hkColors';
import { HKHeader, type HKHeaderProps } from './HKHeader';
import { SystemBar, type SystemBarStyle } from './SystemBar';
import { type Theme, themeSet } from './themeSet';

export const { statusBarHeight } = screen;

interface Props extends HKHeaderProps {
  theme?: Theme;
  /** Overrides the theme's. */
  barStyle?: SystemBarStyle['content'];
  hidden?: boolean;
  /** Replaces the standard header. */
  renderHeader?: ReactNode;
}

export const HKHeaderWithStatusBar = ({ theme, barStyle, hidden, renderHeader, ...header }: Props) => {
  const { backgroundColor = ColorInfo.white } = header;
  const content = theme === themeSet.WHITE_THEME ? 'light-content' : 'dark-content';
  return (
    <View style={{ paddingTop: statusBarHeight, backgroundColor }}>
      <SystemBar content={barStyle ?? content} hidden={hidden} />
      {renderHeader ?? <HKHeader {...header} backgroundColor={backgroundColor} />}
    </View>
  );
};
