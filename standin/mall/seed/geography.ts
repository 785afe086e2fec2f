/** Wine attributes. The ids are those that lists are filtered by. */

interface Named {
  Id: number;
  Name: string;
}

export const countries = [
  { Id: 1, Name: '法国', en: 'France' },
  { Id: 2, Name: '意大利', en: 'Italy' },
  { Id: 3, Name: '西班牙', en: 'Spain' },
  { Id: 4, Name: '美国', en: 'USA' },
  { Id: 5, Name: '智利', en: 'Chile' },
  { Id: 6, Name: '澳大利亚', en: 'Australia' },
  { Id: 7, Name: '新西兰', en: 'New Zealand' },
  { Id: 8, Name: '德国', en: 'Germany' },
  { Id: 9, Name: '葡萄牙', en: 'Portugal' },
  { Id: 10, Name: '阿根廷', en: 'Argentina' },
  { Id: 11, Name: '中国', en: 'China' },
] satisfies (Named & { en: string })[];

interface Region extends Named {
  countryId: number;
  en: string;
  climate: string;
  soil: string;
  about: string;
}

const region = (
  Id: number,
  Name: string,
  en: string,
  climate: string,
  soil: string,
  about: string,
): Region => ({ Id, Name, en, countryId: Math.floor(Id / 100), climate, soil, about });

export const regions = [
  region(
    101,
    '波尔多',
    'Bordeaux',
    '温带海洋性气候',
    '砾石、黏土与石灰岩',
    '吉伦特河两岸的名庄云集之地，左岸以赤霞珠见长，右岸以梅洛取胜。',
  ),
  region(
    102,
    '勃艮第',
    'Bourgogne',
    '大陆性气候',
    '石灰岩与泥灰岩',
    '一道朝东的山坡，上千块有名有姓的葡萄园，黑皮诺与霞多丽在此写尽风土。',
  ),
  region(
    103,
    '香槟',
    'Champagne',
    '凉爽的大陆性气候',
    '白垩土',
    '深藏白垩酒窖中的瓶中二次发酵，成就了细腻绵长的气泡。',
  ),
  region(
    104,
    '罗纳河谷',
    'Vallée du Rhône',
    '地中海气候',
    '花岗岩与鹅卵石',
    '北部陡坡出产辛香的西拉，南部阳光下的歌海娜饱满温暖。',
  ),
  region(
    105,
    '卢瓦尔河谷',
    'Val de Loire',
    '温和的海洋性气候',
    '石灰质凝灰岩与燧石',
    '沿河古堡相望，白葡萄酒清新明快，红葡萄酒轻盈多果。',
  ),
  region(
    201,
    '托斯卡纳',
    'Toscana',
    '地中海气候',
    '泥灰岩与石灰质黏土',
    '丝柏与丘陵之间，桑娇维塞从日常佐餐到数十年陈年无所不能。',
  ),
  region(
    202,
    '皮埃蒙特',
    'Piemonte',
    '大陆性气候',
    '石灰质泥灰岩',
    '秋雾笼罩的山丘上，内比奥罗酿出意大利最具骨架的红葡萄酒。',
  ),
  region(
    203,
    '威尼托',
    'Veneto',
    '温和的大陆性气候',
    '火山土与石灰岩',
    '将葡萄风干数月再酿造，是当地流传至今的手艺。',
  ),
  region(
    301,
    '里奥哈',
    'Rioja',
    '大陆性与海洋性交汇',
    '石灰质黏土',
    '橡木桶中的漫长陈年，让丹魄带上香草与皮革的气息。',
  ),
  region(
    302,
    '杜埃罗河岸',
    'Ribera del Duero',
    '高海拔大陆性气候',
    '石灰岩与砂质黏土',
    '八百米高原的昼夜温差，赋予丹魄浓郁色泽与清爽酸度。',
  ),
  region(
    401,
    '纳帕谷',
    'Napa Valley',
    '地中海气候',
    '火山土与冲积土',
    '晨雾与午后阳光交替，赤霞珠丰厚成熟，单宁如丝绒。',
  ),
  region(
    402,
    '索诺玛',
    'Sonoma',
    '受海洋影响的地中海气候',
    '砂质壤土',
    '太平洋的凉风为霞多丽与黑皮诺留住了清新。',
  ),
  region(
    501,
    '迈坡谷',
    'Valle del Maipo',
    '地中海气候',
    '冲积砾石',
    '安第斯山脚下的砾石台地，以薄荷气息的赤霞珠闻名。',
  ),
  region(
    502,
    '空加瓜谷',
    'Valle de Colchagua',
    '温暖的地中海气候',
    '花岗岩与黏土',
    '阳光充沛的山谷，佳美娜在此找到了第二故乡。',
  ),
  region(
    601,
    '巴罗萨谷',
    'Barossa Valley',
    '温暖的大陆性气候',
    '红棕壤',
    '百年老藤西拉，浓郁、辛香而富有层次。',
  ),
  region(
    701,
    '马尔堡',
    'Marlborough',
    '凉爽的海洋性气候',
    '砾石冲积土',
    '日照长、夜晚凉，长相思的百香果香气一闻难忘。',
  ),
  region(
    702,
    '中奥塔哥',
    'Central Otago',
    '大陆性气候',
    '片岩与黄土',
    '世界最南端的葡萄园之一，黑皮诺纯净而浓郁。',
  ),
  region(
    801,
    '摩泽尔',
    'Mosel',
    '凉爽的大陆性气候',
    '蓝灰板岩',
    '陡坡上的板岩白天蓄热、夜晚回暖，雷司令因而轻盈又绵长。',
  ),
  region(
    901,
    '杜罗河谷',
    'Douro',
    '炎热干燥的大陆性气候',
    '片岩',
    '梯田沿河而上，既有波特酒，也有骨架坚实的干红。',
  ),
  region(
    1001,
    '门多萨',
    'Mendoza',
    '高海拔干旱气候',
    '冲积砂石',
    '雪山融水灌溉的高原葡萄园，马尔贝克色深味浓。',
  ),
  region(
    1101,
    '宁夏贺兰山东麓',
    'Helan Mountain East',
    '温带大陆性气候',
    '砾石砂壤',
    '贺兰山挡住寒流与风沙，近年屡获国际大赛认可的中国产区。',
  ),
  region(
    1102,
    '山东烟台',
    'Yantai',
    '温带海洋性气候',
    '棕壤与砂砾',
    '中国近代葡萄酒业的起点，海风调和着夏日的温度。',
  ),
  region(
    1103,
    '新疆天山北麓',
    'Tianshan North',
    '温带大陆性气候',
    '砾石沙壤',
    '日照漫长，昼夜温差大，葡萄由天山雪水灌溉。',
  ),
  region(
    1104,
    '云南香格里拉',
    'Shangri-La',
    '高原山地气候',
    '板岩与砂砾',
    '海拔两千米以上的河谷梯田，葡萄成熟得格外缓慢。',
  ),
];

