import type { Page } from '@playwright/test';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import { expect, test } from '../harness';

const shop = UrlUtil.getAppBaseUrl();

/** Serves a test page on the shop's host. It prints the messages that it gets from the app. */
const addPage = (page: Page, path: string, title: string, body: string) =>
  page.route(`**/_host/${hostName('appWeb')}${path}`, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<title>${title}</title><script src="/_page/pageScript.js"></script>${body}<pre></pre><script>
        const post = (command, payload) => ReactNativeWebView.postMessage(JSON.stringify({ command, payload }));
        document.addEventListener('message', ({ data }) => document.querySelector('pre').append(data));
      </script>`,
    }),
  );

test('links open pages of the app, or load in place with a way back', async ({ app, page }) => {
  await app.start();
  await app.push('WebViewPage', { url: `${shop}/bridge`, title: '默认' });
  await expect(app.top.getByText('网页与应用')).toBeVisible();
  await app.web.getByText('/notice/1').tap();
  await expect(app.top.getByText('网页与应用')).toBeHidden();
  await page.goBack();
  await expect(app.top.getByText('网页与应用')).toBeVisible();

  await app.web.getByText('weixin://').tap();
  await app.web.getByText('/cproduct/4003').tap();
  await app.topIs('ProductInfo');
  await page.goBack();
  await app.topIs('WebViewPage');

  const pages = page.getByTestId('page:WebViewPage');
  await app.web.getByText(`${hostName('mobileMall')}/notice`).tap();
  await expect(pages).toHaveCount(2);
  await expect(app.top.locator('iframe')).toHaveAttribute(
    'src',
    new RegExp(`/${hostName('appWeb')}/notice/2`),
  );
  await page.goBack();
  await expect(pages).toHaveCount(1);

  await page.goBack();
  await app.topIs('AppMainTabContainer');
});

test('the top bar has room for every button, and is back after the points mall', async ({ app }) => {
  await app.start();
  await app.push('WebViewPage', { url: `${shop}/bridge` });
  for (const name of ['showCollectBtn', 'showRightEditText', 'showBindCabinetBtn', 'showWxShareBtn'])
    await app.web.getByText(name).tap();
  await expect(app.top.getByLabel('分享')).toBeInViewport({ ratio: 1 });
  const title = app.top.getByText('网页与应用');
  await expect(title).toBeVisible();

  await app.web.getByText(hostName('pointsWeb')).tap();
  await expect(app.web.getByText('积分好礼')).toBeVisible();
  await expect(app.top.getByLabel('后退')).toBeHidden();
  await app.web.getByLabel('返回').tap();
  await expect(title).toBeVisible();
});

test('a page that the points mall links to has a way back', async ({ app }) => {
  await app.start({ os: 'ios' });
  await app.push('jfShopPage', { url: UrlUtil.getJFShopAppBaseUrl(), showNavBar: false });
  await expect(app.web.getByText('积分好礼')).toBeVisible();
  await expect(app.top.getByLabel('后退')).toBeHidden();
  const body = app.web.locator('body');
  await body.evaluate((_, path) => location.assign(path), `/_host/${hostName('appWeb')}/notice/1`);
  await expect(app.top.getByLabel('后退')).toBeVisible();
});

test('a page and the app exchange messages; foreign pages cannot send commands', async ({ app, page }) => {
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
  await app.start();
  await app.push('WebViewPage', { url: `${shop}/first` });
  await app.web.getByText('下一页').tap();
  await app.web.getByText('可编辑').tap();
  await app.top.getByText('编辑', { exact: true }).tap();
  await expect(app.top.getByText('完成', { exact: true })).toBeVisible();
  await expect(app.web.locator('pre')).toContainText('{"type":"rightStartEditText"}');

  await page.evaluate(() => {
    const text = JSON.stringify({ command: 'openCartPage' });
    window.postMessage({ kind: 'message', text }, location.origin);
  });
  await app.web.getByText('选好了').tap();
  await expect(app.web.locator('pre')).toContainText('{"type":"chosen","id":7}{"type":"backRefresh"}');
  await app.topIs('WebViewPage');
});

test('a page that fails to load shows the error view and can be retried', async ({ app }) => {
  // A browser repeats a request that was cut off at once.
  await app.rule({ path: '/xieyi/', times: 9, drop: true });
  await app.start();
  await app.push('WebViewPage', { url: `${shop}/xieyi/v2/privacy-policy.html` });
  await expect(app.top.getByText('非常抱歉! 加载失败.')).toBeVisible();
  await app.clearRules();
  await app.top.getByText('重试').tap();
  await expect(app.web.getByRole('heading', { name: '隐私政策' })).toBeVisible();
  await expect(app.top.getByText('非常抱歉! 加载失败.')).toBeHidden();
});

test('an open cart follows each login', async ({ app, page }) => {
  await addPage(page, '/cart', '购物车', `<button onclick="post('exitAccount')">退出</button>`);
  await app.start({ member: true });
  await app.push('Cart', { isNewPage: true });
  await app.web.getByText('退出').tap();
  await app.push('Login', {});
  await app.logIn();
  await app.topIs('Cart');
  await expect(app.web.locator('pre')).toContainText('{"type":"reloadCart"}');
});

test('what the cart holds is ordered and paid, at the second try', async ({ app, page }) => {
  await app.start({ member: true });
  await app.push('Cart', { isNewPage: true });
  await app.web.getByRole('button', { name: /去结算/ }).tap();
  await app.web.getByRole('button', { name: '提交订单' }).tap();
  const pay = app.web.getByRole('button', { name: /确认支付/ });

  await page.evaluate(() => window.phone.answer('weChatPay', { fails: { code: -2 } }));
  await pay.tap();
  await expect(page.getByText('支付取消', { exact: true })).toBeVisible();
  await expect(app.web.getByText('支付未完成')).toBeVisible();

  const counted = (await app.requests('/Account/GetAccountIndex')).length;
  await page.evaluate(() => window.phone.answer('alipay', '9000'));
  await app.web.getByText('支付宝', { exact: true }).tap();
  await pay.tap();
  await expect(app.web.getByRole('heading', { name: '支付成功' })).toBeVisible();
  expect((await app.requests('/Account/GetAccountIndex')).length).toBeGreaterThan(counted);
  await page.goBack();
  await app.topIs('Cart');
  await expect(app.web.getByText('购物车还是空的')).toBeVisible();
});

test('leaving the cashier needs a confirmation and leads to the unpaid orders', async ({ app, page }) => {
  await app.start({ member: true });
  await app.push('WebViewPage', { url: `${shop}/order/cashier?id=90018`, isCashier: true });
  await expect(app.web.getByRole('button', { name: /确认支付/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('未支付订单将不会保留库存。')).toBeVisible();
  await page.getByRole('button', { name: '继续支付' }).tap();
  await expect(page.getByText('确认放弃支付？')).toBeHidden();
  await app.topIs('WebViewPage');
  await page.goBack();
  await app.pressButton('放弃');
  await app.topIs('OrderListPage');
});
