import type { Route } from '@playwright/test';
import { expect, test } from '../harness';
import type { App } from '../support/App';
import { answerDialog, logInToShop, openShopPage, pay } from './ordering';

const PRICING = 'getSureOrderSaleProductResult';

const openCart = async (app: App, tab: string, type: string) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKCartIndex');
  await app.top.getByRole('button', { name: tab, exact: true }).click();
  const cart = app.top.getByTestId(`cart:${type}`);
  await cart.getByText('全选').click();
  return cart;
};

const openOrderForm = async (app: App, tab: string, type: string) => {
  const cart = await openCart(app, tab, type);
  await cart.getByRole('button', { name: '购买', exact: true }).click();
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('已使用1张');
};

const agree = async (app: App) => {
  await app.top.getByText('僅此聲明').click();
  await app.top.getByLabel('同意协议').click();
};

test('the cart adds up, reverts a refused quantity and deletes', async ({ app, page }) => {
  const cart = await openCart(app, '现货酒款', 'SPOT');
  await expect(cart).toContainText('HK$ 1067.80共4件商品');
  await app.rule({ path: 'addShoppingCart', body: { code: 10002, message: '仅剩2瓶' }, times: 1 });
  const setFirstTo = async (quantity: string) => {
    await cart.getByLabel('修改数量').first().click();
    await page.getByLabel('数量', { exact: true }).fill(quantity);
    await answerDialog(app, '确定');
  };
  await setFirstTo('4');
  await expect(page.getByText('仅剩2瓶')).toBeVisible();
  await expect(page.getByRole('button', { name: '取消' })).toHaveCount(0);
  await answerDialog(app, '确定');
  await expect(cart).toContainText('HK$ 1067.80共4件商品');
  await setFirstTo('3');
  await expect(cart).toContainText('HK$ 1267.70共5件商品');

  await app.top.getByText('编辑').click();
  await cart.getByRole('button', { name: '删除', exact: true }).click();
  await answerDialog(app, '确定');
  await expect(cart).toContainText('现货购物车是空的');
  await expect(app.top.getByText('编辑')).toBeVisible();
});

test("a guest's cart fills after the login", async ({ app }) => {
  await app.start();
  await openShopPage(app, 'HKCartIndex');
  await expect(app.top).toContainText('登录后即可查看购物车');
  await expect(app.top.getByText('编辑')).toHaveCount(0);
  await logInToShop(app);
  await app.topIs('HKCartIndex');
  await expect(app.top).toContainText('共0件商品');
});

test('futures are bought only with the notice agreed to', async ({ app, page }) => {
  const cart = await openCart(app, '波尔多期酒', 'FUTURE');
  await cart.getByText('我已阅读并同意').click();
  await cart.getByRole('button', { name: '购买', exact: true }).click();
  await expect(page.getByText('请阅读并同意购买协议')).toBeVisible();
  await cart.getByText('我已阅读并同意').click();
  await app.nextPress();
  await cart.getByRole('button', { name: '购买', exact: true }).click();
  await app.topIs('EditOrder');
});

test('a futures order is checked step by step and placed once', async ({ app, page }) => {
  await openOrderForm(app, '波尔多期酒', 'FUTURE');
  await expect(app.top.getByRole('tab', { selected: true })).toHaveText('寄存服务');

  const refusedWith = async (text: string) => {
    await app.pressButton('提交订单');
    await expect(page.getByText(text)).toBeVisible();
  };
  await refusedWith('请确认成年条件');
  await app.top.getByText('僅此聲明').click();
  await refusedWith('请阅读并同意购买协议');
  await app.top.getByLabel('同意协议').click();
  await app.top.getByRole('tab', { name: '自提' }).click();
  await app.top.getByLabel('手机号').fill('1234567');
  await refusedWith('手机号码有误，请检查');
  await app.top.getByLabel('手机号').fill('61234567');
  await refusedWith('请输入正确的电子邮箱');
  await app.top.getByLabel('电子邮箱').fill('chan@example.com');

  await app.rule({ path: 'addOrder/v1', delayMs: 1500 });
  await app.pressButton('提交订单');
  await expect(app.top.getByRole('button', { name: '提交订单' })).toBeDisabled();
  await app.topIs('Payment');
  expect(await app.requests('addOrder/v1')).toMatchObject([
    { body: { shoppingCartIdStr: '15,16,', deliveryType: 'zt', mobile: '61234567' } },
  ]);
  await expect(app.top.getByRole('radio')).toHaveCount(2);
  await app.back();
  await answerDialog(app, '放弃');
  await expect(app.top).toContainText('香港待付款订单');
});