export const grapes = [
  { Id: 1, Name: '赤霞珠', en: 'Cabernet Sauvignon', about: '黑醋栗与雪松的香气，单宁紧实，陈年潜力出众。' },
  { Id: 2, Name: '梅洛', en: 'Merlot', about: '李子与巧克力的香气，口感圆润，单宁柔和。' },
  { Id: 3, Name: '品丽珠', en: 'Cabernet Franc', about: '覆盆子与紫罗兰的香气，为混酿带来清新与芬芳。' },
  { Id: 4, Name: '黑皮诺', en: 'Pinot Noir', about: '樱桃、玫瑰与林下气息，酒体轻盈而层次细腻。' },
  { Id: 5, Name: '西拉', en: 'Syrah', about: '黑莓与黑胡椒的香气，色泽深浓，余味辛香。' },
  { Id: 6, Name: '歌海娜', en: 'Grenache', about: '熟草莓与甘草的香气，酒体饱满，口感温暖。' },
  { Id: 7, Name: '桑娇维塞', en: 'Sangiovese', about: '酸樱桃与干草本的香气，酸度明快，极宜佐餐。' },
  { Id: 8, Name: '内比奥罗', en: 'Nebbiolo', about: '玫瑰与焦油的香气，色浅而单宁强劲，久存愈佳。' },
  { Id: 9, Name: '丹魄', en: 'Tempranillo', about: '红李与烟草的香气，与橡木桶相得益彰。' },
  { Id: 10, Name: '霞多丽', en: 'Chardonnay', about: '柑橘、黄油与烤坚果的香气，最能映照风土与酿造。' },
  { Id: 11, Name: '长相思', en: 'Sauvignon Blanc', about: '醋栗叶与百香果的香气，酸度清脆爽口。' },
  { Id: 12, Name: '雷司令', en: 'Riesling', about: '青柠、白桃与矿物气息，酸度高而余味悠长。' },
  { Id: 13, Name: '赛美蓉', en: 'Sémillon', about: '蜂蜜与杏子的香气，贵腐甜酒的灵魂。' },
  { Id: 14, Name: '科维纳', en: 'Corvina', about: '酸樱桃与杏仁的香气，风干后浓郁饱满。' },
  { Id: 15, Name: '马尔贝克', en: 'Malbec', about: '紫罗兰与黑李的香气，色泽深紫，单宁丝滑。' },
  { Id: 16, Name: '佳美娜', en: 'Carménère', about: '黑莓与青椒的香气，口感柔顺多汁。' },
  { Id: 17, Name: '马瑟兰', en: 'Marselan', about: '荔枝与黑色浆果的香气，在中国产区大放异彩。' },
  { Id: 18, Name: '白诗南', en: 'Chenin Blanc', about: '榅桲与洋甘菊的香气，干甜皆宜。' },
];

