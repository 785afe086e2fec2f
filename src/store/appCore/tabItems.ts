import type { IconName } from '@/components/ui/Iconfont';
import { UrlUtil } from '@/config/UrlUtil';
import type { Params } from '@/navigation/types';

/** One item of a bottom tab bar, configurable by the server. */
export interface MainTabItem {
  /** The item's version: only a greater one replaces the stored item. */
  Id: number;
  TabBarLabel: string;
  /** Whether the icons are glyph names or image URLs. */
  IsIconfontIcon: boolean;
  NormalImage: string;
  SelectedImage: string;
  /** The screen inside the tab. */
  Screen: string;
  /** A tap opens `PageName` above the tabs; the selected tab stays. */
  ShowTabBarOnPress: boolean;
  /** Centre item only: render it as a raised round button. */
  Enlarge?: boolean;
  NeedLogin?: boolean;
  PageName: string | null;
  PageParams: Params | null;
  /** The app version that the item is meant for. */
  AppVersionCode?: number;
  ActiveTintColor?: string | null;
  InactiveTintColor?: string | null;
}

const textFields = [
  'TabBarLabel',
  'NormalImage',
  'SelectedImage',
  'Screen',
  'PageName',
  'ActiveTintColor',
  'InactiveTintColor',
] as const;

/** An item is stored until one with a greater `Id` arrives, so one that can't be rendered must never be used. */
export const isValidTabItem = (value: unknown): value is MainTabItem => {
  const item = value as Partial<MainTabItem> | null | undefined;
  return typeof item?.Id === 'number' && textFields.every(field => typeof (item[field] ?? '') === 'string');
};

export const tabKeys = ['OneTabItem', 'TwoTabItem', 'ThreeTabItem', 'FourTabItem', 'FiveTabItem'] as const;
export type TabKey = (typeof tabKeys)[number];
export type MainTabItems = Record<TabKey, MainTabItem>;

type LocalTabItem = MainTabItem & { NormalImage: IconName; SelectedImage: IconName };

const pointsMall = {
  PageName: 'WebViewPage',
  PageParams: { url: UrlUtil.getJFShopAppBaseUrl(), title: '会员福利', showNavBar: false },
};

/** The five tabs of the main screen as the app ships them. */
export const localAppIndexTabItems: Readonly<Record<TabKey, LocalTabItem>> = {
  OneTabItem: {
    Id: 1,
    TabBarLabel: '首页',
    IsIconfontIcon: true,
    NormalImage: 'icon-home',
    SelectedImage: 'icon-home-red',
    Screen: 'Index',
    ShowTabBarOnPress: false,
    PageName: null,
    PageParams: null,
  },
  TwoTabItem: {
    Id: 1,
    TabBarLabel: '会员福利',
    IsIconfontIcon: true,
    NormalImage: 'icon-points',
    SelectedImage: 'icon-points',
    Screen: 'WebViewPage',
    ShowTabBarOnPress: true,
    ...pointsMall,
  },
  ThreeTabItem: {
    Id: 1,
    TabBarLabel: '酒柜助手',
    IsIconfontIcon: true,
    NormalImage: 'icon-sp-cabin',
    SelectedImage: 'icon-sp-cabin',
    Screen: 'JiFen',
    ShowTabBarOnPress: true,
    Enlarge: true,
    NeedLogin: true,
    PageName: 'VirWineCabinetContain',
    PageParams: { initialRouteName: 'GeneralBindCabinet', initialRouteParams: {} },
  },
  FourTabItem: {
    Id: 1,
    TabBarLabel: '购物车',
    IsIconfontIcon: true,
    NormalImage: 'icon-cart',
    SelectedImage: 'icon-cart-red',
    Screen: 'Cart',
    ShowTabBarOnPress: false,
    NeedLogin: true,
    PageName: null,
    PageParams: null,
  },
  FiveTabItem: {
    Id: 1,
    TabBarLabel: '会员中心',
    IsIconfontIcon: true,
    NormalImage: 'icon-user',
    SelectedImage: 'icon-user-red',
    Screen: 'ShopMemberCenter',
    ShowTabBarOnPress: false,
    PageName: null,
    PageParams: null,
  },
};

/** The raised centre of the member shop's and the Hong Kong shop's tab bars. */
export const localShopMainCenterTabItem: Readonly<LocalTabItem> = {
  Id: 1,
  TabBarLabel: '会员福利',
  IsIconfontIcon: true,
  NormalImage: 'icon-points',
  SelectedImage: 'icon-points',
  Screen: 'JiFen',
  ShowTabBarOnPress: true,
  Enlarge: true,
  ...pointsMall,
};
