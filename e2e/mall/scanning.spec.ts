import { type App, expect, type StartOptions, test } from '../harness';
import { SHOP } from '../scenes/samples';

const openScanner = async (app: App, member: StartOptions['member'] = true) => {
  await app.start({ member, phone: { permissions: { camera: 'granted' } } });
  await app.push('ScanningPage');
  await app.topIs('ScanningPage');
};

const read = (app: App, data: string) =>
  app.page.evaluate(data => window.phone.send('scan', { data, type: 'QR_CODE' }), data);

/** Sends a code to the scanner until the text shows. */
const scan = (app: App, data: string, text: string) =>
  expect(async () => {
    await read(app, data);
    await expect(app.page.getByText(text).last()).toBeVisible({ timeout: 300 });
  }).toPass({ intervals: [0] });

test('after a cancelled computer login the scanner ignores that code and reads the next', async ({ app }) => {
  const code = `${SHOP}/activity/downloadapp?tltoken=computer`;
  await openScanner(app);
  await scan(app, code, '电脑端登录确认');
  await app.topIs('ScanningLogin');
  await app.top.getByText('取消登录').click();
  await app.topIs('ScanningPage');
  for (const end = Date.now() + 3500; Date.now() < end; await app.page.waitForTimeout(100))
    await read(app, code);
  expect((await app.requests('ScanLogin')).map(({ body }) => body.state)).toEqual([0, 2]);

  await scan(app, 'marvessan:web|https://example.org/', '不支持跳转到外部链接');
  await app.page.getByText('确定').click();
  await scan(app, `${SHOP}/xproduct/1001?cid=AB12`, '加入购物车');
  await app.topIs('ProductInfo');
  const cookies = await app.page.context().cookies();
  expect(cookies.find(({ name }) => name === 'WINE_PURCHASE_SOURCE')?.value).toBe('ab12');
  await app.back();
  await app.topIs('AppMainTabContainer');
});

test("a guest logs in and takes over another phone's cabinet", async ({ app, page }) => {
  await openScanner(app, false);
  await scan(app, 'A0B1C2D3E422', '账号密码登录');
  await app.topIs('SmsLogin');
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await page.getByText('继续绑定', { exact: true }).click();
  await expect(page.getByText('绑定成功')).toBeVisible();
  await app.pressButton('确定');
  await app.topIs('BindCabinet');
  const requests = await app.requests('UserBindingCabinet');
  expect(requests.map(({ body }) => [body.userName, body.number])).toEqual([
    ['13800138000', '1'],
    ['13800138000', '2'],
  ]);
});

test("after a login the scanner reads the computer's login code again", async ({ app }) => {
  const code = `${SHOP}/activity/downloadapp?tltoken=computer`;
  await openScanner(app, false);
  await scan(app, code, '账号密码登录');
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await app.topIs('ScanningPage');
  await scan(app, code, '电脑端登录确认');
});
