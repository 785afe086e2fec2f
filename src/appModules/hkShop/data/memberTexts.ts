export const pointsParagraphs = [
  '如何获得积分：会员在澄醴阁网上商城购买葡萄酒，或通过合作伙伴的积分计划在众多网上商户购物，均可获得积分。',
  '积分可以兑换：合作伙伴的健康保险计划，澄醴阁网上商城的珍稀佳酿与酒具，以及合作伙伴积分计划内的商品和礼遇。',
];

const points = (rate: string) => `购酒获赠${rate}积分（期酒及促销酒款除外）`;
const storage = (months: number) => `香港商城所购酒款免费寄存${months}个月`;
const spending = (amount: string) => `365天内累计消费满<b>${amount}</b>，自达成之日起一年内有效`;

const tiers = [
  {
    name: '注册会员',
    condition: '在澄醴阁App<b>免费注册</b>',
    benefits: ['享会员价', points('等额'), storage(3), '使用酒标识别'],
  },
  {
    name: 'Plus会员',
    condition: '支付年费<b>299元</b>',
    benefits: ['享Plus专享价', points('等额'), storage(6), '会员日专属优惠', '观看葡萄酒视频课程'],
  },
  {
    name: '金卡Plus会员',
    condition: spending('10,000元'),
    benefits: ['享Plus专享价及金卡折扣', points('等额'), storage(12)],
  },
  {
    name: '白金会员',
    condition: spending('50,000元'),
    benefits: ['享白金会员折扣及品鉴会席位', points('双倍'), storage(18), '获赠智能酒柜代金券'],
  },
  {
    name: '黑金会员',
    condition: spending('200,000元'),
    benefits: ['享黑金会员折扣及品鉴会贵宾席位', points('双倍'), storage(24), '获赠智能酒柜一台'],
  },
];

const sections = tiers.map(
  ({ name, condition, benefits }) =>
    `<div style="color:#525252"><p style="font-size:16px;color:#222"><b>${name}</b></p>` +
    `<p><b>达成条件：</b>${condition}</p>` +
    `<p><b>会员权益：</b>${benefits.map((benefit, index) => `<br>${index + 1}. ${benefit}`).join('')}</p></div>`,
);

/** Shown for products without `memberDescHtml`. */
export const memberDocument = `<div style="padding:10px 15px">${sections.join('<hr>')}</div>`;