test('a coupon code is activated once, and its coupon can be chosen', async ({ app, page }) => {
  await openOrderForm(app, '现货酒款', 'SPOT');
  await app.pressButton('代金券');
  await app.topIs('CouponsSelectionPage');
  const code = app.top.getByPlaceholder('请输入代金券编码');
  await code.fill('WRONG');
  await app.pressButton('激活');
  await expect(page.getByText('激活码无效')).toBeVisible();
  await answerDialog(app, '确定');
  await expect(code).toHaveValue('WRONG');

  await code.fill('HKWINE50');
  await app.rule({ path: 'activationCouponByCdk', delayMs: 1500 });
  await app.pressButton('激活');
  await app.top.getByRole('button', { name: '激活' }).click();
  await app.top.getByText('品鉴会礼券').click();
  await expect(code).toHaveValue('');
  expect(await app.requests('activationCouponByCdk')).toHaveLength(2);
  await app.pressButton('确定');
  await app.topIs('EditOrder');
  await app.settle();
  const [, before, after] = (await app.requests(PRICING)).map(({ body }) => body.couponlinkId);
  expect(after).toHaveLength(1);
  expect(after).not.toEqual(before);
});

test('a failed calculation keeps the coupon that the figures belong to', async ({ app, page }) => {
  await openOrderForm(app, '现货酒款', 'SPOT');
  await app.pressButton('代金券');
  await app.topIs('CouponsSelectionPage');
  await app.top.getByRole('checkbox', { checked: true }).click();
  await app.rule({ path: PRICING, status: 500, times: 1 });
  await app.pressButton('确定');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible();
  await answerDialog(app, '确定');
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('已使用1张');
  await expect(app.top).toContainText('应付总金额HK$1017.8');
});

test('wine cash that is priced after its sheet was closed is not applied', async ({ app, page }) => {
  await openOrderForm(app, '现货酒款', 'SPOT');
  const held = new Promise<Route>(resolve => page.route(`**/${PRICING}*`, resolve));
  await app.pressButton('红酒券');
  await app.top.getByLabel('红酒券金额').fill('100');
  await app.pressButton('确定');
  await app.top.getByLabel('关闭').click();
  await expect(app.top.getByLabel('红酒券金额')).toHaveCount(0);
  await app.pressButton('红酒券');
  await expect(app.top.getByLabel('红酒券金额')).toBeVisible();
  await (await held).continue();
  await app.settle();
  await expect(app.top).toContainText('合计 HK$ 1017.80');
});

test('the amount shown with coupon and wine cash is the amount paid', async ({ app, page }) => {
  await openOrderForm(app, '现货酒款', 'SPOT');
  await app.pressButton('红酒券');
  await app.top.getByLabel('红酒券金额').fill('100');
  await app.pressButton('确定');
  await expect(app.top).toContainText('合计 HK$ 917.80');
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await agree(app);
  await app.pressButton('提交订单');
  await expect(app.top).toContainText('订单金额HK$ 917.8');

  // Through the simulated phone's own sheet.
  await app.top.getByLabel('微信支付').click();
  await app.pressButton('去付款');
  await page.getByRole('button', { name: '支付成功' }).click();
  await expect(app.top).toContainText(/实付金额HK\$\s917\.8/);
  await app.pressButton('查看订单');
  await app.topIs('OrderInfoPage');
  await expect(app.top).toContainText('待发货');
  await expect(app.top).toContainText('代金券- HK$50红酒券抵扣- HK$100应付总金额HK$ 917.8');
});

