import { expect, test } from '../harness';
import { answerDialog, openShopPage } from './ordering';

test('a quantity that the server sets after the time-out is shown before it is priced', async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await openShopPage(app, 'HKCartIndex');
  await app.pressButton('现货酒款');
  const cart = app.top.getByTestId('cart:SPOT');
  await cart.getByText('全选').click();
  await expect(cart).toContainText('HK$ 1067.80共4件商品');
  await app.rule({ path: 'addShoppingCart', delayMs: 6500 });
  await cart.getByLabel('修改数量').first().click();
  await page.getByLabel('数量', { exact: true }).fill('5');
  await answerDialog(app, '确定');
  await expect(page.getByText('网络请求出错,请重试')).toBeVisible({ timeout: 12_000 });
  await answerDialog(app, '确定');
  await expect(cart).toContainText('共4件商品');

  await app.page.waitForTimeout(1000);
  await app.press(cart.getByRole('button', { name: '购买', exact: true }));
  await expect(page.getByText('购物车有更新，请核对数量后再购买')).toBeVisible();
  await expect(cart).toContainText('HK$ 1667.50共7件商品');
  await app.press(cart.getByRole('button', { name: '购买', exact: true }));
  await app.topIs('EditOrder');
  await expect(app.top).toContainText('共7件商品');
});
