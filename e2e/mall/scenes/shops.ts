import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

const steps = [{ waitFor: '在线客服' }];

export default {
  MemberShopTabContainer: [
    { params: { initialRouteName: 'MemberShopIndex' }, steps },
    { name: 'cross-border', params: { initialRouteName: 'OverseaShopInex' }, steps },
  ],
  ExpectShopInex: { steps },
  TopicProductList: { params: { productType: 1, id: 3 }, steps },
  AirportIndex: { steps },
} satisfies Scenes<RootParams>;