test('buying at once with a gift makes one order, also when reading it back fails', async ({ app, page }) => {
  await app.start({ member: true });
  await openShopPage(app, 'ProductInfo', { data: { id: 8011 } });
  await app.pressButton('立即购买');
  await app.topIs('EditOrder');
  await agree(app);
  await app.pressButton('提交订单');
  await expect(page.getByText('请先选择赠品')).toBeVisible();
  await app.top.getByRole('radio').last().click();
  await app.rule({ path: 'getOrderBySeriaNumber', status: 500, times: 1 });
  await app.pressButton('提交订单');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible();
  await app.pressButton('提交订单');
  await pay(app, 'unionPay', 'success');
  await expect(app.top).toContainText('实付金额');
  expect(await app.requests('addOrderNow')).toMatchObject([
    { body: { saleProductIdStr: '8011', quantityStr: '1', giveSaleProductMap: { 8021: 1 } } },
  ]);
  await app.pressButton('继续购物');
  await app.topIs('HKIndexTabContain');
});

const openFormFor = async (app: App, id: number, quantity = 1) => {
  const model = { cartType: 'SPOT', productList: [{ id, quantity }] };
  await app.push('HKContain', {
    initialRouteName: 'PaymentNavigator',
    initialRouteParams: { initialRouteParams: { type: 'ADD_ORDER_NOW', model } },
  });
  await app.topIs('EditOrder');
  await app.settle();
  await agree(app);
};

const buyAtOnce = async (app: App, quantity?: number) => {
  await app.start({ member: true });
  await openFormFor(app, 8012, quantity);
  await expect(app.top).toContainText('已使用1张');
};

const orderCount = async (app: App) => {
  await openShopPage(app, 'OrderListPage', { orderState: 'NotPay' });
  return app.top.getByText(/^订单号：/).count();
};

test('an order whose response comes too late is found, also with a fast clock on the phone', async ({
  app,
  page,
}) => {
  await page.addInitScript(() => {
    const now = Date.now.bind(Date);
    Date.now = () => now() + 300_000;
  });
  await app.rule({ path: 'getOrderListByOrderState', status: 500, times: 1 });
  await buyAtOnce(app);
  await app.rule({ path: 'addOrderNow', delayMs: 6500 });
  await app.pressButton('提交订单');
  await expect(app.top).toContainText('订单金额HK$ 1450', { timeout: 15_000 });
  expect(await app.requests('addOrderNow')).toHaveLength(1);
  expect(await orderCount(app)).toBe(4);
});

test('an order that the server failed to create can be placed again', async ({ app, page }) => {
  await buyAtOnce(app);
  await app.rule({ path: 'addOrderNow', status: 500, times: 1 });
  await app.pressButton('提交订单');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible({ timeout: 15_000 });
  await app.pressButton('提交订单');
  await app.topIs('Payment');
  expect(await orderCount(app)).toBe(4);
});

test('who orders again while the first order hangs is asked, and pays once', async ({ app, page }) => {
  await app.start({ member: true });
  // Opened beforehand: on a busy machine the second form would come after the first response.
  for (const _ of [1, 2]) await openFormFor(app, 8007);
  await app.rule({ path: 'addOrderNow', delayMs: 6500, afterHandling: true });
  await app.pressButton('提交订单');
  await app.back();
  await expect(page.getByTestId('page:EditOrder')).toHaveCount(1);
  await app.pressButton('提交订单');
  await expect(page.getByText('上次提交的订单已经创建')).toBeVisible({ timeout: 15_000 });
  await answerDialog(app, '继续上次的');
  await app.topIs('Payment');
  expect(await app.requests('addOrderNow')).toHaveLength(1);
});

