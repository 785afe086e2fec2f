import { hostName } from '@/config/hosts';
import { type App, expect, test } from '../harness';
import { openCabinet, startAsOwner } from './intakeSteps';

const openHome = (app: App) => openCabinet(app, '餐厅酒柜', 'Cabinet512IndexPage');

const setDevice = (app: App, state: object) =>
  app.page.request.post(`${app.origin}/_host/${hostName('cabinetApi')}/device/state`, {
    data: { id: 12, ...state },
  });

test('a cabinet is found, put on Wi-Fi at the second try, bound, and comes online', async ({ app }) => {
  const { page, top } = app;
  await startAsOwner(app);
  await app.push('WineCabinetContain', { initialRouteName: 'SelectCabinetLanYaPage' });
  await expect(top).toContainText(/正在扫描酒柜蓝牙中...请稍后 [1-4]s/);
  await expect(top.getByRole('radio', { checked: true })).toContainText('LBA0B1C2D3E423', {
    timeout: 10_000,
  });
  await expect(top.getByRole('radio')).toHaveCount(1);
  await app.pressText('连接设备');

  await expect(top.getByPlaceholder('请输入Wi-Fi名称')).toHaveValue('酒窖');
  const password = top.getByPlaceholder('请输入Wi-Fi密码');
  await expect(password).toHaveAttribute('type', 'password');
  await password.fill('1234567');
  await app.pressText('确定');
  await expect(page.getByText('Wi-Fi密码长度至少8位')).toBeVisible();

  await top.getByPlaceholder('请输入Wi-Fi名称').clear();
  await top.getByPlaceholder('请输入Wi-Fi名称').pressSequentially('Cellar 5G');
  await password.fill('12345678');
  await app.pressText('确定');
  // The simulated cabinet shows what it has read from the frame.
  await expect(page.getByText('Cellar 5G（密码 8 字节）')).toBeVisible();
  await page.getByText('密码错误（1）').click();
  await expect(page.getByText('酒柜Wi-Fi设置失败，Wi-Fi密码错误')).toHaveCount(2);
  await app.pressText('确定');

  await page.evaluate(() => window.phone.answer('cabinetWifi', 0));
  await app.pressText('确定');
  await expect(page.getByText('酒柜Wi-Fi已设置成功')).toBeVisible();
  await app.pressText('确定');
  await expect(page.getByText('酒柜联网成功上线了')).toBeVisible({ timeout: 15_000 });
  await expect(top).toContainText('芮澜酒柜');
  await expect(top).toContainText('已连接');
  expect((await app.lastRequest('UserBindingCabinetNoScreen'))?.body).toMatchObject({
    cabinetCode: 'A0B1C2D3E423',
    deviceModel: 'LB360',
  });
});

