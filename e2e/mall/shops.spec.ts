import { type App, expect, test } from '../harness';
import { cards, LIST, lastList } from './productLists';

const scrollUntil = (app: App, done: () => Promise<void>) =>
  expect(async () => {
    await app.page.mouse.move(195, 500);
    await app.page.mouse.wheel(0, 700);
    await done();
  }).toPass({ intervals: [50] });
const option = (app: App, name: RegExp) => app.page.getByRole('checkbox', { name }).first();
const apply = async (app: App) => {
  await app.nextPress();
  await app.page.getByText(/个结果/).click();
  await expect(app.page.getByText('重置')).toBeHidden();
};

test.beforeEach(({ app }) => app.start());

test('a thirteenth channel moves behind "更多"; a guest logs in before the cart', async ({ app }) => {
  const row1 = Array.from({ length: 13 }, (_, index) => ({ title: `频道${index + 1}` }));
  const ResultData = { categorys: [{ items: { row1 } }] };
  await app.rule({ path: 'GetShopConfig', times: 2, body: { ResultState: true, ResultData } });
  await app.push('MemberShopTabContainer');
  const channels = app.top.getByText(/^频道\d/);
  await expect(channels).toHaveCount(11);
  await app.top.getByText('更多', { exact: true }).first().click();
  await app.topIs('AllCategoryPage');
  await expect(channels).toHaveCount(13);

  await app.back();
  await app.topIs('MemberShopTabContainer');
  await app.top.getByRole('tab', { name: '购物车' }).click();
  await expect(app.top).toHaveAttribute('data-testid', /Login/);
});

test('ticks count only once applied, and a reset keeps the white-wine list white', async ({ app }) => {
  await app.rule({ path: 'GetSeriesItemByModule', status: 500 });
  await app.push('TopicProductList', { productType: 1, id: 0, showWhiteWine: true });
  await app.topIs('TopicProductList');
  await expect(cards(app).first()).toBeVisible();
  await app.pressButton('筛选');
  await app.page.getByText('重新加载').click();
  await option(app, /^法国/).click();
  await apply(app);
  await expect(app.top).toContainText('已选:法国');
  await app.settle();
  const sent = await app.requests(LIST);

  await app.pressButton('筛选');
  await option(app, /^德国/).click();
  await app.page.mouse.click(20, 400);
  await expect(app.page.getByText('重置')).toBeHidden();
  await expect(app.top).toContainText('已选:法国清除');
  expect(await app.requests(LIST)).toEqual(sent);

  await app.pressButton('筛选');
  await expect(option(app, /^法国/)).toBeChecked();
  await expect(option(app, /^德国/)).not.toBeChecked();
  await app.page.getByText('重置').click();
  await apply(app);
  await expect.poll(() => lastList(app)).toMatchObject({ VarietyIds: '4', AreaIds: '0' });
  await expect(app.top).not.toContainText('已选:');
});

test('the series menu and its sub-series; "全部系列" offers the series as a filter', async ({ app }) => {
  await app.push('TopicProductList', { productType: 1, id: 3 });
  await app.top.getByRole('tab', { name: /二级/ }).click();
  await expect.poll(async () => (await lastList(app)).TopicCategoryIds).toMatch(/^30\d$/);
  await app.top.getByRole('button', { expanded: false }).click();
  await app.top.getByRole('menuitem', { name: /全部系列/ }).click();
  await expect.poll(() => lastList(app)).toMatchObject({ TopicCategoryIds: '-1' });
  await expect(app.top.getByRole('tab')).toHaveCount(0);
  await app.pressButton('筛选');
  await option(app, /^1855/).click();
  await apply(app);
  await expect.poll(() => lastList(app)).toMatchObject({ TopicCategoryIds: '3' });
});