test('an order that is created late is not taken for one with a corrected address', async ({ app, page }) => {
  test.slow();
  await buyAtOnce(app);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.rule({ path: 'addOrderNow', delayMs: 16_000 });
  await app.pressButton('提交订单');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible({ timeout: 20_000 });
  await app.press(app.top.getByText('弥敦道'));
  await app.topIs('AddressManageList');
  await app.press(app.top.getByText('轩尼诗道'));
  await app.topIs('EditOrder');
  await page.waitForTimeout(3000);

  const question = page.getByText('上次提交的订单已经创建');
  await app.pressButton('提交订单');
  await expect(question).toBeVisible();
  await app.back();
  await expect(question).toHaveCount(0);
  expect(await app.requests('addOrderNow')).toHaveLength(1);
  await app.pressButton('提交订单');
  await answerDialog(app, '提交这次的');
  // The first order has used up the coupon.
  await expect(page.getByText('该代金券不可用')).toBeVisible();
  await expect(app.top).toContainText('合计 HK$ 1500.00');
  await app.pressButton('提交订单');
  await app.topIs('Payment');
  const [first, ...others] = (await app.requests('addOrderNow')).map(({ body }) => body.addressId);
  expect(others).toHaveLength(2);
  expect(others).not.toContain(first);
  expect(await orderCount(app)).toBe(5);
});

test('while nobody knows whether an order exists, the customer reads where to look', async ({
  app,
  page,
}) => {
  await openOrderForm(app, '波尔多期酒', 'FUTURE');
  await agree(app);
  await app.top.getByLabel('电子邮箱').fill('chan@example.com');
  await page.route('**/addOrder/**', async route => {
    await route.fetch();
    await app.rule({ path: 'getOrderListByOrderState', drop: true, times: 20 });
    await route.abort();
  });
  await app.pressButton('提交订单');
  await expect(page.getByText('不能确定是否已经成功')).toBeVisible({ timeout: 15_000 });
  await answerDialog(app, '知道了');
  await app.clearRules();
  await app.pressButton('提交订单');
  await answerDialog(app, '继续上次的');
  await expect(app.top).toContainText(/订单金额HK\$ \d/);
  expect(await app.requests('addOrder/v1')).toHaveLength(1);
  await app.back();
  await answerDialog(app, '放弃');
  await expect(app.top.getByText(/^订单号：/)).toHaveCount(5);
});

test('an order that may exist shows in the list below the form', async ({ app }) => {
  await app.start({ member: true });
  const before = await orderCount(app);
  await openFormFor(app, 8012);
  await app.rule({ path: 'getOrderListByOrderState', status: 500, times: 2 });
  await app.rule({ path: 'addOrderNow', afterHandling: true, status: 504 });
  await app.pressButton('提交订单');
  await app.pressButton('知道了');
  await app.back();
  await app.topIs('OrderListPage');
  await expect(app.top.getByText(/^订单号：/)).toHaveCount(before + 1);
});

test('going back while an order is created says where it is and empties the cart', async ({ app, page }) => {
  await openOrderForm(app, '现货酒款', 'SPOT');
  await agree(app);
  await app.rule({ path: 'addOrder/v1', delayMs: 2500 });
  await app.pressButton('提交订单');
  await app.back();
  await app.topIs('HKCartIndex');
  await expect(page.getByText('订单已创建')).toBeVisible();
  await answerDialog(app, '确定');
  await expect(app.top).toContainText('现货购物车是空的');
});

test('an order is submitted only after it has been priced', async ({ app, page }) => {
  await app.start({ member: true });
  await app.rule({ path: 'address/list', status: 500, times: 9 });
  await app.rule({ path: PRICING, status: 500, times: 1 });
  await openShopPage(app, 'ProductInfo', { data: { id: 8011 } });
  await app.pressButton('立即购买');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible();
  await answerDialog(app, '确定');
  await expect(app.top.getByRole('button', { name: '提交订单' })).toHaveCount(0);
  await app.pressButton('重新加载');
  await expect(app.top.getByRole('radio')).toHaveCount(2);
  await expect(app.top.getByRole('button', { name: '提交订单' })).toBeEnabled();
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await expect(app.top).not.toContainText('无收货地址');
});

