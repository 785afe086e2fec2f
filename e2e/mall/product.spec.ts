import type { Route } from '@playwright/test';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { type App, expect, test } from '../harness';

const openProduct = async (app: App, productId: number, params: object = {}) => {
  await app.push('ProductInfo', { productId, productType: 1, ...params });
  await expect(app.top.getByTestId('prices')).toBeVisible();
};

const respond = (app: App, path: string, ResultData: object, times = 1) =>
  app.rule({ path, times, body: { ResultState: true, ResultData } });

const serveProduct = (app: App, fields: Partial<ProductDetailModel>, times = 1) =>
  respond(
    app,
    'GetProductInfo',
    {
      Model: {
        Id: 2001,
        Type: 1,
        Name: '测试酒',
        IsWine: true,
        IsPublished: true,
        IsShowStock: true,
        StockQuantity: 13,
        ...fields,
      },
    },
    times,
  );

const confirmAddress = async (app: App) => {
  await app.topIs('WebViewPage');
  return app.top.locator('iframe').getAttribute('src');
};

const sixPack = { SpecStr: '6支装', Specification: 6, Price: 1680, DiscountPrice: 114 };

test('a pack changes the prices, survives a reload and goes into the cart', async ({ app }) => {
  await app.start({ member: true });
  const SpecPrice = [{ SpecStr: '单支', Specification: 1, Price: 299 }, sixPack];
  await serveProduct(app, {
    SpecPrice,
    Price: 299,
    PromotionPrice: 259,
    PlusPrice: 249,
    isPlusProduct: true,
    IsShowPromotionDesc: true,
  });
  await openProduct(app, 2001);
  const prices = app.top.getByTestId('prices');
  await expect(prices).toHaveText('活动优惠价¥259¥299Plus特惠¥249');
  await expect(app.top.getByText('优 惠')).toBeVisible();
  // The monthly Plus guide.
  await expect(app.page.getByText('此单每瓶可省')).toBeVisible();
  await app.back();

  await app.pressButton('6支装');
  await expect(prices).toHaveText('¥1680（可节省￥114）');
  await expect(app.top.getByText('优 惠')).toBeHidden();

  await app.pressButton('加入购物车');
  await expect(app.top.getByTestId('purchaseModal')).toContainText(/库存 2$/);
  await app.top.getByLabel('增加').click();
  await app.top.getByLabel('增加').click();
  await expect(app.top.getByText('库存不足')).toBeVisible();
  await app.top.getByLabel('购买数量').fill('3');
  await app.pressButton('确定');
  await app.top.getByLabel('减少').click();

  await app.rule({ path: 'AddProductToCart', drop: true, times: 9 });
  await app.pressButton('确定');
  await expect(app.top.getByText('加入购物车失败')).toBeVisible();
  await app.clearRules();
  await app.pressButton('确定');
  await expect(app.top.getByText('加入购物车成功')).toBeVisible();
  await expect(app.top.getByTestId('cartCount')).toHaveText('5');
  for (const { body } of await app.requests('AddProductToCart'))
    expect(body).toEqual({ productId: 2001, type: 0, num: '2', isUpdate: false, spec: 6, storeId: 0 });

  await app.nextPress();
  await app.top.getByText('购物车', { exact: true }).click();
  await expect(app.web.getByText('去结算(5)')).toBeVisible();
  await app.back();
  await app.topIs('ProductInfo');

  await app.pressButton('立即购买');
  await app.pressButton('确定');
  await app.web.getByText('提交订单').tap();
  await app.page.evaluate(() => window.phone.answer('weChatPay', 'paid'));
  await app.web.getByText('确认支付').tap();
  await expect(app.web.getByRole('heading', { name: '支付成功' })).toBeVisible();
  await app.back();
  await app.topIs('ProductInfo');
  await expect(prices).toContainText('¥1128（可节省￥120）');
});

test('the Plus buy method and the store go into the order', async ({ app }) => {
  await app.start({ member: true });
  const methods = [
    { text: '开通Plus', toastText: '请先选择', isPlusPrice: true, methodType: 1 },
    { text: '原价', methodType: 0 },
  ];
  await serveProduct(app, {
    Id: 3001,
    Type: 3,
    Price: 900,
    PlusBuyMethodModel: { enable: true, title: '购买方式', methods },
  });
  await openProduct(app, 3001, { productType: 3, storeId: 5 });
  await app.pressButton('立即购买');
  await app.pressButton('确定');
  await expect(app.page.getByText('请先选择')).toBeVisible();
  await expect(app.top.getByRole('radio', { name: '开通Plus' })).toBeChecked();
  await app.pressButton('确定');
  await app.top.getByLabel('购买数量').fill('3');
  await app.pressButton('确定');
  expect(await confirmAddress(app)).toContain('quantity=3&cartType=Expect&spec=1&buyPlusType=1&storeId=5');
  await app.back();
  await app.topIs('ProductInfo');

  // Here the modal neither asks for a method nor shows one.
  await app.press(app.top.getByText('已选数量'));
  await app.pressButton('立即购买');
  expect(await confirmAddress(app)).toContain('quantity=3&cartType=Expect&spec=1&storeId=5');
});

