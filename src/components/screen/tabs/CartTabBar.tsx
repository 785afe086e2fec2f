import type { ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { TabUnderline } from '../bars/TabUnderline';
import { TabButton } from './TabButton';

interface Props extends TabBarProps {
  backgroundColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Draws a tab instead of the built-in one. */
  renderTab?: (
    label: string,
    index: number,
    isActive: boolean,
    goToPage: (index: number) => void,
  ) => ReactNode;
}

/** The tab bar of main pages: a row of texts over a sliding red line. */
export const CartTabBar = ({ tabs, activeTab, goToPage, scrollValue, ...look }: Props) => {
  const { width } = useWindowDimensions();
  const { activeTextColor = CommonStyle.bgred, inactiveTextColor = CommonStyle.textColor } = look;

  const builtInTab = (label: string, index: number) => (
    <TabButton
      key={index}
      style={styles.tab}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={() => goToPage(index)}
    >
      <View style={[styles.label, look.tabStyle]}>
        <Text style={[{ color: index === activeTab ? activeTextColor : inactiveTextColor }, look.textStyle]}>
          {label}
        </Text>
      </View>
    </TabButton>
  );

  return (
    <View style={[styles.bar, { backgroundColor: look.backgroundColor ?? CommonStyle.white }, look.style]}>
      <View style={[styles.tabs, { width }]}>
        {tabs.map((label, index) =>
          look.renderTab
            ? look.renderTab(label, index, index === activeTab, goToPage)
            : builtInTab(label, index),
        )}
        <TabUnderline
          scrollValue={scrollValue}
          width={width / tabs.length}
          style={[styles.underline, look.underlineStyle]}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 40,
    flexDirection: 'row',
    justifyContent: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: '#c0c0c2',
  },
  tabs: { flexDirection: 'row', alignItems: 'center' },
  tab: { flex: 1, alignSelf: 'stretch' },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: { backgroundColor: CommonStyle.bgred },
});
