import {
  billOf,
  chosenLines,
  giftFor,
  ownOrder,
  PLUS_FEE,
  type Purchase,
  placeOrder,
  priced,
  purchaseError,
  useableCoupons,
} from '../../mall/checkout';
import { type Coupon, savingOf } from '../../mall/coupons';
import { finishPayment, partners, startPayment } from '../../mall/payments';
import type { CartLine, Member } from '../../mall/seed/members';
import { type RouteRequest, refuse } from '../../routing';
import type { Shop } from '../../shop';
import { html } from '../html';
import {
  amount,
  commandButton,
  empty,
  goodsCard,
  hiddenMobile,
  icon,
  memberForm,
  memberPage,
  named,
  type Outcome,
  opening,
  price,
  recommended,
  sumRow,
  worth,
} from '../parts';

type Query = RouteRequest['query'];

/** What is being ordered: the products in the URL, or those selected in the cart. */
const wantedLines = (
  { productId, ids = '', quantity = '1', spec = '1' }: Query,
  shop: Shop,
  member: Member,
) => {
  if (ids.includes(','))
    return ids
      .split(';')
      .filter(Boolean)
      .map((pair): CartLine => {
        const [id, count] = pair.split(',').map(Number);
        return { productId: id!, quantity: count!, spec: 1 };
      });
  if (productId || ids)
    return [{ productId: Number(productId || ids), quantity: Number(quantity), spec: Number(spec) || 1 }];
  return chosenLines(shop, member);
};

interface OrderRequest extends Purchase {
  /** The rows of the cart, or rows of their own. */
  wanted: CartLine[];
  coupons: Coupon[];
}

/** The draft order, computed from the page's URL alone. */
const orderRequestOf = ({
  query,
  shop,
  member,
}: {
  query: Query;
  shop: Shop;
  member: Member;
}): OrderRequest => {
  const { buycode, twiceBuyCode, buyPlusType, couponId, wineCoupon, addressId } = query;
  const code = buycode || twiceBuyCode;
  const opensPlus = buyPlusType === '1' && !member.isPlus;
  const wanted = wantedLines(query, shop, member);
  const ordered = [...wanted, ...giftFor(shop, wanted)];
  const lines = priced(shop, { isPlus: opensPlus || member.isPlus }, ordered, code);
  const coupons = useableCoupons(member, lines);
  const { addresses } = member;
  return {
    wanted,
    lines,
    code,
    opensPlus,
    coupons,
    coupon: couponId === '0' ? undefined : (coupons.find(({ Id }) => Id === Number(couponId)) ?? coupons[0]),
    wineCoupon: wineCoupon === '1' ? member.wineCoupon : 0,
    address:
      addresses.find(({ Id }) => Id === Number(addressId)) ??
      addresses.find(({ IsDefaultAddress }) => IsDefaultAddress) ??
      addresses[0],
  };
};

const addressCard = ({ address }: Purchase) => {
  const target = address ? `/account/chooseorderaddress?addressId=${address.Id}` : '/account/addressinfo';
  return html`<button type="button" class="card address" data-command="${JSON.stringify(opening(target, '收货地址'))}">
  ${icon('map-marker', '#d33e4c', 24)}
  <span class="grow">${
    address
      ? html`<b>${address.ReceiptName}</b> <span class="grey">${hiddenMobile(address.MobileNumber)}</span><br>${address.AddressString}`
      : html`<b>请添加收货地址</b>`
  }</span>
  ${icon('chevron-right', '#b5aca3', 22)}
</button>`;
};

