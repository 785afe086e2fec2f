import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  MemberShopTabContainer: { params: { initialRouteName: 'MemberShopIndex' } },
  ExpectShopInex: {},
  TopicProductList: { params: { productType: 1, id: 3 } },
  AirportIndex: {},
} satisfies Scenes<RootParams>;
