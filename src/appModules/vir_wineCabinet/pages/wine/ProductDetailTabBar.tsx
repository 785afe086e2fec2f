import { Animated, StyleSheet, View } from 'react-native';
import { ProductTabButtons } from '@/components/screen/bars/ProductDetailSubTabBar';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import type { TabBarProps } from '@/components/ui/TabView';
import { Colors } from '../../constants/VirCabinetColors';

const TAB_WIDTH = 62;
const SIDE_WIDTH = 40;

/** The dark top bar of a wine's page, made for two tabs. */
export const ProductDetailTabBar = ({
  scrollValue,
  onBack,
  ...tabs
}: TabBarProps & { onBack: () => void }) => {
  const translateX = scrollValue.interpolate({ inputRange: [0, 1], outputRange: [-32, 32] });
  return (
    <View style={styles.bar}>
      <Button label="返回" style={styles.back} onPress={onBack}>
        <Iconfont name="icon-arrow-left" size={22} color={Colors.d1d1d1} />
      </Button>
      <View style={styles.tabs}>
        <ProductTabButtons
          {...tabs}
          activeTextColor={Colors.themeBlue}
          inactiveTextColor={Colors.d1d1d1}
          textStyle={styles.title}
          buttonStyle={styles.tab}
        />
        <View pointerEvents="none" style={styles.track}>
          <Animated.View style={[styles.underline, { transform: [{ translateX }] }]} />
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    paddingRight: SIDE_WIDTH,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor3,
  },
  back: { width: SIDE_WIDTH, alignItems: 'center', justifyContent: 'center' },
  tabs: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
  tab: { width: TAB_WIDTH },
  title: { fontSize: 16 },
  track: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  underline: { width: 32, height: 2, backgroundColor: Colors.themeBlue },
});
