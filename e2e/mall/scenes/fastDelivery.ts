import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  FastDeliveryIndex: {},
  FastDeliveryShop: {},
  FastDeliveryChooseAddressList: { who: 'member' },
} satisfies Scenes<RootParams>;
