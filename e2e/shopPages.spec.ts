import { type App, expect, test } from './harness';

const web = ({ top }: App) => top.frameLocator('iframe');

const push = ({ page }: App, route: string, params: Record<string, unknown> = {}) =>
  page.evaluate(payload => window.phone.send('push', { ...payload, opened: true }), { page: route, params });

/** The app drops a press that comes sooner after another. */
const nextPress = ({ page }: App) => page.waitForTimeout(500);

const startLoggedIn = async (app: App) => {
  await app.open();
  await app.page.getByRole('button', { name: '同意', exact: true }).click();
  await push(app, 'Login');
  await app.top.getByRole('checkbox').click();
  await app.top.getByLabel('账号').fill('13800138000');
  await app.top.getByLabel('密码').fill('grape-2026');
  await app.top.getByText('登 录').click();
  await app.topIs('AppMainTabContainer');
};

test('from the cart over a cancelled payment to a paid order', async ({ app, page }) => {
  await startLoggedIn(app);
  await push(app, 'Cart', { isNewPage: true });
  await web(app).getByLabel('增加').first().tap();
  await web(app).getByText('去结算(4)').tap();

  await expect(app.top.getByText('确认订单', { exact: true })).toBeVisible();
  await expect(web(app).locator('.bottom-bar .price')).toHaveText('2,212');
  await web(app).getByText('提交订单').tap();
  await expect(app.top.getByText('收银台', { exact: true })).toBeVisible();

  await page.evaluate(() => window.phone.answer('weChatPay', { fails: { code: -2 } }));
  await web(app).getByText('确认支付').tap();
  await expect(web(app).getByText('支付未完成')).toBeVisible();

  await nextPress(app);
  await page.evaluate(() => window.phone.answer('alipayGZUNPay', '0000'));
  await web(app).getByText('更多支付方式').tap();
  await web(app).locator('[value="Alipay_GZUNPay"]').tap();
  await web(app).getByText('确认支付').tap();
  await expect(app.top.getByText('支付成功', { exact: true }).first()).toBeVisible();
  await web(app).getByText('查看详情').tap();
  await expect(web(app).getByRole('heading', { name: '待发货' })).toBeVisible();

  await push(app, 'Cart', { isNewPage: true });
  await expect(web(app).getByText('购物车还是空的')).toBeVisible();
});

test('the list that an order was paid from shows it as paid', async ({ app, page }) => {
  await startLoggedIn(app);
  await push(app, 'WebViewPage', { url: 'https://www.marvessan.example/account/myorder?state=-1' });
  const order = web(app).locator('.order').first();
  await expect(order).toContainText('待付款');
  await order.getByText('M2026').tap();
  await expect(app.top.getByText('订单详情', { exact: true })).toBeVisible();
  // Pressed twice, the cashier opens once.
  await web(app).getByText('去支付').dblclick();
  await page.evaluate(() => window.phone.answer('weChatPay', 'paid'));
  await web(app).getByText('确认支付').tap();
  await expect(web(app).getByRole('heading', { name: '支付成功' })).toBeVisible();
  await page.goBack();
  await expect(order).toContainText('待发货');
});

test('what stands in an address is shown as text', async ({ app }) => {
  await app.open();
  const name = '<img src=x onerror="document.title=1">&"';
  await push(app, 'ChatCustomer', { productName: name });
  await expect(web(app).getByText(`咨询商品：${name}`)).toBeVisible();
});
