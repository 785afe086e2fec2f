import { type App, expect, test } from '../harness';
import { SHOP } from '../scenes/samples';

/** What a guest was about to open. */
const unpaid = { pageName: 'OrderListPage', params: { state: 'REQUIRE_PAYING', needLogin: true } };

const logIn = async (app: App, password = 'grape-2026') => {
  const { top } = app;
  await top.getByLabel('账号').fill('138 0013 8000');
  await top.getByLabel('密码').fill(password);
  await top.getByText('登 录').click();
};

test('a guest who is new registers by SMS and goes on to where they wanted', async ({ app, page }) => {
  await app.start();
  await page.getByRole('tab', { name: '会员中心' }).click();
  await app.push('OneKeyLogin', unpaid);
  await app.topIs('SmsLogin');
  const { top } = app;
  const number = top.getByLabel('手机号');
  // Without its country's code this would be a stranger's number in China.
  await number.fill('+1 310 555 1234');
  await expect(number).toHaveValue('+13105551234');
  await number.fill('+86 139 1234 5678');
  await top.getByText('获取验证码').click();
  await expect(page.getByText('短信验证码已发送')).toBeVisible();
  await expect(top.getByText('重新获取60s')).toBeVisible();
  await expect(top.getByText('重新获取59s')).toBeVisible();
  const [sms] = await app.outbox();
  const [code] = /\d{6}/.exec(sms!.text)!;
  await expect(top.getByLabel('验证码')).toBeFocused();
  await page.keyboard.type(code);

  await top.getByText('确 定').click();
  await expect(page.getByText('请先勾选使用协议和隐私政策')).toBeVisible();
  expect(await app.requests('/Account/Reg')).toHaveLength(0);
  await app.nextPress();
  await top.getByRole('checkbox').click();
  await top.getByText('确 定').click();

  await app.topIs('OrderListPage');
  const [registration] = await app.requests('/Account/Reg');
  expect(registration!.body).toMatchObject({ userName: '13912345678', validCode: code });
  await expect(app.top.locator('iframe').first()).toHaveAttribute('src', /myorder\?state=1$/);
  // The member centre asks a new member for their birthday.
  const closeOffer = page.getByRole('button', { name: '关闭' });
  await closeOffer.click();
  await expect(closeOffer).toBeHidden();
  await page.goBack();
  await app.topIs('AppMainTabContainer');
});

test('the wait for another SMS code follows the clock, unless that is set back', async ({ app, page }) => {
  await app.start();
  await app.push('SmsLogin');
  await app.topIs('SmsLogin');
  const { top } = app;
  await top.getByLabel('手机号').fill('139 1234 5678');
  await top.getByText('获取验证码').click();
  await expect(top.getByText('重新获取60s')).toBeVisible();
  const moveClock = (ms: number) =>
    page.evaluate(shift => {
      const { now } = Date;
      Date.now = () => now() + shift;
    }, ms);
  await moveClock(40_000);
  await expect(top.getByText(/^重新获取1\ds$/)).toBeVisible();
  await moveClock(-3_600_000);
  await expect(top.getByText('重新获取', { exact: true })).toBeVisible();
});

test('a wrong password shows a toast, and everything typed stays', async ({ app, page }) => {
  await app.start();
  await app.push('SmsLogin', unpaid);
  await app.top.getByText('账号密码登录').click();
  await app.topIs('Login');
  const { top } = app;
  await top.getByRole('checkbox').click();
  await logIn(app, 'grape 2026');
  await expect(page.getByText('用户名或密码错误')).toBeVisible();
  await expect(top.getByLabel('账号')).toHaveValue('13800138000');
  await expect(top.getByLabel('密码')).toHaveValue('grape 2026');

  await app.nextPress();
  await logIn(app);
  await app.topIs('OrderListPage');
});

