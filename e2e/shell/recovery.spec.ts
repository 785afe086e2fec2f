import type { Page } from '@playwright/test';
import { openCabinet } from '../cabinet/owner';
import { type App, expect, test } from '../harness';

const RETRY = '加载失败，点击重新加载';
const tab = ({ page }: App, name: string) => page.getByRole('tab', { name });
/** The login that web pages have. */
const tokensOf = async (page: Page) =>
  (await page.context().cookies()).filter(({ name, value }) => name === 'WINE.AUTH' && value !== 'null');

/** One response that is persisted and can't be rendered. */
const crashHomePage = async (app: App) => {
  app.expectError(/Objects are not valid as a React child|React error #31/);
  await app.rule({ path: 'GetAPPHomeDesign', body: { homeBars: [{ Name: { text: '首页' } }], designs: [] } });
  await app.start({ member: true });
  await expect(app.top).toContainText(RETRY);
};

for (const [how, recover] of Object.entries({
  'a retry': (app: App) => app.top.getByText(RETRY).click(),
  'the next start': (app: App) => app.open(),
}))
  test(`${how} recovers from a stored response that crashes its page, and the login stays`, async ({
    app,
  }) => {
    await crashHomePage(app);
    await app.settle();
    await recover(app);
    await expect.poll(() => app.requests('GetAPPHomeDesign')).toHaveLength(2);
    await app.settle();
    await expect(app.top).not.toContainText(RETRY);
    await tab(app, '会员中心').click();
    await expect(app.top).toContainText('林疏影');
  });

test('a tab item of the wrong type is ignored', async ({ app }) => {
  const FourTabItem = { Id: 9999, TabBarLabel: { text: '新' }, NormalImage: 7 };
  await app.rule({ path: 'AppInitConfig', body: { ResultState: true, appMainTabItems: { FourTabItem } } });
  await app.start();
  await expect.poll(() => app.requests('AppInitConfig')).toHaveLength(1);
  await app.settle();
  await app.open();
  await expect(app.page.getByRole('tab', { name: '购物车' })).toBeVisible();
});

test('when the server rejects the stored login, web pages lose it too', async ({ app, page }) => {
  const tokens = () => tokensOf(page);
  await app.start({ member: true });
  await expect.poll(tokens).not.toEqual([]);
  await app.reset();
  await app.open();
  await expect.poll(tokens).toEqual([]);
  await tab(app, '会员中心').click();
  await expect(app.top).toContainText('点击登录/注册');
});

test('a login that one start can’t read is back at the next, in web pages and the Hong Kong shop too', async ({
  app,
  page,
}) => {
  const tokens = () => tokensOf(page);
  await page.addInitScript(() => {
    if (sessionStorage['lockedKeys'])
      IDBFactory.prototype.open = () => {
        throw new DOMException('', 'UnknownError');
      };
  });
  await app.start({ member: true });
  await expect.poll(tokens).not.toEqual([]);

  await page.evaluate(() => (sessionStorage['lockedKeys'] = 'yes'));
  await app.open();
  await expect.poll(tokens).toEqual([]);
  await tab(app, '会员中心').click();
  await expect(app.top).toContainText('点击登录/注册');

  await page.evaluate(() => sessionStorage.removeItem('lockedKeys'));
  const hkLogins = (await app.requests('SecretLogin')).length;
  await app.open();
  await expect.poll(tokens).not.toEqual([]);
  await expect.poll(() => app.requests('SecretLogin')).toHaveLength(hkLogins + 1);
  await tab(app, '会员中心').click();
  await expect(app.top).toContainText('林疏影');
});

test('an SMS code of an unknown type is sent neither as a login nor as a registration', async ({
  app,
  page,
}) => {
  await app.start();
  await app.rule({
    path: '/Account/AppApiSendSmsCode',
    body: { ResultState: true, ResultData: { type: 'bind' } },
  });
  await app.push('SmsLogin');
  await app.topIs('SmsLogin');
  const { top } = app;
  await top.getByRole('checkbox').click();
  await top.getByLabel('手机号').fill('13800138000');
  await app.nextPress();
  await top.getByText('获取验证码').click();
  await expect(page.getByText('短信验证码已发送')).toBeVisible();
  await top.getByLabel('验证码').fill('123456');
  await app.nextPress();
  await top.getByText('确 定').click();
  await app.settle();
  expect([...(await app.requests('SmsCodeLogin')), ...(await app.requests('/Account/Reg'))]).toEqual([]);
});

const storeBrokenMessages = (app: App) => {
  app.expectError(/React error #31/);
  const ResultData = [{ Type: 0, Description: { not: 'text' }, UnReadCount: 0 }];
  return app.rule({ path: 'LatestOneMessage', body: { ResultState: true, ResultData } });
};

test('a page that crashed on stored data opens the next time, and the pages below it reload', async ({
  app,
  page,
}) => {
  await storeBrokenMessages(app);
  await app.start({ member: true });
  await expect.poll(() => page.evaluate(() => localStorage['persist:root'])).toMatch(/not\\+":/);
  await app.push('HKContain');
  await expect.poll(() => app.requests('getAllIndexPage')).toHaveLength(1);
  await app.push('MessageItemListPage', { Type: 0 });
  await expect(app.top).toContainText('您的订单已发货');

  await app.push('MessageListPage');
  await expect(page.getByText('页面打开失败')).toBeVisible();
  await app.topIs('MessageItemListPage');
  await app.push('MessageListPage');
  await app.topIs('MessageListPage');
  await expect(app.top).toContainText('交易物流');
  await app.back();
  await app.topIs('MessageItemListPage');
  await expect(app.top).toContainText('您的订单已发货');
  await expect.poll(() => app.requests('getAllIndexPage')).toHaveLength(2);
});

test('open cabinet and Hong Kong pages show their data again after a crash has discarded it', async ({
  app,
  page,
}) => {
  test.slow();
  await storeBrokenMessages(app);
  await openCabinet(app);
  await expect.poll(() => page.evaluate(() => localStorage['persist:root'])).toMatch(/not\\+":/);
  await app.settle();
  const layers = await app.top.innerText();
  await app.push('HKContain', { initialRouteName: 'VipRankPage' });
  await expect(app.top).toContainText('黑金会员条件');

  await app.push('MessageListPage');
  await expect(page.getByText('页面打开失败')).toBeVisible();
  await app.topIs('VipRankPage');
  await app.push('MessageListPage');
  await app.topIs('MessageListPage');
  await app.back();
  await expect(app.top).toContainText('黑金会员条件');
  await app.back();
  await app.topIs('IndexTabContain');
  await expect.poll(() => app.top.innerText()).toBe(layers);
});

test('after a start without a connection, the retry loads the whole home page', async ({ app }) => {
  await app.rule({ path: '/', times: 1000, drop: true });
  await app.start();
  const retry = app.top.getByText('重新加载', { exact: true });
  await retry.waitFor();
  await app.settle();
  await app.clearRules();
  const paths = ['GetAPPHomeConfigV3', 'GetAPPHomeDesign', 'TopicCategory'];
  const counts = () => Promise.all(paths.map(async path => (await app.requests(path)).length));
  const before = await counts();
  await retry.click();
  await expect.poll(async () => (await counts()).every((count, at) => count > before[at]!)).toBe(true);
  await expect(retry).toBeHidden();
});
