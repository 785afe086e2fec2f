import { billOf, cancelOrder, ownOrder, priced, purchaseError, receiveOrder } from '../../mall/checkout';
import type { Order, OrderState } from '../../mall/seed/members';
import { bottlePicture } from '../../pictures/addresses';
import { refuse } from '../../routing';
import type { Shop } from '../../shop';
import { html } from '../html';
import type { Command } from '../layout';
import {
  backButton,
  commandButton,
  empty,
  goodsCard,
  icon,
  memberForm,
  memberPage,
  named,
  pageLink,
  price,
  sumRow,
  worth,
} from '../parts';

/** Each state's label, and its number in the app's requests. */
export const states: Record<OrderState, { name: string; number: string; note: string }> = {
  REQUIRE_PAYING: { name: '待付款', number: '1', note: '库存有限，请尽快支付' },
  PAYING: { name: '付款未完结', number: '11', note: '还有尾款待支付' },
  DELIVERING_GOODS: { name: '待发货', number: '3', note: '恒温仓正在为您备货' },
  RECEIVING_GOODS: { name: '待收货', number: '4', note: '美酒正在路上' },
  FINISH: { name: '已完成', number: '5', note: '感谢选购，期待您的品鉴' },
  CANCELLED: { name: '已取消', number: '0', note: '积分与优惠券已退回' },
};
const listedStates = Object.values(states).filter(({ number }) => /^[1345]$/.test(number));

/** Filters an order list; each tab's value completes the address. */
export const stateTabs = (address: string, current: string, tabs: { name: string; number: string }[]) =>
  html`<nav class="tabs">${tabs.map(
    ({ name, number }) =>
      html`<a href="${address}${number}" ${number === current && 'aria-current="page"'}>${name}</a>`,
  )}</nav>`;

const toCashier = ({ id }: Order): Command => ({
  command: 'openCashierPage',
  payload: { url: named(`/order/cashier?id=${id}`, '收银台') },
});

const orderPath = ({ id }: Order) => `/account/orderinfo/${id}`;

const sumName = ({ state, total }: Order) => {
  if (state === 'REQUIRE_PAYING') return '应付';
  if (state === 'CANCELLED') return '合计';
  return total ? '实付' : '兑换';
};

const orderCard = (shop: Shop, order: Order) => {
  const { no, state, lines, total, points } = order;
  const count = lines.reduce((sum, { quantity }) => sum + quantity, 0);
  const [first] = lines;
  return html`<section class="card order">
  ${pageLink(
    orderPath(order),
    '订单详情',
    html`<span class="between"><small>${no}</small><b class="state">${states[state].name}</b></span>
    <span class="bottles">${lines.map(({ productId }) => html`<span class="bottle"><img src="${bottlePicture(productId)}" alt=""></span>`)}
      ${lines.length === 1 && html`<span class="name">${shop.product(first!.productId)?.name}</span>`}</span>`,
  )}
  <div class="between"><small>共 ${count} 件</small><span>${sumName(order)} ${worth({ price: total, points })}</span></div>
  ${state === 'REQUIRE_PAYING' && html`<div class="actions">${commandButton('去支付', toCashier(order), 'small')}</div>`}
  ${state === 'RECEIVING_GOODS' && html`<div class="actions">${pageLink(orderPath(order), '订单详情', '查看物流', 'button small plain')}</div>`}
</section>`;
};

export const orderList = (shop: Shop, orders: Order[]) =>
  orders.length > 0
    ? html`<main>${orders.map(order => orderCard(shop, order))}</main>`
    : empty('text-box-outline', '没有相关订单');

/** The text that an order search matches. */
const textOf = (shop: Shop, { no, lines }: Order) =>
  [no, ...lines.map(({ productId }) => shop.product(productId)?.name)].join(' ');

/** The order search; `path` is the page's own. */
export const orderSearch = (shop: Shop, orders: Order[], path: string, key = '') => html`
<form class="header search" action="${path}">
  ${backButton()}
  <input type="hidden" name="s" value="1">
  <input type="search" name="key" value="${key}" placeholder="订单号或酒款名称" aria-label="搜索订单">
  <button class="small">搜索</button>
</form>
${
  key
    ? orderList(
        shop,
        orders.filter(order => textOf(shop, order).includes(key)),
      )
    : empty('text-box-search-outline', '输入订单号或酒款名称查找订单')
}`;

const tracking = ({ tracking }: Order) =>
  tracking &&
  html`<section class="card"><h2>${tracking.ExpName}</h2><ol class="track">${tracking.Status.map(
    ({ status, time }) => html`<li><span>${status}</span><small>${time}</small></li>`,
  )}</ol></section>`;

