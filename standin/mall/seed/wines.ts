import { createHash } from 'node:crypto';

export interface Wine {
  /** The wine's id in the wine database. */
  guid: string;
  name: string;
  nameEn: string;
  regionId: number;
  appellation: string;
  appellationEn: string;
  seriesId: number;
  gradingId?: number;
  kindId: number;
  /** Grape ids with their shares in percent. */
  grapes: [id: number, share: number][];
  /** Yuan a bottle, for a vintage of middling age. */
  price: number;
  score: number;
  /** The vintages on the shelf. */
  years: number[];
}

type Blend = Wine['grapes'];
const leftBank: Blend = [
  [1, 72],
  [2, 22],
  [3, 6],
];
const rightBank: Blend = [
  [2, 80],
  [3, 20],
];
const whiteBordeaux: Blend = [
  [11, 60],
  [13, 40],
];
const only = (id: number): Blend => [[id, 100]];
const [red, rose, sparkling, white, sweet] = [1, 2, 3, 4, 5];

const wine = (
  name: string,
  nameEn: string,
  [regionId, appellation, appellationEn]: [number, string, string],
  [seriesId, gradingId]: [number, number?],
  kindId: number,
  grapes: Blend,
  price: number,
  score: number,
  ...years: number[]
): Wine => ({
  guid: guidOf(nameEn + appellationEn),
  name,
  nameEn,
  regionId,
  appellation,
  appellationEn,
  seriesId,
  gradingId,
  kindId,
  grapes,
  price,
  score,
  years,
});

const guidOf = (text: string) =>
  createHash('md5')
    .update(text)
    .digest('hex')
    .replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');

const pauillac: [number, string, string] = [101, '波雅克', 'Pauillac'];
const margaux: [number, string, string] = [101, '玛歌', 'Margaux'];
const saintJulien: [number, string, string] = [101, '圣朱利安', 'Saint-Julien'];
const saintEstephe: [number, string, string] = [101, '圣埃斯泰夫', 'Saint-Estèphe'];
const hautMedoc: [number, string, string] = [101, '上梅多克', 'Haut-Médoc'];
const saintEmilion: [number, string, string] = [101, '圣埃美隆', 'Saint-Émilion'];
const pomerol: [number, string, string] = [101, '波美侯', 'Pomerol'];
const pessac: [number, string, string] = [101, '佩萨克-雷奥良', 'Pessac-Léognan'];

/**
 * The first three are the wines that the app's own demonstration records show; the other estates are made up.
 * The series 1855列级庄 holds exactly 45 wines of the stock shop: five pages of a list.
 */
