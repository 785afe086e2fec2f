import { type App, expect, test } from '../harness';

const data = (ResultData: unknown) => ({ ResultState: true, ResultData });
const wines = (count: number) =>
  Array.from({ length: count }, (_, Id) => ({ Id, Type: 1, Name: '贺兰云岭', Price: 298, Score: 92 }));

const scrollToEnd = (app: App) =>
  expect(async () => {
    await app.page.mouse.move(195, 500);
    await app.page.mouse.wheel(0, 1500);
    await expect(app.top.getByText('~ 到底了 ~')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });

test('45 products take three requests, and 25 high scores four', async ({ app }) => {
  await app.start();
  const tile = { Name: '高分', LinkURL: '/product/gaofen', PageName: 'Search' };
  await app.rule({ path: '/product/ChineseWine', body: data({ BottomRecommend: { RightItem1: tile } }) });
  for (const count of [20, 20, 5])
    await app.rule({
      path: 'GetIndexProductBySkip',
      body: data({ ProductList: wines(count), TotalCount: 45 }),
    });
  for (const count of [10, 10, 5, 0]) await app.rule({ path: 'GetHighScore', body: data(wines(count)) });

  await app.push('ChineseWinesIndex');
  await app.topIs('ChineseWinesIndex');
  await scrollToEnd(app);
  const pages = await app.requests('GetIndexProductBySkip');
  expect(pages.map(({ body }) => [body.TopicCategoryIds, body.PageIndex, body.PageSize])).toEqual(
    ['1', '2', '3'].map(page => ['51', page, '20']),
  );

  await app.top.getByLabel('回到顶部').click();
  await app.top.getByLabel('高分').click();
  await app.topIs('ChineseWineHighScore');
  await scrollToEnd(app);
  expect((await app.requests('GetHighScore')).map(({ query }) => query['pageIndex'])).toEqual([
    '1',
    '2',
    '3',
    '4',
  ]);
});

test('a late billboard never shows under another, and a cancelled share is no success', async ({
  app,
  page,
}) => {
  await app.start();
  await app.rule({ path: 'GetBillBoardWines', delayMs: 2000 });
  await app.push('ChineseWineRanking');
  await app.topIs('ChineseWineRanking');
  await app.top.getByText('金奖榜').click();
  await app.settle();
  await expect(app.top.getByText('奖项').first()).toBeVisible();

  await page.evaluate(() => window.phone.answer('share', 'cancel'));
  await app.press(app.top.getByLabel('分享'));
  await expect(page.getByText('分享取消')).toBeVisible();
  await expect(page.getByText('分享成功')).toHaveCount(0);
});
