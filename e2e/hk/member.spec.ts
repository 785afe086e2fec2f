import { expect, test } from '../harness';
import { MEMBER, PASSWORD } from '../scenes/scene';
import type { App } from '../support/App';

const open = async (app: App, initialRouteName: string, initialRouteParams?: object) => {
  await app.push('HKContain', { initialRouteName, initialRouteParams });
  await app.topIs(initialRouteName);
  await app.settle();
};

const openMemberCentre = (app: App) => open(app, 'HKIndexTabContain', { initialRouteName: 'HKUserIndex' });

/** Forms focus their first field after a moment. */
const arriveAt = async (app: App, route: string) => {
  await app.topIs(route);
  await expect(app.top.locator('input').first()).toBeFocused();
};

const field = (app: App, label: string) => app.top.getByLabel(label, { exact: true });
const shown = (app: App, text: string) => expect(app.page.getByText(text, { exact: true })).toBeVisible();
const confirm = (app: App) => app.page.getByText('确定', { exact: true }).click();
const lastCode = async (app: App, to: string) =>
  (await app.outbox()).findLast(mail => mail.to === to)?.code ?? '';

const openLogin = async (app: App) => {
  await app.start();
  await openMemberCentre(app);
  await app.pressText('代金券');
  await arriveAt(app, 'Login');
};

const logIn = async (app: App, account: string, password: string) => {
  await field(app, '账号').fill(account);
  await field(app, '密码').fill(password);
  await app.pressText('登 录');
};

const passImageCode = async (app: App, phoneNumber: string) => {
  await field(app, '手机号').fill(phoneNumber);
  await expect(field(app, '换一张').locator('img')).toBeAttached();
  await field(app, '验证码').fill(await lastCode(app, 'hkImageCode'));
  await app.pressText('下 一 步');
};

const expectMemberCentreOf = async (app: App, mobile: string) => {
  await app.topIs('HKIndexTabContain');
  await expect(app.top).toContainText(`酒友${mobile.slice(-4)}香港注册会员`);
};

test('a password login survives a restart; settings change the account and end it', async ({ app }) => {
  test.slow();
  await openLogin(app);
  await logIn(app, '6123 4567', 'wrong');
  await shown(app, '账号或密码错误');
  await expect(field(app, '账号')).toHaveValue('61234567');
  await expect(field(app, '密码')).toHaveValue('wrong');
  await logIn(app, '61234567', PASSWORD);
  await expectMemberCentreOf(app, '61234567');

  await app.open();
  await openMemberCentre(app);
  await expectMemberCentreOf(app, '61234567');
  await field(app, '设置').click();
  await app.pressText('电子邮箱');
  await arriveAt(app, 'ChangeEMail');
  const email = app.top.getByPlaceholder('请输入电邮地址');
  await expect(email).toHaveValue('chan@example.com');
  await email.fill('tai.man@example.com');
  await app.pressText('确 定');
  await app.topIs('SetPage');
  expect((await app.lastRequest('editAccountNew'))?.body).toEqual({
    param: 'email',
    submitData: 'tai.man@example.com',
  });

  await app.pressText('修改密码');
  const newPassword = app.top.getByPlaceholder('请输入新密码');
  await newPassword.fill('a'.repeat(21));
  // The login takes no more.
  await expect(newPassword).toHaveValue('a'.repeat(20));
  await newPassword.fill('merlot-88');
  await app.top.getByPlaceholder('请重复输入新密码').fill('merlot-88');
  await app.pressText('确 定');
  await shown(app, '原密码错误');
  await app.top.getByPlaceholder('请输入原始密码').fill(PASSWORD);
  await app.pressText('确 定');
  await app.topIs('SetPage');

  await app.pressText('退出登录');
  await confirm(app);
  await app.topIs('HKIndexTabContain');
  await expect(app.top).toContainText('登录|注册');
});

