import { type App, expect, test } from '../harness';

const PRODUCTS = 'GetFastDeliveryShopProducts';
const data = (ResultData: unknown) => ({ ResultState: true, ResultData });

const openShop = async (app: App, name: string) => {
  await app.start({ member: true });
  await app.push('MemberShopTabContainer');
  await app.top.getByLabel('疾风配').click();
  await app.topIs('FastDeliveryIndex');
  await app.top.getByText(name).click();
  await app.topIs('FastDeliveryShop');
};

test('the cart outlasts a failed page, follows the server and reaches the order', async ({ app }) => {
  const wine = (Id: number, Price: number) => ({ Id, Price, Type: 1, Name: `酒款${Id}`, StockQuantity: 9 });
  await app.start({ member: true });
  await app.rule({ path: PRODUCTS, body: data([wine(11, 99.5), wine(12, 45.25)]) });
  await app.rule({ path: PRODUCTS, status: 500 });
  await app.rule({ path: PRODUCTS, body: data([]) });
  await app.rule({ path: 'GetAllDiscountPrice', status: 500, times: 3 });
  await app.push('FastDeliveryShop', { saleChannel: { SaleChannelId: 12, Name: '徐汇店', OnSale: true } });
  await app.topIs('FastDeliveryShop');
  const { top } = app;
  for (const row of [0, 0, 1]) await top.getByLabel('增加').nth(row).click();
  await expect(top.getByText('¥244')).toBeVisible();
  await expect(top.getByLabel('已选商品')).toContainText('3');
  await top.getByText('重新加载').click();
  await expect(top.getByText('~ 到底了 ~')).toBeVisible();

  await top.getByLabel('减少').first().click();
  await app.settle();
  await app.rule({
    path: 'GetAllDiscountPrice',
    body: data({ DiscountModel: { OriginTotalPrice: 230.8, DeliveryFee: 12 } }),
  });
  await top.getByLabel('增加').first().click();
  await expect(top.getByText('¥230')).toBeVisible();
  await expect(top.getByText('运费 ¥12')).toBeVisible();
  const order = app.page.waitForRequest(/order\/confirm/);
  await top.getByText('去结算').click();
  expect((await order).url()).toMatch(/fromType=2&fromTypeId=12&ids=11%2C2%3B12%2C1$/);
});

test('the product page and the shop share one cart', async ({ app }) => {
  await openShop(app, '徐汇店');
  const { top } = app;
  await top.getByLabel('增加').first().click();
  await app.press(top.getByText(/^\d{4}年/).first());
  await app.topIs('ProductInfo');
  await app.settle();
  await app.rule({
    path: 'GetAllDiscountPrice',
    body: data({ DiscountModel: { OriginTotalPrice: 230.8, DeliveryFee: 12 } }),
  });
  await top.getByLabel('增加').click();
  await expect(top).toContainText('2¥230运费 ¥12');
  await app.back();
  await app.topIs('FastDeliveryShop');
  await expect(top).toContainText('¥230运费 ¥12');
  await expect(top.getByLabel('已选商品')).toContainText('2');
  await expect(top.getByLabel('数量')).toHaveValue('2');
  await app.press(top.getByText('去结算'));
  await expect(app.web.getByText('×2')).toBeVisible();
});

test('checkout corrects a typed quantity above the stock, and drops an emptied one', async ({
  app,
  page,
}) => {
  await openShop(app, '徐汇店');
  const { top } = app;
  for (const row of [0, 1]) await top.getByLabel('增加').nth(row).click();
  const fields = top.getByLabel('数量');
  await fields.first().fill('999');
  await app.press(top.getByText('去结算'));
  await expect(page.getByText('库存不足')).toBeVisible();
  await expect(fields.first()).not.toHaveValue('999');
  const stock = await fields.first().inputValue();
  await app.settle();
  await app.topIs('FastDeliveryShop');

  // An emptied field drops its product.
  await fields.last().fill('');
  const order = page.waitForRequest(/order\/confirm/);
  await app.press(top.getByText('去结算'));
  expect((await order).url()).toMatch(new RegExp(`ids=\\d+%2C${stock}$`));
});

test('a closed shop sells nothing', async ({ app, page }) => {
  await openShop(app, '外滩店');
  await app.press(app.top.getByText(/^\d{4}年/).first());
  await expect(page.getByText('店铺休息中!')).toBeVisible();
  await expect(app.top.getByLabel('增加')).toHaveCount(0);
});

test('a member without an address adds one, and the shops near it show', async ({ app }) => {
  await app.start({ member: '13800138003' });
  await app.push('FastDeliveryIndex');
  await app.topIs('FastDeliveryIndex');
  const { top } = app;
  await top.getByText('请选择配送地址').click();
  await app.topIs('FastDeliveryChooseAddressList');
  await app.press(top.getByText('新增收货地址'));
  await app.topIs('AddressAddOrEdit');
  await top.getByPlaceholder('请填写收货人的姓名').fill('周晚晴');
  await top.getByPlaceholder('请填写收货手机号码').fill('13800138003');
  await top.getByPlaceholder('请输入小区').fill('天平路 40 号');
  await app.press(top.getByText('省、市、区'));
  await top.getByRole('button', { name: '上海市' }).click();
  await expect(top.getByRole('tab', { selected: true })).toHaveText('请选择区/县');
  await top.getByRole('button', { name: '徐汇区' }).click();
  await app.press(top.getByText('保存收货地址'));
  await app.topIs('FastDeliveryIndex');
  await expect(top).toContainText('天平路 40 号');
  await expect(top).toContainText('徐汇店');

  // An address that is saved later replaces the position.
  await app.press(top.getByText('天平路 40 号'));
  await app.topIs('FastDeliveryChooseAddressList');
  await app.press(top.getByRole('button', { name: '编辑' }));
  await app.topIs('AddressAddOrEdit');
  await top.getByPlaceholder('请输入小区').fill('康平路 9 号');
  await app.press(top.getByText('保存收货地址'));
  await app.topIs('FastDeliveryIndex');
  await expect(top).toContainText('康平路 9 号');
});

test('an address without a position has no delivery, and says so', async ({ app, page }) => {
  const List = [
    { Id: 7, ReceiptName: '周晚晴', AddressString: '西藏自治区 墨脱县', StreetAddress: '莲花路 1 号' },
  ];
  await app.start({ member: true });
  await app.rule({ path: '/Account/GetMyAddress', times: 2, body: data({ List }) });
  await app.push('FastDeliveryIndex');
  await app.topIs('FastDeliveryIndex');
  await expect(app.top).toContainText('您的收货地址暂不支持配送');
  await app.top.getByText('请选择配送地址').click();
  await app.topIs('FastDeliveryChooseAddressList');
  await app.press(app.top.getByText('周晚晴'));
  await expect(page.getByText('该地址暂不支持配送，请选择其他地址')).toBeVisible();
  await app.topIs('FastDeliveryChooseAddressList');
});
