import { hostName } from '@/config/hosts';
import { type App, expect, test } from '../harness';
import { openCabinet, photographLabel, shoot, startAsOwner } from './intakeSteps';

// Each journey passes through ten pages or more.
test.slow();

const LABEL = 'AB12CD34EF56GH';

/** Sends a code to the scanner until it has had its effect. */
const scan = async (app: App, data: string, type: string, effect: string, scanner = 'AddWineScanPage') => {
  await app.topIs(scanner);
  await expect(async () => {
    await app.page.evaluate(code => window.phone.send('scan', code), { data, type });
    await expect(app.page.getByText(effect).last()).toBeVisible({ timeout: 600 });
  }).toPass();
};

const openStoredWines = async (app: App) => {
  await openCabinet(app, '餐厅酒柜', 'Cabinet512IndexPage');
  await app.pressText('我的存酒');
  await app.topIs('StoreWineIndexPage');
};

const openScanner = async (app: App) => {
  await openCabinet(app, '客厅酒柜', 'IndexTabContain');
  await app.pressText('扫码存酒');
  await app.topIs('ScanTipPage');
  await app.pressText('知道了');
};

const pickFirstWine = (app: App) => app.top.getByTestId('icon-no-select').first().click();

const bindFromHistory = async (app: App) => {
  await app.pressText('查看历史绑定记录');
  await pickFirstWine(app);
  await app.pressText('无年份');
  await app.pressText('将该酒款与条形码标签绑定');
};

const confirmSubmit = async (app: App, button: string) => {
  await app.pressText(button);
  await expect(app.page.getByText('确定提交？')).toBeVisible();
  await app.pressText('确定');
};

test('a photographed wine is stored, and the hint stays off after a restart', async ({ app }) => {
  const { top } = app;
  await startAsOwner(app);
  await openStoredWines(app);
  await app.pressText('拍照存酒');
  await app.pressText('下次不再提示');
  await app.pressText('知道了');
  await photographLabel(app, 'DiscernResultList');
  await expect(top.getByRole('radio')).toHaveCount(2);
  await pickFirstWine(app);
  await top.getByLabel('增加数量').click({ clickCount: 2 });
  await app.pressText('确定');
  await expect(app.page.getByText('请输入四位有效年份或无年份')).toBeVisible();
  await app.pressText('确定');
  await app.pressText('无年份');
  // Its response is lost, which mustn't store the bottles twice.
  await app.rule({ path: 'AddWineToNoScreenCabinet', drop: true, afterHandling: true });
  await confirmSubmit(app, '确定');
  await expect(top).toContainText('资料提交成功');
  expect(await app.requests('AddWineToNoScreenCabinet')).toMatchObject([
    { body: { year: 'NV', count: '3' } },
  ]);
  await app.pressText('确定');
  await app.topIs('StoreWineIndexPage');
  await expect(
    top.getByTestId('stored-wine').filter({ hasText: 'NV' }).filter({ hasNotText: '婚礼' }),
  ).toHaveCount(1);

  await app.open();
  await openStoredWines(app);
  await app.pressText('拍照存酒');
  await app.topIs('TakingPhotoForDiscern');
});

test('a second bottle is stored although nobody knows about the first', async ({ app }) => {
  const { page, top } = app;
  await startAsOwner(app);
  await openStoredWines(app);
  await app.pressText('拍照存酒');
  await app.pressText('知道了');
  await photographLabel(app, 'DiscernResultList');
  await page.route(
    '**/AddWineToNoScreenCabinet',
    async route => {
      await route.fetch();
      await app.rule({ path: 'GetNoScreenCabinetWines', status: 500, times: 99 });
      await route.abort();
    },
    { times: 1 },
  );
  const store = async () => {
    await pickFirstWine(app);
    await app.pressText('无年份');
    await confirmSubmit(app, '确定');
  };
  await store();
  await expect(page.getByText('请先到“我的存酒”查看')).toBeVisible({ timeout: 15_000 });
  await app.clearRules();
  await app.pressText('知道了');
  // The list reloads for the customer who looks there.
  await expect
    .poll(async () => (await app.lastRequest('GetNoScreenCabinetWines'))?.body.keyWord)
    .toBeUndefined();
  await confirmSubmit(app, '确定');
  await expect(page.getByText(/上次提交的1瓶“.+”已经录入/)).toBeVisible();
  await app.pressText('提交这次的');
  await expect(top).toContainText('资料提交成功');
  expect(await app.requests('AddWineToNoScreenCabinet')).toHaveLength(2);
});

