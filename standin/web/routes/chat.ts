import { productPath } from '../../mall/seed/links';
import type { Member } from '../../mall/seed/members';
import { adviser } from '../../mall/seed/messages';
import { adviserPicture, bottlePicture } from '../../pictures/addresses';
import { page, type RouteRequest, refuse, service } from '../../routing';
import { perShop } from '../../shop';
import { html } from '../html';
import { type Outcome, worth } from '../parts';

const portrait = html`<img class="portrait" src="${adviserPicture}" alt="" width="36" height="36">`;

const TYPING_MS = 1200;

interface ChatMessage {
  text: string;
  isOurs?: boolean;
  /** Replies are delayed as if someone typed them. */
  from: number;
}

/** What the adviser has written. The app lists it among the messages, too. */
const adviserMessages = (member?: Member) =>
  member?.messages.filter(({ Title }) => Title === adviser.name) ?? [];

/** Chat history by member; all guests share one. */
const chats = perShop(() => new Map<string, ChatMessage[]>());

const chatOf = ({ shop, member }: Pick<RouteRequest, 'shop' | 'member'>) => {
  const talk = chats(shop);
  const name = member?.UserName ?? '';
  if (!talk.has(name))
    talk.set(name, [
      { isOurs: true, from: 0, text: '您好，我是澄醴阁品酒师。选酒、订单或配送，都可以问我。' },
      ...adviserMessages(member).map(({ Description }) => ({ isOurs: true, from: 0, text: Description })),
    ]);
  return talk.get(name)!;
};

const answers: [pattern: RegExp, answer: string][] = [
  [
    /发货|物流|快递|到货|配送/,
    '现货付款后 24 小时内从恒温仓发出，江浙沪次日达。物流可在"会员中心—待收货"查看。',
  ],
  [/退|换|破损|坏/, '酒若破损或酒塞有问题，请在签收 48 小时内拍照发给我们，我们包赔包换。'],
  [/发票/, '请在"设置—发票抬头管理"填好抬头，订单完成后一个工作日内开出电子发票。'],
  [
    /优惠|券|便宜|活动/,
    '商品页的"领券"可领优惠券，您已有的券在"会员中心—代金券"查看，下单时自动选最省的一张。',
  ],
  [
    /牛排|羊|烤肉|红肉/,
    '配红肉，试试波雅克或圣朱利安：单宁能化开油脂。预算 500 元左右，玛莎塔酒庄 2019 很合适。',
  ],
  [/鱼|海鲜|虾|蟹/, '配海鲜，桑塞尔的长相思清脆爽口，白崖酒庄 2021 冰到 8 度正好。'],
  [/送礼|礼物|礼品/, '送礼推荐列级名庄，配松木双支酒箱。告诉我预算，我来搭配两款。'],
  [/推荐|喝什么|入门|哪款/, '您平时喝得惯涩一点的，还是圆润一点的？涩一点选左岸赤霞珠，圆润选右岸梅洛。'],
  [/你好|您好|在吗/, '在的，请讲。'],
  [/谢/, '不客气，祝您喝得开心。'],
];
const otherwise = '收到，我请负责的同事查一下，稍后在这里回复您。急事请拨客服热线。';
const quickQuestions = ['什么时候发货？', '推荐一款配牛排的酒', '怎么开发票？', '有什么优惠？'];

/** The product or order that the chat is about. */
const subject = ({ query, shop, member }: RouteRequest) => {
  const order = member?.orders.find(({ id }) => id === Number(query['orderId']));
  const product = shop.product(order?.lines[0]?.productId ?? query['productId'] ?? '');
  if (!product)
    return query['productName'] && html`<p class="about card">咨询商品：${query['productName']}</p>`;
  return html`<a class="about card row" href="${order ? `/account/orderinfo/${order.id}` : productPath(product)}">
<img src="${bottlePicture(product.id)}" alt="" width="52"><span class="grow"><span class="name">${order ? `订单 ${order.no}` : product.name}</span>${worth({ price: order?.total ?? product.price })}</span></a>`;
};

export default [
  page('appWeb', '/Account/KeFu', request => {
    const messages = chatOf(request);
    for (const message of adviserMessages(request.member)) message.IsRead = true;
    const now = Date.now();
    const isTyping = messages.some(({ from }) => from > now);
    return {
      title: request.query['exclusive'] ? adviser.name : '在线咨询',
      body: html`<main class="talk">${subject(request)}
<ol>${messages
        .filter(({ from }) => from <= now)
        .map(
          ({ text, isOurs }) =>
            html`<li class="${isOurs ? 'ours' : 'theirs'}">${isOurs && portrait}<p>${text}</p></li>`,
        )}
${isTyping && html`<li class="ours" data-refresh-after="${TYPING_MS / 2}">${portrait}<p class="grey">正在输入…</p></li>`}
</ol><span data-end></span></main>
<form class="bottom-bar talking" method="post" action="/Account/KeFu">
  <div class="chips">${quickQuestions.map(text => html`<button class="small plain" name="quick" value="${text}" formnovalidate>${text}</button>`)}</div>
  <input name="text" placeholder="请输入您的问题" aria-label="您的问题" autocomplete="off" maxlength="200" required><button>发送</button>
</form>`,
    };
  }),
  service<Record<string, string>>('appWeb', 'POST', '/Account/KeFu', ({ body, ...request }): Outcome => {
    const text = (body['quick'] ?? body['text'] ?? '').trim();
    if (!text) refuse('请输入您的问题');
    const answer = answers.find(([pattern]) => pattern.test(text))?.[1] ?? otherwise;
    const now = Date.now();
    chatOf(request).push({ text, from: now }, { text: answer, isOurs: true, from: now + TYPING_MS });
    return {};
  }),
];
