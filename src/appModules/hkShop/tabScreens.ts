import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { BottomTab } from '@/components/screen/tabs/BottomTabs';
import type { HKParams, HKTabRoute } from './hkParams';
import { withRootNavigation } from './utils/withRootNavigation';

/** The page of every tab, loaded when it first shows. */
export const hkTabPages: Record<HKTabRoute, NonNullable<BottomTab<HKParams, SubAppScreenProps>['load']>> = {
  HKHomeIndex: () => import('./pages/home/HKHomeIndex'),

  HKCheckWineIndex: () => import('./pages/search/HKCheckWineIndex'),

  JiFenShop: async () => withRootNavigation((await import('@/pages/webView/JiFenShop')).default),

  HKCartIndex: () => import('./pages/cart/HKCartIndex'),

  HKUserIndex: () => import('./pages/memberCenter/HKUserIndex'),
};