test('an SMS login closes both login pages and nothing else', async ({ app }) => {
  await openLogin(app);
  await app.pressText('短信验证码登录');
  await arriveAt(app, 'SmsLogin');
  await field(app, '手机号').fill('13900000000');
  await app.pressText('获取验证码');
  await shown(app, '该号码尚未注册');

  await field(app, '手机号').fill(MEMBER);
  await app.rule({ path: 'sendCodeToMobile', times: 1, body: { code: 10002, message: '发送过于频繁' } });
  await app.pressText('获取验证码');
  await shown(app, '发送过于频繁');
  await app.pressText('获取验证码');
  await expect(app.top).toContainText(/已发送 11\d/);
  await field(app, '验证码').fill(await lastCode(app, MEMBER));
  await app.pressText('登 录');
  await app.topIs('HKIndexTabContain');
  await app.settle();
  await expect(app.top.getByRole('button', { name: '待付款' })).toContainText('3');
});

for (const [kind, mobile] of [
  ['Hong Kong', '69876543'],
  ['mainland', '13912345678'],
] as const)
  test(`a ${kind} number registers and returns, logged in, to the page that asked`, async ({ app }) => {
    const isChinaMainland = kind === 'mainland';
    await app.start();
    await open(app, 'ProductInfo', { data: { id: 8001 } });
    await app.pressText('加入购物车');
    await app.pressText('确定');
    await arriveAt(app, 'Login');
    await app.pressText('新用户注册');
    await arriveAt(app, 'Register');
    await app.pressText('我已阅读并同意');
    await passImageCode(app, mobile);
    await app.topIs('RegisteWithCheckPhoneNum');
    let code = '';
    if (isChinaMainland) {
      await expect(app.top).toContainText(/已发送 11\d/);
      code = await lastCode(app, mobile);
      await field(app, '验证码').fill(code);
    } else await expect(app.top).toContainText('请为用户名 6987 6543 设置新密码');
    await field(app, '新密码').fill('merlot-88');
    await app.pressText('确 认 注 册');
    await shown(app, '注册成功');
    await app.topIs('ProductInfo');
    await shown(app, '添加成功');
    expect((await app.lastRequest('mobileRegister'))?.query).toMatchObject({
      code,
      isChinaMainland: String(isChinaMainland),
    });
  });

test('a recovered password logs in', async ({ app }) => {
  await openLogin(app);
  await app.pressText('忘记密码');
  await arriveAt(app, 'LookForPassword');
  await field(app, '手机号').fill(MEMBER);
  await field(app, '验证码').fill('abcd');
  await app.pressText('下 一 步');
  await shown(app, '图形验证码错误');
  await app.rule({ path: 'sendMoblieVerifyCode', body: { code: 10002, message: '发送过于频繁' } });
  await passImageCode(app, MEMBER);
  await app.topIs('LookForPWToChangePW');
  await shown(app, '发送过于频繁');
  await expect(app.top).not.toContainText('已发送');
  await app.pressText('重新获取');
  await expect(app.top).toContainText(/已发送 11\d/);
  await expect(app.top).toContainText('短信验证码已发送至');
  await field(app, '验证码').fill('0000');
  await field(app, '新密码').fill('merlot-88');
  await app.pressText('确 认 修 改');
  await shown(app, '验证码错误');
  await field(app, '验证码').fill(await lastCode(app, MEMBER));
  await app.pressText('确 认 修 改');
  await app.topIs('Login');
  await logIn(app, MEMBER, 'merlot-88');
  await app.topIs('HKIndexTabContain');
  await expect(app.top).toContainText('注册会员');
});

test('a new address whose login has expired leads to the login, and keeps its text', async ({ app }) => {
  await app.start({ member: true });
  await app.push('HKContain', { initialRouteName: 'AddressAddOrEdit' });
  // While the page slides in, before it focuses its first field.
  const phoneNumber = app.page.getByLabel('手机号码', { exact: true });
  await phoneNumber.focus();
  await app.topIs('AddressAddOrEdit');
  await app.nextPress();
  await expect(phoneNumber).toBeFocused();
  await phoneNumber.fill('69876543');
  await field(app, '收货人').fill('陈大文');
  await field(app, '详细地址').fill('尖沙咀广东道1号');
  await app.reset();
  await app.pressButton('保存收货地址');
  await app.topIs('Login');
  await app.back();
  await app.topIs('AddressAddOrEdit');
  await expect(field(app, '收货人')).toHaveValue('陈大文');
});

