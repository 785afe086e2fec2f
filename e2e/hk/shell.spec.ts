import { expect, test } from '../harness';

const COUNTERS = 'getCartNumberVo';

test('the tabs show the cart count and the welfare page, and the back button leaves from any of them', async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await app.push('HKContain');
  await app.topIs('HKIndexTabContain');
  await expect(page.getByRole('tab', { name: '香港购物车' })).toContainText(/\d/);
  await app.top.getByRole('button', { name: '会员福利' }).click();
  await app.topIs('WebViewPage');
  await app.back();
  await app.topIs('HKIndexTabContain');
  await page.getByRole('tab', { name: '香港会员' }).click();
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test('on an iPhone the home page stays where it was while another tab was open', async ({ app, page }) => {
  await app.start({ member: true, os: 'ios' });
  await app.rule({ path: 'getIndexSaleProductList', delayMs: 1500 });
  await app.push('HKContain');
  await app.top.getByText('推荐品鉴').first().waitFor({ state: 'attached' });
  for (const name of ['香港购物车', '香港首页']) await page.getByRole('tab', { name }).click();
  await app.settle(600);
  const offsets = () =>
    app.top.evaluate(shop => Array.from(shop.querySelectorAll('*'), element => element.scrollTop));
  expect(Math.max(...(await offsets()))).toBeLessThan(2);
});

test('with two shops open, a lost session causes one reload', async ({ app, page }) => {
  await app.start({ member: true });
  const openTabs = () => app.push('HKContain', { initialRouteName: 'HKIndexTabContain' });
  await openTabs();
  await app.topIs('HKIndexTabContain');
  await app.settle();
  const before = (await app.requests(COUNTERS)).length;
  await app.rule({ path: 'getLoginSubject', status: 401, times: 1 });
  await openTabs();
  await expect(page.getByTestId('page:HKContain')).toHaveCount(2);
  await app.settle();
  // One for opening the second shop, one after the token was cleared.
  expect((await app.requests(COUNTERS)).length - before).toBe(2);
});
