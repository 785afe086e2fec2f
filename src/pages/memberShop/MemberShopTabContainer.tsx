/*
 * Hosts the mall's tabs and draws the centre button over them as a separate element. The route
 * params choose the first tab and its params, while the centre item is read once from the store
 * and decides which page the middle tab loads. Tabs are known by position throughout, so the key
 * list, the tab definitions, the centre index and the event list have to keep the same order.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type BottomTab, BottomTabs } from '@/components/screen/tabs/BottomTabs';
import { CentreButton, centreTab } from '@/components/screen/tabs/centreTab';
import { TabBarIcon } from '@/components/screen/tabs/TabBarIcon';
import type { IconName } from '@/components/ui/Iconfont';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation, RootPageProps, RootParams } from '@/navigation/rootParams';
import { osIsIos } from '@/platform/os';
import type { MainTabItem } from '@/store/appCore/tabItems';
import { currentStore } from '@/store/currentStore';
import { eventBus } from '@/utils/eventBus';
import MemberShopIndex from './MemberShopIndex';
import OverseaShopInex from './OverseaShopInex';

/**
 * Used to turn a route name into a position; the names must stand in the order of `tabsOf`.
 */
const tabKeys = ['MemberShopIndex', 'OverseaShopInex', 'ThreeTabItem', 'Cart', 'ShopMemberCenter'];
const CENTRE = 2;
/**
 * Indexed by tab position, so only the first two tabs have an event.
 */
const shownAgainEvents = [
  DeviceEvents.memberShopIndexUpdateRender,
  DeviceEvents.overseaShopIndexUpdateRender,
];

/** The member mall's five tabs. */
export default function MemberShopTabContainer({
  navigation,
  params,
}: RootPageProps<'MemberShopTabContainer'>) {
  // The centre button lies outside the tab bar and selects its tab through this ref.
  const tabBar = useRef<BottomTabs<RootParams>>(null);
  // A new centre item from the server applies the next time the mall opens.
  const [centreItem] = useState(() => currentStore().getState().appCoreStore.shopMainCenterTabItemV3);
  // Built once, in the state initialiser, so the tab definitions stay the same objects over later
  // renders.
  const [tabs] = useState(() => tabsOf(centreItem, navigation));
  // A missing or unknown name is found at -1, which `Math.max` raises to 0, the first tab; `Cart`
  // gives 3.
  const { initialRouteName = '', initialRouteParams, parentPageCodeTag } = params;

  return (
    <View style={styles.fill}>
      <BottomTabs
        ref={tabBar}
        tabs={tabs}
        navigation={navigation}
        backBehavior="none"
        initialTab={Math.max(0, tabKeys.indexOf(initialRouteName))}
        initialParams={{ ...initialRouteParams, ...(parentPageCodeTag && { parentPageCodeTag }) }}
        onChange={onTabChange}
      />
      <CentreButton item={centreItem} navigation={navigation} select={() => tabBar.current?.select(CENTRE)} />
    </View>
  );
}

/**
 * Positions from 2 up find no event and emit nothing, and neither does any tab on a platform other
 * than iOS.
 */
const onTabChange = (index: number) => {
  const event = shownAgainEvents[index];
  if (osIsIos && event) eventBus.emit(event, {});
};

/**
 * These pages are imported when their loader is called, unlike the two shop pages, which are
 * imported with this module.
 */
const loadCart = () => import('@/pages/webView/Cart');
const loadMemberCenter = () => import('@/pages/memberCenter/ShopMemberCenter');
const loadPointsMall = () => import('@/pages/webView/JiFenShop');

/**
 * Takes the icon names first and returns the function that draws them for a given focus and tint.
 */
const icon =
  (normalImage: IconName, selectedImage: IconName, type = '') =>
  (focused: boolean, tintColor: string) => (
    <TabBarIcon {...{ type, focused, tintColor, normalImage, selectedImage }} IconfontIcon />
  );

/**
 * In the centre tab `load` comes after the spread, so it wins over one from `centreTab`. A screen
 * other than the cart or the member centre loads the points mall.
 */
const tabsOf = (centreItem: MainTabItem, navigation: RootNavigation): BottomTab<RootParams>[] => [
  { label: '会员商城', icon: icon('icon-home', 'icon-home-red'), page: MemberShopIndex },
  { label: '跨境商城', icon: icon('icon-globe', 'icon-globe-red'), page: OverseaShopInex },
  {
    ...centreTab(centreItem, navigation),
    load:
      centreItem.Screen === 'Cart'
        ? loadCart
        : centreItem.Screen === 'ShopMemberCenter'
          ? loadMemberCenter
          : loadPointsMall,
  },
  {
    label: '购物车',
    icon: icon('icon-cart', 'icon-cart-red', 'Cart'),
    load: loadCart,
    // The selection is handed to `requireLogin` instead of being made here, and only while the
    // mall is the focused screen.
    onPress: select => navigation.isFocused() && pageNavigator(navigation, '').requireLogin(select),
  },
  { label: '会员中心', icon: icon('icon-user', 'icon-user-red', 'ShopMemberCenter'), load: loadMemberCenter },
];

const styles = StyleSheet.create({ fill: { flex: 1 } });
