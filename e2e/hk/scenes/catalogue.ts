import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { Scenes } from '../../scenes/scene';

export default {
  HKIndexTabContain: [{}, { name: 'filter centre', params: { initialRouteName: 'HKCheckWineIndex' } }],
  BoxWineList: [{}, { name: 'group buys', params: { spellSaleInfoVisible: true } }],
  SpotWineList: [{ params: { topicCategory: '3' } }, { name: 'filter panel', steps: [{ tap: '筛选' }] }],
  FutureWineList: { params: { saleProductType: 'FUTURE' }, steps: [{ tap: '全部系列' }] },
  HKQijiuIndex: {},
  Search: [
    { params: { showProductList: true, checkedFilterData: { Channel: ['OVERSEA'] } } },
    {
      name: 'suggestions',
      params: { showProductList: false },
      steps: [{ fill: '葡萄酒搜索', text: '酒庄' }],
      allow: { blank: 'Suggestions that fail are left out; the search key still works.' },
    },
  ],
  HKShopAllCategoryPage: {},
  Recommend: {},
  ActivityPage: { params: { activiteCode: 'bordeaux' } },
  PushPageTwoColumnWithoutHeader: { params: { pushType: 'newPro' } },
} satisfies Scenes<HKParams>;
