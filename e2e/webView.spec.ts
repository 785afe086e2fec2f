import type { Page } from '@playwright/test';
import { type App, expect, test } from './harness';

const shop = 'https://www.marvessan.example';

const push = (page: Page, name: string, params: Record<string, unknown>) =>
  page.evaluate(message => window.phone.send('push', message), { page: name, params, opened: true });

/** The web page that shows. */
const web = (app: App) => app.top.frameLocator('iframe');

/** Puts a page of a test's own into the shop. It notes what the app tells it. */
const addPage = (page: Page, path: string, title: string, body: string) =>
  page.route(`**/_host/www.marvessan.example${path}`, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<title>${title}</title><script src="/_page/pageScript.js"></script>${body}<pre></pre><script>
        const post = (command, payload) => ReactNativeWebView.postMessage(JSON.stringify({ command, payload }));
        document.addEventListener('message', ({ data }) => document.querySelector('pre').append(data));
      </script>`,
    }),
  );

test('links open pages of the app, or load in place with a way back', async ({ app, page }) => {
  await app.open();
  await push(page, 'WebViewPage', { url: `${shop}/bridge`, title: '默认' });
  await expect(app.top.getByText('网页与应用')).toBeVisible();
  await web(app).getByText('/notice/1').tap();
  await expect(app.top.getByText('网页与应用')).toBeHidden();
  await page.goBack();
  await expect(app.top.getByText('网页与应用')).toBeVisible();

  await web(app).getByText('weixin://').tap();
  await web(app).getByText('/cproduct/4003').tap();
  await app.topIs('ProductInfo');
  await page.goBack();
  await app.topIs('WebViewPage');

  const pages = page.getByTestId('page:WebViewPage');
  await web(app).getByText('m.marvessan.example/notice').tap();
  await expect(pages).toHaveCount(2);
  await expect(app.top.locator('iframe')).toHaveAttribute('src', /www\.marvessan\.example\/notice\/2/);
  await page.goBack();
  await expect(pages).toHaveCount(1);

  await page.goBack();
  await app.topIs('AppMainTabContainer');
});

test('the top bar has room for every button, and is back after the points mall', async ({ app, page }) => {
  await app.open();
  await push(page, 'WebViewPage', { url: `${shop}/bridge` });
  for (const name of ['showCollectBtn', 'showRightEditText', 'showBindCabinetBtn', 'showWxShareBtn'])
    await web(app).getByText(name).tap();
  await expect(app.top.getByLabel('分享')).toBeInViewport({ ratio: 1 });
  const title = app.top.getByText('网页与应用');
  await expect(title).toBeVisible();

  await web(app).getByText('points.marvessan').tap();
  await expect(web(app).getByText('积分好礼')).toBeVisible();
  await expect(app.top.getByLabel('后退')).toBeHidden();
  await web(app).getByLabel('返回').tap();
  await expect(title).toBeVisible();
});

test('a page and the app talk to each other; nobody else commands the app', async ({ app, page }) => {
  await addPage(
    page,
    '/first',
    '第一页',
    `<button onclick="post('openPage', { url: '${shop}/second' })">下一页</button>`,
  );
  await addPage(
    page,
    '/second',
    '第二页',
    `<button onclick="post('showRightEditText')">可编辑</button>
     <button onclick="post('closePage', { type: 'chosen', id: 7 })">选好了</button>`,
  );
  await app.open();
  await push(page, 'WebViewPage', { url: `${shop}/first` });
  await web(app).getByText('下一页').tap();
  await web(app).getByText('可编辑').tap();
  await app.top.getByText('编辑', { exact: true }).tap();
  await expect(app.top.getByText('完成', { exact: true })).toBeVisible();
  await expect(web(app).locator('pre')).toContainText('{"type":"rightStartEditText"}');

  await page.evaluate(() => {
    const text = JSON.stringify({ command: 'openCartPage' });
    window.postMessage({ kind: 'message', text }, location.origin);
  });
  await web(app).getByText('选好了').tap();
  await expect(web(app).locator('pre')).toContainText('{"type":"chosen","id":7}{"type":"backRefresh"}');
  await app.topIs('WebViewPage');
});

test('a page that fails to load says so and comes with a second try', async ({ app, page }) => {
  // A browser repeats a request that was cut off at once.
  await app.rule({ path: '/xieyi/', times: 9, drop: true });
  await app.open();
  await push(page, 'WebViewPage', { url: `${shop}/xieyi/v2/privacy-policy.html` });
  await expect(app.top.getByText('非常抱歉! 加载失败.')).toBeVisible();
  await app.reset();
  await app.top.getByText('重试').tap();
  await expect(web(app).getByRole('heading', { name: '隐私政策' })).toBeVisible();
  await expect(app.top.getByText('非常抱歉! 加载失败.')).toBeHidden();
});

const fillLogin = async ({ topIs, top }: App) => {
  await topIs('Login');
  await top.getByRole('checkbox').tap();
  await top.getByLabel('账号').fill('13800138000');
  await top.getByLabel('密码').fill('grape-2026');
  await top.getByText('登 录').tap();
};

const logIn = async (app: App) => {
  // An advert would lie above the pages.
  await app.rule({ path: '/Common/GetAppPopupAd', times: 9, body: { ResultState: false } });
  await app.open();
  await push(app.page, 'Login', {});
  await fillLogin(app);
  await app.topIs('AppMainTabContainer');
};

test('an open cart follows each login', async ({ app, page }) => {
  await addPage(page, '/cart', '购物车', `<button onclick="post('exitAccount')">退出</button>`);
  await logIn(app);
  await push(page, 'Cart', { isNewPage: true });
  await web(app).getByText('退出').tap();
  await push(page, 'Login', {});
  await fillLogin(app);
  await app.topIs('Cart');
  await expect(web(app).locator('pre')).toContainText('{"type":"reloadCart"}');
});

test('what the cart holds is ordered and paid, at the second try', async ({ app, page }) => {
  await logIn(app);
  await push(page, 'Cart', { isNewPage: true });
  await web(app)
    .getByRole('button', { name: /去结算/ })
    .tap();
  await web(app).getByRole('button', { name: '提交订单' }).tap();
  const pay = web(app).getByRole('button', { name: /确认支付/ });

  await page.evaluate(() => window.phone.answer('weChatPay', { fails: { code: -2 } }));
  await pay.tap();
  await expect(page.getByText('支付取消', { exact: true })).toBeVisible();
  await expect(web(app).getByText('支付未完成')).toBeVisible();

  const counted = (await app.requests('/Account/GetAccountIndex')).length;
  await page.evaluate(() => window.phone.answer('alipay', '9000'));
  await web(app).getByText('支付宝', { exact: true }).tap();
  await pay.tap();
  await expect(web(app).getByRole('heading', { name: '支付成功' })).toBeVisible();
  expect((await app.requests('/Account/GetAccountIndex')).length).toBeGreaterThan(counted);
  await page.goBack();
  await app.topIs('Cart');
  await expect(web(app).getByText('购物车还是空的')).toBeVisible();
});

test('whoever leaves the cashier is asked, and then finds the unpaid orders', async ({ app, page }) => {
  await logIn(app);
  await push(page, 'WebViewPage', { url: `${shop}/order/cashier?id=90018`, isCashier: true });
  await expect(web(app).getByRole('button', { name: /确认支付/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('未支付订单将不会保留库存。')).toBeVisible();
  await page.getByRole('button', { name: '继续支付' }).tap();
  await expect(page.getByText('确认放弃支付？')).toBeHidden();
  await app.topIs('WebViewPage');
  await page.goBack();
  await page.getByRole('button', { name: '放弃', exact: true }).tap();
  await app.topIs('OrderListPage');
});
