import { expect, test } from '../harness';
import { IMAGES } from '../scenes/samples';

test('clearing the cache forgets popups, and the member logs out', async ({ app, page }) => {
  await app.start({ member: true, phone: { httpCacheSize: 2_000_000, imageCacheSize: 3_000_000 } });
  const popups = ['AppPopup_App_MemberShop_Home', 'AppPopup_App_ChineseWines_Home'];
  await page.evaluate(keys => keys.map(key => localStorage.setItem(key, '{}')), popups);
  await app.push('MemberSetting');
  await app.topIs('MemberSetting');
  const { top } = app;
  await expect(top).toContainText('138****8000');
  await expect(top).toContainText('4.77M');

  await top.getByText('清除缓存').click();
  await page.getByText('确定', { exact: true }).click();
  await expect(top).toContainText(' 0M');
  expect(await page.evaluate(keys => keys.map(key => localStorage.getItem(key)), popups)).toEqual([
    null,
    '{}',
  ]);

  await app.press(top.getByText('退出登录'));
  await page.getByText('确定', { exact: true }).click();
  await app.topIs('AppMainTabContainer');
  await app.push('MemberSetting');
  await app.topIs('MemberSetting');
  await expect(top.getByText('退出登录')).toHaveCount(0);
  await app.press(top.getByText('收货地址'));
  await app.topIs('SmsLogin');
});

test('only the about page offers an update that the settings must not show', async ({ app, page }) => {
  await app.start();
  const body = { serverVersion: '8.2.0', serverVersionCode: 210, url: `${IMAGES}/a.apk` };
  await app.rule({ path: 'update_Android', body, times: 2 });
  await app.push('MemberSetting');
  await app.topIs('MemberSetting');
  await app.settle();
  await expect(page.getByText('立即更新')).toHaveCount(0);

  await app.top.getByText('澄醴阁APP版本').click();
  await expect(page.getByText('新版本(8.2.0)已发布')).toBeVisible();
  await page.getByText('暂不更新').click();
  await app.press(app.top.getByText('点击检查更新'));
  await expect(app.top.getByText('已是最新版本')).toBeVisible();
});

test('the privacy pages switch recommendations off and grant the camera', async ({ app, page }) => {
  await app.start();
  await app.push('Privacy');
  await app.topIs('Privacy');
  await app.top.getByText('推荐管理').click();
  await app.web.getByRole('button', { name: '关闭个性化推荐' }).click();
  await app.topIs('Privacy');
  await app.press(app.top.getByText('推荐管理'));
  await expect(app.web.getByRole('button', { name: '开启个性化推荐' })).toBeVisible();
  await app.back();
  await app.topIs('Privacy');

  await app.press(app.top.getByText('系统权限管理'));
  await app.topIs('PermissionSetting');
  const camera = app.top.getByRole('button', { name: '访问相机权限' });
  await expect(camera).toContainText('权限设置');
  await app.press(camera);
  await page.evaluate(() => window.phone.answer('permission', 'granted'));
  await app.web.getByText('同意并开启').click();
  await expect(page.getByText('授权成功')).toBeVisible();
  await app.back();
  await expect(camera).toContainText('已允许,可修改');
});

test('an iPhone’s refused camera is found in the settings, but not right after the refusal', async ({
  app,
  page,
}) => {
  await app.start({ os: 'ios' });
  await app.push('PermissionSetting');
  await app.topIs('PermissionSetting');
  await app.press(app.top.getByRole('button', { name: '访问相机权限' }));
  await page.evaluate(() => window.phone.answer('permission', 'denied', 1000));
  await app.web.getByText('同意并开启').click();
  await expect(page.getByText('已拒绝授权', { exact: true })).toBeVisible();
  await app.web.getByText('同意并开启').click();
  await expect(page.getByText('已拒绝授权，请前往设置开启相机权限')).toBeVisible();
});

test('the order list turns to the points mall, and sends guests of Hong Kong to its shop', async ({
  app,
  page,
}) => {
  await app.start();
  await app.push('OrderListPage', { state: 'REQUIRE_PAYING' });
  await app.topIs('OrderListPage');
  await app.top.getByRole('tab', { name: '会员福利' }).click();
  await expect(app.top.locator('iframe[src*="status=WAIT_PAY"]')).toBeInViewport({ ratio: 0.9 });
  await app.top.getByRole('tab', { name: '香港商城' }).click();
  await page.getByText('前去香港商城').click();
  await app.topIs('HKIndexTabContain');
});
