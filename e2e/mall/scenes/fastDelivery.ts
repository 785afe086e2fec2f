import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

const params = {
  saleChannel: {
    SaleChannelId: 12,
    Name: '澄醴阁 · 徐汇店',
    Address: '',
    Distance: '0.9km',
    DeliveryName: '云驿快送',
    OnSale: true,
  },
};

export default {
  FastDeliveryIndex: {},
  FastDeliveryShop: [{ params }, { name: 'chosen', params, steps: [{ tap: '增加' }] }],
  FastDeliveryChooseAddressList: [
    { who: 'member', params: { addressId: 501 } },
    { name: 'out of range', who: 'member', params: { isOrderChooseAddress: true } },
  ],
} satisfies Scenes<RootParams>;
