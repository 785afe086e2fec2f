import { hostName } from '@/config/hosts';
import type { TopicPage } from '@/store/productList/records';
import { type App, expect, test } from '../harness';

const topics = '/Product/GetIndexTopicCategory';
const tiles = 'GetTopDayDayVideo';
const configuration = '/common/GetAPPHomeConfigV3';

const fling = async ({ page }: App) => {
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 900);
};

/** Scrolls on until the text is there. */
const scrollTo = async (app: App, text: string | RegExp) => {
  const found = app.top.getByText(text).last();
  await expect(async () => {
    if ((await found.count()) === 0) await fling(app);
    expect(await found.count()).toBe(1);
    await found.evaluate(node => node.scrollIntoView({ block: 'nearest' }), undefined, { timeout: 2000 });
  }).toPass({ intervals: [50] });
  return found;
};

test('before the consent three wines fill the page, and nothing is loaded for it', async ({ app, page }) => {
  await app.rule({ path: configuration, delayMs: 400 });
  await app.open();
  const demo = page.getByText(/^(2015年玛歌酒庄|2009年拉图酒庄|2018年拉菲古堡)红葡萄酒$/);
  const demoGrapes = page.getByText('赤霞珠87%、梅洛8%、品丽珠3%、小味儿多2%');
  await expect(demo).toHaveCount(3);
  await expect(demoGrapes).toHaveCount(1);
  await expect(app.top).not.toContainText('¥');
  await page.waitForTimeout(500);
  expect(await app.requests(configuration)).toHaveLength(0);
  expect(await app.requests(topics)).toHaveLength(0);

  await page.getByRole('button', { name: '同意', exact: true }).click();
  // The shop's own page soon shows some of these wines too, but not with this text.
  await expect(demoGrapes).toHaveCount(0);
  await expect.poll(() => app.requests(tiles)).toHaveLength(1);
  const [configured, tiled] = [await app.lastRequest(configuration), await app.lastRequest(tiles)];
  expect(Date.parse(tiled!.time) - Date.parse(configured!.time)).toBeGreaterThanOrEqual(399);
});

test('the entries don’t move while the rest of the page loads', async ({ app, page }) => {
  await page.addInitScript(() => {
    const positions = new Set<number | undefined>();
    const measure = () => {
      const entry = document.querySelector('[aria-label="会员商城"]');
      if (entry || positions.size > 0) positions.add(entry?.getBoundingClientRect().top);
      document.documentElement.dataset.positions = String(positions.size);
      requestAnimationFrame(measure);
    };
    requestAnimationFrame(measure);
  });
  await app.open();
  await expect(page.getByText('2018年拉菲古堡红葡萄酒')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('data-positions', '1');
});

test('the feed brings two series, the recommended wines, two pages of articles and its end', async ({
  app,
  page,
}) => {
  // The shop has more series; two keep the journey short.
  const fetchTopic = async (pageIndex: number) => {
    const response = await fetch(`${app.origin}/_host/${hostName('appApi')}${topics}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ type: '1', pageIndex }),
    });
    return (await response.json()) as { ResultData: TopicPage };
  };
  const pages = [await fetchTopic(1), await fetchTopic(2)];
  for (const body of pages)
    await app.rule({ path: topics, body: { ...body, ResultData: { ...body.ResultData, PageCount: 2 } } });
  const [first, second] = pages.map(({ ResultData }) => ResultData.IndexTopicCategoryModel.Title);

  await app.start();
  await scrollTo(app, first!);
  await scrollTo(app, second!);
  await scrollTo(app, '本周特惠');
  await scrollTo(app, '一瓶好酒要醒多久');
  await scrollTo(app, '巴罗洛的雾');
  await scrollTo(app, '红酒知识');
  await expect(app.top.getByText(/^(酒款|酒庄|产区|葡萄品种|红酒文化|红酒视频|问答|专题)$/)).toHaveCount(8);
  expect((await app.requests(topics)).slice(2).map(({ body }) => body.pageIndex)).toEqual([1, 2]);
  expect((await app.requests('getmrjdjson')).map(({ body }) => body.page)).toEqual([1, 2]);

  // A visit to another tab doesn't lose the place.
  const wineries = await scrollTo(app, /^酒庄$/);
  await page.getByRole('tab', { name: '会员中心' }).click();
  await expect(wineries).toBeHidden();
  await page.getByRole('tab', { name: '首页' }).click();
  await expect(wineries).toBeInViewport();
  await wineries.click();
  await app.topIs('WebViewPage');
  await expect(app.top).toContainText('酒庄荟萃');
  await expect(page.getByText('抱歉! 获取数据失败,请点击重试下！')).toHaveCount(0);
});

test('on an iPhone pulling the page down refreshes it, also after a visit to another tab', async ({
  app,
  page,
}) => {
  await app.start({ os: 'ios' });
  await expect.poll(() => app.requests(topics)).toHaveLength(1);
  await page.getByRole('tab', { name: '会员中心' }).click();
  await page.getByRole('button', { name: '后退' }).click();
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
  await page.waitForTimeout(300);
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 520, { steps: 10 });
  await page.mouse.up();
  await expect.poll(() => app.requests(configuration)).toHaveLength(2);
  await expect.poll(() => app.requests(topics)).toHaveLength(2);
});

test('without a network the page keeps what it had, and the feed offers to try again', async ({
  app,
  page,
}) => {
  await app.start();
  const designed = '贺兰山东麓与蓬莱海岸';
  const stored = () => page.evaluate(() => localStorage.getItem('persist:root'));
  await expect.poll(stored).toContain(designed);
  await app.rule({ path: '/', times: 1000, drop: true });
  await page.reload();
  const retry = app.top.getByText('重新加载');
  await expect(retry).toHaveCount(1);
  await expect(app.top).toContainText('智能酒柜');
  await expect(app.top).toContainText(designed);

  // Scrolling sends one more request, and then none.
  await scrollTo(app, '重新加载');
  await page.waitForTimeout(500);
  const requested = (await app.requests('getmrjdjson')).length;
  await page.waitForTimeout(500);
  expect(await app.requests('getmrjdjson')).toHaveLength(requested);
  await app.reset();
  await retry.click();
  await expect(retry).toHaveCount(0);
  // No request had succeeded, so the whole page loads again.
  await expect.poll(() => app.requests(configuration)).toHaveLength(1);
  await expect.poll(async () => (await app.requests(topics))[0]?.body.pageIndex).toBe(1);
});
