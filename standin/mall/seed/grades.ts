import { UrlUtil } from '@/config/UrlUtil';
import type { GradeRights, UserGradeModel } from '@/store/accountIndex/records';
import type { Member } from './members';

/** Member grades, by yearly spending. */
const grades = [
  { name: '普通会员', from: 0, rights: ['购酒积分', '生日礼券'] },
  { name: '银卡会员', from: 1000, rights: ['购酒积分', '生日礼券', '新酒优先'] },
  { name: '金卡会员', from: 5000, rights: ['购酒积分', '生日礼券', '新酒优先', '专属顾问'] },
  { name: '白金会员', from: 20000, rights: ['生日礼券', '新酒优先', '名庄配额', '专属顾问'] },
  { name: '钻石会员', from: 50000, rights: ['新酒优先', '名庄配额', '品鉴会席位', '专属顾问'] },
];

const gradePage = `${UrlUtil.getAppBaseUrl()}/account/mygrade`;
const figure = (amount: number) => amount.toLocaleString('zh-CN');

/** What the member has paid for. */
const spentBy = ({ orders }: Member) =>
  orders
    .filter(({ state }) => state !== 'REQUIRE_PAYING' && state !== 'CANCELLED')
    .reduce((sum, { total }) => sum + total, 0);

/** From 0, 普通会员, to 4, 钻石会员. */
export const levelOf = (member: Member) => grades.findLastIndex(({ from }) => spentBy(member) >= from);
export const gradeOf = (member: Member) => grades[levelOf(member)]!;

export const ladderOf = (member: Member): UserGradeModel => {
  const level = levelOf(member);
  const next = grades[level + 1];
  const { from } = gradeOf(member);
  const spent = spentBy(member);
  const progress = next ? Math.min((spent - from) / (next.from - from), 0.95) : 0;
  return {
    gradeList: grades.map(({ name, from }) => ({
      gradeName: name,
      conditionTitle: from ? '年消费满' : '注册即享',
      conditionText: from ? `${figure(from)}元` : '',
      url: gradePage,
    })),
    gradePercentageValue: (level + progress) / (grades.length - 1),
    // The Hong Kong member centre turns "达…元" and "需…元" into dollars, which these amounts are not.
    amountTextDes: `商城近一年已消费<b>¥${figure(spent)}</b>`,
    howMuchToNextGradeTextDes: next
      ? {
          text: `再消费<b>¥${figure(next.from - spent)}</b>即可升级为商城${next.name}`,
          url: gradePage,
        }
      : { text: '您已是最高等级', url: gradePage },
  };
};

export const rightsOf = (member: Member): GradeRights => ({
  title: `商城${gradeOf(member).name}权益`,
  items: gradeOf(member).rights.map(content => ({ content, url: gradePage })),
});
