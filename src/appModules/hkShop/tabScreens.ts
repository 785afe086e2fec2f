import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { BottomTab } from '@/components/screen/tabs/BottomTabs';
import type { HKParams, HKTabRoute } from './hkParams';
import { withRootNavigation } from './utils/withRootNavigation';

/** These tabs load when they first show; the home page comes with the tab bar. */
export const hkTabPages: Record<
  Exclude<HKTabRoute, 'HKHomeIndex'>,
  NonNullable<BottomTab<HKParams, SubAppScreenProps>['load']>
> = {
  HKCheckWineIndex: () => import('./pages/search/HKCheckWineIndex'),

  JiFenShop: async () => withRootNavigation((await import('@/pages/webView/JiFenShop')).default),

  HKCartIndex: () => import('./pages/cart/HKCartIndex'),

  HKUserIndex: () => import('./pages/memberCenter/HKUserIndex'),
};
