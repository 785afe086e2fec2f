import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  CabinetProductInfo: {},
  SearchPage: {},
  SearchWinePage: {},
  WineListHistoryPage: {},
  WineListHistoryDetailPage: {},
} satisfies Scenes<CabinetParams>;
