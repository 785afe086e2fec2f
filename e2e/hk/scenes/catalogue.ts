import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

export default {
  HKIndexTabContain: [{}, { name: 'filter centre', params: { initialRouteName: 'HKCheckWineIndex' } }],
  BoxWineList: {},
  SpotWineList: {},
  FutureWineList: { params: { saleProductType: 'FUTURE' } },
  HKQijiuIndex: {},
  Search: { params: { showProductList: true } },
  HKShopAllCategoryPage: {},
  Recommend: {},
  ActivityPage: {},
  PushPageTwoColumnWithoutHeader: { params: { pushType: 'newPro' } },
} satisfies Scenes<HKParams>;
