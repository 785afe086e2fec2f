import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  BindCabinet: {},
  CabinetCodeScanPage: {},
  CabinetSortPage: {},
  CabinetWineStatisticsPage: {},
} satisfies Scenes<CabinetParams>;
