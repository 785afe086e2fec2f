import { UrlUtil } from '@/config/UrlUtil';
import { scoresOf } from '../mall/catalogue';
import type { PricedLine } from '../mall/checkout';
import { productPath } from '../mall/seed/links';
import type { Member } from '../mall/seed/members';
import { channelNames, type Product } from '../mall/seed/products';
import type { Wine } from '../mall/seed/wines';
import { bottlePicture, iconPicture, viewPicture } from '../pictures/addresses';
import { type HostKind, page, type RouteRequest, refuse, service } from '../routing';
import type { Shop } from '../shop';
import { html, type Markup } from './html';
import type { Command, Page } from './layout';

type MemberRequest = RouteRequest<Record<string, string>> & { member: Member };

/** The response to a form: what the page does next. */
export interface Outcome {
  toast?: string;
  commands?: Command[];
  /** The app replaces the page. Otherwise it refreshes. */
  leaves?: boolean;
}

/** A page for members; guests are asked to log in, and then it shows. */
export const memberPage = (
  path: string,
  title: string,
  render: (request: MemberRequest) => Page,
  host: HostKind = 'appWeb',
) =>
  page(host, path, request =>
    request.member
      ? render(request as MemberRequest)
      : {
          title,
          body: empty('account-lock-outline', '登录后即可查看', loginButton),
          follows: ['loginStateChange'],
        },
  );

/** The handler of a POST form. */
export const memberForm = (path: string, handler: (request: MemberRequest) => Outcome | undefined) =>
  service<Record<string, string>>(
    'appWeb',
    'POST',
    path,
    request => handler({ ...request, member: request.member ?? refuse('登录已失效，请重新登录') }) ?? {},
  );

/** The command that opens another page of the shop above this one. */
export const opening = (path: string, name: string): Command => ({
  command: 'openPage',
  payload: { url: named(path, name) },
});

/** The app reads the title of a page that it opens from its address. */
export const named = (path: string, name: string) =>
  `${path.startsWith('/') ? UrlUtil.getAppBaseUrl() : ''}${path}${path.includes('?') ? '&' : '?'}name=${encodeURIComponent(name)}`;

/** A link that the app opens as a page of its own, above this one. */
export const pageLink = (path: string, name: string, content: Markup | string, look = '') =>
  html`<a class="${look}" href="${named(path, name)}" data-command="${JSON.stringify(opening(path, name))}">${content}</a>`;

export const commandButton = (text: string, command: Command, look = '') =>
  html`<button type="button" class="${look}" data-command="${JSON.stringify(command)}">${text}</button>`;

export const loginButton = commandButton('登录 / 注册', { command: 'openLoginPage' });

export const icon = (name: string, color = '#8a8178', size = 20) =>
  html`<img src="${iconPicture(name, color)}" alt="" width="${size}" height="${size}">`;

export const empty = (picture: string, text: string, action?: Markup) => html`<main class="empty">
  ${icon(picture, '#d9c3a5', 72)}
  <p>${text}</p>
  ${action}
</main>`;

export const hiddenMobile = (mobile: string) => mobile.replace(/^(\d{3})\d{4}/, '$1****');

export const amount = (yuan: number) =>
  yuan.toLocaleString('zh-CN', { maximumFractionDigits: 2, useGrouping: false });
export const price = (yuan: number, look = '') => html`<b class="price ${look}">${amount(yuan)}</b>`;

/** A price in money, points or both. */
export const worth = ({
  price: yuan,
  points,
}: {
  price: number;
  points?: number;
}) => html`<span class="worth">
  ${points ? html`<b class="points">${amount(points)}</b>` : ''}${points && yuan ? html`<i>+</i>` : ''}${yuan || !points ? price(yuan) : ''}
</span>`;

const specText = ({ wine, bundle }: Product, spec: number) =>
  spec > 1 ? `${spec}瓶/箱` : bundle ? '套装' : wine ? '单瓶' : '一份';

/** A product row; `aside` goes at the end of the price line. */
export const goodsRow = (line: PricedLine, aside: Markup) => {
  const { product, spec, isExtra } = line;
  return html`<a class="bottle" href="${productPath(product)}"><img src="${bottlePicture(product.id)}" alt="${product.name}" loading="lazy"></a>
  <div class="grow">
    <a class="name" href="${productPath(product)}">${isExtra && html`<span class="tag">${line.price ? '换购' : '赠品'}</span> `}${product.type === 1 ? '' : html`<span class="tag channel-${product.type}">${channelNames[product.type]}</span> `}${product.name}</a>
    <p class="spec">${specText(product, spec)}${product.wine && ` · ${product.capacity}`}</p>
    <div class="between">${worth(line)}${aside}</div>
  </div>`;
};

export const goodsCard = (lines: PricedLine[]) => html`<section class="card">
  ${lines.map(line => html`<div class="row goods">${goodsRow(line, html`<span class="grey">×${line.quantity}</span>`)}</div>`)}
</section>`;

export const sumRow = (name: string, value: Markup | string) =>
  html`<div class="between"><dt>${name}</dt><dd>${value}</dd></div>`;

/** `aside` renders the content below a card's price. */
export const productGrid = (products: Product[], aside?: (product: Product) => Markup) =>
  html`<ul class="grid">${products.map(
    product => html`<li><a href="${productPath(product)}">
    <img src="${bottlePicture(product.id)}" alt="" loading="lazy">
    <span class="name">${product.name}</span>
    <small>${scoresOf(product)
      .slice(0, 2)
      .map(({ NameShort, ScoreString }) => `${NameShort} ${ScoreString}`)
      .join(' · ')}</small>
    <span class="between">${worth({ price: product.promotionPrice ?? product.price, points: product.points })}${product.promotionPrice && html`<s>¥${amount(product.price)}</s>`}</span>
  </a>${aside?.(product)}</li>`,
  )}</ul>`;

/** Recommended products below a page's content. */
export const recommended = (shop: Shop) => {
  const { title, productIds } = shop.content.recommendations['BZTJ']!;
  return html`<section class="more"><h2 class="ornate">${title}</h2>
${productGrid(productIds.flatMap(id => shop.product(id) ?? []))}</section>`;
};

export const estatePicture = ({ nameEn }: Wine) => viewPicture(`${nameEn.replace(/\W+/g, '-')}-estate`);

/** A link with a picture: an article, an estate, a video. */
export const mediaRow = (href: string, picture: string, title: string, text: string, command?: Command) =>
  html`<a class="row media" href="${href}" ${command && html`data-command="${JSON.stringify(command)}"`}><span class="grow"><b class="name">${title}</b><small>${text}</small></span><img class="thumb" src="${picture}" alt="" loading="lazy"></a>`;

export const backButton = (color = '#222') =>
  html`<button type="button" class="bare" aria-label="返回" data-command="${JSON.stringify({ command: 'webViewGoBack' })}">${icon('chevron-left', color, 28)}</button>`;

/** The top bar of pages for which the app shows none. */
export const header = (title: string, look = '', aside?: Markup) => html`<header class="header ${look}">
  ${backButton(look ? '#fff' : '#222')}
  <h1>${title}</h1>${aside ?? html`<span class="side"></span>`}
</header>`;