export const wines: Wine[] = [
  wine('拉菲古堡', 'Château Lafite', pauillac, [3, 1], red, leftBank, 6880, 98, 2009, 2015, 2018),
  wine('拉图酒庄', 'Château Latour', pauillac, [3, 1], red, leftBank, 6280, 98, 2009, 2012, 2015),
  wine('玛歌酒庄', 'Château Margaux', margaux, [3, 1], red, leftBank, 5680, 98, 2010, 2015, 2018),
  wine('圣朗贝尔酒庄', 'Château Saint-Lambert', pauillac, [3, 2], red, leftBank, 1980, 96, 2010, 2016, 2019),
  wine(
    '蒙德维尔酒庄',
    'Château Montdeville',
    saintEstephe,
    [3, 2],
    red,
    leftBank,
    1580,
    95,
    2009,
    2016,
    2018,
  ),
  wine(
    '贝沙克岩酒庄',
    'Château La Roche-Beychac',
    saintJulien,
    [3, 2],
    red,
    leftBank,
    1680,
    95,
    2010,
    2015,
    2019,
  ),
  wine('阿森纳克酒庄', "Château d'Arsenac", margaux, [3, 3], red, leftBank, 880, 94, 2012, 2016, 2018),
  wine('蓬多米耶酒庄', 'Château Pontaumier', saintJulien, [3, 3], red, leftBank, 780, 93, 2014, 2016, 2019),
  wine('维尔莫兰酒庄', 'Château Vilmorain', margaux, [3, 3], red, leftBank, 720, 93, 2011, 2015, 2018),
  wine('玛莎塔酒庄', 'Château Tour-Marsac', margaux, [3, 4], red, leftBank, 560, 92, 2014, 2017, 2019),
  wine('布里亚克酒庄', 'Château Haut-Brillac', saintJulien, [3, 4], red, leftBank, 620, 93, 2012, 2015, 2018),
  wine('卡斯特莫尔酒庄', 'Château Castelmore', pauillac, [3, 5], red, leftBank, 680, 94, 2010, 2016, 2019),
  wine('格朗卡扎酒庄', 'Château Grand-Cazal', pauillac, [3, 5], red, leftBank, 498, 92, 2014, 2017, 2018),
  wine('贝勒里夫酒庄', 'Château Bellerive', hautMedoc, [3, 5], red, leftBank, 398, 91, 2013, 2016, 2019),
  wine('莱蒂尼酒庄', 'Château Lestigny', hautMedoc, [3, 5], red, leftBank, 358, 91, 2012, 2017, 2018),

  wine('费雷尔酒庄', 'Château Ferrelle', hautMedoc, [1, 8], red, leftBank, 198, 90, 2016, 2019),
  wine(
    '橡树坡酒庄',
    'Château Coteau-du-Chêne',
    [101, '利斯特拉克', 'Listrac-Médoc'],
    [1, 8],
    red,
    leftBank,
    168,
    89,
    2018,
  ),
  wine('佩萨涅克酒庄', 'Château Pessagnac', pessac, [12, 9], red, leftBank, 780, 94, 2015, 2018),
  wine('佩萨涅克酒庄干白', 'Château Pessagnac Blanc', pessac, [12, 9], white, whiteBordeaux, 860, 94, 2019),
  wine(
    '圣洛朗修院酒庄',
    'Château Prieuré-Saint-Laurent',
    saintEmilion,
    [2, 9],
    red,
    rightBank,
    880,
    95,
    2015,
    2018,
  ),
  wine('拉布西埃酒庄', 'Château La Boussière', saintEmilion, [2, 9], red, rightBank, 460, 92, 2016),
  wine('鲁热拉酒庄', 'Château Rougerac', pomerol, [14], red, rightBank, 1580, 96, 2015),
  wine('钟楼园', 'Clos de la Cloche', pomerol, [14], red, rightBank, 620, 93, 2018),
  wine('车库一号', 'Le Chai Numéro Un', saintEmilion, [31], red, rightBank, 1280, 95, 2016),
  wine(
    '圣维尔酒庄贵腐',
    'Château Saint-Virel',
    [101, '苏玳', 'Sauternes'],
    [27, 9],
    sweet,
    [
      [13, 85],
      [11, 15],
    ],
    498,
    95,
    2015,
  ),

  wine(
    '杜瓦隆酒园香贝丹特级园',
    'Domaine Duvallon Chambertin',
    [102, '香贝丹', 'Chambertin Grand Cru'],
    [4, 6],
    red,
    only(4),
    4280,
    97,
    2017,
  ),
  wine(
    '杜瓦隆酒园伏旧特级园',
    'Domaine Duvallon Clos de Vougeot',
    [102, '伏旧园', 'Clos de Vougeot Grand Cru'],
    [4, 6],
    red,
    only(4),
    1980,
    95,
    2018,
  ),
  wine(
    '杜瓦隆酒园热夫雷一级园',
    'Domaine Duvallon Gevrey-Chambertin',
    [102, '热夫雷-香贝丹', 'Gevrey-Chambertin 1er Cru'],
    [5, 7],
    red,
    only(4),
    1080,
    94,
    2018,
  ),
  wine(
    '莫尔尼酒园沃恩-罗曼尼',
    'Domaine Mornier Vosne-Romanée',
    [102, '沃恩-罗曼尼', 'Vosne-Romanée'],
    [6],
    red,
    only(4),
    720,
    93,
    2019,
  ),
  wine(
    '莫尔尼酒园默尔索',
    'Domaine Mornier Meursault',
    [102, '默尔索', 'Meursault'],
    [6],
    white,
    only(10),
    680,
    93,
    2020,
  ),
  wine(
    '莫尔尼酒园勃艮第',
    'Domaine Mornier Bourgogne',
    [102, '勃艮第', 'Bourgogne'],
    [20],
    red,
    only(4),
    218,
    89,
    2020,
  ),
  wine(
    '莱蒙父子年份香槟',
    'Champagne Laimont Père et Fils',
    [103, '香槟', 'Champagne'],
    [40],
    sparkling,
    [
      [10, 60],
      [4, 40],
    ],
    498,
    94,
    2013,
  ),
  wine(
    '圣安戴奥酒庄教皇新堡',
    'Domaine Saint-Andéol',
    [104, '教皇新堡', 'Châteauneuf-du-Pape'],
    [18],
    red,
    [
      [6, 70],
      [5, 30],
    ],
    398,
    93,
    2018,
  ),
  wine(
    '格里永酒庄罗第丘',
    'Domaine Grillon',
    [104, '罗第丘', 'Côte-Rôtie'],
    [18],
    red,
    only(5),
    780,
    95,
    2017,
  ),
  wine(
    '白崖酒庄桑塞尔',
    'Domaine des Falaises Blanches',
    [105, '桑塞尔', 'Sancerre'],
    [33],
    white,
    only(11),
    238,
    91,
    2021,
  ),
  wine(
    '白崖酒庄安茹',
    "Domaine des Falaises Rosé d'Anjou",
    [105, '安茹', "Rosé d'Anjou"],
    [33],
    rose,
    [
      [3, 60],
      [18, 40],
    ],
    98,
    87,
    2022,
  ),

  wine(
    '卡萨维拉酒庄',
    'Tenuta Casavera',
    [201, '博格利', 'Bolgheri Superiore'],
    [17],
    red,
    [
      [1, 60],
      [7, 40],
    ],
    980,
    95,
    2018,
  ),
  wine(
    '波焦阿尔托酒庄布鲁奈罗',
    'Poggio Altino Brunello',
    [201, '蒙塔奇诺', 'Brunello di Montalcino'],
    [10, 10],
    red,
    only(7),
    468,
    94,
    2016,
  ),
  wine(
    '波焦阿尔托酒庄经典基安帝',
    'Poggio Altino Chianti Classico',
    [201, '经典基安帝', 'Chianti Classico'],
    [11, 10],
    red,
    only(7),
    188,
    90,
    2019,
  ),
  wine(
    '里瓦塞拉酒庄巴罗洛',
    'Rivasera Barolo',
    [202, '巴罗洛', 'Barolo'],
    [8, 10],
    red,
    only(8),
    528,
    94,
    2016,
  ),
  wine(
    '里瓦塞拉酒庄巴巴莱斯科',
    'Rivasera Barbaresco',
    [202, '巴巴莱斯科', 'Barbaresco'],
    [9, 10],
    red,
    only(8),
    398,
    93,
    2018,
  ),
  wine(
    '蒙特罗索酒庄阿玛罗尼',
    'Monterosso Amarone',
    [203, '瓦坡里切拉', 'Amarone della Valpolicella'],
    [7, 10],
    red,
    [
      [14, 75],
      [7, 25],
    ],
    498,
    94,
    2015,
  ),
  wine(
    '塞罗阿尔托酒庄珍藏',
    'Bodegas Cerro Alto Reserva',
    [301, '里奥哈', 'Rioja'],
    [15, 11],
    red,
    [
      [9, 90],
      [6, 10],
    ],
    198,
    92,
    2016,
  ),
  wine(
    '托雷维加酒庄',
    'Torrevega',
    [302, '杜埃罗河岸', 'Ribera del Duero'],
    [15],
    red,
    only(9),
    328,
    93,
    2018,
  ),

  wine(
    '橡石岭酒庄赤霞珠',
    'Oakstone Ridge Cabernet Sauvignon',
    [401, '纳帕谷', 'Napa Valley'],
    [16],
    red,
    [
      [1, 88],
      [2, 12],
    ],
    980,
    95,
    2018,
  ),
  wine(
    '雾线酒庄霞多丽',
    'Fogline Chardonnay',
    [402, '俄罗斯河谷', 'Russian River Valley'],
    [16],
    white,
    only(10),
    360,
    92,
    2020,
  ),
  wine(
    '长岬酒庄长相思',
    'Long Cape Sauvignon Blanc',
    [701, '马尔堡', 'Marlborough'],
    [13],
    white,
    only(11),
    148,
    90,
    2022,
  ),
  wine(
    '奥塔石酒庄黑皮诺',
    'Otastone Pinot Noir',
    [702, '中奥塔哥', 'Central Otago'],
    [13],
    red,
    only(4),
    298,
    92,
    2020,
  ),
  wine(
    '蓝岩酒庄雷司令',
    'Weingut Blauschiefer Riesling',
    [801, '摩泽尔', 'Mosel'],
    [32],
    white,
    only(12),
    188,
    92,
    2021,
  ),
  wine(
    '安第斯岭酒庄赤霞珠',
    'Viña Alto Andes',
    [501, '迈坡谷', 'Valle del Maipo'],
    [19],
    red,
    only(1),
    128,
    90,
    2019,
  ),
  wine(
    '红土酒庄佳美娜',
    'Viña Tierra Roja',
    [502, '空加瓜谷', 'Valle de Colchagua'],
    [19],
    red,
    only(16),
    98,
    88,
    2020,
  ),
  wine(
    '红沟酒庄老藤西拉',
    'Red Gully Old Vine Shiraz',
    [601, '巴罗萨谷', 'Barossa Valley'],
    [42],
    red,
    only(5),
    258,
    93,
    2018,
  ),
  wine(
    '雪峰酒庄马尔贝克',
    'Altas Nieves Malbec',
    [1001, '门多萨', 'Mendoza'],
    [42],
    red,
    only(15),
    168,
    91,
    2019,
  ),
  wine(
    '黑石酒庄杜罗',
    'Quinta da Pedra Negra',
    [901, '杜罗河谷', 'Douro'],
    [42],
    red,
    only(9),
    158,
    90,
    2018,
  ),

  wine(
    '贺兰云岭酒庄珍藏干红',
    'Helan Yunling Reserve',
    [1101, '贺兰山东麓', 'Helan Mountain East'],
    [51],
    red,
    [
      [1, 70],
      [17, 30],
    ],
    298,
    92,
    2018,
  ),
  wine(
    '沙湖酒庄马瑟兰干红',
    'Shahu Estate Marselan',
    [1101, '贺兰山东麓', 'Helan Mountain East'],
    [51],
    red,
    only(17),
    198,
    91,
    2019,
  ),
  wine(
    '蓬莱海岸酒庄霞多丽干白',
    'Penglai Coast Chardonnay',
    [1102, '蓬莱', 'Penglai'],
    [51],
    white,
    only(10),
    168,
    89,
    2021,
  ),
  wine(
    '金山岚谷酒庄赤霞珠干红',
    'Jinshan Langu Cabernet',
    [1101, '贺兰山东麓', 'Helan Mountain East'],
    [51],
    red,
    only(1),
    468,
    94,
    2021,
    2020,
    2019,
  ),
  wine(
    '天山雪径酒庄马瑟兰干红',
    'Tianshan Xuejing Marselan',
    [1103, '玛纳斯', 'Manas'],
    [51],
    red,
    only(17),
    238,
    90,
    2022,
    2021,
    2020,
  ),
  wine(
    '澜沧云谷酒庄高原干红',
    'Lancang Yungu Highland',
    [1104, '德钦', 'Deqin'],
    [51],
    red,
    leftBank,
    880,
    95,
    2020,
    2019,
  ),
];

export const wineNamed = (name: string): Wine => {
  const found = wines.find(wine => wine.name === name);
  if (!found) throw new Error(`No wine is called ${name}`);
  return found;
};
