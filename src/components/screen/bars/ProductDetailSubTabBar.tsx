import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import type { TabBarProps } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import type { TabBarStyleProps } from './TabBarStyleProps';

export type ProductTabBarProps = Omit<TabBarProps, 'scrollValue'> & TabBarStyleProps;

/** Equal tabs without an underline, for a `TabView` inside a product's tab. */
export const ProductDetailSubTabBar = ({
  backgroundColor = CommonStyle.white,
  ...props
}: ProductTabBarProps) => (
  <View style={[styles.bar, { backgroundColor }, props.style]}>
    <ProductTabButtons {...props} buttonStyle={styles.share} />
  </View>
);

export const ProductTabButtons = ({
  activeTextColor = CommonStyle.bgred,
  inactiveTextColor = CommonStyle.black3,
  ...props
}: ProductTabBarProps & { buttonStyle: StyleProp<ViewStyle>; activeTextStyle?: TextStyle }) =>
  props.tabs.map((label, index) => {
    const isActive = index === props.activeTab;
    if (props.renderTab) return props.renderTab(label, index, isActive, props.goToPage);
    const color = isActive ? activeTextColor : inactiveTextColor;
    return (
      <Button
        key={label}
        aria-selected={isActive}
        label={label}
        style={[styles.tab, props.buttonStyle, props.tabStyle]}
        onPress={() => props.goToPage(index)}
      >
        <Text numberOfLines={1} style={[{ color }, isActive && props.activeTextStyle, props.textStyle]}>
          {label}
        </Text>
      </Button>
    );
  });

const styles = StyleSheet.create({
  bar: { height: 45, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  tab: { alignItems: 'center', justifyContent: 'center' },
  share: { flex: 1 },
});