test('a covered list is not drawn, and comes back where it was', async ({ app }) => {
  await app.push('TopicProductList', { productType: 1, id: 3 });
  await app.topIs('TopicProductList');
  const end = app.page.getByText('到底了');
  await scrollUntil(app, () => expect(end).toBeInViewport({ timeout: 100 }));
  await app.push('Privacy');
  await expect(end).toBeHidden();
  await app.back();
  await expect(end).toBeInViewport();
});

test('futures: another capacity clears the filter, and keeps sort and vintage on every page', async ({
  app,
}) => {
  await app.rule({ path: '/product/index', status: 500 });
  await app.push('ExpectShopInex', { title: encodeURIComponent('期酒专场'), sc: 'spring' });
  await expect(app.top).toContainText('期酒专场');
  await app.pressButton('重新加载');
  const vintage = app.top.getByRole('tab', { name: /^20/ }).nth(1);
  await vintage.click();
  await app.pressButton('价格');
  await app.pressButton('筛选');
  await option(app, /^法国/).click();
  await app.settle(400);
  const count = Number(/\d+/.exec(await app.page.getByText(/个结果/).innerText())?.[0]);
  const filtered = app.page.waitForResponse(/GetIndexProductBySkip/);
  await apply(app);
  expect((await (await filtered).json()).ResultData.TotalCount).toBe(count);
  await expect(app.top).toContainText('已选:法国');

  // The seed has less than a page of any vintage in this size.
  const ProductList = Array.from({ length: 10 }, (_, Id) => ({ Id, Type: 3, Name: '期酒', Price: 900 }));
  await app.settle();
  await app.rule({ path: LIST, body: { ResultState: true, ResultData: { ProductList, TotalCount: 11 } } });
  const capacity = app.top.getByRole('tab', { name: /ml|L/ }).nth(1);
  await capacity.click();
  const query = {
    Year: Number(await vintage.innerText()),
    Capacity: await capacity.innerText(),
    AreaIds: '0',
  };
  await expect(app.top).not.toContainText('已选:');
  await scrollUntil(app, async () => expect((await lastList(app)).PageIndex).toBe('2'));
  expect((await app.requests(LIST)).slice(-2)).toMatchObject(
    ['1', '2'].map(PageIndex => ({
      query: { Sort: 'price' },
      headers: { sc: 'spring' },
      body: { ...query, PageIndex },
    })),
  );
});

test('the airport shop sorts on the search page, and its series know the store', async ({ app }) => {
  await app.push('AirportIndex');
  await app.pressButton('价格');
  await app.topIs('Search');
  await expect
    .poll(() => lastList(app))
    .toMatchObject({ Sort: 'price', Direction: 'asc', Type: '6', StoreId: '1' });
  await app.pressButton('取消');
  await app.topIs('AirportIndex');
  await expect(app.top.getByRole('button', { name: '综合' })).toHaveAttribute('aria-selected', 'true');

  await app.pressButton('1855列级庄');
  await app.topIs('TopicProductList');
  await expect(cards(app).first()).toBeVisible();
  expect(await lastList(app)).toMatchObject({ TopicCategoryIds: '3', Type: '6', StoreId: '1' });
  await app.pressButton('筛选');
  await expect(option(app, /^法国/)).toHaveText('法国');
  await expect.poll(async () => (await app.lastRequest('GetIndexCount'))?.body.storeId).toBe(1);
});

test('a centre tab from the server asks a guest to log in, and then shows its page', async ({ app }) => {
  const shopMainCenterTabItem = {
    Id: 2,
    TabBarLabel: '我的福利',
    Screen: 'ShopMemberCenter',
    SelectedImage: 'icon-points',
    Enlarge: true,
    NeedLogin: true,
  };
  await app.rule({ path: 'GetAppInitConfig', body: { ResultState: true, shopMainCenterTabItem } });
  await app.start();
  await app.push('MemberShopTabContainer');
  await app.topIs('MemberShopTabContainer');
  await app.pressButton('我的福利');
  await app.topIs('SmsLogin');
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await app.topIs('MemberShopTabContainer');
  await expect(app.top.getByRole('tab', { selected: true })).toHaveText('我的福利');
});
