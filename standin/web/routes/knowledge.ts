import { UrlUtil } from '@/config/UrlUtil';
import { scoresOf } from '../../mall/catalogue';
import { type Article, articles } from '../../mall/seed/articles';
import { countries, grapes, guides, kinds, named, regions } from '../../mall/seed/geography';
import { type Wine, wines } from '../../mall/seed/wines';
import { bottlePicture, iconPicture, viewPicture } from '../../pictures/addresses';
import { page, type RouteRequest } from '../../routing';
import type { Shop } from '../../shop';
import { html, type Markup } from '../html';
import type { Page } from '../layout';
import { empty, estatePicture, header, icon, mediaRow, productGrid } from '../parts';

const site = UrlUtil.getWineKnowledgeBaseUrl();

/** The app shows no bar above a page that it opens with its version, from a tile of the home page. */
const ownHeader = ({ appv }: RouteRequest['query'], title: string) => appv && header(title);

const knowledgePage = (path: string, title: string, render: (request: RouteRequest) => Markup | undefined) =>
  page('knowledge', path, (request): Page => {
    const body = render(request);
    return {
      title,
      body: html`${ownHeader(request.query, title)}${body ? html`<main>${body}</main>` : empty('book-open-variant', '没有找到相关内容')}`,
    };
  });

const sections = [
  ['/wine', '酒款', 'glass-wine', '#c83158'],
  ['/winery', '酒庄', 'castle', '#bc8244'],
  ['/area', '产区', 'map-outline', '#5f64cf'],
  ['/grape', '葡萄品种', 'fruit-grapes', '#7750c0'],
  ['/culture', '红酒文化', 'book-open-variant', '#21b88f'],
  ['/live', '红酒视频', 'play-circle-outline', '#519fee'],
  ['/qa', '问答', 'comment-question-outline', '#f2721c'],
  ['/topic', '专题', 'bookmark-multiple-outline', '#df4434'],
] as const;

const articleRow = ({ id, subject, hitCount, convertList = [] }: Article) =>
  mediaRow(`${site}/culture/${id}`, convertList[0]!, subject, `${hitCount} 次浏览`);

const wineText = ({ appellation, regionId, score }: Wine) =>
  `${named(countries, named(regions, regionId).countryId).Name} · ${appellation} · ${score}分`;

const wineRow = (shop: Shop, wine: Wine) => {
  const bottle = shop.products.find(product => product.wine?.guid === wine.guid);
  return mediaRow(
    `${site}/wine/info/${wine.guid}`,
    bottlePicture(bottle?.id ?? 0),
    wine.name,
    wineText(wine),
  );
};
const wineRows = (shop: Shop, found: Wine[]) =>
  found.length > 0 && html`<section class="card">${found.map(wine => wineRow(shop, wine))}</section>`;

const estates = wines.filter(({ name }) => /(酒庄|古堡)$/.test(name));

const picture = (source: string, title: string, text: string) =>
  html`<section class="cover"><img src="${source}" alt=""><h1>${title}</h1><small>${text}</small></section>`;

const detailTable = (rows: [string, string | undefined | false][]) =>
  html`<dl class="card sums">${rows.map(([name, value]) => value && html`<div class="between"><dt>${name}</dt><dd>${value}</dd></div>`)}</dl>`;

const searchWines = (words = '') =>
  html`<form class="search" action="${site}/wine"><input type="search" name="q" value="${words}" placeholder="酒款、酒庄或产区" aria-label="搜索酒款"><button class="small">搜索</button></form>`;

const questions = [
  [
    '开了瓶的酒能放几天？',
    '塞好瓶塞放进冰箱，红葡萄酒三天、白葡萄酒五天内风味尚佳；用抽真空的酒塞可再多两天。',
  ],
  ['红酒要不要冰？', '要稍凉一些。多数红葡萄酒在 16 度左右最好喝，夏天开瓶前放冰箱二十分钟即可。'],
  ['瓶底的沉淀是坏了吗？', '不是。那是单宁与色素结成的酒渣，老酒几乎都有。直立半天，慢慢倒出即可。'],
  ['年份越老越好吗？', '九成以上的酒适合三五年内喝完，只有少数名庄值得长年等待。看酒，也看保存。'],
  ['怎么判断酒塞有没有问题？', '闻一闻：湿纸板或霉味说明酒被污染。请保留酒与酒塞，联系我们退换。'],
  ['期酒是什么？', '酒还在橡木桶里时先付款预订，装瓶后发货。好年份往往比上市后便宜。'],
] as const;

const topics = [
  { title: '一条河的两岸', text: '波尔多左岸与右岸，从土壤读到酒杯', articles: [1, 3], regionId: 101 },
  { title: '勃艮第入门', text: '一面朝东的山坡，四个等级', articles: [4, 2], regionId: 102 },
  { title: '中国名庄', text: '贺兰山下二十年', articles: [5], regionId: 1101 },
];