test('a chosen self pick-up stays when a coupon is dropped', async ({ app }) => {
  const rules = { je: 1040, psxz: ['配送'], bz: ['备注'] };
  await app.rule({ path: 'getDeliveryRule', delayMs: 1500, body: { code: 10001, object: rules } });
  await openOrderForm(app, '现货酒款', 'SPOT');
  const type = app.top.getByRole('tab', { selected: true });
  await expect(type).toHaveText('自提');
  await app.settle();
  await app.pressButton('代金券');
  await app.topIs('CouponsSelectionPage');
  await app.top.getByRole('checkbox', { checked: true }).click();
  await app.pressButton('确定');
  await app.topIs('EditOrder');
  await expect(app.top.getByRole('tab', { name: '上门配送' })).toBeVisible();
  await expect(type).toHaveText('自提');
});

test('a delivery that changes with the coupons comes into view', async ({ app, page }) => {
  await page.setViewportSize({ width: 375, height: 667 });
  await buyAtOnce(app, 3);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.top.getByText('应付总金额').scrollIntoViewIfNeeded();
  await app.pressButton('代金券');
  await app.topIs('CouponsSelectionPage');
  await app.pressButton('确定');
  await app.topIs('EditOrder');
  await expect(app.top.getByRole('tab', { selected: true, name: '寄存服务' })).toBeInViewport();
});

test('a delivery chosen before the first price comes into view when that price changes it', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 375, height: 667 });
  await app.start({ member: true });
  await openShopPage(app, 'ProductInfo', { data: { id: 8012 } });
  await app.pressButton('立即购买');
  for (let quantity = 1; quantity < 3; quantity++) await app.pressButton('增加数量');
  await app.rule({ path: PRICING, delayMs: 4000, times: 1 });
  await app.pressButton('确定');
  await app.topIs('EditOrder');
  await app.top.getByRole('tab', { name: '上门配送' }).click();
  await app.top.getByText('应付总金额').scrollIntoViewIfNeeded();
  await expect(app.top.getByRole('tab', { selected: true, name: '寄存服务' })).toBeInViewport();
});

test('an order with an invitation code costs the price of the code', async ({ app }) => {
  await app.start({ member: true });
  await openShopPage(app, 'ProductInfo', { data: { id: 8008 } });
  await app.top.getByPlaceholder('请输入邀请码').fill('20231234');
  await app.top.getByText('点击确认').click();
  await app.press(app.top.getByTestId('purchaseSheet').getByText('确定'));
  await expect(app.top).toContainText('商品总金额HK$980代金券- HK$50应付总金额HK$930');
  await agree(app);
  await app.pressButton('提交订单');
  await expect(app.top).toContainText('订单金额HK$ 930');
  expect(await app.requests('addOrderNow')).toMatchObject([{ body: { code: '20231234' } }]);
});

test('half a case is paid and then waits for a partner', async ({ app }) => {
  await app.start({ member: true });
  await openShopPage(app, 'ProductInfo', { data: { id: 8205 } });
  await app.pressButton('半箱拼购');
  await app.press(app.top.getByTestId('purchaseSheet').getByText('半箱拼购'));
  await app.topIs('EditOrder');
  await agree(app);
  await app.pressButton('提交订单');
  await pay(app, 'alipay', '9000');
  await expect(app.top).toContainText('实付金额');
  await app.pressButton('查看订单');
  await expect(app.top).toContainText('还差3瓶拼购成功');
});