test('an address is added, edited, made the default; another is deleted', async ({ app }) => {
  await app.start({ member: true });
  await open(app, 'AddressManageList');
  await app.pressText('新增收货地址');
  await arriveAt(app, 'AddressAddOrEdit');
  await field(app, '收货人').fill(' ');
  await field(app, '手机号码').fill('123');
  await field(app, '详细地址').fill('尖沙咀广东道1号');
  await app.pressText('保存收货地址');
  await shown(app, '收货人姓名不能为空');
  await field(app, '收货人').fill('陈大文');
  await app.pressText('保存收货地址');
  await shown(app, '手机号码有误');
  await field(app, '手机号码').fill('6987 6543');
  // Its response is lost, which mustn't make the customer add it again.
  await app.rule({ path: 'address/create', drop: true, afterHandling: true });
  await app.pressText('保存收货地址');

  const cards = app.top.getByTestId('address');
  const added = cards.filter({ hasText: '陈大文' });
  await app.press(added.getByText('编辑', { exact: true }));
  await expect(field(app, '详细地址')).toHaveValue('尖沙咀广东道1号');
  await app.pressText('保存收货地址');
  await app.topIs('AddressManageList');
  for (const path of ['address/create', 'address/edit'])
    expect((await app.lastRequest(path))?.body).toMatchObject({
      mobilePhone: '69876543',
      postalAddress: '香港特别行政区尖沙咀广东道1号',
    });

  await app.press(added.getByText('设为默认地址', { exact: true }));
  await expect(added.getByRole('radio')).toBeChecked();
  await expect(added).not.toContainText('删除');
  await app.pressButton('删除', 0);
  await confirm(app);
  await expect(cards).toHaveCount(2);
});

test('an address that may exist shows in the list, to which the notice sends', async ({ app }) => {
  await app.start({ member: true });
  await open(app, 'AddressManageList');
  await app.pressText('新增收货地址');
  await arriveAt(app, 'AddressAddOrEdit');
  await field(app, '收货人').fill('陈大文');
  await field(app, '手机号码').fill('69876543');
  await field(app, '详细地址').fill('尖沙咀广东道1号');
  await app.rule({ path: 'address/list', status: 500, times: 2 });
  await app.rule({ path: 'address/create', afterHandling: true, status: 504 });
  await app.pressText('保存收货地址');
  await app.pressButton('知道了');
  await app.back();
  await expect(app.top.getByTestId('address')).toHaveCount(3);
});

test('wine cash pages to its end, and starts over after a redemption', async ({ app, page }) => {
  await app.start({ member: true });
  await open(app, 'WineCashPage');
  const rows = app.top.getByTestId('wineCashRecord');
  await expect(app.top).toContainText('可抵300港币');
  await rows.first().hover();
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(app.top).toContainText('到底啦', { timeout: 300 });
  }).toPass({ intervals: [100] });
  await page.mouse.wheel(0, -5000);

  const code = app.top.getByPlaceholder('请输入红酒券兑换码');
  await code.fill('CASH200');
  await app.pressText('充入');
  await shown(app, '兑换成功');
  await expect(code).toHaveValue('');
  await expect(app.top).toContainText('可抵500港币');
  await expect(rows).toHaveCount(10);
  await expect(rows.filter({ hasText: '+200兑换码充值' }).first()).toBeInViewport();
  expect((await app.requests('getAccountWineCashLog')).map(({ query }) => query.page)).toEqual([
    '0',
    '1',
    '2',
    '3',
    '0',
  ]);
});

