import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

export default {
  ProductInfo: {},
  PurchaseNotice: { params: { cartType: 'SPOT' } },
} satisfies Scenes<HKParams>;