test('an order form that opens before the login gets its price and address after it', async ({
  app,
  page,
}) => {
  await app.rule({ path: 'SecretLogin', delayMs: 2500 });
  await app.start();
  await app.push('Login');
  await app.logIn();
  await app.topIs('AppMainTabContainer');
  const model = { cartType: 'SPOT', productList: [{ id: 8012, quantity: 1 }] };
  await app.push('HKContain', {
    initialRouteName: 'PaymentNavigator',
    initialRouteParams: { initialRouteParams: { type: 'ADD_ORDER_NOW', model } },
  });
  await expect(app.top).toContainText('商品总金额HK$1500');
  expect(await app.requests(PRICING)).toHaveLength(1);
  await expect(page.getByRole('button', { name: '确定' })).toHaveCount(0);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await expect(app.top).toContainText('弥敦道');
});

test('a refused order keeps its delivery, also where storage is offered', async ({ app, page }) => {
  await buyAtOnce(app, 3);
  await expect(app.top.getByRole('tab', { selected: true })).toHaveText('寄存服务');
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.rule({ path: 'addOrderNow', body: { operator: false, errorMsg: '系统繁忙' }, times: 2 });
  await app.pressButton('提交订单');
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await app.settle();
  // The new calculation is refused for the same reason, which needs no dialog.
  await app.rule({ path: PRICING, body: { code: 10002, message: '系统繁忙' }, times: 2 });
  await app.pressButton('提交订单');
  await app.settle();
  await app.pressButton('提交订单');
  await app.topIs('Payment');
  const [refused, , placed] = (await app.requests('addOrderNow')).map(({ body }) => body);
  expect(placed).toEqual(refused);
});

test('a login that has expired is renewed at the checkout, which keeps its input', async ({ app, page }) => {
  await buyAtOnce(app, 3);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.top.getByLabel('订单备注').fill('放在前台');
  await app.pressButton('代金券');
  await app.topIs('CouponsSelectionPage');
  await app.reset();
  await app.pressButton('确定');
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('请先登录');
  await expect(page.getByText('无效的认证信息')).toHaveCount(0);
  await logInToShop(app);
  await app.topIs('EditOrder');
  await app.pressButton('提交订单');
  await app.topIs('Payment');
  expect(await app.requests('addOrderNow')).toMatchObject([
    { body: { accountRemark: '放在前台', deliveryType: 'sf' } },
  ]);

  await app.reset();
  await app.pressButton('去付款');
  await expect(app.top).toContainText('请先登录');
  await app.settle();
  await expect(page.getByText('无效的认证信息')).toHaveCount(0);
});

test('the cart tab returns to the first filled cart', async ({ app, page }) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKIndexTabContain');
  const cartTab = page.getByRole('tab', { name: '香港购物车' });
  await cartTab.click();
  await expect(app.top.getByTestId('cart:SPOT')).toBeInViewport();
  await app.top.getByRole('button', { name: '波尔多直购', exact: true }).last().click();
  await expect(app.top.getByTestId('cart:OVERSEA')).toBeInViewport({ ratio: 0.9 });
  await app.nextPress();
  await cartTab.click();
  await expect(app.top.getByTestId('cart:SPOT')).toBeInViewport({ ratio: 0.9 });
});

test('a direct purchase goes to the chosen address, and to none that was deleted', async ({ app }) => {
  await openOrderForm(app, '波尔多直购', 'OVERSEA');
  await app.top.getByRole('tab', { name: '上门配送' }).click();
  await app.nextPress();
  await app.top.getByText('弥敦道').click();
  await app.topIs('AddressManageList');
  await app.nextPress();
  await app.top.getByText('轩尼诗道').click();
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('轩尼诗道');
  await app.press(app.top.getByText('轩尼诗道'));
  await app.topIs('AddressManageList');
  await app.pressButton('删除', 0);
  await answerDialog(app, '确定');
  await expect(app.top).not.toContainText('轩尼诗道');
  await app.back();
  await app.topIs('EditOrder');
  await agree(app);
  await app.pressButton('提交订单');
  await pay(app, 'alipay', '9000');
  await expect(app.top).toContainText('弥敦道');
  expect(await app.requests('addOrder/v1')).toMatchObject([{ body: { deliveryType: 'sm' } }]);
});