/** In the app a film plays above its own page, and the short videos have a list of their own. */
const videoRows = ({ content }: Shop) =>
  html`<section class="card">${content.videos.slice(0, 4).map(({ Id, Title, ListPic, SourceVideoUrl }) =>
    mediaRow(`${site}/live/${Id}`, ListPic, Title, '酒庄实拍', {
      command: 'openVideoDetailPage',
      payload: {
        url: `${site}/live/${Id}?player=app`,
        videoSrc: SourceVideoUrl,
        videoTitle: Title,
        videoCoverImageUrl: ListPic,
      },
    }),
  )}${mediaRow(`${site}/littlevideo`, viewPicture('lesson-table', 480, 270), '红酒知识短视频', '一分钟学一点', { command: 'openShortVideoListPage' })}</section>`;

const index = (shop: Shop) => html`${searchWines()}
<nav class="sections">${sections.map(
  ([path, name, drawing, color]) =>
    html`<a href="${site}${path}"><span style="background:${color}"><img src="${iconPicture(drawing, '#fff')}" alt="" width="24"></span>${name}</a>`,
)}</nav>
<section class="card"><h2>热门文章</h2>${articles.slice(0, 5).map(articleRow)}</section>
<h2 class="ornate">红酒视频</h2>${videoRows(shop)}`;

