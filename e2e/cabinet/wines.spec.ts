import { type App, expect, test } from '../harness';
import { expectText, openCabinet, openCabinetList } from './owner';

const LAFITE = '2009年拉菲古堡红葡萄酒';

const search = async (app: App, keyword: string) => {
  const field = app.top.getByPlaceholder('葡萄酒搜索');
  await field.fill(keyword);
  await field.press('Enter');
};

test('a failed detail can be reloaded, and tags that failed to load are not saved as none', async ({
  app,
}) => {
  await openCabinet(app);
  await app.rule({ path: 'GetWineInfoByProductId', status: 500 });
  await app.rule({ path: 'GetProductFavoriteFlags', status: 500, times: 2 });
  await app.press(app.top.getByTestId('cell:2A').getByText(LAFITE));
  await expectText(app, '加载数据失败!');
  await app.pressText('加载数据失败，点击重试');
  await app.pressText('已喜欢');
  await expectText(app, '网络请求失败!');
  await expect(app.page.getByText('确定', { exact: true })).toHaveCount(0);
  await app.pressText('重新加载');
  await expect(app.page.getByRole('checkbox', { name: '珍藏' })).toBeVisible();
});

test('a wine is filed under tags, and a failed saving restores its state', async ({ app }) => {
  await openCabinet(app);
  await app.nextPress();
  await app.top.getByTestId('cell:2A').getByText(LAFITE).click();
  const bar = app.top.getByTestId('wine-actions');
  await expect(bar).toHaveText(/已喜欢.*1选酒单购买加入选酒单/);
  await expect(app.top).toContainText('澄醴阁会员商城价¥9280');

  const tag = (name: string) => app.page.getByRole('checkbox', { name });
  await app.pressText('已喜欢');
  for (const name of ['喜欢', '宴客']) await tag(name).click();
  await app.rule({ path: 'AddProductToFavourite', status: 500 });
  await app.pressText('确定');
  await expectText(app, '操作失败');
  await expect(bar).toContainText('已喜欢');

  await app.pressText('添加标签');
  await app.page.getByPlaceholder('请输入新标签').fill('a|b.c');
  await app.pressText('确定');
  await tag('abc').click();
  expect(await app.requests('AddProductToFavourite')).toHaveLength(1);
  await tag('珍藏').click();
  await tag('日常').click();
  await app.pressText('编辑');
  await tag('日常').click();
  await expect(tag('日常')).toHaveCount(0);
  await app.pressText('确定');
  await expectText(app, '已加入喜欢');
  expect((await app.lastRequest('AddProductToFavourite'))?.body.favoFlags).toBe('珍藏|abc');
});

test('the search across cabinets drops a late response and opens a wine in the tapped cabinet', async ({
  app,
}) => {
  await openCabinetList(app);
  await app.pressText('搜索我的酒柜');
  await app.topIs('SearchWinePage');
  await app.rule({ path: 'SearchWinesByKeyWord', delayMs: 1000 });
  await search(app, '玛歌');
  await search(app, '拉菲');
  await app.settle();
  await expect(app.top).not.toContainText('玛歌');
  await app.pressText(LAFITE);
  await app.pressText('书房酒柜');
  await expect(app.top.getByTestId('wine-actions')).toContainText('加入选酒单');
  const { body, headers } = (await app.lastRequest('GetWineInfoByProductId'))!;
  expect([String(body.cabinetId), headers.cabinetid]).toEqual(['8', '8']);

  await app.back();
  await app.pressText('餐厅酒柜');
  await expect(app.top.getByTestId('wine-actions')).toHaveText('购买');
  await app.back();
  await app.topIs('SearchWinePage');
  await app.top.getByPlaceholder('葡萄酒搜索').click();
  await expect(app.top).toContainText(/最近搜索.*拉菲玛歌/);
});

const openNoScreenSearch = async (app: App) => {
  await openCabinetList(app);
  await app.pressText('餐厅酒柜');
  await app.topIs('Cabinet512IndexPage');
  await app.push('WineCabinetContain', {
    initialRouteName: 'SearchPage',
    initialRouteParams: { deviceModel: 'LB360' },
  });
  await app.topIs('SearchPage');
};

test('a found wine of a cabinet without a screen is edited; a refusal keeps the input', async ({ app }) => {
  await openNoScreenSearch(app);
  await search(app, LAFITE);
  const row = app.top.getByTestId('stored-wine');
  await app.press(row.getByLabel('编辑酒款'));
  await app.page.getByLabel('瓶数').last().fill('7');
  await app.pressText('无年份');
  await app.rule({
    path: 'UpdateNoScreenCabinetWine',
    body: { resultState: false, resultMessage: '请稍后修改' },
  });
  const confirm = async () => {
    await app.pressText('确定');
    await expectText(app, '确定修改？');
    await app.pressText('确定');
  };
  await confirm();
  await expectText(app, '请稍后修改');
  await app.pressText('确定');
  await confirm();
  await expectText(app, '修改成功');
  expect((await app.lastRequest('UpdateNoScreenCabinetWine'))?.body).toMatchObject({
    year: 'NV',
    count: '7',
  });
  await expect(row).toContainText('酒款年份NV');
  await expect(row.getByLabel('瓶数')).toHaveValue('7');
});

test('the search in a cabinet without a screen pages by position, also after a deletion', async ({ app }) => {
  await openNoScreenSearch(app);
  await app.page.setViewportSize({ width: 390, height: 500 });
  await search(app, ' ');
  await app.top.getByTestId('stored-wine').filter({ hasText: LAFITE }).getByLabel('删除酒款').click();
  await app.pressText('删除');
  await expect(app.top).not.toContainText(LAFITE);
  await expect(async () => {
    await app.page.mouse.move(200, 300);
    await app.page.mouse.wheel(0, 1500);
    await expect(app.top.getByText('没有更多了')).toBeVisible({ timeout: 300 });
  }).toPass();
  const searches = (await app.requests('GetNoScreenCabinetWines')).filter(({ body }) => body.isSearch);
  expect(searches.map(({ body }) => body.pageIndex)).toEqual([1, 10, 20]);
});

test('the statistics follow the chosen cabinets, not a late response', async ({ app }) => {
  await openCabinetList(app);
  await app.rule({ path: 'GetBindCabinetFilterList', delayMs: 1500 });
  await app.push('WineCabinetContain', { initialRouteName: 'CabinetWineStatisticsPage' });
  await app.top.getByRole('checkbox', { name: '书房酒柜' }).click();
  await app.settle();
  await expect(app.top.getByRole('button', { name: LAFITE })).toContainText('3瓶');
  expect(
    (await app.requests('GetBindCabinetFilterList')).slice(0, 2).map(({ body }) => body.cabientIds),
  ).toEqual(['7,8,9,12,101', '8']);
});
