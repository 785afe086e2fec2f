import type { HKVipLevelInfo } from '@/appModules/hkShop/store/config/types';
import type { Account } from './types';
import { cents, inDays } from './units';

/** The members' ranks by what they spend in a year, with the share of a price that each pays. */
export const ranks = [
  { type: 'NORMAL', name: '注册会员', from: 0, discount: 1, pointRate: 1, benefits: [] },
  {
    type: 'VIP',
    name: 'Plus会员',
    from: 2000,
    discount: 0.95,
    pointRate: 1,
    benefits: ['购酒享<b>95折</b>'],
  },
  {
    type: 'VIPPlus',
    name: '白金会员',
    from: 20_000,
    discount: 0.93,
    pointRate: 2,
    benefits: ['购酒享<b>93折</b>', '购酒累积<b>2倍</b>积分', '新酒优先预订'],
  },
  {
    type: 'BlackGold',
    name: '黑金会员',
    from: 100_000,
    discount: 0.9,
    pointRate: 2,
    benefits: ['购酒享<b>9折</b>', '购酒累积<b>2倍</b>积分', '专属品酒师', '品鉴会每季两席'],
  },
];
type Rank = (typeof ranks)[number];

const levels = ranks.slice(1).map(({ name, from, benefits }) => ({
  name,
  requirements: [`12个月内消费满 <b>HK$ ${from.toLocaleString('en')}</b>`],
  benefits,
}));

export const vipLevels: HKVipLevelInfo = {
  vip_levels: levels,
  remarks: ['会员等级有效期12个月。', '积分与礼遇仅限香港商城使用。'],
};

const sections = levels.map(
  ({ name, requirements, benefits }) =>
    `<p><b>${name}</b></p><p>${[...requirements, ...benefits].join('<br>')}</p>`,
);

/** The same for product pages. */
export const memberDescHtml = `<div style="padding:10px 15px">${sections.join('<hr>')}</div>`;

/** What an account says about its rank. The highest has no next one, and shows what keeping it takes. */
export const rankFields = (type: string, monetary = 0) => {
  const index = ranks.findIndex(rank => rank.type === type);
  const [rank, next] = ranks.slice(index) as [Rank, Rank?];
  return {
    accountRankType: type,
    accountRankName: `香港${rank.name}`,
    plus: index > 0,
    monetary,
    nextGradeName: next?.name ?? null,
    nextGradeValue: cents(Math.max((next ?? rank).from - monetary, 0)),
  };
};

/** A rank that is reached holds for a year; nobody loses one by buying. */
export const countSpending = ({ profile }: Account, amount: number) => {
  const monetary = cents((profile.monetary ?? 0) + amount);
  const held = ranks.findIndex(({ type }) => type === profile.accountRankType);
  const reached = ranks.findLastIndex(({ from }) => from <= monetary);
  Object.assign(profile, rankFields(ranks[Math.max(held, reached)]!.type, monetary));
  if (reached > held) profile.vipExpiredTime = inDays(365);
};
