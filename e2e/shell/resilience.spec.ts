import { expect, test } from '../harness';

test('a broken stored entry and a stopped server still show the first screen', async ({ app, page }) => {
  await page.addInitScript(() => localStorage.setItem('persist:root', '{broken'));
  await app.rule({ path: '/', times: 1000, drop: true });
  await app.open();
  await expect(page.locator('#splash')).toBeHidden();
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await expect.poll(() => app.requests('GetAppInitConfig')).not.toHaveLength(0);
  await app.settle();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a browser that blocks storage still shows the first screen', async ({ app, page }) => {
  await page.addInitScript(() => {
    const deny = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage']) Object.defineProperty(window, name, { get: deny });
  });
  await app.open();
  await expect(page.locator('#splash')).toBeHidden();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a page that crashes while rendering closes by itself', async ({ app, page }) => {
  await app.start({ member: true });
  app.expectError(/React error #31/);
  const ResultData = { Total: 1, Data: [{ Id: 1, Type: 0, Title: { not: 'text' } }] };
  await app.rule({ path: 'GetPageByType', body: { ResultState: true, ResultData } });
  await app.push('MessageItemListPage', { Type: 0 });
  await expect(page.getByText('页面打开失败')).toBeVisible();
  await app.topIs('AppMainTabContainer');
});

test('the second of two quick taps presses nothing on the page that arrives', async ({ app, page }) => {
  await app.start();
  const messages = (await page.getByRole('button', { name: '消息' }).boundingBox())!;
  const tap = () => page.mouse.click(messages.x + messages.width / 2, messages.y + messages.height / 2);
  await tap();
  await page.waitForTimeout(80);
  // The link to the password login slides under the finger.
  await tap();
  await page.waitForTimeout(500);
  await app.topIs('SmsLogin');
});

test('a page still loads when another of its route opens above it and closes', async ({ app }) => {
  await app.start({ member: true });
  const openTwoAndGoBack = async (route: string, first: object, second: object) => {
    await app.push(route, { ...first });
    await app.topIs(route);
    await app.push(route, { ...second });
    await expect(app.page.getByTestId(`page:${route}`)).toHaveCount(2);
    await app.back();
    await expect(app.page.getByTestId(`page:${route}`)).toHaveCount(1);
  };
  await app.rule({ path: 'GetProductInfo', times: 2, delayMs: 3000 });
  await openTwoAndGoBack('ProductInfo', { productId: 2001 }, { productId: 2002 });
  await expect(app.top).toContainText('加入购物车');

  await app.rule({ path: 'GetPageByType', times: 2, delayMs: 3000 });
  await openTwoAndGoBack('MessageItemListPage', { Type: 0 }, { Type: 1 });
  await expect(app.top).toContainText('您的订单已发货');

  await app.rule({ path: 'GetShortVideoList', times: 2, delayMs: 3000 });
  const videos = { videoId: 'v6', pageIndex: 1 };
  await openTwoAndGoBack('ShortVideoDetailPage', videos, videos);
  await expect(app.top).toContainText('螺旋对准中心');
});
