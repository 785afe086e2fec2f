import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

const product = (id: number) => ({ params: { data: { id } }, who: 'member' as const });

export default {
  ProductInfo: [
    { params: { data: { id: 7001 } } },
    { name: 'member price', ...product(8018) },
    { name: 'code', ...product(8008) },
    { name: 'set', ...product(8010), steps: [{ scroll: 1 }] },
    { name: 'gift', ...product(8011) },
    { name: 'futures', ...product(8101), steps: [{ scroll: 1 }] },
    { name: 'half case', ...product(8204), steps: [{ tap: '半箱拼购' }] },
  ],
  PurchaseNotice: { params: { cartType: 'SPOT' } },
} satisfies Scenes<HKParams>;
