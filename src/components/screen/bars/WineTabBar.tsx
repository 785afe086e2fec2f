import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { StringExtendUtil } from '@/utils/StringExtendUtil';
import { TabUnderline } from './TabUnderline';

interface Props extends TabBarProps {
  activeTextColor?: string;
  inactiveTextColor?: string;
  backgroundColor?: string;
  /** As wide as the active title, as wide as a tab, or not at all. */
  underlineTheme?: 'auto' | 'full' | 'none';
  /** A width in numbers becomes the bar's own. */
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  /** Draws a tab instead of the built-in one. */
  renderTab?: (title: string, index: number, active: boolean, goToPage: (index: number) => void) => ReactNode;
}

const TITLE_SIZE = 14;

/** The tab bar that the sub-apps draw above their paged views. */
export const WineTabBar = ({ tabs, activeTab = 0, goToPage, scrollValue, ...look }: Props) => {
  const window = useWindowDimensions();
  const { activeTextColor = CommonStyle.bgred, inactiveTextColor = CommonStyle.black3 } = look;
  const { underlineTheme = 'auto' } = look;
  const ownWidth = StyleSheet.flatten(look.style)?.width;
  const tabWidth = (typeof ownWidth === 'number' ? ownWidth : window.width) / tabs.length;
  const titleWidth = (StringExtendUtil.getCharLength(tabs[activeTab]) * TITLE_SIZE) / 2;

  const builtInTab = (title: string, index: number) => (
    <TouchableOpacity
      key={index}
      style={[styles.tab, look.tabStyle]}
      accessibilityRole="button"
      accessibilityLabel={title}
      onPress={() => goToPage(index)}
    >
      <Text
        style={[
          styles.title,
          { color: index === activeTab ? activeTextColor : inactiveTextColor },
          look.textStyle,
        ]}
      >
        {title}
      </Text>
    </TouchableOpacity>
  );

  return (
    <View style={[styles.bar, { backgroundColor: look.backgroundColor ?? CommonStyle.white }, look.style]}>
      {tabs.map(
        (title, index) =>
          look.renderTab?.(title, index, index === activeTab, goToPage) ?? builtInTab(title, index),
      )}
      {tabs.length > 0 && activeTab >= 0 && underlineTheme !== 'none' && (
        <TabUnderline scrollValue={scrollValue} width={tabWidth} style={look.underlineStyle}>
          <View
            style={{
              width: underlineTheme === 'full' ? tabWidth : titleWidth,
              height: 2,
              backgroundColor: activeTextColor,
            }}
          />
        </TabUnderline>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: '#ccc' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: TITLE_SIZE },
});
