import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';
import { openCabinet, openCabinetList } from './owner';

const cabinet = { before: openCabinetList, via: [{ tap: '客厅酒柜' }] };
const inTab = (tab: string, name?: string) => ({ before: openCabinet(name), via: [{ tab }] });

export default {
  IndexTabContain: [
    cabinet,
    { name: 'wines', before: openCabinet(), via: [{ tap: '视图' }] },
    { name: 'filter', ...cabinet, steps: [{ tap: '筛选' }, { tap: '法国' }] },
    { name: 'records', ...inTab('存取记录') },
    { name: 'calendar', ...inTab('存取记录'), steps: [{ tap: '日历' }, { tap: '记事' }] },
    { name: 'settings', ...inTab('设置', '书房酒柜') },
    { name: 'temperature', ...inTab('设置', '书房酒柜'), steps: [{ tap: '设置温度' }] },
  ],
  ScanTipPage: {},
  WineListPage: [
    { before: openCabinet() },
    { name: 'editing', before: openCabinet(), steps: [{ tap: '编辑' }, { tap: '全选' }] },
  ],
  LikeListPage: [
    { before: openCabinet() },
    { name: 'tags', before: openCabinet(), steps: [{ tap: '筛选' }] },
  ],
} satisfies Scenes<CabinetParams>;