test('a set-up goes on below another cabinet, and changes no settings there', async ({ app }) => {
  test.slow();
  const { page, top } = app;
  await startAsOwner(app);
  await openCabinet(app, '客厅酒柜', 'IndexTabContain');
  await app.push('WineCabinetContain', { initialRouteName: 'SelectCabinetLanYaPage' });
  await app.pressText('连接设备');
  await app.topIs('SetCabinetWifiPage');
  await openCabinet(app, '书房酒柜', 'IndexTabContain');
  await app.back();
  await app.topIs('BindCabinet');
  await app.back();
  await app.topIs('SetCabinetWifiPage');

  await page.evaluate(() => window.phone.answer('cabinetWifi', 0, 5000));
  await app.pressText('确定');
  await openCabinet(app, '书房酒柜', 'IndexTabContain');
  await expect(page.getByText('酒柜Wi-Fi已设置成功')).toBeVisible();
  await app.pressText('确定');
  await expect.poll(() => app.requests('UserBindingCabinetNoScreen')).toHaveLength(1);
  await top.getByRole('tab', { name: '设置' }).click();
  await app.pressText('设置温度');
  await app.pressText('确定');
  await expect
    .poll(() => app.lastRequest('SendCabinetSettingOrder'))
    .toMatchObject({ headers: { cabinetid: '8' } });

  await app.back();
  await app.topIs('BindCabinet');
  await app.back();
  await app.topIs('Cabinet512IndexPage');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('a connection that times out can be tried again, and a lost link is reported', async ({ app }) => {
  const { page } = app;
  await page.clock.install();
  await startAsOwner(app, { cabinet: 'slow' }, 'ios');
  await app.push('WineCabinetContain', { initialRouteName: 'SelectCabinetLanYaPage' });
  await app.pressText('连接设备');
  await expect(app.top).toContainText('正在连接酒柜蓝牙中');
  await page.clock.fastForward(61_000);
  await expect(page.getByText('酒柜蓝牙连接超时')).toBeVisible();
  await app.pressText('确定');

  await page.evaluate(() => window.phone.set('cabinet', 'drops'));
  await app.pressText('连接设备');
  await expect(app.top.getByPlaceholder('请输入Wi-Fi名称')).toHaveValue('酒窖');
  await app.pressText('确定');
  await expect(app.top).toContainText('酒柜蓝牙已经被其它设备连接，请返回重新连接酒柜蓝牙配网');
});

test('without the location the Wi-Fi name is typed, and a silent cabinet can be asked again', async ({
  app,
}) => {
  const { page, top } = app;
  await page.clock.install();
  await startAsOwner(app, { permissions: { location: 'never' } });
  await app.push('WineCabinetContain', { initialRouteName: 'SelectCabinetLanYaPage' });
  await app.pressText('允许');
  await expect(page.getByText('扫描需要允许位置信息权限')).toBeVisible();
  await app.back();
  await page.evaluate(() => window.phone.set('permissions', { location: 'granted' }));
  await app.pressText('重新扫描设备');
  await top.getByText('连接设备').waitFor();
  await page.evaluate(() => window.phone.set('permissions', { location: 'never' }));
  await app.pressText('连接设备');
  await app.pressText('禁止');
  await expect(page.getByText('获取当前连接的Wi-Fi名称需要允许位置信息权限')).toBeVisible();
  await app.back();

  await top.getByPlaceholder('请输入Wi-Fi名称').fill('Cellar');
  await page.evaluate(() => window.phone.answer('cabinetWifi', 'silence'));
  await app.pressText('确定');
  await expect(top).toContainText('正在设置酒柜Wi-Fi中');
  await page.clock.fastForward(120_000);
  await expect(top).toContainText('正在设置酒柜Wi-Fi中');
  await page.clock.fastForward(61_000);
  await expect(page.getByText('酒柜Wi-Fi设置失败，设置超时')).toHaveCount(2);
  await app.pressText('确定');
  await page.evaluate(() => window.phone.answer('cabinetWifi', 0));
  await app.pressText('确定');
  await expect(page.getByText('酒柜Wi-Fi已设置成功')).toBeVisible();
});

test('the temperature is set by a frame and shown only as polled; the cabinet is renamed', async ({
  app,
}) => {
  const { page, top } = app;
  await startAsOwner(app);
  const resultData = { state: true, temp: 18, tempSet: 26, name: '餐厅酒柜', wineCount: 3 };
  await app.rule({ path: 'GetCabinetNoScreenState', times: 1000, body: { resultState: true, resultData } });
  await app.push('WineCabinetContain', {
    initialRouteName: 'Cabinet512IndexPage',
    initialRouteParams: { isUserBind: true, bluetoothData: { name: 'LBA0B1C2D3E412' } },
  });
  await expect(top).toContainText('18℃', { timeout: 10_000 });
  await app.pressText('设置');
  await expect(page.getByRole('radio', { checked: true })).toHaveText('20');
  await page.getByRole('radio', { name: '12' }).click();
  await app.pressText('确定');
  await expect(page.getByText('温度成功设置为12℃')).toBeVisible();
  expect((await app.lastRequest('SendUpdateDataOrder'))?.body).toMatchObject({
    queryCommand: 'AA0106060C1F',
    instruction: '06',
    value: '12',
  });
  await expect(top).toContainText('18℃');
  await app.clearRules();
  await expect(top).toContainText('12℃');

  await top.getByLabel('修改酒柜名称').click();
  await top.getByPlaceholder('请输入酒柜名称').fill(' My 酒柜 ');
  await app.pressText('确定');
  await expect(page.getByText('酒柜名称修改成功')).toBeVisible();
  expect((await app.lastRequest('UpdateCabinetName'))?.body).toMatchObject({ newName: 'My 酒柜' });

  await setDevice(app, { standBy: true });
  await expect(page.getByText('酒柜已进入待机状态，需要退出')).toBeVisible();
  await app.pressText('确定');
  await expect(page.getByTestId('page:Cabinet512IndexPage')).toHaveCount(0);
});

test('the offline limit runs only while the home is shown', async ({ app }) => {
  const { page, top } = app;
  await page.clock.install();
  await startAsOwner(app);
  await openHome(app);
  await setDevice(app, { isOnLine: false });
  await expect(async () => {
    await page.clock.fastForward(5000);
    await expect(top).not.toContainText('已连接', { timeout: 500 });
  }).toPass();
  await app.pressText('设置');
  await expect(page.getByText('离线状态暂不能设置温度')).toBeVisible();

  await app.pressText('我的存酒');
  await app.topIs('StoreWineIndexPage');
  await page.clock.fastForward(200_000);
  await app.settle();
  await expect(page.getByText('酒柜已离线')).toHaveCount(0);
  await app.back();
  await expect(async () => {
    await page.clock.fastForward(80_000);
    await expect(page.getByText('酒柜已离线')).toBeVisible({ timeout: 500 });
  }).toPass();
});

test('stored wines are counted, edited, deleted, paged and sorted', async ({ app }) => {
  const { page, top } = app;
  await startAsOwner(app);
  await openHome(app);
  await app.pressText('我的存酒');
  const row = top.getByTestId('stored-wine').filter({ hasText: '婚礼纪念酒' });
  const count = row.getByLabel('瓶数');
  const lastUpdate = async () => (await app.lastRequest('UpdateNoScreenCabinetWine'))?.body;
  await expect(count).toHaveValue('3');
  await row.getByLabel('增加数量').click();
  await expect.poll(lastUpdate).toMatchObject({ count: '4', year: 'NV' });

  await app.rule({
    path: 'UpdateNoScreenCabinetWine',
    body: { resultState: false, resultMessage: '数量已锁定' },
  });
  await row.getByLabel('增加数量').click();
  await expect(page.getByText('数量已锁定')).toBeVisible();
  await expect(count).toHaveValue('4');

  // Taps during a request send only their last count.
  await app.rule({ path: 'UpdateNoScreenCabinetWine', delayMs: 1500 });
  await row.getByLabel('减少数量').click({ clickCount: 4 });
  await expect.poll(lastUpdate).toMatchObject({ count: '1' });
  expect((await app.requests('UpdateNoScreenCabinetWine')).map(({ body }) => body.count)).toEqual([
    '4',
    '5',
    '3',
    '1',
  ]);

  await row.getByLabel('编辑酒款').click();
  await top.getByPlaceholder('请输入酒款名称').fill('Our Wedding');
  await top.getByRole('radio', { name: '2015' }).click();
  await app.pressText('确定');
  await expect(page.getByText('确定修改？')).toBeVisible();
  await app.pressText('确定');
  const edited = top.getByTestId('stored-wine').filter({ hasText: 'Our Wedding' });
  await expect(edited).toContainText('¥1288酒款年份2015');

  await app.nextPress();
  await edited.getByLabel('删除酒款').click();
  await app.pressText('删除');
  await expect(edited).toHaveCount(0);

  await app.pressText('年份');
  await expect
    .poll(async () => (await app.lastRequest('GetNoScreenCabinetWines'))?.body)
    .toMatchObject({ sort: 'year', direction: 'asc', pageIndex: 1 });
  await app.settle();
  await app.rule({ path: 'GetNoScreenCabinetWines', status: 500 });
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 3000);
  await app.pressText('加载数据失败，点击重试');
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    await expect(top).toContainText('没有更多了', { timeout: 500 });
  }).toPass();
  expect((await app.lastRequest('GetNoScreenCabinetWines'))?.body).toMatchObject({ pageIndex: 21 });
});

test('a refused filter is dropped, and the list reloads once', async ({ app }) => {
  await startAsOwner(app);
  await openHome(app);
  await app.pressText('我的存酒');
  await expect.poll(async () => (await app.lastRequest('GetCabinetAppIndexCount'))?.body).toBeTruthy();
  await app.pressText('筛选');
  await app.page.getByRole('checkbox').first().click();
  await app.rule({
    path: 'GetNoScreenCabinetWines',
    times: 10,
    body: { resultState: false, resultCode: 501 },
  });
  await app.pressText('筛选');
  await expect(app.top).toContainText('重新加载');
  await app.settle();
  const loads = await app.requests('GetNoScreenCabinetWines');
  expect(loads.map(({ body }) => 'wineClass' in body)).toEqual([false, true, false]);
});
