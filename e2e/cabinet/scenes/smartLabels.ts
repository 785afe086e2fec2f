import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  AddWineScanPage: {},
  BindWineTipPage: {},
  HistoryBindRecord: {},
  SearchWine: {},
  BindFinish: {},
} satisfies Scenes<CabinetParams>;
