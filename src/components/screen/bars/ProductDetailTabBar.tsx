import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import type { TabBarProps } from '@/components/ui/TabView';
import { CommonStyle } from '@/theme/CommonStyle';
import { type ProductTabBarProps, ProductTabButtons } from './ProductDetailSubTabBar';
import { TAB_PADDING, tabCentres } from './tabCentres';

interface Props extends ProductTabBarProps, TabBarProps {
  underlineStyle?: StyleProp<ViewStyle>;
  iconBackBtnColor?: string;
  onBack?: () => void;
  /** Without it there is no share button. */
  onShare?: () => void;
}

/** The top bar of a product page: back, the tabs of its `TabView`, share. */
export const ProductDetailTabBar = ({ backgroundColor = CommonStyle.white, ...props }: Props) => {
  const { tabs, activeTab, scrollValue } = props;
  const centres = tabCentres(tabs, StyleSheet.flatten(props.textStyle)?.fontSize ?? 14);
  const translateX =
    tabs.length > 1
      ? scrollValue.interpolate({ inputRange: tabs.map((_, index) => index), outputRange: centres })
      : 0;
  const width = Math.max(32 * (tabs[activeTab]?.length ?? 0) - 28, 0);
  return (
    <View style={[styles.bar, { backgroundColor }, props.style]}>
      <Button label="后退" style={styles.slot} onPress={props.onBack}>
        <Iconfont name="icon-arrow-left" size={22} color={props.iconBackBtnColor ?? CommonStyle.black} />
      </Button>
      <View style={styles.tabs}>
        <ProductTabButtons {...props} buttonStyle={styles.tab} activeTextStyle={styles.active} />
        <View pointerEvents="none" style={styles.track}>
          <Animated.View
            style={[styles.underline, { width, transform: [{ translateX }] }, props.underlineStyle]}
          />
        </View>
      </View>
      {props.onShare ? (
        <Button label="分享" style={styles.slot} onPress={props.onShare}>
          <Iconfont name="icon-share" size={22} color={CommonStyle.black} />
        </Button>
      ) : (
        <View style={styles.slot} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: { height: 50, flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  slot: { width: 40, alignItems: 'center', justifyContent: 'center' },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  tab: { paddingHorizontal: TAB_PADDING },
  active: { fontWeight: 'bold' },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  underline: { height: 2, backgroundColor: CommonStyle.bgred },
});
