import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

const fromShop = { productType: 1, fromPageType: 'index' };
const results = { ...fromShop, contentShowViewType: 'searchResultView', searchText: '拉菲' };

export default {
  Search: [
    { params: fromShop, steps: [{ waitFor: '热门酒款' }] },
    {
      name: 'tips',
      allow: { blank: 'Tips are optional: without any, the customer just types on.' },
      params: fromShop,
      steps: [{ waitFor: '热门酒款' }, { fill: '葡萄酒搜索', text: '拉' }],
    },
    { name: 'results', params: results, steps: [{ waitFor: '综合' }] },
  ],
  WineSelection: { params: { productType: 1 } },
  AllCategoryPage: { params: { productType: 0 } },
} satisfies Scenes<RootParams>;
