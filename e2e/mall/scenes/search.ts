import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  Search: { params: { productType: 0, contentShowViewType: 'searchResultView', keyWord: '拉菲' } },
  WineSelection: { params: { productType: 1 } },
  AllCategoryPage: {},
} satisfies Scenes<RootParams>;
