import { type App, expect, test } from '../harness';
import { answerDialog, openOrders, openShopPage, pay } from './ordering';

const STATE = 'getOrderStateById';

test('an open Alipay result is polled until the order is paid', async ({ app, page }) => {
  await openOrders(app, 'NotPay');
  await app.pressButton('去付款', 0);
  await app.rule({ path: STATE, times: 2, body: { code: 10001, object: 'NotPay' } });
  await pay(app, 'alipay', '8000');
  await expect(app.top).toContainText('订单处理中 9');
  await app.back();
  await expect(page.getByText('请等待订单查询处理结束再返回')).toBeVisible();
  await expect(app.top).toContainText('付款成功', { timeout: 15_000 });
  expect(await app.requests(STATE)).toHaveLength(3);
});

test('an order that stays unpaid fails after eight polls and can be paid again', async ({ app }) => {
  test.slow();
  await openOrders(app, 'NotPay');
  await app.pressButton('去付款', 0);
  await pay(app, 'alipay', '6002');
  await expect(app.top).toContainText('付款失败!', { timeout: 30_000 });
  expect(await app.requests(STATE)).toHaveLength(8);
  await app.pressButton('重新支付');
  await pay(app, 'alipay', '9000');
  await expect(app.top).toContainText('支付成功!');
});

test('the cashier shows a dialog when the payment app does not respond, and a late success opens no second result', async ({
  app,
  page,
}) => {
  test.slow();
  await openOrders(app, 'NotPay');
  await app.pressButton('去付款', 0);
  await app.rule({ path: STATE, times: 8, body: { code: 10001, object: 'NotPay' } });
  await pay(app, 'unionPay', 'success', 10_000);
  await expect(page.getByText('支付确认')).toBeVisible({ timeout: 10_000 });
  await answerDialog(app, '已完成支付');
  await expect(app.top).toContainText('订单处理中');
  await expect(app.top).toContainText('支付成功!', { timeout: 15_000 });
  await app.settle();
  await expect(page.getByTestId('page:PaymentResult')).toHaveCount(1);
});

for (const [left, openPayment, leave] of [
  [
    'the failed result',
    (app: App) =>
      app.push('HKContain', {
        initialRouteName: 'PaymentNavigator',
        initialRouteParams: {
          initialRouteName: 'PaymentResult',
          initialRouteParams: { initialPaymentResult: 'fail' },
        },
      }),
    (app: App) => app.pressButton('查看订单'),
  ],
  [
    'the cashier after a cancelled payment',
    async (app: App) => {
      await app.pressButton('去付款');
      await pay(app, 'alipay', '6001');
      await app.page.getByText('支付取消').waitFor();
    },
    async (app: App) => {
      await app.back();
      await answerDialog(app, '放弃');
    },
  ],
] as const)
  test(`leaving ${left} reloads the order, which may be paid after all`, async ({ app }) => {
    await app.start({ member: true });
    await openShopPage(app, 'OrderInfoPage', { orderId: 50029 });
    await openPayment(app);
    await expect(app.top).toContainText(/付款失败|收银台/);
    await app.rule({ path: 'getOrderInfo', body: { orderId: 50029, orderState: 'Paid' } });
    await leave(app);
    await app.topIs('OrderInfoPage');
    await expect(app.top).toContainText('待发货');
    await expect(app.top).not.toContainText('去付款');
  });

test('ticked orders are paid together, without those that are paid already', async ({ app, page }) => {
  await openOrders(app, 'ALL');
  await app.pressButton('合并付款');
  await expect(page.getByText('请先选择需要支付的订单')).toBeVisible();
  const numbers = (await app.top.getByText(/^订单号：/).allInnerTexts()).map(text => text.slice(4));
  for (const index of [2, 0, 1]) await app.top.getByLabel('选择订单').nth(index).click();
  await page.mouse.wheel(0, 700);
  await app.top.getByRole('link').filter({ hasText: '去确认' }).first().getByLabel('选择订单').click();
  await app.pressButton('合并付款');
  await pay(app, 'alipay', '9000');
  expect(await app.requests('getSeriaNumberDecrypt')).toMatchObject([
    { body: { seriaNumbers: [numbers[2], numbers[0], numbers[1]].join(',') } },
  ]);
  expect(await app.requests('getOrderBySeriaNumber')).toHaveLength(1);
  await expect(app.top).toContainText('可去积分商城换购商品');
  await expect(app.top).not.toContainText('实付金额');
  await app.pressButton('查看订单');
  await expect(app.top).toContainText('香港待发货订单');
  await expect(app.top).toContainText(numbers[0]!);

  // This list has taken over the first list's slice.
  await app.back();
  await expect(app.top).toContainText('香港全部订单');
  await app.settle();
  expect((await app.lastRequest('getOrderListByOrderState'))?.query.orderState).toBe('ALL');
});
