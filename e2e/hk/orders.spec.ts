import { expect, test } from '../harness';
import type { App } from '../support/App';
import { answerDialog, logInToShop, openOrders, openShopPage, pay } from './ordering';

const openStorage = (app: App) => openOrders(app, 'Deposit', { isStorageOrder: true });

/** Ticks one bottle of each wine of the record at this position. */
const startCollection = async (app: App, position: number) => {
  await app.pressButton('去提货', position);
  await app.topIs('DepositOrderDeliverySubmitPage');
  await app.top.getByText('选择酒款').click();
};

/** Submits a collection from the overdue record, and leaves the cashier without paying its fee. */
const leaveFeeUnpaid = async (app: App) => {
  await openStorage(app);
  await startCollection(app, 1);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.pressButton('确定提货');
  await app.pressButton('确定');
  await expect(app.top).toContainText('订单金额HK$ 70');
  await app.back();
  await app.topIs('OrderListPage');
};

test('a list whose login has expired offers to log in, and then loads', async ({ app }) => {
  await app.start({ member: true });
  await app.reset();
  await openShopPage(app, 'OrderListPage', { orderState: 'ALL' });
  await expect(app.top).toContainText('请先登录');
  await logInToShop(app);
  await expect(app.top).toContainText('订单号：');
});

test('a receipt is confirmed at the second attempt', async ({ app, page }) => {
  await openOrders(app, 'Shipped');
  await app.rule({ path: 'updateOrderState', status: 500, times: 1 });
  await app.pressButton('确认收货');
  await answerDialog(app, '确定');
  await expect(page.getByText('操作失败，网络请求出错,请重试')).toBeVisible();
  await answerDialog(app, '确定');
  await app.pressButton('确认收货');
  await answerDialog(app, '确定');
  await expect(app.top).toContainText('暂无数据');
});

test('a refund and a question about an order both lead to the chat', async ({ app }) => {
  await openOrders(app, 'ALL', { isSpellSaleOrder: true });
  await app.pressButton('申请退款');
  await answerDialog(app, '确定');
  await app.topIs('ChatCustomer');
  await app.back();
  await app.topIs('OrderListPage');
  await app.press(app.top.getByText(/^订单号：/));
  await app.topIs('OrderInfoPage');
  await app.pressButton('在线咨询');
  await expect(app.top).toContainText('请选择与澄醴阁品酒师的交谈方式');
  await answerDialog(app, '在线咨询');
  await app.topIs('ChatCustomer');
});

test('a double tap leaves the question open that its first tap has opened', async ({ app, page }) => {
  await openOrders(app, 'NotPay');
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 60_000);
  await app.top.getByRole('button', { name: '取消订单' }).first().click();
  const answer = page.getByRole('button', { name: '确定' });
  const { x, y } = (await answer.boundingBox())!;
  await page.touchscreen.tap(x + 9, y + 9);
  await page.clock.runFor(300);
  await answer.click();
  await page.clock.resume();
  await expect.poll(() => app.requests('updateOrderState')).toHaveLength(1);
});

test('an order is cancelled, bought again and deleted on its page', async ({ app, page }) => {
  await openOrders(app, 'NotPay');
  const number = await app.top
    .getByText(/^订单号：/)
    .first()
    .innerText();
  await app.top.getByText(number).click();
  await app.topIs('OrderInfoPage');
  await app.pressButton('取消订单');
  await answerDialog(app, '确定');
  await app.pressButton('再次购买');
  await expect(page.getByText('成功添加到购物车!')).toBeVisible();
  await answerDialog(app, '确定');
  await app.pressButton('删除订单');
  await answerDialog(app, '确定');
  await app.topIs('OrderListPage');
  await expect(app.top).not.toContainText(number);
});

