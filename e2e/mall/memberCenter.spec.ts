import { hostName } from '@/config/hosts';
import type { MenuConfig } from '../../src/store/accountIndex/records';
import { type App, expect, test } from '../harness';
import { IMAGES, SHOP } from '../scenes/samples';

const openMemberCentre = async (app: App, member = true) => {
  await app.start({ member });
  await app.page.getByRole('tab', { name: '会员中心' }).click();
  await app.settle(500);
};

const button = ({ top }: App, name: string | RegExp) => top.getByRole('button', { name });

test('a guest logs in on the way to their unpaid orders, and comes back to the centre', async ({
  app,
  page,
}) => {
  await openMemberCentre(app, false);
  await button(app, '待付款').click();
  await app.topIs('SmsLogin');
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await app.topIs('OrderListPage');
  await expect(app.top.locator('iframe').first()).toHaveAttribute('src', /myorder\?state=1$/);
  await expect(app.top.getByRole('tab', { name: '香港商城' })).toContainText('3');
  await page.goBack();
  await app.topIs('AppMainTabContainer');
  await expect(app.top).toContainText('林疏影');
  await expect(button(app, '1 待付款')).toBeVisible();
});

test('a logout leaves nothing of the member to the next one', async ({ app, page }) => {
  await page.route(`**/_host/${hostName('appWeb')}/leave`, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<script src="/_page/pageScript.js"></script>
        <button onclick="ReactNativeWebView.postMessage(JSON.stringify({ command: 'exitAccount' }))">退出</button>`,
    }),
  );
  await openMemberCentre(app);
  await expect(app.top).toContainText('许知夏');
  await expect(app.top).toContainText('金卡会员权益');
  await expect(button(app, '消息')).toHaveText(/\d/);
  await expect(page).toHaveTitle(/^\(\d+\)/);

  // Any count that shows from here on is one that the app has kept.
  await app.rule({ path: 'LatestOneMessage', times: 9, body: { ResultState: false } });
  await app.push('WebViewPage', { url: `${SHOP}/leave` });
  await app.web.getByText('退出').tap();
  await page.goBack();
  await app.topIs('AppMainTabContainer');
  await expect(app.top).toContainText('点击登录/注册');
  await expect(app.top).not.toContainText('许知夏');
  await expect(app.top).not.toContainText('金卡');
  await expect(app.top.getByTestId('count')).toHaveCount(0);
  await expect(page).toHaveTitle('澄醴阁');

  await app.push('Login');
  await app.logIn('13800138003');
  await app.topIs('AppMainTabContainer');
  await expect(app.top).toContainText('新酒友');
  await expect(app.top).not.toContainText('许知夏');
  await expect(app.top.getByTestId('count')).toHaveCount(0);
});

test('pulling the page down refreshes the menus', async ({ app, page }) => {
  await openMemberCentre(app);
  await expect(app.top).toContainText('金卡会员权益');
  const IconUrl = `${IMAGES}/account-v.png`;
  const large = { Items: [{ Text: '大卡片', SubText: '第二行', Type: 'MyShare', IconUrl }] };
  const menus: MenuConfig = {
    OrderMenuConfig: [
      { Text: '优惠', NumberType: 'CouponCount', showRightCornerPoint: true },
      { Text: '提货', NumberType: 'GiftCardNum', showRightCornerPoint: true },
      { Text: '订单', NumberType: 'ALL' },
    ],
    OtherMenuConfig: [
      large,
      large,
      {
        Items: [
          { Text: '分享', Type: 'MyShare' },
          { Text: '券', Type: 'Plus' },
        ],
      },
      { Items: [{ Text: '新事物', Type: 'Future', IconUrl }, { Text: '普通' }] },
    ],
  };
  await app.rule({ path: 'GetShopConfig', body: { ResultState: true, ResultData: menus } });
  await page.mouse.move(195, 200);
  await page.mouse.down();
  await page.mouse.move(195, 450, { steps: 10 });
  await page.mouse.up();

  await expect(button(app, '优惠')).toHaveText('2优惠');
  await expect(button(app, '优惠').getByTestId('dot')).toHaveCount(0);
  await expect(button(app, '提货').getByTestId('dot')).toHaveCount(1);
  await expect(button(app, '订单')).toHaveText('订单');
  await expect(app.top).not.toContainText('浏览历史');
  await expect(app.top.getByText('奖励积分')).toHaveCount(1);
  await expect(app.top.getByText('第二行')).toHaveCount(2);
  await expect(app.top).not.toContainText('新事物');
  await expect(button(app, /^普通$/)).toBeVisible();
});

test('an order is tracked and confirmed once', async ({ app, page }) => {
  await openMemberCentre(app);
  await expect(button(app, '2 待收货')).toBeVisible();
  await button(app, /周师傅/).click();
  await expect(page.getByText('物流公司 : 云驿速运')).toBeVisible();

  const confirm = page.getByRole('button', { name: '确认收货', exact: true });
  await app.rule({ path: 'ConfirmGoods', body: { ResultState: false } });
  await app.nextPress();
  await confirm.click();
  await expect(page.getByText('确认收货失败')).toBeVisible();
  expect(await app.requests('ConfirmGoods')).toHaveLength(1);

  await app.nextPress();
  await confirm.dblclick();
  await expect(page.getByText('确认收货成功')).toBeVisible();
  await expect(confirm).toBeHidden();
  await expect(button(app, '1 待收货')).toBeVisible();
  expect((await app.requests('ConfirmGoods')).map(({ body }) => body)).toEqual([
    { Id: 90015 },
    { Id: 90015 },
  ]);
});
