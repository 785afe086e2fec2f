import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  IndexTabContain: {},
  ScanTipPage: {},
  WineListPage: {},
  LikeListPage: {},
} satisfies Scenes<CabinetParams>;
