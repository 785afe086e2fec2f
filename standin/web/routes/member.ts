import { serviceHotline } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { earnedPoints } from '../../mall/checkout';
import { type Coupon, giveCoupons, moneyOff } from '../../mall/coupons';
import { birthdayCoupons } from '../../mall/seed/coupons';
import { daysAgo } from '../../mall/seed/dates';
import { gradeOf, ladderOf, levelOf } from '../../mall/seed/grades';
import type { Member } from '../../mall/seed/members';
import { page, refuse } from '../../routing';
import type { Shop } from '../../shop';
import { html, type Markup } from '../html';
import {
  amount,
  commandButton,
  empty,
  hiddenMobile,
  icon,
  loginButton,
  memberForm,
  memberPage,
  price,
  productGrid,
} from '../parts';

/** The products in one of the member's lists. */
const goodsPage = (path: string, title: string, nothing: string, idsOf: (member: Member) => number[]) =>
  memberPage(path, title, ({ member, shop }) => {
    const products = [...new Set(idsOf(member))].flatMap(id => shop.product(id) ?? []);
    return {
      title,
      body: products.length
        ? html`<main class="listing">${productGrid(products)}</main>`
        : empty('glass-wine', nothing),
    };
  });

const emptyPage = (path: string, title: string, picture: string, nothing: string) =>
  memberPage(path, title, () => ({ title, body: empty(picture, nothing) }));

const balancePage = (
  path: string,
  title: string,
  render: (member: Member, shop: Shop) => [Markup | string, Markup],
) =>
  memberPage(path, title, ({ member, shop }) => {
    const [sum, body] = render(member, shop);
    return {
      title,
      body: html`<main><section class="balance"><span><small>${title}</small><b>${sum}</b></span></section>${body}</main>`,
    };
  });

const couponStates = { useable: '', used: '已使用', expired: '已过期' };
const couponRow = (coupon: Coupon) => {
  const { state, shop, regionId, HighDiscount, CouponCategoryName, Description, StartTime, ExpireTime } =
    coupon;
  const use = { productType: shop, newRetrievalInitStateParams: regionId && { ProductAreaIds: regionId } };
  return html`<li class="coupon ${state}">
  <b>${HighDiscount ? html`${HighDiscount}<i>折</i>` : price(moneyOff(coupon))}</b>
  <span class="grow">${CouponCategoryName}<small>${Description}</small><small><time>${StartTime}</time> 至 <time>${ExpireTime}</time></small></span>
  ${state === 'useable' ? commandButton('去使用', { command: 'shoppingCenter', payload: use }, 'small plain') : couponStates[state]}
</li>`;
};

const rights = [
  ['star-circle-outline', '购酒积分', '酒款每消费 1 元积 1 分，确认收货后到账'],
  ['cake-variant-outline', '生日礼券', '填写生日，生日当月获赠现货与跨境折扣券各一张'],
  ['glass-wine', '新酒优先', '银卡以上优先收到新酒消息'],
  ['account-tie-outline', '专属顾问', '金卡以上由一位品酒师专门照顾'],
] as const;
const featureList = (features: readonly (readonly [drawing: string, name: string, text: string])[]) =>
  html`<ul class="card rights">${features.map(([drawing, name, text]) => html`<li>${icon(drawing, '#9a6c36', 28)}<b>${name}</b><small>${text}</small></li>`)}</ul>`;
const rightsList = featureList(rights);

const cabinetFeatures = [
  ['thermometer', '恒温恒湿', '在手机上随时查看与调节温度'],
  ['fridge-outline', '一眼找到', '每瓶酒在哪一层，酒柜都记得'],
  ['history', '存取有记录', '存入与开瓶，按日历查看'],
  ['tag-heart', '大屏端特惠', '在酒柜大屏购酒更优惠'],
] as const;

