import { UrlUtil } from '@/config/UrlUtil';
import type { MrjdArticle } from '@/store/mainPage/records';
import { viewPicture } from '../../pictures/addresses';

export interface Article extends MrjdArticle {
  id: number;
  paragraphs: string[];
}

const article = (
  id: number,
  subject: string,
  summary: string,
  hitCount: number,
  views: string[],
  ...paragraphs: string[]
): Article => ({
  id,
  subject,
  summary,
  hitCount,
  convertList: views.map(view => viewPicture(view, 600, 400)),
  urls: `${UrlUtil.getWineKnowledgeBaseUrl()}/culture/${id}`,
  paragraphs,
});

/** The newest comes first. */
export const articles: Article[] = [
  article(
    1,
    '左岸与右岸，隔的不只是一条河',
    '从砾石到黏土，两岸的土壤写着两种性格：一边讲骨架，一边讲丰润。',
    8730,
    ['gironde-estate', 'medoc-hill', 'gironde-cellar'],
    '吉伦特河把波尔多分成两半。左岸的砾石白天吸热、夜里放热，帮晚熟的赤霞珠走完最后两周；右岸的黏土凉而保水，梅洛在此早熟而丰润。',
    '所以，想要一瓶能放二十年的酒，不妨从左岸选起；今晚就想喝得舒服，右岸往往更快给出答案。',
  ),
  article(
    2,
    '一瓶好酒要醒多久',
    '年份、单宁与醒酒器的形状，都会改变答案。一个简单的办法：每半小时尝一口。',
    5210,
    ['decanting-table'],
    '年轻而单宁紧实的红酒，醒一到两小时，香气会从封闭走向舒展；二十年以上的老酒则相反，倒出酒渣即可，久置反而散了香。',
    '白葡萄酒多半不用醒，只有橡木桶陈年的霞多丽值得给它二十分钟。',
  ),
  article(
    3,
    '走进一座两百年的酒窖',
    '恒温十三度，湿度七成，木桶之间只留得下一个人侧身。',
    4385,
    ['burgundy-cellar', 'barrel-cellar', 'glass-table'],
    '酒窖主人每天做的第一件事是看温度计，第二件事是听：发酵中的木桶会轻轻作响。',
    '添桶、换桶、澄清，一桶酒十八个月里要被照看上百次。',
  ),
  article(
    4,
    '特级园、一级园、村级，勃艮第该怎么喝',
    '从大区级开始，沿着山坡往上走，是最省钱也最有乐趣的路线。',
    9120,
    ['cote-hill'],
    '同一个酒庄、同一个年份，先喝村级再喝一级园，您会尝到土壤的差别，而不是酿酒师的差别。',
  ),
  article(
    5,
    '贺兰山下的二十年',
    '从戈壁到葡萄园，中国产区如何赢得国际评委的笔记。',
    6044,
    ['helan-estate', 'helan-hill', 'harvest-morning'],
    '冬天埋土、春天出土，是贺兰山东麓的葡萄农每年都要做的功课。辛苦换来的是干净的果实与鲜明的酸度。',
  ),
  article(
    6,
    '香槟为什么总在庆祝',
    '气压六个大气压，两年以上的沉睡，和那一声轻响。',
    3866,
    ['champagne-cellar'],
    '开瓶时转动的是瓶身，不是瓶塞。声音越轻，留在杯里的气泡越多。',
  ),
  article(
    7,
    '把酒放平，还是立着',
    '软木塞要湿，螺旋盖随意；比姿势更重要的是温度。',
    7290,
    ['rack-cellar'],
    '家里没有酒柜，就找衣柜深处：避光、少震动、温度变化小。厨房和阳台是最不该放酒的地方。',
  ),
  article(
    8,
    '巴罗洛的雾',
    '内比奥罗的名字里就有雾，它也确实在雾里成熟。',
    2975,
    ['langhe-hill', 'langhe-estate', 'autumn-table'],
    '十月的清晨，山谷里只露出几座塔尖。晚熟的内比奥罗要等到这时才采。',
  ),
];
