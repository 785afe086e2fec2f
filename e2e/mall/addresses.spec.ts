import { type App, expect, test } from '../harness';
import { SHOP } from '../scenes/samples';

const openOrder = async (app: App) => {
  await app.push('WebViewPage', { url: `${SHOP}/order/confirm?ids=1021%2C1` });
  await app.topIs('WebViewPage');
};

const fillForm = async (app: App, regions: string[]) => {
  await app.topIs('AddressAddOrEdit');
  const { top } = app;
  await top.getByPlaceholder('请填写收货人的姓名').fill('周晚晴');
  await top.getByPlaceholder('请填写收货手机号码').fill('+86 138 0013-8000');
  await app.press(top.getByText('省、市、区'));
  for (const name of regions) await top.getByRole('button', { name }).last().click();
  await expect(top.getByText('配送至')).toBeHidden();
  await top.getByPlaceholder('请输入小区').pressSequentially(' 松山路 8 号 ');
  await app.press(top.getByText('保存收货地址'));
};

test('an address added from the chooser closes both pages, no other one, and reaches the order', async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await openOrder(app);
  await app.web.getByText('林疏影').click();
  await app.topIs('OrderChooseAddressList');
  await expect(app.top.getByRole('radio', { checked: true })).toContainText('湖南路');
  // The picker loads again when it opens.
  await app.rule({ path: 'GetOptionByParentId', status: 500 });
  await app.top.getByText('新增收货地址').click();
  await app.rule({ path: 'AddNewAddress', delayMs: 3000 });
  await fillForm(app, ['广东省', '东莞市']);
  await app.push('AboutApp');
  await app.topIs('AboutApp');
  await expect(page.getByTestId(/page:(AddressAddOrEdit|OrderChooseAddressList)/)).toHaveCount(0);
  await app.topIs('AboutApp');
  await page.goBack();

  await app.topIs('WebViewPage');
  await expect(app.web.getByText('广东省东莞市松山路 8 号')).toBeVisible();
  const [saved] = await app.requests('AddNewAddress');
  expect(saved!.body).toMatchObject({
    MobileNumber: '13800138000',
    DistrictId: '441900',
    StreetAddress: '松山路 8 号',
  });
});

test('a new member adds an address and orders', async ({ app }) => {
  await app.start({ member: '13800138003' });
  await openOrder(app);
  await app.web.locator('button.address').click();
  // Its response is lost, which mustn't make the member add it again.
  await app.rule({ path: 'AddNewAddress', drop: true, afterHandling: true });
  await fillForm(app, ['浙江省', '杭州市', '西湖区']);
  await app.topIs('WebViewPage');
  await expect(app.web.getByText('浙江省杭州市西湖区松山路 8 号')).toBeVisible();
  await app.web.getByText('提交订单').click();
  await expect(app.web.getByText('微信支付').first()).toBeVisible();
});

test('a refused default is reverted, and a save after leaving closes nothing', async ({ app, page }) => {
  await app.start({ member: true });
  await app.push('AddressManageList');
  await app.topIs('AddressManageList');
  const { top } = app;
  await app.rule({ path: 'SetDefaultAddress', status: 500 });
  await top.getByRole('radio').last().click();
  await expect(page.getByText('默认地址设置失败')).toBeVisible();
  await expect(top.getByRole('radio').first()).toBeChecked();

  await app.press(top.getByText('删除'));
  await page.getByText('确定').click();
  await expect(top.getByRole('radio')).toHaveCount(1);

  await app.press(top.getByText('编辑'));
  await app.topIs('AddressAddOrEdit');
  await top.getByPlaceholder('请填写收货人的姓名').fill('林暗香');
  await app.rule({ path: 'EditOldAddress', delayMs: 1500 });
  await app.press(top.getByText('保存收货地址'));
  await app.back();
  await app.topIs('AddressManageList');
  await expect(top).toContainText('林暗香');
});

test('an address that may exist shows in the list, to which the notice sends', async ({ app }) => {
  await app.start({ member: true });
  await app.push('AddressManageList');
  await app.press(app.top.getByText('新增收货地址'));
  await app.rule({ path: 'GetMyAddress', status: 500, times: 2 });
  await app.rule({ path: 'AddNewAddress', afterHandling: true, status: 504 });
  await fillForm(app, ['广东省', '东莞市']);
  await app.pressButton('知道了');
  await app.back();
  await expect(app.top.getByRole('radio')).toHaveCount(3);
});
