import { expect, test } from '../harness';
import { SHOP } from '../scenes/samples';

test('from the cart over a cancelled payment to a paid order', async ({ app, page }) => {
  await app.start({ member: true });
  await app.push('Cart', { isNewPage: true });
  await app.web.getByLabel('增加').first().tap();
  await app.web.getByText('去结算(4)').tap();

  await expect(app.top.getByText('确认订单', { exact: true })).toBeVisible();
  await expect(app.web.locator('.bottom-bar .price')).toHaveText('2212');
  await app.web.getByText('提交订单').tap();
  await expect(app.top.getByText('收银台', { exact: true })).toBeVisible();

  await page.evaluate(() => window.phone.answer('weChatPay', { fails: { code: -2 } }));
  await app.web.getByText('确认支付').tap();
  await expect(app.web.getByText('支付未完成')).toBeVisible();

  await app.nextPress();
  await page.evaluate(() => window.phone.answer('alipayGZUNPay', '6001'));
  await app.web.getByText('更多支付方式').tap();
  const chosen = app.web.locator('[value="Alipay_GZUNPay"]');
  await chosen.tap();
  await app.web.getByText('确认支付').tap();
  await expect(page.getByText('支付取消(6001)')).toBeVisible();
  await expect(chosen).toBeVisible();

  await app.nextPress();
  await page.evaluate(() => window.phone.answer('alipayGZUNPay', '0000'));
  await app.web.getByText('确认支付').tap();
  await expect(app.top.getByText('支付成功', { exact: true }).first()).toBeVisible();
  await app.web.getByText('查看详情').tap();
  await expect(app.web.getByRole('heading', { name: '待发货' })).toBeVisible();

  await app.push('Cart', { isNewPage: true });
  await expect(app.web.getByText('购物车还是空的')).toBeVisible();
});

test('the list that an order was paid from shows it as paid', async ({ app, page }) => {
  await app.start({ member: true });
  await app.push('WebViewPage', { url: `${SHOP}/account/myorder?state=-1` });
  const order = app.web.locator('.order').first();
  await expect(order).toContainText('待付款');
  await order.getByText('M2026').tap();
  await expect(app.top.getByText('订单详情', { exact: true })).toBeVisible();
  // Pressed twice, the cashier opens once.
  await app.web.getByText('去支付').dblclick();
  await page.evaluate(() => window.phone.answer('weChatPay', 'paid'));
  await app.web.getByText('确认支付').tap();
  await expect(app.web.getByRole('heading', { name: '支付成功' })).toBeVisible();
  await page.goBack();
  await expect(order).toContainText('待发货');
});

test('a message that is closed by a double tap leaves the payment question behind it open', async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await app.push('WebViewPage', { url: `${SHOP}/account/myorder?state=-1` });
  await app.web.locator('.order').first().getByText('M2026').tap();
  await expect(app.top.getByText('订单详情', { exact: true })).toBeVisible();
  await app.web.getByText('去支付').tap();
  await page.evaluate(() => window.phone.answer('weChatPay', 'silence'));
  await app.web.getByText('确认支付').tap();
  await expect(page.getByText('支付确认')).toBeVisible({ timeout: 10_000 });
  const message = { title: '会员日', text: '全场九折', showMessage: true, page: 'AboutApp' };
  await page.evaluate(push => window.phone.send('push', push), message);
  await expect(page.getByText('全场九折')).toBeVisible();
  await page.getByRole('button', { name: '确定', exact: true }).dblclick({ delay: 50 });
  await app.settle();
  await expect(page.getByText('支付确认')).toBeVisible();
});

test('the return key sends what was typed, not what the first button of the form does', async ({ app }) => {
  await app.start({ member: true });
  await app.push('Cart', { isNewPage: true });
  const count = app.web.getByLabel('数量').nth(1);
  await count.fill('5');
  await count.press('Enter');
  await expect(app.web.getByText('去结算(6)')).toBeVisible();
  await expect(count).toHaveValue('5');

  await app.push('ChatCustomer');
  await app.web.getByLabel('您的问题').fill('我想退货');
  await app.web.getByLabel('您的问题').press('Enter');
  await expect(app.web.locator('.theirs')).toHaveText(['我想退货']);
});

test('markup in a query parameter is shown as text', async ({ app }) => {
  await app.start();
  const name = '<img src=x onerror="document.title=1">&"';
  await app.push('ChatCustomer', { productName: name });
  await expect(app.web.getByText(`咨询商品：${name}`)).toBeVisible();
});