export default [
  // The app opens it without a bar of its own.
  page('appWeb', '/mainsite/videoinfo', ({ shop }) => ({
    title: '红酒知识',
    body: html`${header('红酒知识')}<main>${index(shop)}</main>`,
  })),
  page('appWeb', '/Video', ({ shop }) => ({
    title: '名庄视频',
    body: html`<main>${videoRows(shop)}</main>`,
  })),
  knowledgePage('/', '红酒知识', ({ shop }) => index(shop)),

  knowledgePage(
    '/culture',
    '红酒文化',
    () => html`<section class="card">${articles.map(articleRow)}</section>`,
  ),
  page('knowledge', '/culture/:id', ({ params, query }) => {
    const article = articles.find(({ id }) => id === Number(params['id']));
    if (!article) return { title: '红酒文化', body: empty('book-open-variant', '没有找到这篇文章') };
    const { subject, summary, hitCount, convertList = [], paragraphs } = article;
    return {
      title: subject,
      commands: [{ command: 'showWxShareBtn' }],
      body: html`${ownHeader(query, '红酒文化')}<main><article class="article"><h1>${subject}</h1><small>${hitCount} 次浏览</small>
<p class="lead">${summary}</p>${paragraphs.map((text, at) => html`${convertList[2 * at] && html`<img src="${convertList[2 * at]}" alt="">`}<p>${text}</p>`)}</article>
<section class="card"><h2>接着读</h2>${articles
        .filter(other => other !== article)
        .slice(0, 3)
        .map(articleRow)}</section></main>`,
    };
  }),

  knowledgePage('/wine', '酒款搜索', ({ query, shop }) => {
    const words = (query['q'] ?? '').trim().toLowerCase();
    const found = wines.filter(wine =>
      `${wine.name}${wine.nameEn}${wineText(wine)}`.toLowerCase().includes(words),
    );
    return html`${searchWines(query['q'])}${words && html`<p class="promise">找到 ${found.length} 款与“${words}”有关的酒</p>`}
${wineRows(shop, found.slice(0, 40))}`;
  }),
  knowledgePage('/wine/info/:id', '酒款资料', ({ params, query, shop }) => {
    const wine = wines.find(({ guid }) => guid === params['id']?.toLowerCase());
    if (!wine) return;
    const region = named(regions, wine.regionId);
    const offers = shop.products.filter(product => product.wine?.guid === wine.guid && product.published);
    const shown = offers.find(({ year }) => year === Number(query['year'])) ?? offers[0];
    return html`${shown && html`<section class="gone"><img src="${bottlePicture(shown.id)}" alt="" width="220"></section>`}
<section class="card"><h1>${wine.name}</h1><small>${wine.nameEn}</small><p>${region.about}</p></section>
${detailTable([
  ['产区', `${region.Name} · ${wine.appellation}`],
  ['类型', named(kinds, wine.kindId).Name],
  ['葡萄', wine.grapes.map(([id, share]) => `${named(grapes, id).Name} ${share}%`).join('、')],
  ['气候', region.climate],
  ['土壤', region.soil],
  ...(shown ? scoresOf(shown) : []).map(({ NameShort, ScoreString }): [string, string] => [
    guides.find(guide => guide.NameShort === NameShort)!.Name,
    `${ScoreString} 分`,
  ]),
])}
<h2 class="ornate">在售年份</h2>${productGrid(offers)}`;
  }),

  knowledgePage(
    '/winery',
    '酒庄荟萃',
    () =>
      html`<section class="card">${estates.map(wine =>
        mediaRow(`${site}/winery/${wine.guid}`, estatePicture(wine), wine.name, wineText(wine)),
      )}</section>`,
  ),
  knowledgePage('/winery/:id', '酒庄', ({ params, shop }) => {
    const wine = estates.find(({ guid }) => guid === params['id']?.toLowerCase());
    if (!wine) return;
    const { Name, climate, soil, about } = named(regions, wine.regionId);
    return html`${picture(estatePicture(wine), wine.name, wine.nameEn)}
<section class="card"><p>${wine.name}位于${Name}的${wine.appellation}。${about}</p></section>
${detailTable([
  ['气候', climate],
  ['土壤', soil],
  ['代表分数', `${wine.score} 分`],
])}
${wineRows(shop, [wine])}`;
  }),

  knowledgePage(
    '/area',
    '产区大全',
    () =>
      html`${countries.map(
        ({ Id, Name, en }) =>
          html`<section class="card"><h2>${Name} <small>${en}</small></h2>${regions
            .filter(({ countryId }) => countryId === Id)
            .map(region =>
              mediaRow(`${site}/area/${region.Id}`, viewPicture(`area${region.Id}`), region.Name, region.en),
            )}</section>`,
      )}`,
  ),
  knowledgePage('/area/:id', '产区', ({ params, shop }) => {
    const region = regions.find(({ Id }) => Id === Number(params['id']));
    return (
      region &&
      html`${picture(viewPicture(`area${region.Id}`), region.Name, region.en)}
<section class="card"><p>${region.about}</p></section>${detailTable([
        ['气候', region.climate],
        ['土壤', region.soil],
      ])}${wineRows(
        shop,
        wines.filter(({ regionId }) => regionId === region.Id),
      )}`
    );
  }),

  knowledgePage(
    '/grape',
    '葡萄品种',
    () =>
      html`<section class="card">${grapes.map(
        ({ Id, Name, en, about }) =>
          html`<a class="row media" href="${site}/grape/${Id}"><span class="grow"><b>${Name}</b><small>${en}</small><small>${about}</small></span>${icon('chevron-right', '#b5aca3')}</a>`,
      )}</section>`,
  ),
  knowledgePage('/grape/:id', '葡萄品种', ({ params, shop }) => {
    const grape = grapes.find(({ Id }) => Id === Number(params['id']));
    return (
      grape &&
      html`${picture(viewPicture(`${grape.en.replace(/\W+/g, '-')}-hill`), grape.Name, grape.en)}
<section class="card"><p>${grape.about}</p></section>${wineRows(
        shop,
        wines.filter(wine => wine.grapes.some(([id]) => id === grape.Id)).slice(0, 12),
      )}`
    );
  }),

  ...['/live', '/littlevideo', '/learnvideo'].map(path =>
    knowledgePage(path, '红酒视频', ({ shop }) => videoRows(shop)),
  ),
  knowledgePage('/live/:id', '红酒视频', ({ params, query, shop }) => {
    const video = shop.content.videos.find(({ Id }) => Id === params['id']);
    const product = video && shop.product(video.ProductId!);
    return (
      video &&
      html`${!query['player'] && html`<video src="${video.SourceVideoUrl}" poster="${video.ListPic}" controls playsinline></video>`}
<section class="card"><h1>${video.Title}</h1><p>${video.Des?.replace(/<[^>]+>/g, '')}</p></section>
${product && html`<h2 class="ornate">片中的酒</h2>${productGrid([product])}`}`
    );
  }),

  knowledgePage(
    '/qa',
    '热门问答',
    () =>
      html`${questions.map(([question, answer], at) => html`<details class="card question" ${at === 0 && 'open'}><summary>${question}</summary><p>${answer}</p></details>`)}`,
  ),
  knowledgePage(
    '/topic',
    '深度专题',
    () =>
      html`${topics.map(
        ({ title, text, regionId }, at) =>
          html`<a href="${site}/topic/${at + 1}">${picture(viewPicture(`area${regionId}`), title, text)}</a>`,
      )}`,
  ),
  knowledgePage('/topic/:id', '深度专题', ({ params, shop }) => {
    const topic = topics[Number(params['id']) - 1];
    return (
      topic &&
      html`${picture(viewPicture(`area${topic.regionId}`), topic.title, topic.text)}
<section class="card">${articles.filter(({ id }) => topic.articles.includes(id)).map(articleRow)}</section>
${wineRows(shop, wines.filter(({ regionId }) => regionId === topic.regionId).slice(0, 8))}`
    );
  }),
];