const actions: Partial<Record<OrderState, (order: Order) => ReturnType<typeof html>>> = {
  REQUIRE_PAYING: order =>
    html`<button class="plain" name="do" value="cancel">取消订单</button>${commandButton('去支付', toCashier(order))}`,
  RECEIVING_GOODS: () => html`<button name="do" value="receive">确认收货</button>`,
  FINISH: () => html`<button name="do" value="again">再次购买</button>`,
};

export default [
  memberPage('/account/myorder', '我的订单', ({ query, member, shop }) => {
    const { state = '-1', s, key = '' } = query;
    if (s)
      return { title: '搜索订单', body: orderSearch(shop, member.orders, '/account/myorder', key.trim()) };
    const shown = member.orders.filter(order => state === '-1' || states[order.state].number === state);
    return {
      title: '我的订单',
      follows: ['backRefresh', 'loginStateChange'],
      body: html`${stateTabs('/account/myorder?state=', state, [{ name: '全部', number: '-1' }, ...listedStates])}
${orderList(shop, shown)}`,
    };
  }),
  memberPage('/account/paidnotcompleted', '付款未完结', ({ member, shop }) => ({
    title: '付款未完结',
    follows: ['backRefresh'],
    body: orderList(
      shop,
      member.orders.filter(({ state }) => state === 'PAYING'),
    ),
  })),

  memberPage('/account/orderinfo/:id', '订单详情', ({ params, member, shop }) => {
    const title = '订单详情';
    const order = ownOrder(member, params['id']);
    if (!order) return { title, body: empty('text-box-remove-outline', '没有找到这笔订单') };
    const { id, no, state, total, points, coupon, time, address } = order;
    const lines = priced(shop, member, order.lines);
    const { goods, delivery, off, wineCoupon, plusFee, ...bill } = billOf(lines, order);
    return {
      title,
      follows: ['backRefresh', 'loginStateChange'],
      body: html`<main>
<section class="banner"><h1>${states[state].name}</h1><p>${states[state].note}</p></section>
${tracking(order)}
<section class="card address">${icon('map-marker', '#d33e4c', 24)}<span class="grow">${address}</span></section>
${goodsCard(lines)}
<dl class="card sums">
  ${sumRow('商品金额', worth({ price: goods, points: bill.points }))}
  ${sumRow('恒温配送', delivery ? price(delivery) : '免运费')}
  ${coupon && sumRow(coupon.CouponCategoryName, html`−${price(off)}`)}
  ${!!wineCoupon && sumRow('红酒券', html`−${price(wineCoupon)}`)}
  ${!!plusFee && sumRow('Plus会员一年', price(plusFee))}
  ${sumRow(sumName(order), worth({ price: total, points }))}
</dl>
<dl class="card sums">
  ${sumRow('订单编号', html`${no} ${commandButton('复制', { command: 'copyToClipboard', payload: { text: no } }, 'link')}`)}
  ${sumRow('下单时间', time.slice(0, 16))}
</dl>
</main>
<form class="bottom-bar" method="post" action="/account/orderinfo?id=${id}">
  ${commandButton('联系客服', { command: 'openChat', payload: { orderId: id } }, 'plain')}
  <span class="actions">${actions[state]?.(order)}</span>
</form>`,
    };
  }),
  memberForm('/account/orderinfo', ({ query, body, member, shop }) => {
    const order = ownOrder(member, query['id']) ?? refuse('没有找到这笔订单');
    const commands = [{ command: 'updateMemberCenterPage' }];
    switch (body['do']) {
      case 'cancel':
        cancelOrder(shop, member, order);
        return { toast: '订单已取消', commands };
      case 'receive':
        receiveOrder(shop, member, order);
        return { toast: '确认收货成功', commands };
      case 'again': {
        const available = order.lines.filter(
          ({ productId, quantity, spec, isExtra }) =>
            !isExtra && !purchaseError(shop.product(productId), quantity, spec),
        );
        if (available.length === 0) refuse('这些酒款暂时缺货');
        for (const { productId, quantity, spec } of available) {
          const held = member.cart.find(line => line.productId === productId && line.spec === spec);
          if (held) held.quantity = Math.max(held.quantity, quantity);
          else member.cart.push({ productId, quantity, spec });
        }
        return { commands: [{ command: 'updateCartPage' }, { command: 'openCartPage' }] };
      }
      default:
        return refuse('请重试');
    }
  }),
];
