import { UrlUtil } from '@/config/UrlUtil';
import type { ShortVideoRecord } from '@/store/shortVideo/records';
import { viewPicture } from '../../pictures/addresses';

const video = (
  Id: string,
  file: 'vineyard' | 'pour',
  Title: string,
  text: string,
  productId: number,
  view: string,
): ShortVideoRecord => ({
  Id,
  Title,
  Des: `<p>${text}</p>`,
  ListPic: viewPicture(view, 480, 270),
  SourceVideoUrl: `${UrlUtil.getImageResourceBaseUrl()}/video/${file}.mp4`,
  Width: 480,
  Height: 270,
  LiveType: 1,
  ProductId: productId,
  ProductType: 1,
});

/** Title, text, and what the cover shows. */
const lessons = [
  ['开瓶不断塞', '螺旋对准中心，留最后一圈再起。', 'table'],
  ['酒杯怎么拿', '握住杯脚，别让手心把酒捂热。', 'table'],
  ['侍酒的温度', '红酒十六度，白酒十度，起泡再冷一些。', 'table'],
  ['读懂法国酒标', '先看产区，再看等级，最后才是年份。', 'estate'],
  ['左岸与右岸', '一条河，分开了赤霞珠与梅洛。', 'vines'],
  ['橡木桶的味道', '香草、烘烤与雪松，都从桶里来。', 'cellar'],
  ['单宁是什么', '像浓茶留在舌面的那一点涩。', 'table'],
  ['挂杯说明什么', '只说明酒精与糖分，不说明好坏。', 'table'],
  ['没喝完的酒', '塞回去，竖着冷藏，三天内喝完。', 'table'],
  ['期酒入门', '酒还在桶里，就先把它定下。', 'cellar'],
  ['红酒配中餐', '红烧配果味，清蒸配酸度。', 'table'],
  ['老藤的价值', '产量少了，滋味却更集中。', 'vines'],
  ['在家存酒', '避光、平放、恒温，远离厨房。', 'cellar'],
  ['香槟的气泡', '第二次发酵，就发生在这只瓶子里。', 'cellar'],
  ['贵腐甜酒', '晨雾与午后的阳光，缺一不可。', 'hill'],
  ['年份重要吗', '越是凉爽的产区，越要看天吃饭。', 'hill'],
  ['冬天的葡萄园', '剪枝的手，决定来年的收成。', 'vines'],
  ['盲品三步', '看、闻、尝，然后大胆地猜。', 'table'],
  ['螺旋盖与软木塞', '各有所长，与价钱无关。', 'cellar'],
  ['品酒的顺序', '先白后红，先干后甜。', 'table'],
] as const;
/** Product ids; the first digit is the shop. */
const featured = [1011, 3004, 1061, 4012, 1088, 1073];

export const videos: ShortVideoRecord[] = [
  video('v1', 'vineyard', '采收季的清晨', '天亮之前，剪刀声已在藤间响起。', 1011, 'harvest-morning'),
  video('v2', 'pour', '一杯酒的颜色', '从宝石红到砖红，杯沿藏着年份。', 1061, 'glass-table'),
  video('v3', 'vineyard', '贺兰山下', '戈壁上的绿洲，二十年长成一片海。', 1088, 'helan-hill'),
  video('v4', 'pour', '醒酒的十分钟', '香气一层一层打开，急不得。', 1073, 'autumn-table'),
  ...lessons.map(([title, text, scene], index) => {
    const productId = featured[index % featured.length]!;
    const view = `lesson${index}-${scene}`;
    const file = scene === 'table' ? 'pour' : 'vineyard';
    const lesson = video(`v${index + 5}`, file, title, text, productId, view);
    return { ...lesson, ProductType: Math.floor(productId / 1000) };
  }),
  { ...video('v25', 'vineyard', '酒庄直播回放', '跟着酿酒师走一遍酒窖。', 1011, 'live-cellar'), LiveType: 9 },
];
