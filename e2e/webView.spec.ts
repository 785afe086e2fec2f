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
  await addPage(
    page,
    '/links',
    '酒单',
    `<a href="weixin://dl">微信</a> <a href="/cproduct/123?buyCode=A1&x=2">酒款</a>
     <a href="/xieyi/v2/privacy-policy.html">隐私</a>`,
  );
  await app.open();
  await push(page, 'WebViewPage', { url: `${shop}/links`, title: '默认' });
  await expect(app.top.getByText('酒单')).toBeVisible();

  await web(app).getByText('微信').tap();
  await web(app).getByText('酒款').tap();
  await app.topIs('ProductInfo');
  const product = { productId: '123', productType: 4, buyCode: 'A1', urlQueryParams: 'buyCode=A1&x=2' };
  expect(JSON.parse((await app.top.getByTestId('route-params').textContent())!)).toMatchObject(product);
  await page.goBack();
  await app.topIs('WebViewPage');

  await web(app).getByText('隐私').tap();
  await expect(app.top.getByText('隐私政策', { exact: true }).first()).toBeVisible();
  await page.goBack();
  await expect(web(app).getByText('酒款')).toBeVisible();
  await page.goBack();
  await app.topIs('AppMainTabContainer');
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
  await expect(web(app).locator('pre')).toHaveText('{"type":"rightStartEditText"}');

  await page.evaluate(() => {
    const text = JSON.stringify({ command: 'openCartPage' });
    window.postMessage({ kind: 'message', text }, location.origin);
  });
  await web(app).getByText('选好了').tap();
  await expect(web(app).locator('pre')).toHaveText('{"type":"chosen","id":7}{"type":"backRefresh"}');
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