test('two orders are confirmed together, which closes the page and the list', async ({ app, page }) => {
  await openOrders(app, 'ToConfirm');
  await expect(app.top.getByRole('tab', { selected: true })).toHaveText('海外直购订单(2)');
  const numbers = (await app.top.getByText(/^订单号：/).allInnerTexts()).map(text => text.slice(4));
  for (const index of [0, 1]) await app.top.getByLabel('选择订单').nth(index).click();
  await app.pressButton('合并确认');
  await app.topIs('DepositOrderDeliverySubmitPage');
  await app.pressButton('确定');
  await expect(page.getByText('请先勾选同意售后保管服务协议')).toBeVisible();
  await app.top.getByLabel('同意协议').click();
  // The order itself tells that the confirmation has succeeded.
  await app.rule({ path: 'confirmOrder', drop: true, afterHandling: true });
  await app.pressButton('确定');
  await expect(page.getByText('订单确认成功')).toBeVisible();
  expect(await app.requests('confirmOrder')).toMatchObject([
    { body: { orderNo: numbers.join(','), deliveryType: 'st' } },
  ]);
  await answerDialog(app, '确定');
  await app.topIs('AppMainTabContainer');
});

test('confirming from an order closes it and its list, but not the shop', async ({ app, page }) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKIndexTabContain', { initialRouteName: 'HKUserIndex' });
  await app.press(app.top.getByText('待确认'));
  await app.topIs('OrderListPage');
  await app.press(app.top.getByText(/^订单号：/).first());
  await app.topIs('OrderInfoPage');
  await app.pressButton('去确认');
  await app.topIs('DepositOrderDeliverySubmitPage');
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.pressButton('确定');
  await expect(page.getByText('订单确认成功')).toBeVisible();
  await answerDialog(app, '确定');
  await expect(page.getByTestId('page:OrderListPage')).toHaveCount(0);
  await app.settle();
  await expect(app.top).toHaveAttribute('data-testid', 'page:HKIndexTabContain');
});

test('wine is collected for free at a chosen time, and earns a coupon', async ({ app, page }) => {
  await openStorage(app);
  await startCollection(app, 0);
  await app.pressButton('确定提货');
  await expect(page.getByText('请选择自提时间', { exact: true })).toBeVisible();
  await app.top.getByText('请点击选择自提时间').click();
  await app.top.getByText('周三').click();
  await app.top.getByText('09:00-12:00', { exact: true }).click();
  await app.pressButton('确定');
  await app.top.getByLabel('数量', { exact: true }).last().fill('99');
  await app.top.getByLabel('数量', { exact: true }).first().fill('');
  await app.pressButton('确定提货');
  await expect(page.getByText('提货数量已改为1瓶')).toBeVisible();
  await expect(app.top).toContainText('已选4瓶');
  await app.pressButton('确定提货');
  await app.topIs('OrderListPage');
  await expect(app.top).toContainText('提货成功');
  expect(await app.requests('deliverySubmitByFree')).toMatchObject([
    {
      body: {
        deliveryProductVos: [{ num: 1 }, { num: 3 }],
        reserveTime: expect.stringMatching(/周三\)09:00-12:00$/),
      },
    },
  ]);
});

test('an overdue collection is paid in points, by the newest check', async ({ app }) => {
  await openStorage(app);
  await app.rule({ path: 'checkDeliveryProduct', delayMs: 1500, times: 1 });
  await startCollection(app, 1);
  await app.top.getByLabel('增加数量').first().click();
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.settle();
  await app.pressButton('确定提货');
  await expect(app.top).toContainText('需缴纳105元港币或扣减1050积分。');
  await app.top.getByRole('radio', { name: '1050积分' }).click();
  await app.pressButton('确定');
  await expect(app.top).toContainText('提货成功');
  expect(await app.requests('deliverySubmitBy')).toMatchObject([
    { body: { depositFee: 0, depositPoint: 1050 } },
  ]);
});

const collectForPoints = async (app: App) => {
  await startCollection(app, 1);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.pressButton('确定提货');
  await app.top.getByRole('radio', { name: '700积分' }).click();
  await app.pressButton('确定');
};

test('a collection whose response comes too late is charged once', async ({ app }) => {
  await openStorage(app);
  await app.rule({ path: 'deliverySubmitByPoint', delayMs: 6500 });
  await collectForPoints(app);
  await expect(app.page.getByTestId('page:DepositOrderDeliverySubmitPage')).toHaveCount(0, {
    timeout: 15_000,
  });
  expect(await app.requests('deliverySubmitBy')).toHaveLength(1);
  await app.press(app.top.getByText(/^寄存单号：/).nth(1));
  await expect(app.top).toContainText('提货2瓶，已完成');
});