test('a claimed Plus trial changes the price at once, and no buy method is left to choose', async ({
  app,
}) => {
  await app.start({ member: true });
  await openProduct(app, 2002);
  await app.page.getByText('此单每瓶可省').waitFor();
  await app.back();
  await app.pressButton('免费领取');
  await expect(app.top.getByText('Plus会员体验券')).toBeVisible();
  await app.pressButton('确定');
  await app.settle();
  await app.pressButton('立即购买');
  await expect(app.top.getByTestId('purchaseModal')).toContainText(/^Plus特惠¥798/);
});

test('a twice-buy code is checked at eight characters', async ({ app }) => {
  await app.start({ member: true });
  await openProduct(app, 2004, { productType: 3 });
  await app.pressButton('立即购买');
  await expect(app.top.getByText('请先输入邀请码')).toBeVisible();
  const field = app.top.getByPlaceholder('请输入邀请码');
  await field.pressSequentially('AGAIN024');
  await expect(app.top).toContainText('可购数量6 瓶');
  expect(await app.requests('CheckTwiceBuyCode')).toHaveLength(1);
  await field.fill('AGAIN02');
  await expect(app.top.getByText('可购数量')).toBeHidden();
  await field.fill('AGAIN024');
  await app.pressButton('立即购买');
  expect(await confirmAddress(app)).toContain('&quantity=6&cartType=2&twiceBuyCode=AGAIN024');
});

test("an invite code typed on the page buys at its price, within the code's limit", async ({ app }) => {
  await app.start({ member: '13800138003' });
  await openProduct(app, 2007);
  await app.top.getByPlaceholder('请输入邀请码').fill(' GRAPE888 ');
  await app.top.getByText('已选数量').click();
  await app.top.getByLabel('购买数量').fill('4');
  await app.pressButton('立即购买');
  await expect(app.top.getByText('每个邀请码限购3瓶')).toBeVisible();
  await app.top.getByLabel('购买数量').fill('1');
  await app.pressButton('立即购买');
  await expect(app.web.locator('.bottom-bar .price')).toHaveText('1280');
});

test('only a pack that the order carries is offered and priced', async ({ app }) => {
  await app.start({ member: true });
  await serveProduct(app, {
    Price: 299,
    SpecPrice: [{ SpecStr: '单支', Specification: 1, Price: 299 }, sixPack],
    IsShowCDKeyBuy: true,
    bottomBuyNowBtnConfig: { showAttributeModal: false },
  });
  await openProduct(app, 2001);
  const prices = app.top.getByTestId('prices');
  await app.pressButton('6支装');
  await app.pressButton('立即购买');
  expect(await confirmAddress(app)).toContain('productId=2001&quantity=1&cartType=&spec=6');
  await app.back();
  await app.topIs('ProductInfo');

  await expect(prices).toContainText('¥1680');
  await app.top.getByPlaceholder('请输入邀请码').fill('GRAPE888');
  await expect(prices).toHaveText('¥299');
  await expect(app.top.getByText('6支装')).toHaveCount(0);
  await respond(app, '/Product/Check', {});
  await app.pressButton('立即购买');
  expect(await confirmAddress(app)).toMatch(/productId=2001&quantity=1&cartType=&buycode=GRAPE888$/);
});

test("the warehouse's objection holds a purchase until it is accepted", async ({ app }) => {
  await app.start({ member: true });
  await openProduct(app, 2005, { productType: 4 });
  await app.pressButton('加入购物车');
  await app.top.getByLabel('购买数量').fill('100');
  await app.pressButton('确定');
  await expect(app.page.getByText(/保税仓现有/)).toBeVisible();
  expect(await app.requests('CheckProductStoreHouse')).toMatchObject([
    { body: { id: 2005, quantity: 100, type: 4 } },
  ]);
  expect(await app.requests('AddProductToCart')).toHaveLength(0);
  await app.nextPress();
  await app.page.getByText('我知道了').click();
  await expect(app.top.getByText('加入购物车成功')).toBeVisible();
});