const confirmPage = (path: string, title: string) =>
  memberPage(path, title, request => {
    const ordered = orderRequestOf(request);
    const { lines, code, coupons, coupon, opensPlus } = ordered;
    const { member } = request;
    const reason = lines
      .map(({ product, quantity, spec }) => purchaseError(product, quantity, spec, code))
      .find(Boolean);
    if (lines.length === 0 || reason)
      return { title, body: empty('cart-remove', reason ?? '请先选择要购买的商品') };

    const bill = billOf(lines, ordered);
    const { wineCoupon } = billOf(lines, { ...ordered, wineCoupon: member.wineCoupon });
    const option = (id: number, text: string) =>
      html`<option value="${id}" ${id === (coupon?.Id ?? 0) && 'selected'}>${text}</option>`;
    return {
      title,
      follows: ['loginStateChange', 'backRefresh'],
      body: html`<main>
${addressCard(ordered)}
${goodsCard(lines)}
<dl class="card sums">
  ${sumRow('商品金额', worth({ price: bill.goods, points: bill.points }))}
  ${sumRow('恒温配送', bill.delivery ? price(bill.delivery) : '免运费')}
  ${
    coupons.length > 0 &&
    html`<label class="between"><dt>优惠券</dt><dd><select data-param="couponId">
      ${coupons.map(offer => option(offer.Id, `${offer.CouponCategoryName} −¥${amount(savingOf(offer, lines))}`))}
      ${option(0, '不使用优惠券')}
    </select></dd></label>`
  }
  ${
    wineCoupon > 0 &&
    html`<label class="between"><dt>红酒券</dt><dd><select data-param="wineCoupon">
      <option value="0">不使用红酒券</option>
      <option value="1" ${bill.wineCoupon > 0 && 'selected'}>抵扣 −¥${amount(wineCoupon)}</option>
    </select></dd></label>`
  }
  ${opensPlus && sumRow('Plus会员一年', price(bill.plusFee))}
  ${bill.points > 0 && sumRow('可用积分', amount(member.points))}
</dl>
<p class="promise">${icon('shield-check-outline', '#c09a62', 16)} 正品保障 · 全程恒温 · 破损包赔</p>
</main>
<form class="bottom-bar" method="post" action="/order/submit?${new URLSearchParams(request.query).toString()}">
  <div class="sum left"><span>应付 ${worth({ price: bill.total, points: bill.points })}</span>${bill.off + bill.wineCoupon > 0 && html`<small>已优惠 ¥${amount(bill.off + bill.wineCoupon)}</small>`}</div>
  <button class="strong">${bill.total ? '提交订单' : '立即兑换'}</button>
</form>`,
    };
  });

/** Going back mustn't lead to a page that orders again. */
const instead = (command: string, path: string, name: string): Outcome => ({
  commands: [{ command, payload: { url: named(path, name) } }],
  leaves: true,
});

const wayToPay = (way: string, isFirst: boolean) => {
  const [partner, channel] = way.split('_') as [keyof typeof partners, string?];
  const { name, mark, color } = partners[partner];
  return html`<label class="row way">
  <span class="mark" style="background:${color}">${mark}</span>
  <span class="grow">${name}${channel && html`<small>GZUNPay 聚合支付</small>`}</span>
  <input type="radio" name="way" value="${way}" ${isFirst && 'checked'}>
</label>`;
};

const waysToPay = html`<section class="card">
  <h2>支付方式</h2>
  ${Object.keys(partners).map((partner, index) => wayToPay(partner, index === 0))}
</section>
<details class="card"><summary>更多支付方式</summary>
  ${Object.keys(partners).map(partner => wayToPay(`${partner}_GZUNPay`, false))}
</details>`;

const notPaid = html`<p class="notice" data-shown-on="payCancel" hidden>支付未完成，您可以换一种方式重新支付。</p>`;

const plusRights = [
  ['percent', 'Plus专享价', '专区酒款，每瓶立省'],
  ['glass-wine', '名庄品鉴会', '每季一张入场券'],
  ['warehouse', '免费存放', '香港商城购酒可存 12 个月'],
  ['truck-fast-outline', '优先配送', '恒温专车，下单即发'],
] as const;

