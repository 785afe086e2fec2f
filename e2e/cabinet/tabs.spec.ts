import { expect, test } from '../harness';
import { drag, expectText, openCabinet, openTab, pullToRefresh } from './owner';

test('bottles are chosen in the sheet, which retries its positions and reports a refusal', async ({
  app,
}) => {
  await openCabinet(app);
  const badge = app.top.getByTestId('chosen-wines-badge');
  await expect(badge).toHaveText('1');
  await expect(app.top.getByTestId('layer:1')).toContainText('大瓶存放区');
  await expect(app.top.getByTestId('cell:2A').getByTestId('bottle')).toHaveCSS('transform', 'none');
  await expect(app.top.getByTestId('cell:2B').getByTestId('bottle')).toHaveCSS('transform', /^matrix\(-1/);

  await app.pressText('视图');
  await app.rule({ path: 'GetProductPositionsInCabinet', status: 500 });
  await app.top.getByText('选', { exact: true }).first().click();
  await app.pressText('重新加载');
  for (const name of ['2层A', '2层B']) await app.page.getByRole('checkbox', { name }).click();
  await app.rule({
    path: 'AddWineToChooseWineList',
    body: { resultState: false, resultCode: 501, resultMessage: '该酒已被取出' },
  });
  await app.pressText('确定');
  await expectText(app, '该酒已被取出');
  await app.pressText('确定');
  await expectText(app, '加入选酒单成功');
  await expect(badge).toHaveText('3');
});

test('bottles are chosen in their cells, once for a double tap, and deleted from the list', async ({
  app,
}) => {
  await openCabinet(app);
  const badge = app.top.getByTestId('chosen-wines-badge');
  await expect(badge).toHaveText('1');
  for (const cell of ['2A', '2B']) await app.top.getByTestId(`cell:${cell}`).getByText('选酒').click();
  await expect(badge).toHaveText('3');
  await app.rule({ path: 'AddWineToChooseWineList', delayMs: 1500 });
  await app.top.getByTestId('cell:2C').getByText('选酒').dblclick();
  await expect(badge).toHaveText('4');
  expect(await app.requests('AddWineToChooseWineList')).toHaveLength(3);

  await openTab(app, '选酒单');
  await expectText(app, '发送选酒单到酒柜');
  await app.settle();
  await drag(app, { x: 280, y: 100 }, -90, 0);
  await app.pressText('删除');
  await expect(badge).toHaveText('3');
  await app.pressText('编辑');
  for (const row of [0, 1]) await app.top.getByRole('checkbox').nth(row).click();
  await app.pressText('删除(2)');
  await expect(badge).toHaveText('1');
  expect((await app.lastRequest('DeleteWineFromChooseWineList'))?.body.ids).toMatch(/^\d+,\d+$/);
});

test('a sent list leaves a notice until a pull, and is found in the history', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '选酒单');
  await app.pressText('发送选酒单到酒柜');
  await expectText(app, '选酒单已发送！');
  await pullToRefresh(app);
  await expect(app.top.getByText('选酒单已发送！')).toHaveCount(0);
  await expectText(app, '暂无酒款');

  await app.rule({ path: 'GetHistoryChooseLists', status: 500 });
  await app.pressText('历史');
  await expectText(app, '抱歉! 获取数据失败,请点击重试下！');
  await app.pressText('重新加载');
  await app.top
    .getByRole('button', { name: /选酒单/ })
    .first()
    .click();
  await app.topIs('WineListHistoryDetailPage');
  await expect(app.top).toContainText('红葡萄酒');
});

test('bottles chosen after a list was sent end its notice', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '选酒单');
  await app.pressText('发送选酒单到酒柜');
  await expectText(app, '选酒单已发送！');
  await openTab(app, '藏酒');
  await app.top.getByTestId('cell:2A').getByText('选酒').click();
  await openTab(app, '选酒单');
  await expectText(app, '发送选酒单到酒柜');
  await app.settle();
  await drag(app, { x: 280, y: 100 }, -90, 0);
  await app.pressText('删除');
  await expectText(app, '暂无酒款');
});