test('a second tap during a slow warehouse check or cart request adds nothing more', async ({ app }) => {
  await app.start({ member: true });
  await openProduct(app, 2005, { productType: 4 });
  await app.rule({ path: 'CheckProductStoreHouse', delayMs: 2500 });
  await app.rule({ path: 'AddProductToCart', delayMs: 2500 });
  await app.top.getByText('已选数量').click();
  await app.nextPress();
  const add = await app.top.getByRole('button', { name: '加入购物车' }).last().elementHandle();
  await add?.click();
  for (const path of ['CheckProductStoreHouse', 'AddProductToCart']) {
    await expect.poll(() => app.requests(path)).toHaveLength(1);
    await app.nextPress();
    await add?.dispatchEvent('click');
    await app.top.getByLabel('增加').click({ force: true });
  }
  await expect(app.top.getByText('加入购物车成功')).toBeVisible();
  expect(await app.requests('CheckProductStoreHouse')).toHaveLength(1);
  expect(await app.requests('AddProductToCart')).toMatchObject([{ body: { num: '1' } }]);
  await app.press(app.top.getByText('已选数量'));
  await expect(app.top.getByLabel('购买数量')).toHaveValue('1');
});

test('closing the modal during a warehouse check ends the purchase', async ({ app }) => {
  await app.start({ member: true });
  await openProduct(app, 2005, { productType: 4 });
  await app.pressButton('加入购物车');
  // The response comes while the modal slides out.
  const closeFirst = async (route: Route) => {
    const response = await route.fetch();
    await app.back();
    await route.fulfill({ response });
  };
  await app.page.route(/CheckProductStoreHouse/, closeFirst, { times: 1 });
  await app.pressButton('确定');
  await expect(app.top.getByTestId('purchaseModal')).toHaveCount(0);
  await app.settle();
  expect(await app.requests('AddProductToCart')).toHaveLength(0);
  await app.pressButton('加入购物车');
  await app.pressButton('确定');
  await expect(app.top.getByText('加入购物车成功')).toBeVisible();
});

test('a guest logs in to add a favourite, and a slow reload does not undo it', async ({ app }) => {
  await app.start();
  await openProduct(app, 2012);
  await app.rule({ path: 'GetProductInfo', delayMs: 1000 });
  await app.pressButton('收藏');
  await app.top.getByText(/密码登录/).click();
  await app.logIn('13800138003');
  await expect(app.page.getByText('收藏成功')).toBeVisible();
  await app.settle();
  await expect(app.top.getByTestId('icon-favorite')).toBeVisible();
  expect(await app.requests('StoreProduct')).toHaveLength(1);
  await app.open();
  await openProduct(app, 2012);
  await expect(app.top.getByTestId('icon-favorite')).toBeVisible();
});

test("fast delivery continues the shop's cart", async ({ app }) => {
  await app.start({ member: true });
  const productList = [
    { Id: 2012, Name: '甲', Price: 99.5, StockQuantity: 9, inputNumValue: 2 },
    { Id: 2011, Name: '乙', Price: 45.25, StockQuantity: 9 },
  ];
  const fastDeliveryShop = { saleChannelId: 12, cartProductSumNum: 2, cartProductSumPrice: 199, productList };
  await openProduct(app, 2011, { urlQueryParams: 'fromCode=Jifengpei', fastDeliveryShop });
  await expect(app.top.getByText('已选数量')).toBeHidden();
  await respond(app, 'GetAllDiscountPrice', { DiscountModel: { OriginTotalPrice: 230.8, DeliveryFee: 12 } });
  await app.pressButton('加入购物车');
  await expect(app.top).toContainText('3¥230运费 ¥12');
  await app.pressButton('已选商品');
  await expect(app.top.getByText('已选商品（3）')).toBeVisible();
  await app.pressButton('去结算');
  expect(await confirmAddress(app)).toMatch(/fromTypeId=12&ids=2012%2C2%3B2011%2C1$/);
});

test('a failed load is retried, templates unfold, and a withdrawn product is replaced by its web page', async ({
  app,
}) => {
  await app.start();
  await app.rule({ path: 'GetProductInfo', status: 500 });
  await app.push('ProductInfo', { productId: 2011, productType: 1 });
  await app.top.getByText('点击重试').click();
  const shown = () =>
    app.top.getByLabel(/^详情图/).evaluateAll(all => all.map(one => one.ariaLabel?.at(-1)).join(''));
  await expect.poll(shown).toBe('126');
  await app.pressButton('详情图2');
  await expect.poll(shown).toBe('13456');
  await app.pressButton('详情图5');
  await expect.poll(shown).toBe('126');
  await app.pressButton('详情图6');
  await expect(app.top).toContainText(/4\s*\/\s*4/);

  await app.push('ProductInfo', { productId: 2010, productType: 1 });
  await app.topIs('WebViewPage');
  await app.back();
  await app.topIs('ImageShow');
});
