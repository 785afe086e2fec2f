import { expect, test } from '../harness';
import type { App } from '../support/App';

const LIST = 'getSaleProductListByCondition';
const COUNT = 'getSaleProductCountByCondition';

const open = async (app: App, initialRouteName: string, initialRouteParams = {}) => {
  await app.push('HKContain', { initialRouteName, initialRouteParams });
  await app.topIs(initialRouteName);
  await app.settle();
};

test("offline, the home shows the last run's blocks, and its feed can be retried", async ({ app }) => {
  await app.start();
  await open(app, 'HKIndexTabContain');
  await expect(app.top).toContainText('全部现货');
  await expect(app.top).toContainText('新品上线');
  await app.settle();

  await app.rule({ path: '/SaleProductMoblie/', drop: true, times: 99 });
  await app.rule({ path: 'getAllIndexPage', drop: true, times: 99 });
  await app.open();
  await open(app, 'HKIndexTabContain');
  await expect(app.top).toContainText('新品上线');
  await expect(app.top.getByLabel('广告').first()).toBeAttached();
  await expect(app.top).toContainText('全部现货');

  await app.clearRules();
  await app.top.getByText('网络不给力，点击刷新').click();
  await expect(app.top.getByText(/^\(\d+款\)$/).first()).toBeVisible();
});

test('the channels can be reloaded after a failure', async ({ app }) => {
  await app.start();
  await app.rule({ path: 'getIndexTopicByType', status: 500 });
  await open(app, 'HKShopAllCategoryPage');
  await app.pressButton('网络不给力，点击刷新');
  await expect(app.top).toContainText('全部现货');
});

test('the filter centre counts once for a burst of ticks and hands them to the search', async ({ app }) => {
  await app.start();
  await open(app, 'HKIndexTabContain', { initialRouteName: 'HKCheckWineIndex' });
  await expect(app.top).toContainText(/[1-9]\d*个结果/);
  const ratings = app.top.getByRole('button', { name: /分.*款\)$/ });
  const chips = [ratings.nth(0), ratings.nth(1), app.top.getByRole('button', { name: /^香港现货\(/ })];
  const rating = (await ratings.nth(1).innerText()).replace(/\(\d+款\)/, '');
  const before = (await app.requests(COUNT)).length;
  // Within one task, because real taps can't be timed on a busy machine.
  const elements = await Promise.all(chips.map(chip => chip.elementHandle()));
  await app.page.evaluate(all => {
    for (const chip of all) (chip as HTMLElement).click();
  }, elements);
  await expect.poll(async () => (await app.requests(COUNT)).length).toBeGreaterThan(before);
  await app.pressButton('筛选');
  await app.topIs('Search');
  await expect(app.top.getByTestId('checkedStrip')).toHaveText(`已选:香港现货${rating}清除`);
  expect(await app.requests(COUNT)).toHaveLength(before + 1);
  const unset = {
    country: null,
    grape: null,
    topicCategory: null,
    priceCategory: null,
    productCategory: null,
  };
  const body = (await app.lastRequest(LIST))?.body;
  expect(body).toMatchObject({ ...unset, saleProductType: ['SPOT'] });
  expect(typeof body.rating).toMatch(/string|number/);

  await app.pressButton('清除');
  await expect
    .poll(async () => (await app.lastRequest(LIST))?.body)
    .toMatchObject({ ...unset, saleProductType: null, rating: null });
});

test('a search is remembered, and going back returns to the box before it leaves', async ({ app }) => {
  await app.start();
  await open(app, 'Search', { showProductList: false });
  const box = app.top.getByPlaceholder('葡萄酒搜索');
  await box.fill('没有这款酒');
  await box.press('Enter');
  await expect(app.top).toContainText('暂无数据');
  await app.back();
  await expect(box).toBeFocused();
  await app.top.getByLabel('清空', { exact: true }).click();
  await expect(app.top).toContainText('最近搜索');
  await expect(app.top.getByRole('button', { name: '没有这款酒' })).toBeVisible();
  await box.fill('品鉴套装');
  await app.pressButton(/右岸三庄品鉴套装/);
  await expect(app.top).toContainText('本套装酒单（共 4 瓶）');
  await app.back();
  await app.topIs('Search');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('a late page of the earlier size stays out of the futures list', async ({ app }) => {
  await app.start();
  await open(app, 'HKQijiuIndex');
  await expect(app.top).toContainText('HK$');
  const late = { code: 10001, object: { saleProductList: [{ id: 1, productName: '迟到的酒' }] } };
  await app.rule({ path: LIST, body: late, delayMs: 2000, times: 1 });
  await app.pressButton('1.5L');
  await app.pressButton('6L');
  await expect(app.top).toContainText('暂无数据');
  await app.settle();
  await expect(app.top).not.toContainText('迟到的酒');
  expect((await app.lastRequest(LIST))?.body).toMatchObject({
    productCapacity: '6L',
    year: '2023',
    pageIndex: 1,
  });
});

test('a list opened by a link leaves the list below it its own rows', async ({ app }) => {
  await app.start();
  await open(app, 'SpotWineList');
  await expect(app.top).toContainText('HK$');
  const futures = { code: 10001, object: { saleProductList: [{ id: 1, productName: '期酒一号' }] } };
  await app.rule({ path: LIST, body: futures, times: 1 });
  await open(app, 'FutureWineList', { saleProductType: 'FUTURE' });
  await expect(app.top).toContainText('期酒一号');
  await app.back();
  await app.topIs('SpotWineList');
  await app.top.getByText('HK$').last().scrollIntoViewIfNeeded();
  await expect
    .poll(async () => (await app.lastRequest(LIST))?.body)
    .toMatchObject({ saleProductType: ['SPOT'], pageIndex: 2 });
  await expect(app.top).not.toContainText('期酒一号');
});

test('the default order ends the group-buy filter, and a series keeps the group-buy list', async ({
  app,
}) => {
  await app.start();
  await open(app, 'BoxWineList', { spellSaleInfoVisible: true });
  const asked = () => expect.poll(async () => (await app.lastRequest('getSpellSaleProducts'))?.body);
  await app.pressButton('正在拼购');
  await app.pressButton('价格');
  await asked().toMatchObject({ spell: true, sortCondition: 'price', sortWay: 'asc' });
  await app.pressButton('综合');
  await asked().toMatchObject({ spell: false, sortCondition: 'sort' });
  await app.nextPress();
  await app.top.getByRole('button').nth(2).click();
  await app.topIs('FutureWineList');
  await asked().toMatchObject({ topicCategory: [expect.any(Number)] });
});
