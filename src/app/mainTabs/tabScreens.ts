import type { BottomTab } from '@/components/screen/tabs/BottomTabs';
import type { RootParams } from '@/navigation/rootParams';
import Index from '@/pages/home/Index';

type Screen = Pick<BottomTab<RootParams>, 'page' | 'load'>;

/** The screens that the server can put into a tab; any other name is a web page. */
const screens: Record<string, Screen> = {
  // Part of the first load.
  Index: { page: Index },
  JiFen: { load: () => import('@/pages/webView/JiFenShop') },
  Cart: { load: () => import('@/pages/webView/Cart') },
  DiscernWineHome: { load: () => import('@/pages/discernWine/DiscernWineHome') },
  ShopMemberCenter: { load: () => import('@/pages/memberCenter/ShopMemberCenter') },
};

export const getTabScreen = (screen: string): Screen =>
  screens[screen] ?? { load: () => import('@/pages/webView/WebViewPage') };
