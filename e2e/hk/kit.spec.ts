import { expect, test } from '../harness';
import { MEMBER, PASSWORD } from '../scenes/scene';
import { answerDialog, openShopPage } from './ordering';

test('cases go by their step between the minimum and the stock', async ({ app }) => {
  await app.start({ member: true });
  await openShopPage(app, 'ProductInfo', { data: { id: 8202 } });
  await app.top.getByText('已选数量').click();
  const sheet = app.top.getByTestId('purchaseSheet');
  const field = sheet.getByLabel('数量', { exact: true });
  await field.fill('20');
  await field.blur();
  await expect(field).toHaveValue('18');
  await sheet.getByLabel('减少数量').click();
  await expect(field).toHaveValue('12');
  await expect(sheet.getByLabel('减少数量')).toBeDisabled();
  await field.fill('120');
  await expect(field).toHaveValue('96');
  await sheet.getByLabel('增加数量').click();
  await expect(app.page.getByText('库存不足')).toBeVisible();
  await expect(field).toHaveValue('96');
});

test('the cart corrects a typed quantity and says why before it takes it', async ({ app, page }) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKCartIndex');
  await app.top.getByText('波尔多直购').click();
  await app.top.getByTestId('cart:OVERSEA').getByLabel('修改数量').click();
  const field = page.getByLabel('数量', { exact: true });
  await field.fill('2');
  await answerDialog(app, '确定');
  await expect(page.getByText('当前商品起购6瓶')).toBeVisible();
  await expect(field).toHaveValue('6');
  await field.fill('12');
  await answerDialog(app, '确定');
  await expect(field).toHaveCount(0);
  expect(await app.requests('addShoppingCart')).toMatchObject([
    { query: { cartAction: 'UpdateToNum', quantity: '12' } },
  ]);
});

test('the filter panel counts a selection, and hands it over only when it is applied', async ({
  app,
  page,
}) => {
  const [COUNT, LIST] = ['getSaleProductCountByCondition', 'getSaleProductListByCondition'];
  await app.start();
  await openShopPage(app, 'SpotWineList');
  const option = (title: string) => page.getByRole('button', { name: new RegExp(`^${title}.*款\\)$`) });
  const selected = page.locator('[role="button"][aria-selected="true"]');
  const count = page.getByText(/^\d+个结果$/);
  const closeWith = async (button: string) => {
    await app.nextPress();
    await answerDialog(app, button);
    await expect(count).toHaveCount(0);
  };

  await app.pressButton('筛选');
  await expect(count).toHaveText(/^[1-9]/);
  const all = await count.innerText();
  for (const title of ['95', '90', '法国', '意大利']) await option(title).click();
  const chosen = { rating: expect.anything(), country: [expect.anything(), expect.anything()] };
  await expect.poll(async () => (await app.lastRequest(COUNT))?.body).toMatchObject(chosen);
  await expect(count).not.toHaveText(all);
  await closeWith('筛选');
  expect(String((await app.lastRequest(LIST))?.body.rating)).toBe('90');

  await app.pressButton('筛选');
  await option('法国').click();
  await expect(selected).toHaveCount(2);
  await closeWith('返回');
  await app.pressButton('筛选');
  await expect(selected).toHaveText([/法国/, /意大利/, /90/]);
  await answerDialog(app, '重置');
  await expect(count).toHaveText(all);
  await closeWith('筛选');
  await expect
    .poll(async () => (await app.lastRequest(LIST))?.body)
    .toMatchObject({ rating: null, country: null });
});

test('the customer’s lists follow a session that is restored or ends while they are open', async ({
  app,
}) => {
  test.slow();
  await app.start();
  await openShopPage(app, 'Login');
  await app.top.getByLabel('账号', { exact: true }).fill(MEMBER);
  await app.top.getByLabel('密码', { exact: true }).fill(PASSWORD);
  await app.pressButton('登 录');
  await app.topIs('AppMainTabContainer');

  const nonces = new Set<string | undefined>();
  for (const [route, text] of [
    ['CouponPage', '全场满减券'],
    ['OrderListPage', '订单号：'],
    ['InvitationCodePage', '邀请码 : 20231234'],
  ] as const) {
    // After a restart the page's first request leaves before the stored token is set.
    await app.open();
    await openShopPage(app, route);
    await expect(app.top).toContainText(text);
    nonces.add((await app.lastRequest('getCartNumberVo'))?.headers['x-vorn-nonce']);
  }
  expect(nonces.size).toBe(3);

  await app.back();
  await app.reset();
  await openShopPage(app, 'CouponPage');
  await expect(app.top).toContainText('请先登录');
});

test('the cart opens on its first filled tab, rounds each bottle and keeps its ticks', async ({
  app,
  page,
}) => {
  const row = (id: number, price: number, quantity: number) => ({
    shoppingCartId: id,
    saleProductId: id,
    productName: `酒款${id}`,
    price,
    quantity,
  });
  const rows = [row(1, 199.9, 2), row(2, 0.125, 3)];
  const openTab = (name: string) => app.press(page.getByRole('tab', { name }));
  await app.start({ member: true });
  await app.rule({
    path: 'getCartNumberVo',
    times: 9,
    body: { code: 10001, object: { SPOT: 0, OVERSEA: 2, FUTURE: 1 } },
  });
  await app.rule({ path: 'getShoppingCartListByType', times: 9, body: rows });
  await openShopPage(app, 'HKIndexTabContain');
  await openTab('香港购物车');
  const cart = app.top.getByTestId('cart:OVERSEA');
  await expect(cart).toBeInViewport();
  await cart.getByText('全选').click();
  await expect(cart).toContainText('HK$ 400.19共5件商品');

  await openTab('香港首页');
  await app.clearRules();
  await app.rule({ path: 'getShoppingCartListByType', times: 9, body: [...rows, row(3, 50, 1)] });
  await openTab('香港购物车');
  await expect(cart).toContainText('酒款3');
  await expect(cart).toContainText('HK$ 400.19共5件商品');
});