test('wines are sorted and filtered, and a refused filter is dropped', async ({ app }) => {
  const WINES = 'GetNewAllProductsInCabinetById';
  const lastQuery = async () => (await app.lastRequest(WINES))?.body;
  const france = app.page.getByRole('checkbox', { name: '法国' });
  await openCabinet(app);
  await app.pressText('价格');
  await expect.poll(lastQuery).toMatchObject({ sort: 'price', direction: 'asc' });
  await app.pressText('价格');
  await expect.poll(lastQuery).toMatchObject({ sort: 'price', direction: 'desc' });

  await app.pressText('筛选');
  await france.click();
  await app.pressText('返回');
  await expect(france).toHaveCount(0);
  await app.pressText('筛选');
  await expect(france).not.toBeChecked();
  await france.click();
  await expect(app.page.getByTestId('filter-footer')).toContainText('19个结果');
  await app.pressText('筛选');
  await expect.poll(lastQuery).toMatchObject({ sort: 'price', country: '法国' });

  await app.settle();
  const before = (await app.requests(WINES)).length;
  await app.rule({ path: WINES, times: 5, body: { resultState: false, resultCode: 501 } });
  await app.pressText('年份');
  await expectText(app, '网络请求失败!');
  await app.settle();
  expect((await app.requests(WINES)).slice(before).map(({ body }) => body.country || '')).toEqual([
    '法国',
    '',
  ]);
});

test('favourites reload after a failure and follow their tags', async ({ app }) => {
  await openCabinet(app);
  await app.rule({ path: 'GetCollectionProductsByCabinetId', drop: true, times: 1000 });
  await openTab(app, '喜欢');
  await expectText(app, '抱歉! 获取数据失败,请点击重试下！');
  await app.clearRules();
  await app.pressText('重新加载');
  await expectText(app, '购');
  await app.pressText('筛选');
  for (const name of ['珍藏', '宴客']) await app.page.getByRole('checkbox', { name }).click();
  await app.pressText('筛选');
  await expect
    .poll(async () => (await app.lastRequest('GetCollectionProductsByCabinetId'))?.body.favoFlags)
    .toBe('宴客,珍藏');
});

test("the favourites tab doesn't keep the tags of the favourites page", async ({ app }) => {
  test.slow();
  const requestedTags = async () =>
    (await app.requests('GetCollectionProductsByCabinetId'))
      .filter(({ body }) => Number(body.pageIndex) === 1)
      .map(({ body }) => body.favoFlags);
  await openCabinet(app);
  await openTab(app, '喜欢');
  await expectText(app, '购');
  await openTab(app, '藏酒');
  await app.pressText('喜欢的酒');
  await app.topIs('LikeListPage');
  await app.pressText('筛选');
  await app.page.getByRole('checkbox', { name: '珍藏' }).click();
  await app.pressText('筛选');
  await expect.poll(requestedTags).toEqual(['', '', '珍藏']);
  await app.pressText('返回');
  await app.topIs('IndexTabContain');
  await openTab(app, '喜欢');
  await expect.poll(requestedTags).toEqual(['', '', '珍藏', '']);
});

test('a list can still be pulled to refresh after a change of tabs', async ({ app }) => {
  const firstPages = async () =>
    (await app.requests('GetCollectionProductsByCabinetId')).filter(
      ({ body }) => Number(body.pageIndex) === 1,
    );
  await openCabinet(app);
  await openTab(app, '喜欢');
  await expectText(app, '购');
  await openTab(app, '藏酒');
  await openTab(app, '喜欢');
  await app.settle();
  expect(await firstPages()).toHaveLength(1);
  await pullToRefresh(app);
  await expect.poll(firstPages).toHaveLength(2);
});

test('the scan tip can be turned off', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '扫码存酒');
  await app.pressText('下次不再提示');
  await app.pressText('知道了');
  await app.topIs('AddWineScanPage');
  expect(await app.page.evaluate(() => localStorage.getItem('isPrompt'))).toBe('false');
});

