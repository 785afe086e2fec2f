import { hostName } from '@/config/hosts';
import { type App, expect, test } from '../harness';
import { HK_SHOP, IMAGES } from '../scenes/samples';

const advert = '/Common/GetAppScreenAdvertByUserName';
const popup = '/Common/GetAppPopupAd';
const updateFile = '/app/update_Android.json';

/** Popup requests for the home page; its floating advert uses another page code. */
const homePopups = async (app: App) =>
  (await app.requests(popup)).filter(({ body }) => body.pageCode === 'AppHome');

/** The first launch, which requests neither the advert nor the update file. */
const agree = async (app: App) => {
  await app.open();
  await app.page.getByRole('button', { name: '同意', exact: true }).click();
  await expect.poll(() => homePopups(app)).toHaveLength(1);
};

test('the first launch asks for consent, and nothing starts before it', async ({ app, page }) => {
  app.expectError(/PrivacyModal/);
  await page.route('**/PrivacyModal*', route => route.abort(), { times: 1 });
  await app.open();
  const consent = page.getByTestId('privacy');
  const press = (name: string) => consent.getByRole('button', { name, exact: true }).click();
  await expect(consent).toContainText('温馨提示');
  await press('不同意');
  await expect(consent).toContainText('您需要同意本隐私权政策才能继续使用澄醴阁');
  await press('仍不同意');
  await expect(consent).toContainText('您，要不要再想想？');
  await press('再次查看');
  await expect(consent).toContainText('温馨提示');
  await expect.poll(() => app.requests('GetCartData')).toHaveLength(1);
  expect((await app.requests('/')).filter(({ method }) => method === 'POST')).toHaveLength(1);

  const before = Date.now();
  await press('同意');
  await expect(consent).toBeHidden();
  await expect.poll(() => app.requests('GetAppInitConfig')).toHaveLength(1);
  await expect.poll(() => homePopups(app)).toHaveLength(1);
  const { body } = (await homePopups(app))[0]!;
  expect(body).toMatchObject({ userName: null });
  expect(body.time).toBeGreaterThanOrEqual(before);
  expect(await app.requests(advert)).toHaveLength(0);

  await page.reload();
  await expect.poll(() => app.requests(advert)).toHaveLength(1);
  expect((await app.requests(advert))[0]!.body).toEqual({ userName: '', time: body.time });
  await expect(consent).toBeHidden();
});

test('a later launch shows the advert; popup and update check follow it', async ({ app, page }) => {
  await page.clock.install();
  await agree(app);
  const AppFullPictureUrl = `${IMAGES}/view/advert.jpg`;
  await app.rule({ path: advert, body: { ResultState: true, ResultData: { AppFullPictureUrl } } });
  // The app's clock moves only with the test, so a slow machine misses neither the advert nor a tick.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.reload();
  const isAdvertShown = async () => {
    await page.clock.runFor(16);
    return (await page.locator('#splash').count()) === 0;
  };
  await expect.poll(isAdvertShown, { intervals: [100], timeout: 25_000 }).toBe(true);
  for (const seconds of [4, 3, 2, 1]) {
    await expect(page.getByText(`跳过 ${seconds} s`)).toBeAttached();
    expect(await app.requests(updateFile)).toHaveLength(0);
    expect(await homePopups(app)).toHaveLength(1);
    await page.clock.runFor(1400);
  }
  await page.clock.resume();
  await app.topIs('AppMainTabContainer');
  await expect.poll(() => app.requests(updateFile)).toHaveLength(1);
  await expect.poll(() => homePopups(app)).toHaveLength(2);
});

test('an advert that comes too late is not shown', async ({ app, page }) => {
  await agree(app);
  let release = () => {};
  const released = new Promise<void>(resolve => (release = resolve));
  await page.route(`**${advert}*`, route => released.then(() => route.continue()));
  await page.reload();
  await expect.poll(() => app.requests(updateFile), { timeout: 15_000 }).toHaveLength(1);
  await expect(page.locator('#splash')).not.toBeAttached();
  release();
  await app.settle(1000);
  await expect(page.getByText(/^跳过/)).toHaveCount(0);
  await expect.poll(() => homePopups(app)).toHaveLength(2);
  expect(await app.requests(updateFile)).toHaveLength(1);
});

test('tabs that the server configures show with the next start', async ({ app, page }) => {
  const tab = { IsIconfontIcon: true, NormalImage: 'icon-cart', SelectedImage: 'icon-cart', Screen: 'Cart' };
  const appMainTabItems = {
    TwoTabItem: { ...tab, Id: 2, AppVersionCode: 201, TabBarLabel: '新福利' },
    // No images.
    FourTabItem: { Id: 2, Screen: 'Cart', TabBarLabel: '我的购物车', NormalImage: null, SelectedImage: null },
    FiveTabItem: { ...tab, Id: 1, TabBarLabel: 'X' },
  };
  await app.rule({ path: 'GetAppInitConfig', times: 2, body: { ResultState: true, appMainTabItems } });
  await agree(app);
  await expect(page.getByRole('tab')).toHaveText([/首页/, /会员福利/, /酒柜助手/, /购物车/, /会员中心/]);
  await expect.poll(() => page.evaluate(() => localStorage['persist:root'])).toContain('我的购物车');
  await expect(page.getByRole('tab', { name: '我的购物车' })).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('tab')).toHaveText([/首页/, /会员福利/, /酒柜助手/, /我的购物车/, /会员中心/]);
});