test('the SMS countdown follows the clock and ends with its page', async ({ app, page }) => {
  await app.start();
  await openShopPage(app, 'Login');
  await app.pressButton('短信验证码登录');
  await app.topIs('SmsLogin');
  await app.top.getByLabel('手机号', { exact: true }).fill(MEMBER);
  await app.pressButton('获取验证码');
  await expect(app.top).toContainText(/已发送 1\d\d/);
  // As after 50 s in the background, where no timer ran.
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 50_000;
  });
  await expect(app.top).toContainText(/已发送 (70|[4-6]\d)(?!\d)/);
  await app.back();
  await app.topIs('Login');
  await app.pressButton('短信验证码登录');
  await expect(app.top.getByRole('button', { name: '获取验证码' })).toBeEnabled();
});

test('an order card names its savings and offers what its state allows', async ({ app }) => {
  const order = {
    orderId: 1,
    orderState: 'NotPay',
    spellOrder: true,
    canCancelSpell: true,
    SaleProductList: [{ saleProductId: 1 }, { saleProductId: 2 }],
    factPrice: 1500,
    couponSave: 50,
    wineCashSave: 0,
    point: 15,
  };
  await app.start({ member: true });
  await app.rule({
    path: 'getOrderListByOrderState',
    times: 1,
    body: { code: 10001, page: 1, object: [order] },
  });
  await openShopPage(app, 'OrderListPage', { orderState: 'ALL' });
  const card = app.top.getByRole('link').first();
  await expect(card).toContainText('待付款');
  await expect(card).toContainText(
    '共计2件商品，合计：HK$ 1500 + 代金券50(可获得15积分)取消订单去付款申请退款',
  );
  await card.getByRole('checkbox').click();
  await expect(card.getByRole('checkbox')).toBeChecked();
});

test('wine cash above what the server allows is corrected, and applied by a second press', async ({
  app,
}) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKCartIndex');
  await app.top.getByRole('button', { name: '现货酒款', exact: true }).click();
  const cart = app.top.getByTestId('cart:SPOT');
  await cart.getByText('全选').click();
  await cart.getByRole('button', { name: '购买', exact: true }).click();
  await expect(app.top).toContainText('合计 HK$ 1017.80');
  await app.pressButton('红酒券');
  const amount = app.top.getByLabel('红酒券金额');
  await amount.fill('500');
  await app.pressButton('确定');
  await expect(amount).toHaveValue('300');
  await expect(app.top).toContainText('合计 HK$ 1017.80');
  await app.pressButton('确定');
  await expect(amount).toHaveCount(0);
  await expect(app.top).toContainText('- HK$300');
  await expect(app.top).toContainText('合计 HK$ 717.80');
});

test('a gift needs a name that the server knows, and a used coupon has no button', async ({ app, page }) => {
  await app.start({ member: true });
  await openShopPage(app, 'CouponPage');
  const coupon = (name: string) => app.top.getByTestId('coupon').filter({ hasText: name });
  const friend = page.getByPlaceholder('请输入朋友的用户名');
  await expect(coupon('全场满减券')).toContainText('HK$50满500港元可用');
  await expect(coupon('直购折扣券')).toContainText('8.5折有效期');
  await app.pressButton('转赠好友', 0);
  await answerDialog(app, '确定');
  await expect(app.top).toContainText('请输入用户名');
  await friend.fill('nobody');
  await answerDialog(app, '确定');
  await expect(app.top).toContainText('该用户不存在');
  await expect(friend).toHaveValue('nobody');
  await friend.fill('61234567');
  await answerDialog(app, '确定');
  await expect(app.top.getByText('转赠好友')).toHaveCount(1);
  await app.pressButton('转赠好友', 0);
  await expect(friend).toHaveValue('');
  await answerDialog(app, '取消');

  await app.pressButton('已使用');
  await expect(coupon('新客礼券')).toBeInViewport();
  await expect(coupon('新客礼券').locator('img')).toHaveCount(1);
  await expect(coupon('新客礼券').getByRole('button')).toHaveCount(0);
});

test('an invitation code is copied without its label, and two quick purchases send one request', async ({
  app,
  page,
}) => {
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await app.start({ member: true });
  await openShopPage(app, 'InvitationCodePage');
  await app.pressButton('复制', 0);
  await expect(page.getByText('邀请码 20231234 复制成功')).toBeVisible();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('20231234');
  await app.top.getByRole('button', { name: /20235678.+、 .+、 专用/ }).click();
  const buttons = app.top.getByRole('button', { name: '购买', exact: true });
  await expect(buttons).toHaveCount(2);
  await app.nextPress();
  // Within one task, because real taps can't be timed on a busy machine.
  await buttons.evaluateAll(all => {
    for (const button of all) (button as HTMLElement).click();
  });
  await app.topIs('ProductInfo');
  expect(await app.requests('checkCode')).toHaveLength(1);
});