for (const target of ['', 'HKContain'])
  test(`a page that opened over a login${target && ` to ${target}`} stays`, async ({ app, page }) => {
    await app.start();
    await app.push('HKContain');
    await app.topIs('HKIndexTabContain');
    await app.push('Login', target ? { pageName: target } : {});
    await app.topIs('Login');
    await app.top.getByRole('checkbox').click();
    await app.rule({ path: '/Account/GetAccountIndex', delayMs: 3000 });
    await logIn(app);
    await app.push('AboutApp');
    await app.topIs('AboutApp');
    await expect(page.getByTestId('page:Login')).toHaveCount(0);
    await app.settle();
    await app.topIs('AboutApp');
    await page.goBack();
    await app.topIs('HKIndexTabContain');
  });

test("the phone's own number logs in where the carrier provides it", async ({ app, page }) => {
  await app.start();
  await page.evaluate(() => {
    window.phone.set('oneKeyLogin', true);
    // The SDK reports one cancel twice.
    const cancel = { type: 'itemClick', code: '700000' };
    const again = { type: 'one_key_login', code: '700000', result: false };
    window.phone.answer('oneKeyLogin', [cancel, again], 1000);
    window.phone.answer('oneKeyLogin', { type: 'one_key_login', result: true, data: 'carrier-13800138000' });
  });
  await app.push('AboutApp');
  await app.topIs('AboutApp');
  await app.push('OneKeyLogin', unpaid);
  await app.topIs('OneKeyLogin');
  await app.topIs('AboutApp');

  await app.push('OneKeyLogin', unpaid);
  await app.topIs('OrderListPage');
  await page.goBack();
  await app.topIs('AboutApp');
});

test('a computer logs in once its code is confirmed', async ({ app, page }) => {
  await app.start({ member: true });
  await page.evaluate(() => window.phone.answer('permission', 'granted'));
  await app.push('ScanningPage');
  await app.topIs('ScanningPage');
  await app.settle();
  const data = `${SHOP}/activity/downloadapp?tltoken=computer`;
  await page.evaluate(data => window.phone.send('scan', { data, type: 'QR_CODE' }), data);
  await app.topIs('ScanningLogin');
  const { top } = app;
  await expect(top).toContainText('扫码登录');
  await app.rule({ path: 'ScanLogin', body: { ResultState: false, ResultMessage: '二维码已失效' } });
  await top.getByText('确认登录电脑端').click();
  await expect(top.getByText('二维码已失效')).toBeVisible();
  await top.getByText('确认登录电脑端').click();
  await expect(top.getByText('登录成功')).toBeVisible();
  await app.topIs('AppMainTabContainer');
  expect((await app.requests('ScanLogin')).map(({ body }) => body)).toEqual(
    [0, 1, 1].map(state => ({ token: 'computer', state, userName: '13800138000' })),
  );
});

test('a login outlasts a restart, and its token is stored encrypted', async ({ app, page }) => {
  await app.start();
  await app.push('Login');
  await app.logIn();
  await app.topIs('AppMainTabContainer');
  const account = (await app.requests('/Account/GetAccountIndex')).find(
    ({ headers }) => headers['wine.auth'],
  );
  const token = account!.headers['wine.auth']!;
  expect(token).toMatch(/^\w{48}$/);
  const stored = () => page.evaluate(() => JSON.stringify({ ...localStorage }));
  await expect.poll(stored).toContain('sealed:UserBaseInfo');
  expect(await stored()).not.toContain(token);

  const before = (await app.requests('/Account/GetAccountIndex')).length;
  await page.reload();
  await expect
    .poll(async () => (await app.requests('/Account/GetAccountIndex')).length)
    .toBeGreaterThan(before);
  const last = (await app.lastRequest('/Account/GetAccountIndex'))!;
  expect(last.headers).toMatchObject({ 'wine.auth': token, aun: account!.headers['aun'] });
  const cookies = await page.context().cookies();
  expect(cookies.filter(({ name }) => name === 'WINE.AUTH').map(({ value }) => value)).toContain(token);
});
