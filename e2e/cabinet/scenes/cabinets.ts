import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';
import { openCabinetList } from './owner';

const phone = { permissions: { camera: 'granted' } } as const;

export default {
  BindCabinet: [
    {},
    { name: 'last cabinets', steps: [{ scroll: 2 }] },
    { name: 'no cabinet', who: 'member' },
    { name: 'brands', who: 'member', steps: [{ tap: '绑定酒柜' }] },
  ],
  CabinetCodeScanPage: [
    { phone },
    { name: 'bound elsewhere', phone, steps: [{ scan: 'A0B1C2D3E422' }], leaveBy: /^(放弃绑定|确定)$/ },
  ],
  CabinetSortPage: { before: openCabinetList, via: [{ tap: '管理我的酒柜' }] },
  CabinetWineStatisticsPage: { before: openCabinetList, steps: [{ waitFor: '已选酒柜酒款统计' }] },
} satisfies Scenes<CabinetParams>;