export const kinds = [
  { Id: 1, Name: '红葡萄酒' },
  { Id: 2, Name: '桃红葡萄酒' },
  { Id: 3, Name: '起泡酒' },
  { Id: 4, Name: '白葡萄酒' },
  { Id: 5, Name: '甜葡萄酒' },
] as const;

/** The series that the category panels open; the same ids as in the app's own tables. */
export const series: Named[] = [
  { Id: 3, Name: '1855列级庄' },
  { Id: 1, Name: '波尔多中级庄' },
  { Id: 12, Name: '格拉夫列级庄' },
  { Id: 2, Name: '圣埃美隆列级' },
  { Id: 14, Name: '波美侯名庄' },
  { Id: 4, Name: '勃艮第特级园' },
  { Id: 5, Name: '勃艮第一级园' },
  { Id: 6, Name: '勃艮第金丘名村' },
  { Id: 20, Name: '勃艮第大区级' },
  { Id: 18, Name: '罗纳河谷' },
  { Id: 17, Name: '超级托斯卡纳' },
  { Id: 7, Name: '意大利阿玛罗尼' },
  { Id: 10, Name: '意大利布鲁奈罗' },
  { Id: 9, Name: '巴巴莱斯科' },
  { Id: 8, Name: '意大利巴罗洛' },
  { Id: 11, Name: '意大利基安帝' },
  { Id: 15, Name: '西班牙名庄' },
  { Id: 16, Name: '美国加州名庄' },
  { Id: 13, Name: '新西兰名庄' },
  { Id: 27, Name: '苏玳列级庄' },
  { Id: 33, Name: '卢瓦尔名庄' },
  { Id: 32, Name: '德国雷司令' },
  { Id: 19, Name: '智利精选' },
  { Id: 31, Name: '右岸车库酒' },
  { Id: 40, Name: '年份香槟' },
  { Id: 51, Name: '中国名庄' },
  { Id: 42, Name: '新世界精选' },
];

export const gradings: Named[] = [
  { Id: 1, Name: '一级庄' },
  { Id: 2, Name: '二级庄' },
  { Id: 3, Name: '三级庄' },
  { Id: 4, Name: '四级庄' },
  { Id: 5, Name: '五级庄' },
  { Id: 6, Name: '特级园' },
  { Id: 7, Name: '一级园' },
  { Id: 8, Name: '中级庄' },
  { Id: 9, Name: '列级庄' },
  { Id: 10, Name: 'DOCG' },
  { Id: 11, Name: '优质珍藏' },
];

/** Yuan a bottle, from and below. */
export const priceRanges = [
  { Id: 1, Name: '200元以下', from: 0, below: 200 },
  { Id: 2, Name: '200-500元', from: 200, below: 500 },
  { Id: 3, Name: '500-1000元', from: 500, below: 1000 },
  { Id: 4, Name: '1000-3000元', from: 1000, below: 3000 },
  { Id: 5, Name: '3000元以上', from: 3000, below: Number.POSITIVE_INFINITY },
];

export const scoreRanges = [
  { Id: 1, Name: '90分以上', from: 90 },
  { Id: 2, Name: '93分以上', from: 93 },
  { Id: 3, Name: '95分以上', from: 95 },
  { Id: 4, Name: '98分以上', from: 98 },
];

/** The guides whose scores the shop quotes. */
export const guides = [
  { NameShort: 'VJ', Name: '《藤刊》', en: 'Vine Journal' },
  { NameShort: 'CG', Name: '《酒窖指南》', en: 'The Cellar Guide' },
  { NameShort: 'AT', Name: '《品鉴年鉴》', en: 'Annals of Tasting' },
];

export const named = <Item extends Named>(items: readonly Item[], id: number): Item => {
  const item = items.find(({ Id }) => Id === id);
  if (!item) throw new Error(`No entry ${id} in [${items.map(({ Name }) => Name)}]`);
  return item;
};
