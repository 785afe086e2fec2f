import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import type { TabBarStyleProps } from '../bars/TabBarStyleProps';
import { TabUnderline } from '../bars/TabUnderline';
import { TabButton } from './TabButton';

interface Props extends TabBarProps, TabBarStyleProps {
  underlineStyle?: StyleProp<ViewStyle>;
}

/** The tab bar of main pages: a row of texts over a sliding red line. */
export const CartTabBar = ({ tabs, activeTab, goToPage, scrollValue, ...props }: Props) => {
  const { width } = useWindowDimensions();
  const { activeTextColor = CommonStyle.bgred, inactiveTextColor = CommonStyle.textColor } = props;

  const builtInTab = (label: string, index: number) => (
    <TabButton key={index} style={styles.tab} label={label} onPress={() => goToPage(index)}>
      <View style={[styles.label, props.tabStyle]}>
        <Text style={[{ color: index === activeTab ? activeTextColor : inactiveTextColor }, props.textStyle]}>
          {label}
        </Text>
      </View>
    </TabButton>
  );

  return (
    <View style={[styles.bar, { backgroundColor: props.backgroundColor ?? CommonStyle.white }, props.style]}>
      <View style={[styles.tabs, { width }]}>
        {tabs.map((label, index) =>
          props.renderTab
            ? props.renderTab(label, index, index === activeTab, goToPage)
            : builtInTab(label, index),
        )}
        <TabUnderline
          scrollValue={scrollValue}
          width={width / tabs.length}
          style={[styles.underline, props.underlineStyle]}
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
    borderBottomColor: Colors.GrayC0,
  },
  tabs: { flexDirection: 'row', alignItems: 'center' },
  tab: { flex: 1, alignSelf: 'stretch' },
  label: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: { backgroundColor: CommonStyle.bgred },
});
