import type { ImageSourcePropType } from 'react-native';
import chateau from '@/data/wineKnowledgeCategoryIcon/chateau.png';
import grape from '@/data/wineKnowledgeCategoryIcon/grape.png';
import live from '@/data/wineKnowledgeCategoryIcon/live.png';
import qa from '@/data/wineKnowledgeCategoryIcon/qa-white.png';
import area from '@/data/wineKnowledgeCategoryIcon/region.png';
import wine from '@/data/wineKnowledgeCategoryIcon/wine.png';
import culture from '@/data/wineKnowledgeCategoryIcon/yuedu.png';
import topic from '@/data/wineKnowledgeCategoryIcon/zhuanti.png';

export interface KnowledgeCategory {
  icon: ImageSourcePropType;
  /** Of the circle behind the icon. */
  iconBgColor: string;
  title: string;
  /** On the mobile knowledge site. */
  url: string;
  /** The title of the page. */
  unit: string;
}

/** Two rows of four. */
export const wineKnowledgeCategories: KnowledgeCategory[][] = [
  [
    { icon: wine, iconBgColor: '#c83158', title: '酒款', url: '/wine', unit: '酒款搜索' },
    { icon: chateau, iconBgColor: '#bc8244', title: '酒庄', url: '/winery', unit: '酒庄荟萃' },
    { icon: area, iconBgColor: '#5f64cf', title: '产区', url: '/area', unit: '产区大全' },
    { icon: grape, iconBgColor: '#7750c0', title: '葡萄品种', url: '/grape', unit: '葡萄品种' },
  ],
  [
    { icon: culture, iconBgColor: '#21b88f', title: '红酒文化', url: '/culture', unit: '红酒文化' },
    { icon: live, iconBgColor: '#519fee', title: '红酒视频', url: '/live', unit: '红酒视频' },
    { icon: qa, iconBgColor: '#f2721c', title: '问答', url: '/qa', unit: '热门问答' },
    { icon: topic, iconBgColor: '#df4434', title: '专题', url: '/topic', unit: '深度专题' },
  ],
];