test('who repeats a collection while it runs is asked, and charged once', async ({ app, page }) => {
  await openStorage(app);
  await app.rule({ path: 'deliverySubmitByPoint', delayMs: 5500 });
  await collectForPoints(app);
  await expect(app.top).toContainText('提交中...');
  await app.back();
  await collectForPoints(app);
  await expect(page.getByText('上次提交的提货已经成功，共2瓶')).toBeVisible();
  await answerDialog(app, '继续上次的');
  await app.topIs('OrderListPage');
  expect(await app.requests('deliverySubmitBy')).toHaveLength(1);
});

test('while a lost collection can’t be looked up, it is not sent again', async ({ app, page }) => {
  await openStorage(app);
  await startCollection(app, 1);
  await app.top.getByRole('tab', { name: '顺丰配送' }).click();
  await page.route('**/deliverySubmitByPrice', async route => {
    await route.fetch();
    await app.rule({ path: 'getDepositInfoById', status: 500, times: 99 });
    await route.abort();
  });
  const submit = async () => {
    await app.pressButton('确定提货');
    await app.pressButton('确定');
  };
  for (const button of ['知道了', '先去查看']) {
    await submit();
    await expect(page.getByText('请先到“寄存管理”中的“提货记录”查看')).toBeVisible();
    await answerDialog(app, button);
  }
  await app.clearRules();
  await submit();
  await answerDialog(app, '继续上次的');
  await expect(app.top).toContainText('订单金额HK$ 70');
  expect(await app.requests('deliverySubmitBy')).toHaveLength(1);
});

test('an unpaid collection blocks the next one until it is cancelled', async ({ app, page }) => {
  await leaveFeeUnpaid(app);
  await app.pressButton('去提货', 1);
  await expect(page.getByText('该寄存单有待支付的提货单')).toBeVisible();
  await answerDialog(app, '确定');
  await app.press(app.top.getByText(/^寄存单号：/).nth(1));
  await app.topIs('OrderInfoPage');
  await app.press(app.top.getByText('提货2瓶，待付款'));
  await app.topIs('DeliveryRecordListPage');
  await app.pressButton('取消提货');
  await answerDialog(app, '确定');
  await expect(app.top).toContainText('已取消');
  await expect(app.top).not.toContainText('支付寄存费');
});

for (const [ability, answer, failures, meanwhile] of [
  ['alipay', '8000', 0, '订单支付查询中'],
  ['unionPay', 'success', 2, '付款成功'],
] as const)
  test(`a storage fee paid by ${ability} reads as paid, also when the server is slow to say so`, async ({
    app,
  }) => {
    await leaveFeeUnpaid(app);
    const [submit] = await app.requests('deliverySubmitByPrice');
    await openShopPage(app, 'DeliveryRecordListPage', { orderId: submit?.body.depositId });
    await app.pressButton('支付寄存费');
    if (failures) await app.rule({ path: 'checkSendCoupon', status: 500, times: failures });
    await pay(app, ability, answer);
    await expect(app.top).toContainText(meanwhile);
    await expect(app.top).toContainText('提货成功');
    await app.pressButton('关闭');
    await expect(app.top).toContainText('支付成功!');
    await app.pressButton('查看订单');
    await app.topIs('DeliveryRecordListPage');
    await expect(app.top).not.toContainText('待付款');
  });

test('the coupon of a paid storage fee is asked for before the customer can leave', async ({ app, page }) => {
  // No poll that waits a second ever starts.
  await page.addInitScript(() => {
    const start = window.setTimeout.bind(window);
    const withoutPolls = (handler: TimerHandler, ms?: number, ...args: unknown[]) =>
      ms === 1000 ? 0 : start(handler, ms, ...args);
    Object.assign(window, { setTimeout: withoutPolls });
  });
  await leaveFeeUnpaid(app);
  const [submit] = await app.requests('deliverySubmitByPrice');
  await openShopPage(app, 'DeliveryRecordListPage', { orderId: submit?.body.depositId });
  await app.pressButton('支付寄存费');
  await pay(app, 'unionPay', 'success');
  await expect(app.top).toContainText('提货成功');
});
