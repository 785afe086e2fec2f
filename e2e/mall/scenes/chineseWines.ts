import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  ChineseWinesIndex: {},
  ChineseWineries: {},
  ChineseWineryInfo: {},
  ChineseWineHighScore: {},
  ChineseWineRanking: {},
} satisfies Scenes<RootParams>;
