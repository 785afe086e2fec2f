import { expect, test } from '../harness';
import type { App } from '../support/App';

const OWNER = '13800138002';
const phone = { lens: 'known2', permissions: { camera: 'granted' } } as const;

const expectNotice = (app: App, text: string) => expect(app.page.getByText(text).last()).toBeVisible();

const openList = async (app: App) => {
  await app.push('VirWineCabinetContain', { initialRouteName: 'GeneralBindCabinet' });
  await app.topIs('GeneralBindCabinet');
};
const openCabinet = async (app: App) => {
  await openList(app);
  await app.pressButton('打开储藏室酒架');
  await app.topIs('HomePage');
};
const photograph = async (app: App) => {
  await app.pressButton('添加酒款到第2层');
  await app.topIs('TakingPhotoForDiscern');
  await app.top.getByLabel('拍摄帮助').waitFor();
  await app.pressButton('拍照');
  await app.topIs('SubmitWineInfo');
};
const submit = async (app: App) => {
  await app.pressButton('提交');
  await app.pressButton('确定');
};

test('a new member creates a cabinet and photographs three bottles onto a layer', async ({ app }) => {
  test.slow();
  await app.start({ member: true, phone });
  await openList(app);
  await app.pressButton('跳过');
  await app.top.getByText('创建酒柜').click();
  await app.topIs('AddGeneralCabinet');
  await app.top.getByLabel('酒柜名称').fill('客厅酒柜');
  await app.top.getByLabel('酒柜层数').fill('21');
  await app.pressButton('确定');
  await expectNotice(app, '酒柜层数不能大于20');
  await app.top.getByLabel('酒柜层数').fill('007');
  await app.pressButton('确定');
  await app.pressButton('确定');
  await app.pressButton('进入首页');
  await app.topIs('HomePage');
  expect(await app.requests('AddVirtualCabinet')).toMatchObject([
    { body: { name: '客厅酒柜', layerCount: '7' } },
  ]);

  await photograph(app);
  await app.top.getByLabel('酒款年份').fill('2015');
  await app.top.getByLabel('瓶数').fill('3');
  await app.rule({ path: 'GetSearchWinesByImage', delayMs: 1000 });
  await submit(app);
  await expect(app.page.getByText('正在识别中...')).toHaveCount(3);
  await app.topIs('HomePage');
  await expect(app.top).toContainText('客厅酒柜 (3瓶)');
  await expect(app.top.getByRole('button', { name: /^拉菲古堡红葡萄酒 波尔多.+参考价 ¥\d+/ })).toHaveCount(
    3,
    {
      timeout: 15_000,
    },
  );
  expect(await app.requests('AddVirtualCabinetWine')).toMatchObject([
    { body: { layer: '2', year: '2015', quantity: '3' } },
  ]);
  expect(await app.requests('GetSearchWinesByImage')).toHaveLength(1);

  await app.top.getByText('- 到底了 -').scrollIntoViewIfNeeded();
  await expect(app.top).toContainText('第7层(0瓶)');
  await app.back();
  await app.topIs('GeneralBindCabinet');
  await expect(app.top).toContainText('3 瓶');
});

test('a cabinet and its bottles are created once when the responses are lost', async ({ app }) => {
  test.slow();
  await app.start({ member: OWNER, phone });
  await openList(app);
  await app.top.getByText('创建酒柜').click();
  await app.topIs('AddGeneralCabinet');
  await app.top.getByLabel('酒柜名称').fill('客厅酒柜');
  await app.rule({ path: 'AddVirtualCabinet', drop: true, afterHandling: true });
  await app.pressButton('确定');
  await app.pressButton('确定');
  await app.pressButton('进入首页');
  await app.topIs('HomePage');

  await photograph(app);
  await app.top.getByLabel('瓶数').fill('2');
  await app.page.route('**/AddVirtualCabinetWine', async route => {
    await route.fetch();
    await app.rule({ path: 'GetVirtualCabinetWineList', status: 500, times: 99 });
    await route.abort();
  });
  await submit(app);
  await expectNotice(app, '请先到酒柜首页（下拉刷新）查看');
  await app.clearRules();
  await app.pressButton('知道了');
  await submit(app);
  await expectNotice(app, '上次提交的2瓶酒已经存入“客厅酒柜”第2层');
  await app.pressButton('继续上次的');
  await app.topIs('HomePage');
  await expect(app.top.getByRole('button', { name: /^拉菲古堡/ })).toHaveCount(2, { timeout: 15_000 });
  await app.back();
  await expect(app.top.getByLabel('打开客厅酒柜')).toHaveCount(1);
  await expect(app.top.getByLabel('打开客厅酒柜')).toContainText('2 瓶');
  expect(await app.requests('AddVirtualCabinet')).toHaveLength(2);
});