test('wine cash that opens before the login shows the member’s own after it', async ({ app }) => {
  await app.rule({ path: 'SecretLogin', delayMs: 2500 });
  await app.start();
  await app.push('Login');
  await app.logIn();
  await app.topIs('AppMainTabContainer');
  await app.push('HKContain', { initialRouteName: 'WineCashPage' });
  await expect(app.top).toContainText('可抵300港币');
  await expect(app.top.getByTestId('wineCashRecord').first()).toBeVisible();
});

test('the wine cash balance follows a retry, and a redemption whose response is lost', async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await app.rule({ path: 'getAccountWineCash', status: 500, times: 2 });
  await open(app, 'WineCashPage');
  await expect(app.top).toContainText('获取红酒券数量失败');
  await app.pressText('网络不给力，点击刷新');
  await expect(app.top).toContainText('可抵300港币');
  await page.route('**/activiteWineCashByCdk*', async route => {
    await route.fetch();
    await route.abort();
  });
  await app.top.getByPlaceholder('请输入红酒券兑换码').fill('CASH200');
  await app.pressText('充入');
  await shown(app, '网络请求出错,请重试');
  await expect(app.top).toContainText('可抵500港币');
});

test('coupons are given away, activated, collected and used', async ({ app, page }) => {
  test.slow();
  await app.start({ member: true });
  await open(app, 'CouponPage');
  const coupon = (name: string) => app.top.getByTestId('coupon').filter({ hasText: name });
  await expect(coupon('期酒折扣券')).toContainText('9折最高减500港元');
  await expect(coupon('直购折扣券')).not.toContainText('最高减');

  await app.press(coupon('全场满减券').getByText('转赠好友', { exact: true }));
  await page.getByPlaceholder('请输入朋友的用户名').fill('61234567');
  await confirm(app);
  await shown(app, '赠送成功');
  await expect(coupon('全场满减券')).toHaveCount(0);

  const code = app.top.getByPlaceholder('请输入代金券编码');
  await code.fill('HKWINE50&id=1');
  await app.pressText('激活');
  await shown(app, '激活码无效');
  await expect(page.getByText('取消', { exact: true })).toHaveCount(0);
  await confirm(app);
  await code.fill('HKWINE50');
  await app.rule({ path: 'activationCouponByCdk', drop: true, afterHandling: true });
  await app.pressText('激活');
  await shown(app, '网络请求出错,请重试');
  await confirm(app);
  await expect(coupon('品鉴会礼券')).toBeVisible();

  await app.pressText('去领取');
  await app.rule({ path: 'getCouponById', times: 1, body: { code: 10002, message: '已被领完' } });
  await app.pressButton('点击领取', 0);
  await shown(app, '已被领完');
  await expect(app.top.getByText('点击领取')).toHaveCount(2);
  await app.rule({ path: 'getCouponById', delayMs: 3000, times: 1 });
  for (const left of [2, 1, 0]) {
    // The second press comes before the response to the first one.
    await app.pressButton('点击领取', 0);
    await expect(app.top.getByText('点击领取')).toHaveCount(left);
  }
  expect(await app.requests('getCouponById')).toHaveLength(3);
  await app.back();
  await expect(coupon('现货满减券')).toBeVisible();
  await expect(app.top.getByText('去领取')).toHaveCount(0);

  await app.press(coupon('期酒折扣券').getByText('立即选购', { exact: true }));
  await app.topIs('Search');
  await expect
    .poll(async () => (await app.lastRequest('getSaleProductListByCondition'))?.body.saleProductType)
    .toEqual(['FUTURE']);
});

test('an invitation code opens its wine only when the server accepts it', async ({ app }) => {
  await app.start({ member: true });
  await open(app, 'InvitationCodePage');
  await app.rule({ path: 'checkCode', times: 1, body: { code: 10002, message: '邀请码已失效' } });
  const buy = async () => {
    await app.pressText('邀请码 : 20231234');
    await app.pressButton('购买', 0);
  };
  await buy();
  await shown(app, '邀请码已失效');
  await buy();
  await app.topIs('ProductInfo');
  expect((await app.lastRequest('checkCode'))?.query).toMatchObject({
    code: '20231234',
    productId: '8008',
    quota: '1',
  });
});
