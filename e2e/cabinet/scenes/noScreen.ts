import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';
import { openCabinet } from './owner';

const phone = { permissions: { location: 'granted' } } as const;
const before = openCabinet('餐厅酒柜');
const home = { before, params: { bluetoothData: { name: 'A0B1C2D3E412' } } };

export default {
  SelectCabinetLanYaPage: {
    phone: { ...phone, cabinet: 'several' },
    steps: [{ waitFor: '连接设备' }],
  },
  SetCabinetWifiPage: { phone, params: { bluetoothData: { name: 'LBA0B1C2D3E423' } } },
  SelectOtherWifiListPage: {},
  Cabinet512IndexPage: [
    home,
    { name: 'temperature', ...home, steps: [{ tap: '设置' }] },
    { name: 'rename', ...home, steps: [{ tap: '修改酒柜名称' }] },
  ],
  StoreWineIndexPage: [{ before }, { name: 'editor', before, steps: [{ tap: '编辑酒款' }] }],
  TakingPhotoForDiscernTipPage: {},
} satisfies Scenes<CabinetParams>;