test('bottles reach the cabinet that they were meant for, also when another one is open by then', async ({
  app,
}) => {
  await app.start({ member: '13800138001', phone });
  await openList(app);
  const open = async (position: number) => {
    await app.nextPress();
    await app.top.getByLabel(/^打开/).nth(position).click();
    await app.topIs('HomePage');
  };
  await open(0);
  await photograph(app);
  await app.rule({ path: 'GetVirtualCabinetWineList', delayMs: 30_000 });
  await submit(app);
  await openList(app);
  await open(1);
  await expect.poll(() => app.requests('AddVirtualCabinetWine')).toHaveLength(1);
  const [cabinet] = await app.requests('GetVirtualCabinetWineList');
  const { virCabinetId } = cabinet!.query;
  expect(await app.requests('AddVirtualCabinetWine')).toMatchObject([{ body: { virCabinetId } }]);
  await expect.poll(() => app.requests('UpdateVirtualCabinetWine')).toHaveLength(1);
});

test('a photo survives a failed submission and a restart, and an unknown wine is described by hand', async ({
  app,
}) => {
  test.slow();
  await app.start({ member: OWNER, phone: { ...phone, lens: 'unknown' } });
  await openCabinet(app);
  await photograph(app);
  await app.top.getByLabel('瓶数').fill('0');
  await app.rule({ path: 'AddVirtualCabinetWine', status: 500 });
  await submit(app);
  await expectNotice(app, '网络请求失败，请稍候再试');
  await app.pressButton('确定');
  await app.rule({ path: 'GetSearchWinesByImage', delayMs: 60_000 });
  await submit(app);
  await expect.poll(() => app.requests('GetSearchWinesByImage'), { timeout: 15_000 }).toHaveLength(1);

  await app.open();
  await openCabinet(app);
  await expect(app.top).toContainText('储藏室酒架 (9瓶)');
  await app.top.getByText('自定义酒款资料').click();
  await app.topIs('CustomWineInfo');
  await expect(app.top.locator('img')).toHaveAttribute('src', /cabinet-label/);
  await app.top.getByLabel('酒款名称').pressSequentially('Cellar Red ');
  await app.top.getByLabel('酒款价格').fill('0120');
  await submit(app);
  await expectNotice(app, '酒款资料提交成功!');
  await app.pressButton('确定');
  await app.topIs('HomePage');
  await expect(app.top).toContainText('Cellar Red价格 ¥120');
});

test('a bottle is described by hand when the app has lost its photo, or when no attempt recognised it', async ({
  app,
}) => {
  test.slow();
  await app.start({ member: OWNER, phone });
  await openCabinet(app);
  await photograph(app);
  await app.rule({ path: 'AddVirtualCabinetWine', delayMs: 60_000, afterHandling: true });
  await submit(app);
  await expect.poll(() => app.requests('AddVirtualCabinetWine')).toHaveLength(1);
  await app.open();
  await openCabinet(app);
  const describe = async (name: string) => {
    await app.press(app.top.getByText('自定义酒款资料'));
    await app.topIs('CustomWineInfo');
    await app.top.getByLabel('酒款名称').fill(name);
  };
  await describe('家酿一号');
  await submit(app);
  await app.pressButton('确定');
  await app.topIs('HomePage');
  await expect(app.top).toContainText('家酿一号');

  await photograph(app);
  await app.rule({ path: 'GetSearchWinesByImage', status: 500, times: 5 });
  await submit(app);
  await app.topIs('HomePage');
  await app.page.clock.install();
  await expect(async () => {
    await app.page.clock.fastForward(120_000);
    await expect(app.top).toContainText('自定义酒款资料', { timeout: 1000 });
  }).toPass();
  await describe('家酿二号');
  await expect(app.top.locator('img')).toHaveAttribute('src', /^(blob|data):/);
});

