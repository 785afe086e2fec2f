import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';
import { openCabinet } from './owner';

const before = openCabinet();
const lafite = { before, params: { productId: 1001, type: 0, name: '2009年拉菲古堡' } };
const search = [{ fill: '葡萄酒搜索', text: '拉', submit: true }];

export default {
  CabinetProductInfo: [
    lafite,
    { name: 'properties', ...lafite, steps: [{ scroll: 1 }] },
    { name: 'scores', ...lafite, steps: [{ tap: '评分获奖' }] },
    {
      name: 'winery',
      ...lafite,
      allow: { blank: 'Without winery, region and grapes the tab is empty.' },
      steps: [{ tap: '酒庄' }],
    },
    {
      name: 'custom',
      before,
      via: [
        { push: 'WineCabinetContain', params: { initialRouteName: 'SearchPage' } },
        { fill: '葡萄酒搜索', text: '自酿', submit: true },
        { tap: '父亲的自酿山葡萄酒' },
      ],
    },
    { name: 'tags', ...lafite, steps: [{ tap: '已喜欢' }, { tap: '添加标签' }] },
  ],
  SearchPage: [
    { before },
    { name: 'results', before, steps: search },
    { name: 'no screen', before: openCabinet('餐厅酒柜'), params: { deviceModel: 'LB360' }, steps: search },
  ],
  SearchWinePage: { steps: [...search, { tap: '2009年拉菲古堡' }] },
  WineListHistoryPage: { before },
  WineListHistoryDetailPage: { before, params: { item: { id: 6999, title: '周末家宴' } } },
} satisfies Scenes<CabinetParams>;
