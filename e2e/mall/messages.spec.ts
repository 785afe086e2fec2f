import { type App, expect, test } from '../harness';

const LIST = '/Message/GetPageByType';

const openType = async (app: App, Type: number) => {
  await app.push('MessageItemListPage', { Type, Title: '消息' });
  await app.topIs('MessageItemListPage');
};

const scrollTo = (app: App, text: string) =>
  expect(async () => {
    await app.page.mouse.move(195, 500);
    await app.page.mouse.wheel(0, 900);
    await expect(app.top.getByText(text, { exact: true })).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [0] });

test.beforeEach(({ app }) => app.start({ member: true }));

test('messages load page by page; a failed page keeps the rows and is retried', async ({ app }) => {
  const offers = app.top.getByText(/先到先得/);
  await openType(app, 1);
  await expect(offers.first()).toBeVisible();
  await app.rule({ path: LIST, status: 500 });
  await scrollTo(app, '重新加载');
  await expect(offers).not.toHaveCount(0);

  await app.top.getByText('重新加载').click();
  await scrollTo(app, '~ 到底了 ~');
  expect((await app.requests(LIST)).map(({ body }) => body.page)).toEqual([1, 2, 2, 3]);
});

test('a late response for one type never shows under another', async ({ app }) => {
  await app.rule({ path: LIST, delayMs: 2500 });
  await openType(app, 0);
  await app.back();
  await app.topIs('AppMainTabContainer');
  await openType(app, 5);
  await expect(app.top).toContainText('登录提醒');
  await app.settle();
  await expect(app.top.getByRole('button', { name: /登录提醒|订单/ })).toHaveText([/登录提醒/]);
});

test('a tap marks a message read once, lowers the badge and opens its link', async ({ app, page }) => {
  const unread = app.top.getByLabel('未读');
  await openType(app, 0);
  await expect(unread).toHaveCount(2);
  for (let tap = 0; tap < 2; tap++) {
    await app.top.getByText('您的订单已发货').click();
    await expect(app.web.getByText('M202600090015')).toBeVisible();
    await app.back();
    await app.topIs('MessageItemListPage');
    await expect(unread).toHaveCount(1);
  }
  expect(await app.requests('/Message/SetRead')).toHaveLength(1);
  await expect(page).toHaveTitle(/^\(9\)/);
});

test("the adviser's chat shows their message, which is read from then on", async ({ app, page }) => {
  await app.push('MessageListPage');
  await app.topIs('MessageListPage');
  const adviser = app.top.getByRole('button', { name: /专属品酒师/ });
  await expect(adviser.getByLabel('1条未读')).toBeVisible();
  await adviser.click();
  await expect(app.web.getByText('您问的 2016 年份到了')).toBeVisible();
  await app.back();
  await app.topIs('MessageListPage');
  await expect(adviser.getByLabel('1条未读')).toBeHidden();
  await expect(page).toHaveTitle(/^\(9\)/);
});

test('"清除未读" clears counts and badge only once the server has agreed', async ({ app, page }) => {
  await page.evaluate(() => window.phone.set('notifications', false));
  await app.push('MessageListPage');
  await app.topIs('MessageListPage');
  const { top } = app;
  await expect(top.getByText('打开系统通知，及时获取最新消息')).toBeVisible();
  await expect(page).toHaveTitle(/^\(10\)/);

  await app.rule({ path: 'SetRead', status: 500 });
  await top.getByText('清除未读').click();
  await expect(page.getByText('清除未读失败，请稍后再试')).toBeVisible();
  await expect(page).toHaveTitle(/^\(10\)/);
  await expect(top.getByLabel(/条未读/)).not.toHaveCount(0);

  await app.nextPress();
  await top.getByText('清除未读').click();
  await expect(page.getByText('所有消息均设为已读')).toBeVisible();
  await expect(page).toHaveTitle('澄醴阁');
  await expect(top.getByLabel(/条未读/)).toHaveCount(0);

  await page.evaluate(() => {
    window.phone.set('notifications', true);
    window.phone.send('appState', 'background');
    window.phone.send('appState', 'active');
  });
  await expect(top.getByText('打开系统通知，及时获取最新消息')).toBeHidden();
});
