import { expect, test } from '../harness';

test("an owner's menu entry leads to the smart cabinets", async ({ app }) => {
  await app.start({ member: '13800138002' });
  await app.settle();
  await app.top.getByText('智能酒柜', { exact: true }).click();
  await expect(app.page.getByTestId('page:BindCabinet')).toBeVisible();
});

test('an unknown first page opens the cabinet list, and going back leaves the cabinet app', async ({
  app,
}) => {
  await app.start({ member: '13800138002' });
  await app.push('WineCabinetContain', { initialRouteName: 'Nowhere' });
  await expect(app.page.getByTestId('page:BindCabinet')).toBeVisible();
  await app.back();
  await expect(app.page.getByTestId('page:WineCabinetContain')).toHaveCount(0);
});

test("a wine's detail still loads when another one opens above it and closes", async ({ app }) => {
  await app.start({ member: '13800138002' });
  const openTwoAndGoBack = async (container: string, initialRouteParams: object) => {
    for (const count of [1, 2]) {
      await app.push(container, { initialRouteName: 'CabinetProductInfo', initialRouteParams });
      await expect(app.page.getByTestId('page:CabinetProductInfo')).toHaveCount(count);
    }
    await app.back();
    await app.topIs('CabinetProductInfo');
  };
  await app.push('WineCabinetContain');
  await app.press(app.page.getByText('客厅酒柜', { exact: true }));
  await app.topIs('IndexTabContain');
  await app.rule({ path: 'GetWineInfoByProductId', times: 2, delayMs: 3000 });
  await openTwoAndGoBack('WineCabinetContain', { productId: 1001 });
  await expect(app.top).toContainText('2层A、2层B、2层C');
  await app.back();

  await app.push('VirWineCabinetContain', { initialRouteName: 'GeneralBindCabinet' });
  await app.press(app.page.getByLabel('打开储藏室酒架'));
  await app.topIs('HomePage');
  await app.rule({ path: 'GetVirtualCabinetWineDetailInfo', times: 2, delayMs: 3000 });
  await openTwoAndGoBack('VirWineCabinetContain', { virWineId: 5001 });
  await expect(app.top).toContainText('自定义酒款资料');
});

test('no page goes on with a cabinet that a message has opened above it', async ({ app }) => {
  const openCabinet = async (name: string) => {
    await app.push('WineCabinetContain');
    await app.topIs('BindCabinet');
    await app.pressText(name);
    await app.topIs('IndexTabContain');
  };
  await app.start({ member: '13800138002' });
  await openCabinet('客厅酒柜');
  await openCabinet('书房酒柜');
  await expect(app.top).toContainText('拉菲古堡');
  await app.back();
  await app.topIs('BindCabinet');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('a guest logs in first and then sees their cabinets', async ({ app }) => {
  await app.start();
  await app.push('WineCabinetContain');
  await app.topIs('SmsLogin');
  await expect(app.page.getByTestId('page:WineCabinetContain')).toHaveCount(0);
  await app.press(app.top.getByText('账号密码登录'));
  await app.logIn('13800138002');
  await app.topIs('BindCabinet');
  await expect(app.top).toContainText('客厅酒柜');
  await app.back();
  await expect(app.page.getByTestId(/page:(WineCabinetContain|.*Login)/)).toHaveCount(0);
});
