import { expect, test } from '../harness';
import { HK_SHOP, SHOP } from '../scenes/samples';

test('until the consent nothing takes taps, keys or pushes, even while the dialog is downloading', async ({
  app,
  page,
}) => {
  let release = () => {};
  const released = new Promise<void>(resolve => (release = resolve));
  await page.route('**/PrivacyModal*', route => released.then(() => route.continue()));
  await app.open();
  const tab = page.getByText('会员中心', { exact: true });
  const { x, y } = (await tab.boundingBox())!;
  await page.touchscreen.tap(x + 5, y + 5);
  for (let press = 0; press < 5; press++) {
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
  }
  await app.push('SmsLogin');
  release();
  const agree = page.getByRole('button', { name: '同意', exact: true });
  await agree.waitFor();
  await app.settle();
  await expect(page.locator('[data-testid^="page:"]')).toHaveCount(1);
  await expect(page.getByText('点击登录/注册')).toHaveCount(0);

  await agree.click();
  await app.topIs('SmsLogin');
});

test('a dialog still shows when the first download of the overlays fails', async ({ app, page }) => {
  app.expectError(/Overlays/);
  await page.route('**/Overlays-*', route => route.abort(), { times: 1 });
  await app.start();
  await page.evaluate(() =>
    window.phone.send('push', { page: 'SmsLogin', showMessage: true, title: '新酒', text: '到货' }),
  );
  await expect(page.getByText('新消息', { exact: true })).toBeVisible({ timeout: 10_000 });
});

test('a web page whose callback came as JSON can be left', async ({ app }) => {
  await app.start();
  await app.push('WebViewPage', {
    url: `${SHOP}/xieyi/UseAgreement.html`,
    callback: 1,
  });
  await app.topIs('WebViewPage');
  await app.top.getByLabel('后退').click();
  await app.topIs('AppMainTabContainer');
});

test('a product link without an id shows the error view', async ({ app }) => {
  await app.start();
  await app.push('Live', { url: `${SHOP}/xproduct/` });
  await expect(app.top).toContainText('非常抱歉! 加载失败.');
});

test('a push with a login address that still says http opens the login in its place', async ({ app }) => {
  await app.start();
  await app.push('Live', { url: `${SHOP.replace('https', 'http')}/account/reg` });
  await app.topIs('SmsLogin');
  await app.settle();
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('each Hong Kong link opens on top; a call without a page returns to the open shop', async ({
  app,
  page,
}) => {
  const shops = page.getByTestId('page:HKContain');
  const link = (uri: string) => page.evaluate(url => window.phone.send('link', url), uri);
  await app.start();
  await link(`${HK_SHOP}/goods/5`);
  await expect(shops).toHaveCount(1);
  await link(`${HK_SHOP}/goods/7`);
  await expect(shops).toHaveCount(2);
  await app.push('SmsLogin');
  await app.topIs('SmsLogin');
  await app.push('HKContain');
  await expect(page.getByTestId('page:SmsLogin')).toHaveCount(0);
  await expect(shops).toHaveCount(2);
});

test('a grade without a name does not crash the member centre', async ({ app, page }) => {
  await page.route('**/Account/GetAccountIndex*', async route => {
    const response = await route.fetch();
    await route.fulfill({
      response,
      body: (await response.text()).replace(/"gradeName":"[^"]*"/g, '"gradeName":null'),
    });
  });
  await app.start({ member: true });
  await page.getByText('会员中心', { exact: true }).click();
  await expect(app.top).toContainText('年消费满');
  // The page may still be reloading its member.
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('the home page does not animate while it is covered', async ({ app, page }) => {
  await page.clock.install();
  await app.start();
  await app.push('SmsLogin');
  await app.topIs('SmsLogin');
  await page.clock.runFor(2000);
  const home = page.getByTestId('page:AppMainTabContainer');
  const before = await home.innerHTML();
  await page.clock.runFor(11_000);
  expect(await home.innerHTML()).toBe(before);
});
