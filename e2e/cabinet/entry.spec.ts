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
