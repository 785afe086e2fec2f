import type { ImageSourcePropType } from 'react-native';
import chateau from '@/data/wineKnowledgeCategoryIcon/chateau.png';
import grape from '@/data/wineKnowledgeCategoryIcon/grape.png';
import live from '@/data/wineKnowledgeCategoryIcon/live.png';
import qa from '@/data/wineKnowledgeCategoryIcon/qa-white.png';
import area from '@/data/wineKnowledgeCategoryIcon/region.png';
import wine from '@/data/wineKnowledgeCategoryIcon/wine.png';
import culture from '@/data/wineKnowledgeCategoryIcon/yuedu.png';
import topic from '@/data/wineKnowledgeCategoryIcon/zhuanti.png';
import { accents } from '@/theme/accents';

export interface KnowledgeCategory {
  icon: ImageSourcePropType;
  /** The colour of the circle behind the icon. */
  iconBgColor: string;
  title: string;
  /** The path on the mobile knowledge site. */
  url: string;
  /** The title of the page. */
  unit: string;
}

/** Two rows of four. */
export const wineKnowledgeCategories: KnowledgeCategory[][] = [
  [
    { icon: wine, iconBgColor: accents.knowledgeWine, title: '酒款', url: '/wine', unit: '酒款搜索' },
    { icon: chateau, iconBgColor: accents.knowledgeWinery, title: '酒庄', url: '/winery', unit: '酒庄荟萃' },
    { icon: area, iconBgColor: accents.knowledgeRegion, title: '产区', url: '/area', unit: '产区大全' },
    { icon: grape, iconBgColor: accents.knowledgeGrape, title: '葡萄品种', url: '/grape', unit: '葡萄品种' },
  ],
  [
    {
      icon: culture,
      iconBgColor: accents.knowledgeCulture,
      title: '红酒文化',
      url: '/culture',
      unit: '红酒文化',
    },
    { icon: live, iconBgColor: accents.knowledgeVideo, title: '红酒视频', url: '/live', unit: '红酒视频' },
    { icon: qa, iconBgColor: accents.knowledgeQuestions, title: '问答', url: '/qa', unit: '热门问答' },
    { icon: topic, iconBgColor: accents.knowledgeTopics, title: '专题', url: '/topic', unit: '深度专题' },
  ],
];
