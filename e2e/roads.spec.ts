import { expectText, OWNER, openTab } from './cabinet/owner';
import { type App, expect, test } from './harness';
import { openShopPage, pay } from './hk/ordering';
import { cards } from './mall/productLists';
import { MEMBER } from './scenes/scene';
import { readStoredState } from './support/storedState';

const NEW_MEMBER = '13800138003';
const phone = { lens: 'known2', permissions: { camera: 'granted' } } as const;

test.slow();
test.use({ actionTimeout: 20_000 });

const goHome = (app: App) =>
  expect(async () => {
    if ((await app.top.getAttribute('data-testid')) !== 'page:AppMainTabContainer') await app.back();
    await expect(app.top).toHaveAttribute('data-testid', 'page:AppMainTabContainer', { timeout: 700 });
  }).toPass({ intervals: [0], timeout: 20_000 });

const logIn = async (app: App, account: string) => {
  await app.push('Login');
  await app.logIn(account);
  await app.topIs('AppMainTabContainer');
  await app.settle(500);
};

const submitAndPay = async (app: App) => {
  await app.web.getByText('提交订单').tap();
  await app.page.evaluate(() => window.phone.answer('weChatPay', 'paid'));
  await app.web.getByText('确认支付').tap();
  await expect(app.web.getByRole('heading', { name: '支付成功' })).toBeVisible();
};

test('a new customer finds a wine, registers on the way to the cart, and pays', async ({ app, page }) => {
  const { top } = app;
  await app.start({ launch: 'first' });
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await app.pressText('葡萄酒搜索');
  await top.getByLabel('搜索', { exact: true }).fill('2009年拉菲');
  await page.keyboard.press('Enter');
  await app.press(cards(app).filter({ hasText: '2009年拉菲古堡' }).first());
  await app.topIs('ProductInfo');
  await app.pressText('加入购物车');

  await app.topIs('SmsLogin');
  await top.getByLabel('手机号').fill('13912345678');
  await app.pressText('获取验证码');
  await expectText(app, '短信验证码已发送');
  const [sms] = await app.outbox();
  await top.getByLabel('验证码').fill(sms!.code!);
  await top.getByRole('checkbox').click();
  await app.pressText('确 定');
  await app.topIs('ProductInfo');
  await app.pressText('确定');
  await expect(top.getByTestId('cartCount')).toHaveText('1');

  await app.pressText('购物车');
  await app.web.getByText('去结算(1)').tap();
  await app.web.getByText('请添加收货地址').tap();
  await app.topIs('AddressAddOrEdit');
  await top.getByPlaceholder('请填写收货人的姓名').fill('周晚晴');
  await top.getByPlaceholder('请填写收货手机号码').fill('13912345678');
  await app.pressText('省、市、区');
  for (const name of ['广东省', '东莞市']) await top.getByRole('button', { name }).last().click();
  await top.getByPlaceholder('请输入小区').fill('松山路 8 号');
  await app.pressText('保存收货地址');
  await expect(app.web.getByText('广东省东莞市松山路 8 号')).toBeVisible();
  await submitAndPay(app);

  await app.push('OrderListPage');
  await app.topIs('OrderListPage');
  await expect(top.locator('iframe').first().contentFrame().locator('.order')).toHaveText([
    /待发货.*2009年拉菲古堡/s,
  ]);
});

test('a label is photographed, and its vintage is bought', async ({ app }) => {
  await app.start({ member: true, phone });
  await app.pressText('拍照查酒');
  await expectText(app, '现货满减券');
  await app.pressText('关闭');
  await app.pressButton('拍照');
  await app.topIs('WineRecognitionResultIndex');
  await expectText(app, '(2009年 750ml)');
  await app.pressButton('去商城购买');
  await app.topIs('ProductInfo');
  await app.pressText('立即购买');
  await app.pressText('确定');
  await submitAndPay(app);
  await app.web.getByText('查看详情').tap();
  await expect(app.web.locator('body')).toContainText(/待发货.*2009年拉菲古堡/s);
});

test('a mainland member buys into storage in Hong Kong with a coupon, and collects the wine', async ({
  app,
  page,
}) => {
  const { top } = app;
  await app.start();
  await logIn(app, MEMBER);
  await app.pressText('香港商城');
  await page.getByRole('tab', { name: '香港购物车' }).click();
  await app.pressText('波尔多直购');
  const cart = top.getByTestId('cart:OVERSEA');
  await expect(cart).toBeInViewport({ ratio: 0.9 });
  await cart.getByText('全选').click();
  await app.press(cart.getByRole('button', { name: '购买', exact: true }));
  await app.topIs('EditOrder');
  await top.getByRole('tab', { name: '寄存服务' }).click();
  await expect(top).toContainText('已使用1张');
  await top.getByText('僅此聲明').click();
  await top.getByLabel('同意协议').click();
  await app.pressButton('提交订单');
  await pay(app, 'alipay', '9000');
  // Six bottles at HK$ 500, less the coupon's 15 %.
  await expect(top).toContainText(/实付金额HK\$\s2550/);

  await goHome(app);
  await openShopPage(app, 'OrderListPage', { orderState: 'Deposit', isStorageOrder: true });
  await app.pressButton('去提货', 0);
  await app.topIs('DepositOrderDeliverySubmitPage');
  await top.getByText('选择酒款').click();
  await top.getByLabel('数量', { exact: true }).fill('6');
  await top.getByRole('tab', { name: '顺丰配送' }).click();
  await app.pressButton('确定提货');
  await expect(top).toContainText('提货成功');
  expect(await app.requests('deliverySubmitByFree')).toMatchObject([
    { body: { deliveryProductVos: [{ saleProductId: 8201, num: 6 }] } },
  ]);
});

