import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { CheckoutParams } from '@/appModules/hkShop/pages/checkout/checkoutParams';
import type { RootParams } from '@/navigation/rootParams';
import { SHOP } from '../scenes/samples';
import { type Scene, type Scenes, stackScenes } from '../scenes/scene';
import catalogue from './scenes/catalogue';
import member from './scenes/member';
import orders, { checkout } from './scenes/orders';
import product from './scenes/product';

export const hkContainer = {
  HKContain: { endsOn: 'HKIndexTabContain' },
} satisfies Scenes<RootParams>;

export const hkScenes: Scene[] = [
  ...stackScenes<HKParams>({ inside: ['HKContain'] })({
    'hk/catalogue': catalogue,
    'hk/product': product,
    'hk/member': member,
    'hk/orders': orders,
    'hk/web': {
      WebViewPage: { params: { url: `${SHOP}/recommend/8`, title: '会员福利' } },
    },
  }),
  ...stackScenes<CheckoutParams>({ inside: ['HKContain', 'PaymentNavigator'], who: 'member' })({
    'hk/checkout': checkout,
  }),
];
