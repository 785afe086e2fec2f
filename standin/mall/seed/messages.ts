import { UrlUtil } from '@/config/UrlUtil';
import type { MessageRecord } from '@/store/message/records';
import { bannerPicture, bottlePicture, viewPicture } from '../../pictures/addresses';
import { daysAgo } from './dates';
import { productUrl, searchUrl } from './links';
import { firstBottleOf } from './products';
import { wines } from './wines';

const shop = UrlUtil.getAppBaseUrl();
const knowledge = UrlUtil.getWineKnowledgeBaseUrl();

/** The member's personal adviser. */
export const adviser = { name: '专属品酒师 · 许知夏', telephone: '021-6100 0000' };

/** 25 offers, three pages of them, and a few messages of every other type. The newest of a type comes first. */
export const seedMessages = (): MessageRecord[] =>
  [
    ...offers(),
    message(0, '您的订单已发货', '订单 M202600090015 正在派送途中', 0, {
      PictureUrls: [bottlePicture(1020)],
      Url: `${shop}/account/orderinfo/90015`,
    }),
    message(0, '订单待付款', '订单 M202600090018 尚未付款，库存有限，请尽快支付', 0, {
      PictureUrls: [bottlePicture(1041)],
      Url: `${shop}/account/orderinfo/90018`,
    }),
    message(0, '订单已完成', '订单 M202600090009 已签收', 41, {
      PictureUrls: [bottlePicture(1052)],
      Url: `${shop}/account/orderinfo/90009`,
      IsRead: true,
    }),
    message(2, adviser.name, '您问的 2016 年份到了，要为您留一瓶吗？', 1),
    message(3, '您的酒标已识别', '圣朗贝尔酒庄 2016，点击查看', 6, {
      Url: `${knowledge}/wine/info/${wines[3]!.guid}?year=2016`,
      PictureUrls: [bottlePicture(1011)],
    }),
    message(4, '积分将于月底到期', '320', 2, {
      SubTitle: '到积分兑换专区看看吧',
      Url: `${shop}/recommend/8`,
    }),
    message(4, '积分到账', '+980', 40, {
      SubTitle: '订单 M202600090009 已完成',
      Url: `${shop}/account/jifen`,
      IsRead: true,
    }),
    message(5, '登录提醒', '您的账户在新设备上登录，如非本人操作，请尽快修改登录密码', 9, { IsRead: true }),
    message(6, '一瓶好酒要醒多久', '年份、单宁与醒酒器，都会改变答案', 1, {
      PictureUrls: [viewPicture('decanting-table')],
      Url: `${knowledge}/culture/2`,
      HitCount: 5210,
    }),
    message(6, '左岸与右岸，隔的不只是一条河', '从砾石到黏土，两岸的土壤写着两种性格', 8, {
      PictureUrls: ['gironde-estate', 'gironde-vineyard', 'gironde-cellar'].map(name => viewPicture(name)),
      Url: `${knowledge}/culture/1`,
      HitCount: 8730,
      IsRead: true,
    }),
  ].map((entry, index) => ({ ...entry, Id: 3001 + index }));

const message = (
  Type: number,
  Title: string,
  Description: string,
  age: number,
  fields: Partial<MessageRecord> = {},
): MessageRecord => ({
  Id: 0,
  Type,
  Title,
  Description,
  PictureUrls: [],
  Url: '',
  Date: daysAgo(age, 1 + ((age * 1.37 + Type * 0.29) % 5)).slice(0, 16),
  IsRead: false,
  ...fields,
});

const offers = () =>
  wines.slice(0, 25).map((wine, index) => {
    const days = index * 3;
    const newest = firstBottleOf(wine) + wine.years.length - 1;
    const bottle = productUrl({ id: newest, type: 1 });
    const [title, Url] = (
      [
        [`${wine.name}新年份到店`, bottle],
        [`${wine.appellation}名庄专场`, searchUrl(wine.appellation)],
        [`品酒师推荐：${wine.name}`, bottle],
      ] as const
    )[index % 3]!;
    return message(1, title, `${wine.appellation}产区 ${wine.score} 分佳酿，库存有限，先到先得`, days, {
      PictureUrls: [
        bannerPicture(700, 326, {
          title,
          text: wine.nameEn,
          bottles: [newest],
          theme: index % 2 ? 'vine' : 'wine',
        }),
      ],
      Url,
      IsRead: index > 3,
    });
  });
