import { serviceHotline } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { findProducts } from '../../mall/catalogue';
import { arrivalOf } from '../../mall/productRecord';
import { productPath } from '../../mall/seed/links';
import type { Product } from '../../mall/seed/products';
import { bottlePicture } from '../../pictures/addresses';
import { page } from '../../routing';
import { html } from '../html';
import { commandButton, estatePicture, icon, productGrid, worth } from '../parts';

const notices = [
  [
    '冬季恒温配送已开启',
    '即日起，江浙沪订单由恒温专车配送，次日送达；其余地区三日内送达。全程 13 至 16 度，酒到手即可开瓶。',
  ],
  [
    '2024 年份波尔多期酒开放预订',
    `首批名庄期酒已上架，桶中品鉴分数同步公布。付款后由酒庄直发，预计 ${arrivalOf(2024)} 年到货。`,
  ],
] as const;

const flagshipIds = [1002, 1006, 1008, 1011];

/** The app's download page. */
const download = () => ({
  title: '下载澄醴阁APP',
  body: html`<main class="done full"><img src="${UrlUtil.getAppBaseUrl()}/Images/appIcon.png" alt="" width="96" height="96">
<h1>澄醴阁</h1><p>会员商城，精选全球名庄葡萄酒</p><p>在应用商店搜索“澄醴阁”即可下载</p></main>`,
});

const similarTo = (products: Product[], { id, wine, type }: Product) =>
  findProducts(products, { Type: type, TopicCategoryIds: wine?.seriesId })
    .filter(other => other.id !== id)
    .slice(0, 4);

export default [
  page('appWeb', '/notice/:id', ({ params }) => {
    const [title, text] = notices[Number(params['id']) - 1] ?? ['公告', '这则公告已经过期。'];
    return {
      title,
      body: html`<article class="article"><h1>${title}</h1><small>澄醴阁客户服务部</small><p>${text}</p></article>`,
    };
  }),

  page('appWeb', '/product/FlagStore', ({ shop }) => ({
    title: '官方旗舰店',
    body: html`<main>${flagshipIds
      .flatMap(id => shop.product(id) ?? [])
      .map(product => {
        const { wine } = product;
        const products = shop.products.filter(other => other.type === 1 && other.wine === wine);
        return html`<section class="card store"><img src="${estatePicture(wine!)}" alt="">
<h2>${wine!.name}</h2><small>${wine!.nameEn} · ${wine!.appellation}</small>
<ul class="trio">${products
          .slice(0, 3)
          .map(
            item =>
              html`<li><a href="${productPath(item)}"><img src="${bottlePicture(item.id)}" alt="${item.name}">${item.year}年 ${worth(item)}</a></li>`,
          )}</ul></section>`;
      })}</main>`,
  })),

  page('appWeb', '/product/shnull', ({ query, shop }) => {
    const product = shop.product(query['id'] ?? '');
    return {
      title: '商品已下架',
      body: html`<main><section class="gone">
${product ? html`<img src="${bottlePicture(product.id)}" alt="" width="150">` : icon('bottle-wine-outline', '#d9c3a5', 72)}
<h1>这款酒已经售完下架</h1><p>${product?.name}</p>
${commandButton('联系品酒师', { command: 'openChat', payload: { productId: product?.id } }, 'plain')}
</section>
${product && html`<h2 class="ornate">同系列好酒</h2>${productGrid(similarTo(shop.products, product))}`}</main>`,
    };
  }),

  page('appWeb', '/activity/downloadapp', download),
  page('mobileMall', '/activity/downloadapp', download),
  // Opens outside the app, for buyers of companies.
  page('mobileMall', '/product/b2bproductlist', ({ shop }) => ({
    title: '企业专享',
    body: html`<main><section class="balance"><span>整箱采购，每瓶更省<small>企业客户专线 ${serviceHotline}</small></span></section>
${productGrid(shop.products.filter(({ packs, bundle }) => packs ?? bundle))}</main>`,
  })),

  // The mini mall's products show on the web instead of in the app.
  ...['x', 'c', 'e'].map(letter =>
    page('miniMall', `/${letter}product/:id`, ({ params, shop }) => {
      const product = shop.product(params['id']!);
      if (!product) return { title: '商品', body: html`<main class="empty">没有这款商品</main>` };
      return {
        title: product.name,
        body: html`<main><section class="gone"><img src="${bottlePicture(product.id)}" alt="" width="300">
<h1>${product.name}</h1><p>${product.nameEn}</p>${worth(product)}</section></main>
<div class="bottom-bar"><a class="button" href="${UrlUtil.getAppBaseUrl()}${productPath(product)}">去购买</a></div>`,
      };
    }),
  ),
];
