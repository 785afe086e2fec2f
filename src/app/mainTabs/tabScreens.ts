import type { BottomTab } from '@/components/screen/tabs/BottomTabs';
import type { RootParams } from '@/navigation/rootParams';
import Index from '@/pages/home/Index';

type Screen = Pick<BottomTab<RootParams>, 'page' | 'load'>;

/** What a server can put into a tab; anything else is a web page. */
const screens: Record<string, Screen> = {
  // The first screen comes with the app itself.
  Index: { page: Index },
  JiFen: { load: () => import('@/pages/webView/JiFenShop') },
  Cart: { load: () => import('@/pages/webView/Cart') },
  DiscernWineHome: { load: () => import('@/pages/discernWine/DiscernWineHome') },
  ShopMemberCenter: { load: () => import('@/pages/memberCenter/ShopMemberCenter') },
};

export const getTabScreen = (screen: string): Screen =>
  screens[screen] ?? { load: () => import('@/pages/webView/WebViewPage') };
