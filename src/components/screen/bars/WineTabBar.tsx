import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { StringExtendUtil } from '@/utils/StringExtendUtil';
import type { TabBarStyleProps } from './TabBarStyleProps';
import { TabUnderline } from './TabUnderline';

interface Props extends TabBarProps, TabBarStyleProps {
  /** As wide as the active title, as wide as a tab, or not at all. */
  underlineTheme?: 'auto' | 'full' | 'none';
  underlineStyle?: StyleProp<ViewStyle>;
}

const TITLE_SIZE = 14;

/** The sub-apps' tab bar for `TabView`. A numeric `width` in `style` also sets the width that the tabs share. */
export const WineTabBar = ({ tabs, activeTab = 0, goToPage, scrollValue, ...props }: Props) => {
  const window = useWindowDimensions();
  const { activeTextColor = CommonStyle.bgred, inactiveTextColor = CommonStyle.black3 } = props;
  const { underlineTheme = 'auto' } = props;
  const ownWidth = StyleSheet.flatten(props.style)?.width;
  const tabWidth = (typeof ownWidth === 'number' ? ownWidth : window.width) / tabs.length;
  const titleWidth = (StringExtendUtil.getCharLength(tabs[activeTab]) * TITLE_SIZE) / 2;

  const builtInTab = (title: string, index: number) => (
    <Button key={index} style={[styles.tab, props.tabStyle]} label={title} onPress={() => goToPage(index)}>
      <Text
        style={[
          styles.title,
          { color: index === activeTab ? activeTextColor : inactiveTextColor },
          props.textStyle,
        ]}
      >
        {title}
      </Text>
    </Button>
  );

  return (
    <View style={[styles.bar, { backgroundColor: props.backgroundColor ?? CommonStyle.white }, props.style]}>
      {tabs.map(
        (title, index) =>
          props.renderTab?.(title, index, index === activeTab, goToPage) ?? builtInTab(title, index),
      )}
      {tabs.length > 0 && activeTab >= 0 && underlineTheme !== 'none' && (
        <TabUnderline scrollValue={scrollValue} width={tabWidth} style={props.underlineStyle}>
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
  bar: { height: 45, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: Colors.GrayCC },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: TITLE_SIZE },
});
