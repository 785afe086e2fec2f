import { type App, expect, test } from '../harness';
import { KNOWLEDGE, VIDEO } from '../scenes/samples';

const current = (app: App) => app.top.getByTestId('current-video');
const button = (app: App, name: string) => current(app).getByRole('button', { name, exact: true });
const playing = (app: App) =>
  app.page.locator('video').evaluateAll(all => all.map(video => !(video as HTMLVideoElement).paused));
const page = (VideoList: object[]) => ({
  path: 'GetShortVideoList',
  body: { ResultState: true, ResultData: { VideoList } },
});

const logIn = async (app: App) => {
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
};

test('the list hides live recordings and opens the tapped video', async ({ app }) => {
  await app.start();
  const videos = Array.from({ length: 10 }, (_, index) => ({
    Id: `x${index}`,
    Title: `标题${index}`,
    Des: `简介${index}`,
    SourceVideoUrl: VIDEO,
    LiveType: index === 3 ? 9 : 1,
  }));
  await app.rule(page(videos));
  await app.push('ShortVideoListPage');
  const fourth = app.top.getByRole('button', { name: /标题/ }).nth(3);
  await expect(fourth.getByText(/标题/)).toHaveText('标题4');
  await fourth.click({ position: { x: 20, y: 20 } });
  await expect(current(app)).toContainText('简介4');
});

test('the pager plays one video, holds three, and loads on from the middle', async ({ app }) => {
  await app.start();
  await app.push('ShortVideoDetailPage', { videoId: 'v5', pageIndex: 1 });
  await expect(current(app)).toContainText('螺旋对准中心');
  await expect.poll(() => playing(app)).toEqual([false, true, false]);
  expect(await app.requests('GetShortVideoList')).toHaveLength(1);

  await app.page.mouse.move(195, 300);
  await app.page.mouse.wheel(0, 844);
  await expect(current(app)).toContainText('握住杯脚');
  await expect.poll(() => playing(app)).toEqual([false, true, false]);
  const bodies = async (path: string) => (await app.requests(path)).map(({ body }) => body);
  await expect
    .poll(() => bodies('GetShortVideoList'))
    .toEqual([
      { pageIndex: 1, pageSize: 10 },
      { pageIndex: 2, pageSize: 10 },
    ]);
  expect(await bodies('ShortVideoInfo')).toEqual([{ videoId: 'v5' }, { videoId: 'v6' }]);
  // The tap goes through the description to the video.
  await current(app).getByText('握住杯脚').click({ force: true });
  await expect.poll(() => playing(app)).toEqual([false, false, false]);
});

test('a failed list can be reloaded, and a page of hidden videos is skipped', async ({ app }) => {
  await app.start();
  await app.rule({ path: 'GetShortVideoList', status: 500 });
  await app.rule(page([{ Id: 'live', LiveType: 9 }]));
  await app.push('ShortVideoListPage');
  await app.top.getByText('重新加载').click();
  await expect(app.top.getByText('单宁是什么')).toBeVisible();
});

test("a guest's like counts only after a login, and a double tap never takes it back", async ({ app }) => {
  await app.start();
  await app.push('ShortVideoDetailPage', { videoId: 'v1' });
  await button(app, '点赞').click();
  await app.topIs('SmsLogin');
  await expect.poll(() => playing(app)).toEqual([false]);
  await app.back();
  await app.nextPress();
  await button(app, '点赞').click();
  await logIn(app);
  await expect(button(app, '取消点赞')).toHaveText('1');

  await app.nextPress();
  await button(app, '暂停').dblclick();
  await app.nextPress();
  expect(await playing(app)).toEqual([true]);
  expect(await app.requests('FavoriteVideo')).toHaveLength(1);
  await button(app, '取消点赞').click();
  await expect(button(app, '点赞')).toHaveText('');
});

test("a guest buys a video's product after a login; adding to the cart reports its outcome", async ({
  app,
}) => {
  await app.start();
  await app.push('ShortVideoDetailPage', { videoId: 'v6', pageIndex: 1 });
  await current(app).getByText('购买', { exact: true }).click();
  await app.nextPress();
  await button(app, '立即购买').click();
  await logIn(app);
  await app.topIs('WebViewPage');
  await expect
    .poll(async () => (await app.requests('/order/ImmediateConfirm'))[0]?.query)
    .toMatchObject({ productId: '3004', quantity: '1', PGF: 'ShortVideo_v6', cartType: 'Expect', spec: '1' });
  await app.back();

  const add = () => app.press(button(app, '加入购物车'));
  await app.rule({ path: 'AddProductToCart', status: 500 });
  await add();
  await expect(app.page.getByText('加入购物车失败')).toBeVisible();
  await app.rule({ path: 'AddProductToCart', delayMs: 2500 });
  await add();
  await add();
  await expect(app.page.getByText('加入购物车成功')).toBeVisible();
  const requests = await app.requests('AddProductToCart');
  expect(requests).toHaveLength(2);
  expect(requests[1]!.body).toEqual({
    productId: 3004,
    type: 2,
    num: 1,
    isUpdate: false,
    spec: 1,
    cartFromType: 3,
    cartFromTypeId: 'v6',
  });
});

test('the back button leaves a page that covers the open purchase modal', async ({ app }) => {
  await app.start();
  await app.push('ShortVideoDetailPage', { videoId: 'v1' });
  await current(app).getByText('购买', { exact: true }).click();
  await app.press(button(app, '商城'));
  await app.topIs('MemberShopTabContainer');
  await app.settle();
  await app.back();
  await expect(button(app, '立即购买')).toBeVisible();
  await app.back();
  await expect(button(app, '立即购买')).toBeHidden();
  await app.topIs('ShortVideoDetailPage');
});

test("a product's video pauses under another page", async ({ app }) => {
  await app.start();
  await app.push('ProductInfo', { productId: 1011, productType: 1 });
  await app.top.getByLabel('播放视频').first().click();
  // The clip is short, and would otherwise stop by itself.
  await app.page.locator('video').evaluate(video => video.setAttribute('loop', ''));
  await expect.poll(() => playing(app)).toEqual([true]);
  await app.push('SmsLogin');
  await expect.poll(() => playing(app)).toEqual([false]);
});

test('a long video that has failed is loaded again, plays above its web page and can be replayed', async ({
  app,
}) => {
  await app.start();
  await app.page.route('**/*.{mp4,webm}*', route => route.abort(), { times: 1 });
  await app.push('WebViewPage', { url: `${KNOWLEDGE}/live` });
  await app.web.getByText('一杯酒的颜色').click();
  await app.topIs('VideoDetailPage');
  await expect(app.web.getByText('片中的酒')).toBeVisible();
  await app.top.getByText('视频加载失败，点击重试').click();
  await app.top.getByText('重播').click();
  await expect(app.top.getByText('重播')).toBeHidden();
  await expect.poll(() => playing(app)).toEqual([true]);
  await app.top.getByRole('button', { name: '后退' }).click();
  await app.topIs('WebViewPage');
});
