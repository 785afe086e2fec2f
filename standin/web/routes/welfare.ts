import { UrlUtil } from '@/config/UrlUtil';
import type { Member, OrderState } from '../../mall/seed/members';
import type { Product } from '../../mall/seed/products';
import { page } from '../../routing';
import type { Shop } from '../../shop';
import { html, type Markup } from '../html';
import { amount, empty, header, loginButton, memberPage, pageLink, productGrid } from '../parts';
import { orderList, orderSearch, states, stateTabs } from './orders';

const exchange = ({ id }: Product) =>
  pageLink(
    `/order/ActivityConfirm?ids=${id}&quantity=1&cartType=&isCheckCoupon=true&spec=1`,
    '确认兑换',
    '立即兑换',
    'button small',
  );

const balance = (member?: Member) =>
  html`<section class="balance">${
    member
      ? html`<span><small>${member.NickName}，您的可用积分</small><b>${amount(member.points)}</b></span>
${pageLink('/account/jifen', '我的积分', '积分明细', 'button plain')}`
      : html`<span>登录后查看积分，兑换会员好礼</span>${loginButton}`
  }</section>`;

const pointsGoods = ({ products }: Shop) => html`<h2 class="ornate">积分好礼</h2>
${productGrid(
  products.filter(({ points, published }) => points && published),
  exchange,
)}`;

const goodsPage = (
  path: string,
  title: string,
  choose: (shop: Shop) => Product[],
  aside?: (product: Product) => Markup,
) =>
  page('appWeb', path, ({ shop }) => {
    const products = choose(shop);
    return {
      title,
      body: products.length
        ? html`<main class="listing">${productGrid(products, aside)}</main>`
        : empty('glass-wine', '暂无酒款'),
    };
  });

/** The points mall's names of the states. */
const mallStates: Record<string, OrderState> = {
  WAIT_PAY: 'REQUIRE_PAYING',
  ON_WMS: 'DELIVERING_GOODS',
  SHIPPED: 'RECEIVING_GOODS',
  COMPLETED: 'FINISH',
};
const mallTabs = [
  { name: '全部', number: '' },
  ...Object.entries(mallStates).map(([number, state]) => ({ name: states[state].name, number })),
];
const exchanged = ({ orders }: Member) => orders.filter(({ points }) => points);

export default [
  page('appWeb', '/recommend/8', ({ member, shop }) => ({
    title: '会员福利',
    follows: ['loginStateChange', 'backRefresh'],
    body: html`<main>${balance(member)}${pointsGoods(shop)}</main>`,
  })),
  page('appWeb', '/recommend/:id', ({ params, shop }) => {
    const blocks = Object.values(shop.content.recommendations);
    const found = blocks.find(block => block?.moreUrl.endsWith(`/recommend/${params['id']}`));
    return {
      title: found?.title ?? '为您推荐',
      body: found
        ? html`<main class="listing">${productGrid(found.productIds.flatMap(id => shop.product(id) ?? []))}</main>`
        : empty('glass-wine', '活动已结束'),
    };
  }),
  goodsPage(
    '/pluslist',
    'Plus专区',
    ({ products }) => products.filter(({ plusPrice }) => plusPrice),
    ({ plusPrice = 0 }) => html`<b class="tag">Plus价 ¥${amount(plusPrice)}</b>`,
  ),
  goodsPage('/account/groupbuying', '会员特惠', ({ products }) =>
    products.filter(({ promotionPrice, published }) => promotionPrice && published),
  ),

  // The app shows the points mall without a bar of its own.
  page('pointsWeb', '/', ({ member, shop }) => ({
    title: '积分商城',
    follows: ['loginStateChange', 'backRefresh'],
    body: html`${header('积分商城', 'blue', pageLink(`${UrlUtil.getJFShopAppBaseUrl()}/Order/OrderList`, '兑换记录', '记录', 'side'))}
<main class="blue">${balance(member)}${pointsGoods(shop)}</main>`,
  })),
  memberPage(
    '/Order/OrderList',
    '兑换记录',
    ({ query, member, shop }) => {
      const { status = '', hiddenBar } = query;
      const state = mallStates[status];
      return {
        title: '兑换记录',
        follows: ['backRefresh', 'loginStateChange'],
        body: html`${hiddenBar ? stateTabs('/Order/OrderList?hiddenBar=true&status=', status, mallTabs) : header('兑换记录', 'blue')}
${orderList(
  shop,
  exchanged(member).filter(order => !state || order.state === state),
)}`,
      };
    },
    'pointsWeb',
  ),
  memberPage(
    '/Order/OrderSearch',
    '搜索订单',
    ({ query, member, shop }) => ({
      title: '搜索订单',
      body: orderSearch(shop, exchanged(member), '/Order/OrderSearch', query['key']?.trim()),
    }),
    'pointsWeb',
  ),
];
