import type { Page } from '@playwright/test';
import { expect, test } from '../harness';

const ADVERT = '/Common/GetAppScreenAdvertByUserName';
const UPDATE = '/app/update_Android.json';
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('the launch advert leads to its page, above the tabs and without a popup', async ({ app, page }) => {
  await app.start({ launch: 'old' });
  await app.topIs('Splash');
  // The button is animated.
  await button(page, '进入冬季酒窖').click({ force: true });
  await app.topIs('TopicProductList');
  await page.waitForTimeout(1000);
  expect(await app.requests(UPDATE)).toHaveLength(0);
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('a popup closes with a press on it and opens its page', async ({ app, page }) => {
  await app.rule({ path: ADVERT, times: 9, body: { ResultState: false } });
  await app.start({ launch: 'old' });
  const close = button(page, '关闭');
  await close.click();
  await expect(close).toBeHidden();

  // A popup shows once a day, so the next in the list follows.
  await page.reload();
  await expect(close).toBeVisible();
  // The futures page has a popup of its own.
  await app.rule({ path: 'GetAppPopupAd', body: { ResultState: false } });
  await app.nextPress();
  await page.touchscreen.tap(195, 450);
  await app.topIs('ExpectShopInex');
  await expect
    .poll(async () => (await app.requests('GetAppPopupAd')).map(({ body }) => body.pageCode))
    .toContain('App_FutureShop_Home');
  await expect(close).toBeHidden();
  const clicks = await app.requests('/visitRecord/appMessageClick');
  expect(clicks.map(({ body }) => body.remark)).toEqual(
    expect.arrayContaining(['点击关闭图片广告', '点击图片广告']),
  );
});

test('an update may be postponed, unless the installed version is too old', async ({ app, page }) => {
  const launch = async (lastForceUpdateVersion?: number) => {
    await app.reset();
    const file = { serverVersionCodeSub: 204, showUpateAlertNew: true, serverVersion: '8.2.0' };
    await app.rule({ path: UPDATE, body: { ...file, url: 'https://x/app.apk', lastForceUpdateVersion } });
    await app.start();
    await expect(
      page.getByText('澄醴阁APP新版本(8.2.0)已发布，为获得更好的使用体验，请立即更新。'),
    ).toBeVisible();
  };

  await launch();
  await button(page, '暂不更新').click();
  await expect(button(page, '立即更新')).toBeHidden();

  await launch(204);
  await expect(button(page, '暂不更新')).toBeHidden();
  await button(page, '立即更新').click();
  await expect(page.getByText('https://x/app.apk')).toBeVisible();
});

test('a downloaded bundle asks for a restart in place of the advert', async ({ app, page }) => {
  // This launch's slow timers make it five seconds.
  const bundleUpdate = { metaInfo: { showUpateAlert: true }, delayMs: 1000 };
  await app.start({ launch: 'old' });
  await page.evaluate(update => window.phone.set('bundleUpdate', update), bundleUpdate);
  await page.reload();
  const advert = button(page, '进入冬季酒窖');
  await expect(advert).toBeVisible();
  await expect(page.getByText('澄醴阁APP资源包已更新')).toBeVisible();
  await expect(advert).toBeHidden();
  await page.waitForTimeout(1000);
  expect(await app.requests(UPDATE)).toHaveLength(0);
  await button(page, '立即重启').click();
  await expect(advert).toBeVisible();
});

test('a dialog stays above later pages and coupons, and back closes it first', async ({ app, page }) => {
  await app.start({ member: true, phone: { permissions: { camera: 'granted' } } });
  await app.push('MemberSetting');
  await app.topIs('MemberSetting');
  await app.top.getByText('退出登录').click();
  await expect(button(page, '取消')).toBeVisible();
  await app.push('DiscernWineHome');
  await app.topIs('DiscernWineHome');
  await expect(button(page, '去使用').first()).toBeVisible();
  // Fails when something lies above it.
  await button(page, '取消').click({ trial: true });

  await app.back();
  await expect(button(page, '取消')).toBeHidden();
  await expect(button(page, '去使用').first()).toBeVisible();
  await app.back();
  await expect(button(page, '去使用')).toHaveCount(0);
  await app.topIs('DiscernWineHome');
});

test('a filter panel closes when another page opens', async ({ app, page }) => {
  await app.start();
  await app.push('TopicProductList', { productType: 1, id: 5 });
  await app.topIs('TopicProductList');
  await app.top.getByText('筛选').click();
  await expect(button(page, '重置')).toBeVisible();
  await app.push('AboutApp');
  await app.topIs('AboutApp');
  await expect(button(page, '重置')).toBeHidden();
});
