import { type App, expect, test } from '../harness';
import { cards, LIST, lastList } from './productLists';

const fromShop = { productType: 1, fromPageType: 'index' };

const box = (app: App) => app.top.getByLabel('搜索', { exact: true });
const openSearch = async (app: App, params: Record<string, unknown> = fromShop) => {
  await app.push('Search', params);
  await expect(box(app)).toBeFocused();
};
const submit = async (app: App, text: string) => {
  await box(app).fill(text);
  await box(app).press('Enter');
};

test('a keyword is trimmed, sorted, and kept in the history of its own shop', async ({ app }) => {
  await app.start();
  await openSearch(app);
  await submit(app, '  拉菲 ');
  await expect(box(app)).toHaveValue('拉菲');
  await expect(cards(app).nth(1)).toBeVisible();
  expect(await lastList(app)).toMatchObject({
    SearchValue: '拉菲',
    Type: '1',
    TopicCategoryIds: '-1',
    PageIndex: '1',
    Direction: '',
  });
  expect((await cards(app).nth(1).boundingBox())?.y).toBe((await cards(app).first().boundingBox())?.y);

  for (const Direction of ['asc', 'desc']) {
    await app.pressButton('价格');
    await expect.poll(() => lastList(app)).toMatchObject({ Sort: 'price', Direction, SearchValue: '拉菲' });
  }

  await box(app).fill('玛歌');
  await expect(app.top).toContainText('玛歌');
  await app.pressButton('取消');
  await expect(box(app)).toHaveValue('拉菲');
  await expect(cards(app).first()).toContainText('拉菲');
  expect(await app.requests(LIST)).toHaveLength(3);

  await app.open();
  await openSearch(app);
  await expect(app.top.getByTestId('search-history')).toHaveText('拉菲');
  await app.pressButton('现货');
  await app.top.getByRole('menuitem', { name: '跨境' }).click();
  await expect(app.top.getByTestId('search-history')).toHaveText('跨境商城-暂无搜索历史！');
});

test('a search from a series ignores a late response, and leaves the series as it was', async ({ app }) => {
  await app.start();
  await app.push('TopicProductList', { productType: 1, id: 5 });
  await app.topIs('TopicProductList');
  await expect(cards(app).first()).toBeVisible();
  const firstOfSeries = await cards(app).first().innerText();
  await app.pressButton('搜索');
  await app.topIs('Search');
  await expect(box(app)).toBeFocused();
  await app.rule({ path: LIST, delayMs: 1500 });
  await submit(app, '玛歌');
  await expect.poll(() => lastList(app)).toMatchObject({ SearchValue: '玛歌' });
  await submit(app, '拉图');
  await expect(cards(app).first()).toBeVisible();
  await app.settle();
  await expect(cards(app).filter({ hasText: '玛歌' })).toHaveCount(0);

  await app.pressButton('取消');
  await app.topIs('TopicProductList');
  expect(await cards(app).first().innerText()).toBe(firstOfSeries);
});

test("the filter centre's count is the length of the list, whatever the shop and vintage", async ({
  app,
}) => {
  const search = async () => {
    await app.settle(400);
    const count = Number(/(\d+)个结果/.exec(await app.top.innerText())?.[1]);
    const response = app.page.waitForResponse(/GetIndexProductBySkip/);
    await app.pressButton(/个结果/);
    expect(count).toBeGreaterThan(0);
    expect((await (await response).json()).ResultData.TotalCount).toBe(count);
    return lastList(app);
  };
  const shop = (name: RegExp) => app.top.getByRole('checkbox', { name });
  await app.start();
  await app.rule({ path: 'GetSeriesItemByModule', body: { ResultState: false } });
  await app.push('WineSelection', { productType: 1 });
  await app.top.getByText('重新加载').click();
  await shop(/跨境商城/).click();
  await app.top.getByRole('checkbox', { name: /^美国/ }).first().click();
  expect(await search()).toMatchObject({ Type: '1,4' });

  await app.back();
  await app.topIs('WineSelection');
  await shop(/跨境商城/).click();
  await shop(/现货商城/).click();
  expect(await search()).toMatchObject({ Type: 0 });
  // The store holds the sections and the count of one filter centre only.
  await app.back();
  await app.push('WineSelection', { productType: 4 });
  await expect(app.page.getByTestId('page:WineSelection')).toHaveCount(2);
  await app.settle(400);
  await app.back();
  await expect(shop(/现货商城/)).toBeVisible();
  expect(await search()).toMatchObject({ Type: 0 });

  const yearList = [{ name: '2024', value: 2024 }];
  await app.push('WineSelection', { productType: 3, defaultParams: { yearList } });
  await app.topIs('WineSelection');
  expect(await search()).toMatchObject({ Type: '3', Year: 2024 });
});

test('speech is searched but not kept; an error and a silent hold say so', async ({ app }) => {
  await app.start({ os: 'ios', phone: { speech: '2225219' } });
  await openSearch(app);
  await app.page.evaluate(() => window.phone.answer('permission', 'granted'));
  const voice = app.top.getByText('点击 说出你要的酒款');
  await voice.click();
  await expect(app.top).toContainText('未检测到声音，errorCode=2225219');

  await app.page.evaluate(() => window.phone.set('speech', []));
  await voice.hover();
  await app.page.mouse.down();
  await expect(app.top).toContainText('松开 搜索');
  await app.page.mouse.up();
  await expect(app.top.getByText('未检测到声音', { exact: true })).toBeVisible();
  expect(await app.requests(LIST)).toEqual([]);

  await app.page.evaluate(() => window.phone.set('speech', ['拉菲古堡']));
  await voice.click();
  await expect(cards(app).first()).toContainText('拉菲古堡');
  await app.pressButton('清空');
  await expect(app.top).toContainText('暂无搜索历史！');
});

test('listening ends when another tab or page opens', async ({ app }) => {
  await app.start({
    member: true,
    os: 'ios',
    phone: { speech: ['拉菲'], permissions: { audio: 'granted' } },
  });
  await app.pressButton('语音搜索');
  await expect(app.top).toContainText('说出你要找的酒款');
  await app.top.getByRole('tab', { name: '会员中心' }).click();
  await app.page.waitForTimeout(1500);
  await app.topIs('AppMainTabContainer');

  await openSearch(app);
  await app.pressButton('点击 说出你要的酒款');
  await expect(app.top).toContainText('正在聆听中');
  await app.push('AboutApp');
  await app.page.waitForTimeout(1500);
  expect(await app.requests(LIST)).toEqual([]);
});
