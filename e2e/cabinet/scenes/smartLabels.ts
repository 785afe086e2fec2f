import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';
import { bottlePicture, camera } from './intake';

const params = { rfId: '12cdef56', bindType: 2 } as const;

export default {
  AddWineScanPage: { phone: camera },
  BindWineTipPage: { params },
  HistoryBindRecord: { params, steps: [{ waitFor: '点击查看大图' }] },
  SearchWine: [
    { params },
    { name: 'results', params, steps: [{ fill: '葡萄酒搜索', text: '拉菲', submit: true }] },
  ],
  BindFinish: {
    params: {
      wine: {
        name: '拉菲古堡',
        nameEn: 'Château Lafite',
        year: '2009',
        pictureUrl: bottlePicture,
      },
    },
  },
} satisfies Scenes<CabinetParams>;
