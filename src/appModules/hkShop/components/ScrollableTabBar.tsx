import { type StyleProp, type TextStyle, useWindowDimensions, type ViewStyle } from 'react-native';
import { WineTabBar } from '@/components/screen/bars/WineTabBar';
import type { TabBarProps } from '@/components/ui/TabView';

interface Props extends TabBarProps {
  activeColor?: string;
  inactiveColor?: string;
  underlineVisible?: boolean;
  textStyle?: StyleProp<TextStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
}

/** A tab bar for `TabView` whose underline is a whole tab wide. */
export const ScrollableTabBar = ({ activeColor, inactiveColor, underlineVisible = true, ...bar }: Props) => (
  <WineTabBar
    {...bar}
    style={{ height: useWindowDimensions().height * 0.06 }}
    activeTextColor={activeColor}
    inactiveTextColor={inactiveColor}
    underlineTheme={underlineVisible ? 'full' : 'none'}
  />
);
