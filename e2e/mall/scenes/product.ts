import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  ProductInfo: { params: { productId: 1001, productType: 1 } },
} satisfies Scenes<RootParams>;