export default [
  confirmPage('/order/ImmediateConfirm', '确认订单'),
  confirmPage('/order/ActivityConfirm', '确认兑换'),
  confirmPage('/order/confirm', '确认订单'),

  memberForm('/order/submit', request => {
    const { wanted, ...purchase } = orderRequestOf(request);
    const order = placeOrder(request.shop, request.member, purchase);
    request.member.cart = request.member.cart.filter(line => !wanted.includes(line));
    return order.total
      ? instead('openCashierPage', `/order/cashier?id=${order.id}`, '收银台')
      : instead('openReplacePage', `/account/orderinfo/${order.id}`, '兑换成功');
  }),

  memberPage('/order/cashier', '收银台', ({ query, member }) => {
    const order = ownOrder(member, query['id']);
    const title = '收银台';
    if (order?.state !== 'REQUIRE_PAYING')
      return {
        title,
        body: empty('clipboard-check-outline', order ? '这笔订单无需支付' : '没有找到这笔订单'),
      };
    return {
      title,
      body: html`<form method="post" action="/order/pay?id=${order.id}"><main>
<section class="due"><small>请尽快完成支付</small>${price(order.total)}<small>订单号 ${order.no}</small></section>
${notPaid}${waysToPay}
</main>
<div class="bottom-bar"><button class="wide strong">确认支付 ¥${amount(order.total)}</button></div></form>`,
    };
  }),
  memberForm('/order/pay', ({ query, body, member, shop }) => {
    const order = ownOrder(member, query['id']);
    if (order?.state !== 'REQUIRE_PAYING') return refuse('这笔订单无需支付');
    const payment = startPayment(shop, body['way'] ?? '', {
      member,
      title: `澄醴阁订单 ${order.no}`,
      total: order.total,
      settle() {
        order.state = 'DELIVERING_GOODS';
        member.isPlus ||= order.opensPlus === true;
      },
      morePath: `/account/orderinfo/${order.id}`,
    });
    return { commands: [payment] };
  }),

  memberPage('/order/payresult', '支付结果', ({ query, member, shop }) => {
    const payment = finishPayment(shop, member, query['no']);
    if (!payment)
      return { title: '支付结果', body: empty('receipt-text-remove-outline', '没有找到这笔支付') };
    return {
      title: '支付成功',
      commands: [{ command: 'updateMemberCenterPage' }],
      body: html`<main>
<section class="done">
  ${icon('check-circle', '#fff', 56)}
  <h1>支付成功</h1>
  ${price(payment.total)}
  <p>${payment.title}</p>
  <p class="actions"><a class="button plain" href="${payment.morePath}">查看详情</a>
  ${commandButton('继续选酒', { command: 'openMemberShopPage' })}</p>
</section>
${recommended(shop)}
</main>`,
    };
  }),

  // The member centre leads to the second one.
  ...['/order/PlusCashier', '/account'].map(path =>
    memberPage(path, 'Plus会员', ({ member }) => ({
      title: 'Plus会员',
      follows: ['loginStateChange'],
      body: html`<form method="post" action="/order/plus"><main>
<section class="plus-card"><small>澄醴阁 PLUS</small><h1>${member.isPlus ? '您已是Plus会员' : '每瓶省一点，每年多喝两箱'}</h1><p>${member.NickName}</p></section>
<ul class="card rights">${plusRights.map(([drawing, name, text]) => html`<li>${icon(drawing, '#9a6c36', 28)}<b>${name}</b><small>${text}</small></li>`)}</ul>
${!member.isPlus && html`${notPaid}${waysToPay}`}
</main>
${!member.isPlus && html`<div class="bottom-bar"><div class="sum left"><span>${price(PLUS_FEE, 'big')} /年</span></div><button class="strong gold">立即开通</button></div>`}</form>`,
    })),
  ),
  memberForm('/order/plus', ({ body, member, shop }) => {
    if (member.isPlus) refuse('您已是Plus会员');
    const payment = startPayment(shop, body['way'] ?? '', {
      member,
      title: '澄醴阁Plus会员一年',
      total: PLUS_FEE,
      settle: () => (member.isPlus = true),
      morePath: '/order/PlusCashier',
    });
    return { commands: [payment] };
  }),
];