test('a failed load can be retried; the search and the ticks filter the layers without a request', async ({
  app,
}) => {
  await app.start({ member: OWNER });
  await app.rule({
    path: 'GetVirtualCabinetWineList',
    times: 2,
    body: { resultState: false, resultCode: 501 },
  });
  await openCabinet(app);
  await app.pressButton('重新加载');
  await app.nextPress();
  await app.top.getByLabel('选择酒款').first().click();
  await app.nextPress();
  await app.top.getByText('仅显示已选酒款').click();
  await expect(app.top.getByLabel('选择酒款')).toHaveCount(1);

  await app.pressButton('搜索');
  await app.topIs('SearchPage');
  await app.top.getByPlaceholder('请输入葡萄酒关键字').fill('拉菲');
  await app.pressButton('搜索');
  await expect(app.top.getByText(/^第\d层\(/)).toHaveText(['第1层(2瓶)', '第3层(1瓶)']);
  await expect(app.top.getByLabel('添加酒款')).toHaveCount(0);
  expect(await app.requests('Virtual')).toHaveLength(4);

  await app.rule({ path: 'GetVirtualCabinetWineDetailInfo', status: 500 });
  await app.nextPress();
  await app.top.getByText('拉菲古堡').first().click();
  await app.pressButton('加载数据失败，点击重试');
  await app.pressButton('自定义酒款资料');
  await app.topIs('CustomWineInfo');
  await expect(app.top.getByLabel('酒款年份')).toHaveValue('2009');
  await app.back();
  await app.topIs('SearchPage');

  await app.top.getByPlaceholder('请输入葡萄酒关键字').fill('自酿');
  await app.pressButton('搜索');
  await app.press(app.top.getByText('老友自酿干红'));
  await app.topIs('CustomWineInfo');
  await app.top.getByLabel('酒款名称').fill('老友的自酿');
  await submit(app);
  await app.pressButton('确定');
  await expect(app.top).toContainText('老友的自酿年份 2018价格 ¥288.50');
});

test('only the owner has settings: administrators, name and deletion', async ({ app }) => {
  test.slow();
  await app.start({ member: '13800138001' });
  await openList(app);
  await expect(app.top.getByLabel(/^打开/)).toHaveCount(2);
  await expect(app.top.getByLabel('酒柜设置')).toHaveCount(1);
  await app.pressButton('酒柜设置');
  await app.nextPress();
  await app.top.getByText('管理员设置').click();
  await app.pressButton('添加管理员');
  await app.top.getByPlaceholder('请输入澄醴阁账号').fill('abc');
  await app.pressButton('添加');
  await expectNotice(app, '澄醴阁账号为手机号/邮箱格式，格式错误');
  await app.top.getByPlaceholder('请输入澄醴阁账号').fill('13000000001');
  await app.pressButton('添加');
  await expect(app.top).toContainText('已添加的管理员13000000001');
  await app.pressButton('移除');
  await app.pressButton('确定');
  await expect(app.top).toContainText('暂无管理员');

  await app.back();
  await app.topIs('CabinetSettings');
  await app.top.getByText('酒柜名称').click();
  await app.top.getByPlaceholder('请输入酒柜名称').fill(' ');
  await app.pressButton('确定');
  await expectNotice(app, '请先输入酒柜名称');
  await app.top.getByPlaceholder('请输入酒柜名称').fill('茶水间');
  await app.pressButton('确定');
  await expect(app.page.getByLabel('打开茶水间')).toHaveCount(1);
  await app.pressButton('删除酒柜');
  await app.pressButton('确定');
  await app.topIs('GeneralBindCabinet');
  await expect(app.top.getByLabel(/^打开/)).toHaveCount(1);
});
