import type { RootParams } from '@/navigation/rootParams';
import type { Scenes } from '../../scenes/scene';

export default {
  ChineseWinesIndex: [{}, { name: 'products', who: 'guest', steps: [{ scroll: 1 }] }],
  ChineseWineries: {},
  ChineseWineryInfo: { params: { brandId: 4 } },
  ChineseWineHighScore: {},
  ChineseWineRanking: {},
} satisfies Scenes<RootParams>;
