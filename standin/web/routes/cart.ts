import {
  addOnLine,
  billOf,
  canAddExtra,
  choose,
  chosenLines,
  extra,
  FREE_DELIVERY_FROM,
  type PricedLine,
  priced,
  purchaseError,
} from '../../mall/checkout';
import type { Member } from '../../mall/seed/members';
import { page, refuse } from '../../routing';
import type { Shop } from '../../shop';
import { html } from '../html';
import {
  amount,
  commandButton,
  empty,
  goodsRow,
  icon,
  loginButton,
  memberForm,
  opening,
  price,
  recommended,
} from '../parts';

const shops = [
  { type: 1, name: '现货商城', note: `满${FREE_DELIVERY_FROM}元恒温包邮` },
  { type: 4, name: '跨境商城', note: '保税仓直发，含税' },
  { type: 3, name: '波尔多期酒', note: '装瓶后发货' },
  { type: 6, name: '机场店', note: '云港机场店当日发出' },
];

const tick = (isOn: boolean, label: string, isOff = false) =>
  html`<label class="tick"><input type="checkbox" name="chosen" aria-label="${label}" data-sends ${isOn && 'checked'} ${isOff && 'disabled'}></label>`;

const cartRow = (line: PricedLine, isTicked: boolean) => {
  const { product, quantity, spec, isExtra } = line;
  const reason = purchaseError(product, quantity, spec);
  const more = purchaseError(product, quantity + 1, spec);
  const stepper = isExtra
    ? html`<span class="grey">×1</span>`
    : html`<span class="stepper">
    <button name="to" value="${quantity - 1}" aria-label="减少" ${quantity === 1 && 'disabled'}>−</button>
    <input name="count" value="${quantity}" inputmode="numeric" maxlength="3" aria-label="数量" data-sends>
    <button name="to" value="${quantity + 1}" aria-label="增加" ${more && 'disabled'}>+</button>
  </span>`;
  return html`<form class="row goods" method="post" action="/cart/line?productId=${product.id}&spec=${spec}${isExtra && '&extra=1'}">
  ${tick(isTicked, product.name, !!reason)}
  ${goodsRow(line, stepper)}
  ${reason && html`<p class="warning">${reason}</p>`}
  <button class="bare remove" name="to" value="0" aria-label="删除">${icon('trash-can-outline', '#b5aca3', 18)}</button>
</form>`;
};

const filledCart = (shop: Shop, member: Member) => {
  const lines = priced(shop, member, member.cart);
  const bought = chosenLines(shop, member);
  const chosen = lines.filter((_, index) => bought.includes(member.cart[index]!));
  const offersAddOn = canAddExtra(shop, bought) && !member.cart.some(({ isExtra }) => isExtra);
  const { goods, points, delivery } = billOf(chosen);
  const count = chosen.reduce((sum, { quantity }) => sum + quantity, 0);
  const all = html`<label class="tick"><input type="checkbox" name="chosen" data-sends ${chosen.length === lines.length && 'checked'}>全选</label>`;
  return html`<main>
${shops
  .map(part => ({ ...part, lines: lines.filter(({ product }) => product.type === part.type) }))
  .filter(group => group.lines.length > 0)
  .map(
    ({ type, name, note, lines }) => html`<section class="card">
  <div class="between"><h2>${name}</h2><small>${note}</small></div>
  ${lines.map(line => cartRow(line, chosen.includes(line)))}
  ${
    type === 1 &&
    offersAddOn &&
    html`<form class="between" method="post" action="/cart/extra"><span>加 ¥${extra.addOnPrice} 换购水晶杯一对</span><button class="small plain">换购</button></form>`
  }
</section>`,
  )}
${recommended(shop)}
</main>
<form class="bottom-bar" method="post" action="/cart/all">
  ${all}
  <div class="sum" data-hidden-on="rightStartEditText" data-shown-on="rightEndEditText">
    <span>合计 ${price(goods, 'big')}</span>
    <small>${points ? `另需 ${amount(points)} 积分 · ` : ''}${delivery ? `运费 ¥${delivery}` : '免运费'}</small>
  </div>
  <span data-hidden-on="rightStartEditText" data-shown-on="rightEndEditText">
    ${count ? commandButton(`去结算(${count})`, opening('/order/confirm', '确认订单')) : html`<button type="button" disabled>去结算</button>`}
  </span>
  <span data-shown-on="rightStartEditText" data-hidden-on="rightEndEditText" hidden>
    <button class="plain" name="do" value="keep">移入收藏</button>
    <button name="do" value="remove">删除</button>
  </span>
</form>`;
};

/** Updates the app's other cart pages and its cart count. */
const changed = { commands: [{ command: 'updateCartPage' }] };

export default [
  page('appWeb', '/cart', ({ member, shop }) => ({
    title: '我的购物车',
    follows: ['reloadCart', 'getCartNum', 'loginStateChange', 'backRefresh'],
    commands: member?.cart.length ? [{ command: 'showRightEditText' }] : [],
    body: !member
      ? html`${empty('cart-outline', '登录后可查看购物车中的美酒', loginButton)}${recommended(shop)}`
      : member.cart.length
        ? filledCart(shop, member)
        : html`${empty('cart-outline', '购物车还是空的，去挑一瓶吧', commandButton('去逛逛', { command: 'openMemberShopPage' }))}${recommended(shop)}`,
  })),

  memberForm('/cart/line', ({ query, body, member, shop }) => {
    const line = member.cart.find(
      ({ productId, spec, isExtra }) =>
        productId === Number(query['productId']) &&
        spec === Number(query['spec']) &&
        !!isExtra === !!query['extra'],
    );
    if (!line) return refuse('商品已不在购物车中');
    const quantity = Number(body['to'] ?? body['count']);
    if (quantity === 0) {
      member.cart = member.cart.filter(other => other !== line);
      return changed;
    }
    choose(shop, line, 'chosen' in body);
    if (quantity === line.quantity) return;
    const reason = purchaseError(shop.product(line.productId), quantity, line.spec);
    if (reason) refuse(reason);
    line.quantity = quantity;
    return changed;
  }),

  memberForm('/cart/extra', ({ member, shop }) => {
    if (!canAddExtra(shop, member.cart)) refuse('请先选择参与活动的酒款');
    if (!member.cart.some(({ isExtra }) => isExtra)) member.cart.push(addOnLine());
    return changed;
  }),

  memberForm('/cart/all', ({ body, member, shop }) => {
    const chosen = chosenLines(shop, member);
    if (!body['do']) {
      for (const line of member.cart) choose(shop, line, 'chosen' in body);
      return;
    }
    if (chosen.length === 0) refuse('请先选择商品');
    if (body['do'] === 'keep')
      member.favourites = [...new Set([...member.favourites, ...chosen.map(({ productId }) => productId)])];
    member.cart = member.cart.filter(line => !chosen.includes(line));
    return { ...changed, toast: body['do'] === 'keep' ? '已移入美酒收藏' : '已删除' };
  }),
];