test('a start by a push message opens only its page', async ({ app, page }) => {
  await agree(app);
  const popups = (await homePopups(app)).length;
  await page.evaluate(() =>
    window.phone.set('launch', { page: 'AccountSecurity', params: { from: 'push' } }),
  );
  // A push that arrives during the launch opens nothing.
  await page.addInitScript(() => {
    const early = setInterval(() => {
      if (document.querySelector('[data-testid="page:AppMainTabContainer"]')) clearInterval(early);
      else window.phone?.send('push', { page: 'Privacy', opened: true });
    });
  });
  await page.reload();
  await app.topIs('AccountSecurity');
  await expect(page.locator('#splash')).toBeHidden();
  await app.back();
  await app.topIs('AppMainTabContainer');
  await page.waitForTimeout(1000);
  expect([...(await app.requests(advert)), ...(await app.requests(updateFile))]).toHaveLength(0);
  expect(await homePopups(app)).toHaveLength(popups);
});

test('links lead to their page or nowhere', async ({ app, page }) => {
  await app.start();
  const open = (link: string) => page.evaluate(address => window.phone.send('link', address), link);
  // This link opens the Hong Kong shop, with no web page left below it.
  await page.route('**/HKContain*', async route => {
    await page.waitForTimeout(1000);
    await route.continue();
  });
  const params = { url: `${HK_SHOP}/goods/5` };
  await app.push('WebViewPage', params);
  await app.topIs('ProductInfo');
  await page.waitForTimeout(500);
  await app.back();
  await app.topIs('AppMainTabContainer');

  await open('marvessan://');
  await open(`marvessan://${hostName('appWeb')}/search/3`);
  await app.topIs('Search');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('opening the Hong Kong shop without a page returns to the open one', async ({ app, page }) => {
  await app.start();
  for (const name of ['HKContain', 'AboutApp', 'HKContain']) {
    await page.evaluate(route => window.phone.send('push', { page: route, opened: true }), name);
    await app.topIs(name === 'HKContain' ? 'HKIndexTabContain' : name);
  }
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('a page whose chunk fails to load shows a toast, and the next tap retries', async ({ app, page }) => {
  await app.start();
  app.expectError(/dynamically imported module/);
  const welfare = page.getByRole('tab', { name: '会员福利' });
  const code = '**/*.js';
  await page.route(code, route => route.abort());
  await welfare.click();
  await expect(page.getByText('加载失败，请检查网络后重试')).toBeVisible();
  await page.unroute(code);
  await welfare.click();
  await app.topIs('WebViewPage');
});

test('the cart opens after a login, and a cancelled login leads nowhere', async ({ app, page }) => {
  await app.start();
  const cart = page.getByRole('tab', { name: '购物车' });
  const taps = async () =>
    (await app.requests('appMessageClick')).filter(({ body }) => body.traceRoute.startsWith('AppMainTab/'));
  await cart.click();
  await app.topIs('SmsLogin');
  await app.back();
  await app.topIs('AppMainTabContainer');
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
  expect(await taps()).toHaveLength(0);

  await cart.click();
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await expect(cart).toHaveAttribute('aria-selected', 'true');
  await expect(cart).toHaveText(/\d+购物车/);
  await expect.poll(taps).toHaveLength(1);
  expect((await taps())[0]!.body).toMatchObject({
    location: '3',
    traceRoute: 'AppMainTab/FourTabItem/购物车',
  });
});

test('it takes two presses of the back button to leave the app', async ({ app, page }) => {
  await app.start();
  const press = () => app.back();
  const closed = page.getByText('应用已退出');
  await page.getByRole('tab', { name: '会员中心' }).click();
  await press();
  await expect(page.getByRole('tab', { name: '首页' })).toHaveAttribute('aria-selected', 'true');
  await press();
  await expect(page.getByText('再按一次退出应用')).toBeVisible();
  await page.waitForTimeout(2000);
  await press();
  await expect(closed).toBeHidden();
  await press();
  await expect(closed).toBeVisible();
});

test('without a network the app still starts, and says so', async ({ app, page }) => {
  await app.start({ phone: { network: false } });
  await expect(page.getByText('当前无网络，请在设置中检查是否允许澄醴阁App访问网络权限!')).toBeVisible();
  await page.getByText('前去设置').click();
  await expect(page.getByRole('dialog', { name: '设置 · 澄醴阁' })).toBeVisible();
  await expect(page.getByRole('tab')).toHaveCount(5);
});