export default [
  // The app takes over before these load; a browser without the app gets here.
  ...['login', 'codelogin', 'reg'].map(name =>
    page('appWeb', `/account/${name}`, () => ({
      title: '登录',
      body: empty('cellphone-check', '请在澄醴阁APP中登录或注册', loginButton),
    })),
  ),

  memberPage('/account/info', '个人信息', ({ member }) => ({
    title: '个人信息',
    follows: ['loginStateChange'],
    body: html`<form method="post" action="/account/info"><main>
<section class="card fields">
  <label>昵称<input name="NickName" value="${member.NickName}" maxlength="16" required></label>
  <label>生日<input type="date" name="birthday" value="${member.birthday}" ${member.birthday && 'disabled'}></label>
  <label>手机号码<input value="${hiddenMobile(member.UserName)}" disabled></label>
  <label>会员等级<input value="${gradeOf(member).name}" disabled></label>
</section>
<p class="promise">${member.birthday ? '生日填写后不可修改' : '填写生日，生日当月即可获赠两张折扣券'}</p>
</main><div class="bottom-bar"><button class="wide strong">保存</button></div></form>`,
  })),
  memberForm('/account/info', ({ body, member }) => {
    const { NickName = '', birthday } = body;
    if (!NickName.trim()) refuse('请填写昵称');
    member.NickName = NickName.trim().slice(0, 16);
    const commands = [{ command: 'updateMemberCenterPage' }];
    if (!birthday || member.birthday) return { toast: '已保存', commands };
    if (!(Date.parse(birthday) < Date.now())) refuse('请选择正确的生日');
    member.birthday = birthday;
    if (birthday.slice(5, 7) !== daysAgo(0).slice(5, 7))
      return { toast: '已保存，生日当月将获赠两张折扣券', commands };
    giveCoupons(member, birthdayCoupons);
    return { toast: '已保存，两张生日券已放入您的账户', commands };
  }),

  balancePage('/account/jifen', '我的积分', (member, shop) => {
    const entries = member.orders.flatMap(order => {
      const { no, state, points = 0, time } = order;
      const name = html`订单 ${no}<small>${time.slice(0, 10)}</small>`;
      const earned = state === 'FINISH' ? earnedPoints(shop, member, order) : 0;
      const spent = state === 'CANCELLED' ? 0 : points;
      return [
        { name, change: earned },
        { name, change: -spent },
      ].filter(({ change }) => change);
    });
    const older = member.points - entries.reduce((sum, { change }) => sum + change, 0);
    if (older) entries.push({ name: html`更早的积分`, change: older });
    return [
      amount(member.points),
      html`<section class="card"><h2>积分明细</h2>${entries.map(
        ({ name, change }) =>
          html`<div class="row entry"><span class="grow">${name}</span><b>${change > 0 ? '+' : '−'}${amount(Math.abs(change))}</b></div>`,
      )}${entries.length === 0 && html`<p class="grey">还没有积分记录</p>`}</section>`,
    ];
  }),
  balancePage('/account/quan', '红酒券', ({ wineCoupon }) => [
    `¥${amount(wineCoupon)}`,
    html`<section class="card"><h2>使用说明</h2><p>在商城下单时可抵扣酒款，不设门槛，长期有效。</p></section>`,
  ]),
  memberPage('/account/mycoupon', '代金券', ({ member }) => ({
    title: '代金券',
    body: member.coupons.length
      ? html`<main><ul class="coupons">${member.coupons.map(couponRow)}</ul></main>`
      : empty('ticket-percent-outline', '还没有优惠券'),
  })),
  emptyPage('/account/giftcard', '提货卡', 'card-bulleted-outline', '还没有提货卡'),
  emptyPage(
    '/account/myproductbuycode',
    '邀请码',
    'ticket-account',
    '还没有邀请码，专属顾问会在配额开放时发给您',
  ),
  emptyPage('/account/MyWineMenu', '选酒单', 'clipboard-list-outline', '还没有选酒单，可请专属顾问为您搭配'),
  goodsPage('/account/mystoredproducts', '美酒收藏', '还没有收藏的酒款', ({ favourites }) => favourites),
  goodsPage('/account/Footprint', '浏览历史', '还没有浏览记录', ({ footprints }) => footprints),
  goodsPage('/account/OrderedList', '常购清单', '买过的酒会出现在这里', ({ orders }) =>
    orders.flatMap(({ lines }) => lines.map(({ productId }) => productId)),
  ),

  memberPage('/account/mygrade', '会员权益', ({ member }) => {
    const { gradeList } = ladderOf(member);
    return {
      title: '会员权益',
      body: html`<main><section class="balance"><span><small>${member.NickName}</small><b>${gradeOf(member).name}</b></span></section>
<section class="card">${gradeList.map(
        ({ gradeName, conditionTitle, conditionText }, grade) =>
          html`<div class="row entry ${grade === levelOf(member) && 'own'}"><b class="grow">${gradeName}</b><small>${conditionTitle}${conditionText}</small></div>`,
      )}</section>${rightsList}</main>`,
    };
  }),
  page('appWeb', '/activity/ActivityPromotion88', () => ({
    title: '会员权益',
    body: html`<main>${rightsList}</main>`,
  })),

  page('appWeb', '/activity/ActivityPromotion126', () => ({
    title: '岚柏智能酒柜',
    body: html`<main><section class="balance"><span><small>岚柏智能酒柜</small><b>把酒窖搬回家</b></span></section>
${featureList(cabinetFeatures)}</main>`,
  })),
  memberPage('/account/MyInvitation', '我的分享', ({ member }) => ({
    title: '我的分享',
    body: html`<main class="done full"><h1>请朋友喝第一杯</h1><p>把喜欢的酒介绍给朋友</p>
${commandButton(
  '分享给微信好友',
  {
    command: 'openShareOnlyWxWeb',
    payload: {
      title: `${member.NickName}请您喝一杯`,
      content: '在澄醴阁选一瓶喜欢的酒',
      url: `${UrlUtil.getMmallBaseUrl()}/activity/downloadapp?aid=${member.AccountId}`,
      imgUrl: `${UrlUtil.getAppBaseUrl()}/Images/appIcon.png`,
    },
  },
  'gold strong',
)}</main>`,
  })),

  page('appWeb', '/account/contact', () => ({
    title: '联系我们',
    body: html`<main class="listing"><section class="card">
<a class="row entry" href="tel:${serviceHotline}"><span class="grow">客服热线<small>每天 9:00 至 21:00</small></span><b>${serviceHotline}</b></a>
<div class="row entry"><span class="grow">在线咨询<small>品酒师为您选酒</small></span>${commandButton('咨询', { command: 'openChat' }, 'small')}</div>
</section></main>`,
  })),
  memberPage('/user/feedback', '意见反馈', () => ({
    title: '意见反馈',
    body: html`<form method="post" action="/user/feedback"><main><section class="card fields">
<label>您的建议<textarea name="text" rows="6" maxlength="500" placeholder="哪里可以做得更好？" required></textarea></label></section></main>
<div class="bottom-bar"><button class="wide strong">提交</button></div></form>`,
  })),
  memberForm('/user/feedback', ({ body, member, shop }) => {
    if (!body['text']?.trim()) refuse('请填写您的建议');
    shop.send({ to: '客户服务部', kind: 'mail', text: `${member.UserName}：${body['text']}` });
    return { toast: '谢谢，我们已收到' };
  }),
];