test('a bottle that fails closes no cabinet that was opened since', async ({ app }) => {
  await startAsOwner(app);
  await openStoredWines(app);
  await app.pressText('拍照存酒');
  await app.pressText('知道了');
  await photographLabel(app, 'DiscernResultList');
  await pickFirstWine(app);
  await app.pressText('无年份');
  await app.rule({ path: 'AddWineToNoScreenCabinet', status: 504, delayMs: 3000 });
  await confirmSubmit(app, '确定');
  await openCabinet(app, '客厅酒柜', 'IndexTabContain');
  // By then the app would have looked for the bottle.
  await app.page.waitForTimeout(6000);
  await app.topIs('IndexTabContain');
});

test('a cancelled or failed upload can be repeated; an unknown wine is described, and survives a failure', async ({
  app,
}) => {
  const { page, top } = app;
  await startAsOwner(app, { lens: 'unknown' });
  await openStoredWines(app);
  await app.pressText('拍照存酒');
  await app.pressText('知道了');
  await shoot(app, 'DiscernPhotoPreview');
  await app.rule({ path: 'GetSearchWinesByImage', delayMs: 3000 });
  await app.pressText('确定');
  await expect.poll(() => app.requests('GetSearchWinesByImage')).toHaveLength(1);
  await app.pressText('取消');
  await app.settle();
  await expect(top).toContainText('确定上传酒款正标图？');
  await app.rule({ path: 'GetSearchWinesByImage', status: 500 });
  await app.pressText('确定');
  await expect(page.getByText('网络请求失败，请稍候再试')).toBeVisible();
  await app.pressText('确定');
  await app.pressText('确定');

  await expect(top).toContainText('抱歉，未识别到酒款资料，请自定义');
  await top.getByPlaceholder('请输入酒款名称').pressSequentially('Home Brew ');
  await top.getByPlaceholder('请输入酒款价格').fill('088');
  await top.getByPlaceholder('请输入酒款年份').fill('2020');
  // Without the number before, the app can't tell whether the bottle was stored. The customer looks, and goes on.
  await app.rule({ path: 'GetNoScreenCabinetWines', status: 500, times: 2 });
  await app.rule({ path: 'AddCustomWineToNoScreenCabinet', status: 500 });
  await confirmSubmit(app, '确定');
  await expect(page.getByText('请先到“我的存酒”查看')).toBeVisible();
  await app.pressText('知道了');
  await confirmSubmit(app, '确定');
  await app.topIs('DiscernFinish');
  expect((await app.lastRequest('AddCustomWineToNoScreenCabinet'))?.body).toMatchObject({
    name: 'Home Brew',
    price: '88',
    year: '2020',
    count: '1',
    pictureUrl: expect.stringContaining('/cabinet-label/'),
  });
  await app.back();
  await app.topIs('StoreWineIndexPage');
});

test('two smart labels are bound, from the history and by a search', async ({ app }) => {
  const { top } = app;
  await startAsOwner(app);
  await openScanner(app);
  await scan(app, LABEL, 'QR_CODE', '请扫描正确的智能标签条形码');
  await app.pressText('确定');
  await scan(app, LABEL, 'CODE_128', '智能填充酒款资料');
  await bindFromHistory(app);
  await expect(top).toContainText('年份：无年份');
  expect((await app.lastRequest('BindOrAddNewWine'))?.body).toMatchObject({
    rfId: '12cdef56',
    year: '无年份',
    cabinetId: '7',
  });
  await app.pressText('继续绑定');

  await scan(app, '0123456789ABCDEF', 'CODE_128', '智能填充酒款资料');
  await app.pressText('快速检索酒款');
  await top.getByPlaceholder('葡萄酒搜索').fill('拉菲');
  await app.page.keyboard.press('Enter');
  await expect(top).toContainText('返回试试拍照查酒');
  await pickFirstWine(app);
  await app.pressText('2015');
  await app.pressText('将该酒款与条形码标签绑定');
  await app.pressText('结束绑定');
  await app.topIs('IndexTabContain');
  await app.settle();
  await app.topIs('IndexTabContain');
});