test('a note that fails to save is kept for a retry', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '存取记录');
  const day = app.top.getByTestId('record-day').filter({ hasText: '拉菲古堡' }).first();
  const field = app.top.getByPlaceholder('请输入记事内容');
  await app.press(day.getByText('记事'));
  await field.fill('');
  await field.pressSequentially('Old friends ');
  await app.rule({ path: 'UpdateAccessLog', status: 500 });
  await field.press('Enter');
  await expectText(app, '网络请求失败，请稍后再试');
  await expect(day).toContainText('老友来访');
  await app.press(day.getByText('记事'));
  await expect(field).toBeFocused();
  await day.getByText('完成').click();
  await expect(day).toContainText('Old friends');
  await expect(field).toHaveCount(0);
  await app.settle();
  expect((await app.requests('UpdateAccessLog')).map(({ body }) => body.content)).toEqual([
    'Old friends',
    'Old friends',
  ]);
});

test('a double tap for a note closes the calendar, and opens no wine', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '存取记录');
  await app.pressText('日历');
  await expect(app.web.getByRole('button', { name: '上个月' })).toBeInViewport();
  await app.settle(400);
  const { x, y } = (await app.top.getByText('记事').first().boundingBox())!;
  await app.page.mouse.click(x, y);
  await app.page.waitForTimeout(100);
  await app.page.mouse.click(x, y);
  await expect(app.top.getByLabel('日历')).toBeVisible();
  await expect(app.web.getByRole('button', { name: '上个月' })).not.toBeInViewport();
  await app.settle();
  await app.topIs('IndexTabContain');
});

test("the calendar's day reaches every record tab, and the calendar outlives a day without records", async ({
  app,
}) => {
  await openCabinet(app);
  await openTab(app, '存取记录');
  await app.pressText('日历');
  for (let month = 0; month < 4; month++) await app.web.getByRole('button', { name: '上个月' }).click();
  await app.web.getByRole('button', { name: /-01$/ }).click();
  await expectText(app, '暂无数据');
  expect((await app.lastRequest('GetAccessLogsByCabinetAndDate'))?.body.dateTime).toMatch(/-01$/);
  await app.web.getByRole('button', { name: /-02$/ }).click();
  await app.pressText('取酒');
  await expect
    .poll(async () => {
      const { body, query } = (await app.lastRequest('GetAccessLogsByCabinetAndDate'))!;
      const { type, dateTime } = { ...query, ...body };
      return `${type} ${dateTime}`;
    })
    .toMatch(/^2 .*-02$/);
});

test('a tap on a record tab closes the calendar and turns to that tab', async ({ app }) => {
  await openCabinet(app);
  await openTab(app, '存取记录');
  await app.pressText('日历');
  await app.pressText('取酒');
  const days = app.top.getByText('当天没有存取记录');
  await expect(days).toHaveCount(2);
  await expect(days.first()).not.toBeInViewport();
  await expect(days.last()).toBeInViewport();
});

test('the temperature follows a command, and an unanswered command times out', async ({ app }) => {
  await app.page.clock.install();
  await openCabinet(app, '书房酒柜');
  await expect(app.top.getByTestId('layer:1')).not.toContainText('大瓶存放区');
  await openTab(app, '设置');
  const setTemperature = async (name: string) => {
    await app.pressText('设置温度');
    await app.page.getByRole('radio', { name, exact: true }).click();
    await app.pressText('确定');
  };
  await setTemperature('16');
  await expectText(app, '温度设置成功');
  expect((await app.lastRequest('SendCabinetSettingOrder'))?.query).toMatchObject({
    dataType: 'UpdateTemperature',
    value: '16',
  });
  await app.page.clock.fastForward(5000);
  await expect(app.top.getByTestId('temperature')).toHaveText('16℃');

  await app.rule({ path: 'SendCabinetSettingOrder', delayMs: 20_000 });
  await setTemperature('15');
  await expect.poll(() => app.requests('SendCabinetSettingOrder')).toHaveLength(2);
  await app.page.clock.fastForward(10_000);
  await expectText(app, '设置温度指令发送超时！');
  await app.top.getByRole('switch').click();
  await expectText(app, '忘关门报警已关闭');
});
