import { expect, test } from '../harness';
import { HK_SHOP } from '../scenes/samples';
import { PASSWORD } from '../scenes/scene';
import type { App } from '../support/App';

const ADD = 'addShoppingCart';

const openProduct = async (app: App, id: number) => {
  await app.push('HKContain', { initialRouteName: 'ProductInfo', initialRouteParams: { data: { id } } });
  await app.top.getByTestId('productFooter').waitFor();
  await app.settle();
};
const sheetOf = (app: App) => app.top.getByTestId('purchaseSheet');
const sent = async (app: App, path: string, field: string) =>
  (await app.requests(path)).map(({ query }) => query[field]);

test('a quantity is validated before it goes into the cart', async ({ app }) => {
  await app.start({ member: true });
  await openProduct(app, 8203);
  const footer = app.top.getByTestId('productFooter');
  const badge = async () => Number((await footer.innerText()).match(/\d+/)?.[0]);
  await expect.poll(badge).toBeGreaterThan(0);
  const before = await badge();
  await app.top.getByText('已选数量').click();
  const field = sheetOf(app).getByLabel('数量', { exact: true });
  await expect(field).toHaveValue('12');
  await field.fill('40');
  await expect(field).toHaveValue('30');
  await expect(app.top.getByText(/限购|超出库存/)).toHaveCount(0);
  await field.fill('20');
  await field.blur();
  await expect(field).toHaveValue('18');
  await expect(app.top).toContainText('购买数量无效');

  await app.rule({ path: ADD, status: 502, times: 1 });
  await app.nextPress();
  await sheetOf(app).getByText('加入购物车').click();
  await expect(app.top).toContainText('添加失败，网络请求出错');
  // A second tap while the reply is on its way adds nothing.
  await app.rule({ path: ADD, delayMs: 3000, times: 1 });
  await app.press(sheetOf(app).getByText('加入购物车'));
  await app.press(sheetOf(app).getByText('加入购物车'));
  await sheetOf(app).getByLabel('增加数量').click({ force: true });
  await expect(app.top).toContainText('添加成功');
  await expect(app.top).toContainText('已选数量18');
  expect(await sent(app, ADD, 'quantity')).toEqual(['18', '18']);
  await expect.poll(badge).toBeGreaterThan(before);
  await expect(sheetOf(app)).toHaveCount(0);
});

test('a tap that ends typing corrects the quantity and says why, and the next one buys it', async ({
  app,
}) => {
  await app.start({ member: true });
  await openProduct(app, 8202);
  await app.top.getByText('加入购物车').click();
  const field = sheetOf(app).getByLabel('数量', { exact: true });
  await field.fill('2');
  await app.press(sheetOf(app).getByText('确定'));
  await expect(app.top).toContainText('当前商品起购12瓶');
  await expect(field).toHaveValue('12');
  await app.settle();
  expect(await sent(app, ADD, 'quantity')).toEqual([]);
  await app.press(sheetOf(app).getByText('确定'));
  await expect(app.top).toContainText('添加成功');
  expect(await app.requests(ADD)).toMatchObject([
    { query: { cartAction: 'AddNum', saleProductId: '8202', quantity: '12' } },
  ]);
});

test("a guest's add to cart goes out once, after the login", async ({ app }) => {
  await app.start();
  await openProduct(app, 8001);
  await app.top.getByText('已选数量').click();
  await sheetOf(app).getByLabel('增加数量').click();
  await sheetOf(app).getByLabel('增加数量').click();
  await app.nextPress();
  await sheetOf(app).getByText('加入购物车').click();
  await app.topIs('Login');
  await app.top.getByPlaceholder('请输入手机号/邮箱').fill('61234567');
  await app.top.getByPlaceholder('请输入密码').fill(PASSWORD);
  await app.nextPress();
  await app.top.getByText('登 录').click();
  await app.topIs('ProductInfo');
  await expect(app.top).toContainText('添加成功');
  await app.settle();
  expect(await sent(app, ADD, 'quantity')).toEqual(['3']);
});

test('an invitation code is checked again for the quantity bought', async ({ app, page }) => {
  await app.start({ member: true });
  await openProduct(app, 8008);
  const code = app.top.getByPlaceholder('请输入邀请码');
  await code.pressSequentially('20a231234');
  await expect(code).toHaveValue('20231234');
  await app.top.getByText('点击确认').click();
  await expect(sheetOf(app)).toContainText('HK$ 980');
  await sheetOf(app).getByLabel('增加数量').click();

  await app.rule({ path: 'checkCode', body: { code: 10002, message: '邀请码额度不足' }, times: 1 });
  await sheetOf(app).getByText('确定').click();
  await expect(app.top).toContainText('邀请码额度不足');
  await expect(page.getByTestId('page:PaymentNavigator')).toHaveCount(0);

  await sheetOf(app).getByText('确定').dblclick();
  await expect(page.getByTestId('page:PaymentNavigator')).toHaveCount(1);
  expect(await sent(app, 'checkCode', 'quota')).toEqual(['1', '2', '2']);
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('商品总金额HK$1960代金券- HK$50');
});

test('each link shows its own wine, and going back returns to the one before with its quantity', async ({
  app,
  page,
}) => {
  const link = (id: number) => page.evaluate(url => window.phone.send('link', url), `${HK_SHOP}/goods/${id}`);
  await app.start();
  await link(7001);
  await expect(app.top).toContainText('拉菲古堡');
  await expect(app.top).toContainText('已选数量1');
  await link(8201);
  await expect(app.top).toContainText('已选数量6');
  await app.back();
  await expect(app.top).toContainText('拉菲古堡');
  await expect(app.top).toContainText('已选数量1');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('another vintage loads in place, and a failed switch keeps the wine on show', async ({ app }) => {
  await app.start();
  await openProduct(app, 7001);
  await app.rule({ path: 'getSaleProductById', delayMs: 1500, times: 1 });
  for (const year of ['2018', '2015']) await app.press(app.top.getByText(year, { exact: true }));
  await expect(app.top).toContainText('2015年拉菲古堡');
  await expect(app.top.getByRole('progressbar')).toHaveCount(0);

  await app.rule({ path: 'getSaleProductById', status: 500, times: 1 });
  await app.nextPress();
  await app.top.getByText('2018', { exact: true }).click();
  await expect(app.top).toContainText('网络请求出错');
  await expect(app.top).toContainText('2015年拉菲古堡');
});

test('beside the member price stand the points that it earns, and what both mean', async ({ app, page }) => {
  await app.start({ member: '13800138001' });
  await openProduct(app, 8018);
  await expect(app.top).toContainText('Plus会员价HK$ 532（获赠5积分）');
  await app.press(app.top.getByLabel('积分说明'));
  await expect(page.getByText(/^如何获得积分/)).toBeInViewport();
  await app.back();
  await expect(page.getByText(/^如何获得积分/)).toHaveCount(0);

  await app.press(app.top.getByText('Plus会员价'));
  await expect(page.getByText('12个月内消费满 HK$ 20,000')).toBeInViewport();
  await app.back();
  await expect(page.getByText('会员体系')).toHaveCount(0);
  await app.topIs('ProductInfo');
});

test("a wine's summary keeps what it has in angle brackets", async ({ app }) => {
  const summary = '获<Wine Journal>推荐';
  const object = { id: 7001, productType: 'SINGLE_WINE', saleProductType: 'SPOT', summary };
  await app.start();
  await app.rule({ path: 'getSaleProductById', body: { code: 10001, object } });
  await openProduct(app, 7001);
  await expect(app.top).toContainText(summary);
});
