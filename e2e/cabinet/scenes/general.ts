import type { VirCabinetParams } from '@/appModules/vir_wineCabinet/params';
import type { Scenes, Step } from '../../scenes/scene';

const openGeneralList: Step = {
  push: 'VirWineCabinetContain',
  params: { initialRouteName: 'GeneralBindCabinet' },
};
export const openGeneralCabinet: Step[] = [
  openGeneralList,
  { tap: '打开储藏室酒架' },
  { waitFor: '- 到底了 -' },
];

export const withoutLayers = {
  blank: 'A cabinet without layers shows only its header row.',
  cases: /null lists|empty lists|null entries|layerDetail null/,
};

const cabinetItem = { id: 101, name: '储藏室酒架', wineCount: 8, userType: 0 };
const phone = { lens: 'known', permissions: { camera: 'granted' } } as const;
const openCamera: Step = { tap: '添加酒款到第1层' };
const takePhoto: Step[] = [{ waitFor: '拍摄帮助' }, { tap: '拍照' }, { waitFor: '确认酒款正标图' }];
const inCabinet = { before: openGeneralCabinet };
const wineDetail = {
  ...inCabinet,
  params: { virWineId: 5001, layer: 1, chineseName: '拉菲古堡' },
};

export default {
  GeneralBindCabinet: [{}, { name: 'empty', who: 'member', steps: [{ tap: '跳过' }] }],
  AddGeneralCabinet: {
    steps: [{ fill: '酒柜名称', text: '客厅酒柜' }],
  },
  HomePage: { before: [openGeneralList], via: [{ tap: '打开储藏室酒架' }], allow: withoutLayers },
  TakingPhotoForDiscern: { phone, params: { layerNumber: 1 } },
  SubmitWineInfo: [
    { phone, before: [...openGeneralCabinet, openCamera], via: takePhoto },
    {
      name: 'submitted',
      phone,
      before: [...openGeneralCabinet, openCamera],
      via: takePhoto,
      steps: [{ tap: '提交' }, { tap: '确定' }, { waitFor: '正在识别中...' }],
      endsOn: 'HomePage',
      requests: /AddVirtualCabinetWine/,
    },
    { name: 'layers', ...inCabinet, params: { layerNumber: 1 }, steps: [{ tap: '修改' }] },
  ],
  CustomWineInfo: {
    params: { wineItem: { id: 5008, layer: 2, chineseName: '老友自酿干红', year: '2018', price: '288.50' } },
  },
  CabinetProductInfo: [wineDetail, { ...wineDetail, name: 'winery', steps: [{ tap: '资料' }] }],
  SearchPage: [
    {},
    { name: 'results', ...inCabinet, steps: [{ fill: '请输入葡萄酒关键字', text: '拉菲' }, { tap: '搜索' }] },
  ],
  CabinetSettings: [
    { params: { cabinetItem } },
    { name: 'rename', params: { cabinetItem }, steps: [{ tap: '酒柜名称' }] },
  ],
  CabinetShare: { params: { cabinetItem }, steps: [{ tap: '添加管理员' }] },
} satisfies Scenes<VirCabinetParams>;
