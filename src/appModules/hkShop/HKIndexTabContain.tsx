import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import { type BottomTab, BottomTabs } from '@/components/screen/tabs/BottomTabs';
import { CentreButton, centreTab } from '@/components/screen/tabs/centreTab';
import type { IconName } from '@/components/ui/Iconfont';
import { DeviceEvents } from '@/constants/events';
import type { RootNavigation } from '@/navigation/rootParams';
import { onBackButton } from '@/platform/backButton';
import { osIsAndroid, osIsIos } from '@/platform/os';
import type { MainTabItem } from '@/store/appCore/tabItems';
import { currentStore } from '@/store/currentStore';
import { eventBus } from '@/utils/eventBus';
import { TabBarItem } from './components/TabBarItem';
import type { HKPageProps, HKParams } from './hkParams';
import HKHomeIndex from './pages/home/HKHomeIndex';
import { requstUpDataCartTapInitialPageActionCreate } from './store/cart/actions';
import { hkTabPages } from './tabScreens';
import { NoDoublePress } from './utils/hkCommonUtil';

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** iOS only: the shop's home tab shows again. */
    hkHomeIndexUpdateRender: [payload: object];
  }
}

const GUIDE_DELAY_MS = 500;

export default function HKIndexTabContain({
  navigation,
  params,
  screenProps,
}: HKPageProps<'HKIndexTabContain'>) {
  const { homeNavigation } = screenProps;
  // A new centre item from the server applies the next time the shop opens.
  const [centreItem] = useState(() => currentStore().getState().appCoreStore.shopMainCenterTabItemV3);
  const [tabs] = useState(() => tabsOf(centreItem, homeNavigation));

  useEffect(() => {
    const showGuide = () =>
      eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, { pageCode: 'App_HKShop_Home', pageData: null });
    setTimeout(showGuide, GUIDE_DELAY_MS);
  }, []);

  // Newer than the tab bar's listener, which would show the first tab instead of leaving the shop.
  useEffect(() => {
    if (osIsAndroid) return onBackButton(() => navigation.isFocused() && homeNavigation.goBack()).remove;
  }, [navigation, homeNavigation]);

  return (
    <View style={styles.fill}>
      <BottomTabs
        tabs={tabs}
        initialTab={Math.max(0, tabRoutes.indexOf(params.initialRouteName ?? ''))}
        initialParams={params.initialRouteParams ?? undefined}
        navigation={navigation}
        screenProps={screenProps}
        onChange={index => osIsIos && index === 0 && eventBus.emit('hkHomeIndexUpdateRender', {})}
      />
      <CentreButton item={centreItem} navigation={homeNavigation} />
    </View>
  );
}

const tabRoutes = ['HKHomeIndex', 'HKCheckWineIndex', 'JiFenShop', 'HKCartIndex', 'HKUserIndex'];

const icon =
  (iconName: IconName, focusedIconName?: IconName, showNum?: boolean) =>
  (focused: boolean, tintColor: string) => (
    <TabBarItem {...{ iconName, focusedIconName, showNum, focused, tintColor }} />
  );

const tabsOf = (
  centreItem: MainTabItem,
  homeNavigation: RootNavigation,
): BottomTab<HKParams, SubAppScreenProps>[] => [
  { label: '香港首页', icon: icon('icon-home', 'icon-home-red'), page: HKHomeIndex },
  { label: '香港选酒', icon: icon('icon-sort'), load: hkTabPages.HKCheckWineIndex },
  { ...centreTab(centreItem, homeNavigation), load: hkTabPages.JiFenShop },
  {
    label: '香港购物车',
    icon: icon('icon-cart', 'icon-cart-red', true),
    load: hkTabPages.HKCartIndex,
    onPress: select =>
      NoDoublePress.onPress(() => {
        currentStore().dispatch(requstUpDataCartTapInitialPageActionCreate());
        select();
      }),
  },
  { label: '香港会员', icon: icon('icon-user', 'icon-user-red'), load: hkTabPages.HKUserIndex },
];

const styles = StyleSheet.create({ fill: { flex: 1 } });