test('a cabinet is scanned and bound, gets a choose-wine list, and is reached from the home menu', async ({
  app,
  page,
}) => {
  const { top } = app;
  await app.start({ member: true, phone });
  // Without a smart cabinet, the menu entry leads to the general cabinets.
  await app.pressText('智能酒柜');
  await app.topIs('GeneralBindCabinet');
  await goHome(app);

  await app.pressText('扫一扫');
  await app.topIs('ScanningPage');
  await expect(async () => {
    await page.evaluate(() => window.phone.send('scan', { data: 'A0B1C2D3E421', type: 'QR_CODE' }));
    await expect(page.getByText('绑定成功')).toBeVisible({ timeout: 700 });
  }).toPass();
  await app.pressText('确定');
  await app.topIs('BindCabinet');
  await app.pressText('岚柏酒柜');
  const cell = top.locator('[data-testid^="cell:"]', { hasText: '2009年拉菲古堡' }).first();
  await app.press(cell.getByText('选酒'));
  await expect(top.getByTestId('chosen-wines-badge')).toHaveText('1');
  await openTab(app, '选酒单');
  await app.pressText('发送选酒单到酒柜');
  await expectText(app, '选酒单已发送！');
  expect((await app.lastRequest('AddWineToChooseWineList'))?.headers).toMatchObject({
    uid: MEMBER,
    cabinetid: '21',
  });

  await goHome(app);
  await app.pressText('智能酒柜');
  await app.topIs('BindCabinet');
  await expect(top).toContainText('岚柏酒柜');
});

/** Starts to record every match that comes on screen, however briefly. Returns a function that reads them. */
const watchScreen = async ({ page }: App, pattern: RegExp) => {
  const seen = await page.evaluateHandle(pattern => {
    const matches = new Set<string>();
    const look = () => {
      for (const match of document.body.textContent?.match(pattern) ?? []) matches.add(match);
    };
    look();
    new MutationObserver(look).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    return matches;
  }, pattern);
  return () => seen.evaluate(matches => [...matches]);
};

/** Opens the pages that show a member's own data, in the mall and in each sub-app. */
const visitOwnPages = async (app: App) => {
  await app.push('HKContain');
  await app.topIs('HKIndexTabContain');
  for (const name of ['香港购物车', '香港会员']) {
    await app.page.getByRole('tab', { name }).click();
    await app.settle();
  }
  await goHome(app);
  for (const [route, initialRouteName] of [
    ['AddressManageList'],
    ['MessageListPage'],
    ['HKContain', 'AddressManageList'],
    ['WineCabinetContain', 'BindCabinet'],
    ['VirWineCabinetContain', 'GeneralBindCabinet'],
  ] as const) {
    await app.push(route, { initialRouteName });
    await app.topIs(initialRouteName ?? route);
    await app.settle();
    await goHome(app);
  }
};

test('nothing of a member is shown or stored once the next one has logged in', async ({ app }) => {
  test.setTimeout(240_000);
  const storedWith = async (traces: RegExp) =>
    (await readStoredState(app.page)).filter(({ value }) => value.match(traces)).map(({ name }) => name);
  const changeMember = async (account: string, traces: RegExp) => {
    expect(await storedWith(traces)).toContain('persist:root');
    await app.push('MemberSetting');
    await app.pressText('退出登录');
    await app.pressText('确定');
    await app.topIs('AppMainTabContainer');
    await app.settle();
    // Only the Hong Kong session outlives a logout.
    await expect
      .poll(async () => (await storedWith(traces)).filter(name => !/HKShop/.test(name)))
      .toEqual([]);
    const shown = await watchScreen(app, traces);
    await logIn(app, account);
    // The member centre asks a new member for their birthday.
    if (account === NEW_MEMBER) await app.pressText('关闭');
    await visitOwnPages(app);
    expect(await shown()).toEqual([]);
    await expect.poll(() => storedWith(traces)).toEqual([]);
  };
  const ownerTraces = /13800138002|138\*+8002|顾长川|客厅酒柜|储藏室酒架/g;
  const memberTraces = /13800138000|138\*+8000|林疏影|湖南路|陈嘉明|弥敦道/g;

  // The first member has cabinets of both kinds, the second addresses and orders in both shops.
  await app.start({ member: OWNER });
  const shownAtAll = await watchScreen(app, /顾长川|客厅酒柜|储藏室酒架|湖南路|弥敦道/g);
  await app.page.getByRole('tab', { name: '会员中心' }).click();
  await visitOwnPages(app);
  await app.push('WineCabinetContain');
  await app.pressText('客厅酒柜');
  await expect(app.top.getByTestId('cell:2A')).toContainText('拉菲古堡');
  await app.back();
  await app.pressText('储藏室酒架');
  await app.topIs('HomePage');
  await app.settle();
  await goHome(app);

  await changeMember(MEMBER, ownerTraces);
  // The pages that were visited do show such data to its owner.
  expect(await shownAtAll()).toHaveLength(5);
  await changeMember(NEW_MEMBER, memberTraces);
  await app.push('Cart', { isNewPage: true });
  await expect(app.web.getByText('购物车还是空的')).toBeVisible();
});