test("two labels are bound from the home page's scanner, and the end leads back there", async ({ app }) => {
  await startAsOwner(app);
  await openCabinet(app, '客厅酒柜', 'IndexTabContain');
  await app.open();
  await app.push('ScanningPage');
  await scan(app, LABEL, 'CODE_128', '智能填充酒款资料', 'ScanningPage');
  await bindFromHistory(app);
  await app.pressText('继续绑定');
  await scan(app, LABEL, 'CODE_128', '智能填充酒款资料');
  await bindFromHistory(app);
  await app.pressText('结束绑定');
  await app.topIs('AppMainTabContainer');
});

test('a label is bound by photo: to a wine of the same winery, and to a described one', async ({ app }) => {
  const { top } = app;
  await startAsOwner(app, { lens: 'known2' });
  await openScanner(app);
  await scan(app, LABEL, 'CODE_128', '智能填充酒款资料');
  await app.pressText('拍摄酒款正标');
  await photographLabel(app, 'DiscernResultList');
  await app.pressText('同酒庄其他酒款');
  await top.getByPlaceholder('关键字过滤').fill('拉图');
  await expect(top.getByRole('radio').first()).toContainText('拉图');
  await pickFirstWine(app);
  await app.pressText('2015');
  await confirmSubmit(app, '将该酒款与条形码标签绑定');
  await app.pressText('继续绑定');

  await scan(app, LABEL, 'CODE_128', '智能填充酒款资料');
  await expect(app.page.getByTestId('page:DiscernResultList')).toHaveCount(0);
  await app.pressText('拍摄酒款正标');
  await photographLabel(app, 'DiscernResultList');
  await app.pressText('以上酒款均不是');
  await app.pressText('拍摄酒款全瓶');
  await shoot(app, 'SubmitWineInfo');
  await top.getByPlaceholder('请输入酒款名称').fill('朋友的赠酒');
  await app.pressText('无年份');
  await confirmSubmit(app, '提交酒款资料');
  await app.topIs('BindFinish');
  await expect(top).toContainText('朋友的赠酒');
  await app.back();
  await app.topIs('IndexTabContain');
});

test("a wine is filled in for a cabinet's screen", async ({ app }) => {
  const { page } = app;
  const screenCode = await page.request.get(
    `${app.origin}/_host/${hostName('cabinetApi')}/device/screenCode?cabinetCode=A0B1C2D3E407`,
  );
  const { text } = await screenCode.json();
  const checkAnswers = (state: number, msg: string) =>
    app.rule({ path: 'PollingAccessByQrCode', body: { resultState: true, resultData: { state, msg } } });
  await startAsOwner(app);
  await openScanner(app);
  await scan(app, text, 'QR_CODE', '拍摄示例');

  await checkAnswers(2, '取错了酒款');
  await app.pressText('拍摄酒款正标');
  await expect(page.getByText('取错了酒款')).toBeVisible();
  await expect(page.getByText('继续拍摄')).toHaveCount(0);
  await app.pressText('确定');
  await checkAnswers(0, '未检测到取酒');
  await app.pressText('拍摄酒款正标');
  await expect(page.getByText('继续拍摄')).toBeVisible();
  await app.pressText('取消');
  await app.pressText('拍摄酒款正标');

  await photographLabel(app, 'DiscernResultList');
  await pickFirstWine(app);
  await app.pressText('无年份');
  await confirmSubmit(app, '智能填充上述资料到酒柜');
  await expect(app.top).toContainText('酒款资料智能辅助填充已完成!');
  expect((await app.lastRequest('SendSelectedWineToCabinet'))?.body).toMatchObject({
    checkYear: '无年份',
    verifyText: text.split('|')[1],
  });
});
