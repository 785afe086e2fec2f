import { createHash } from 'node:crypto';
import sharp from 'sharp';
import { labelUploadSalt } from '@/config/settings';
import type { PhoneSettings } from '@/platform/phone/phone.types';
import { type App, expect, test } from '../harness';
import { WINE_ID } from '../scenes/samples';

const SEARCH = '/Common_Api/search';
const noCoupons = { path: 'GetCouponAdver', times: 99, body: { ResultState: true, ResultData: [] } };
const camera = (lens: PhoneSettings['lens']) => ({ lens, permissions: { camera: 'granted' } }) as const;
const button = (app: App, name: string) => app.top.getByRole('button', { name, exact: true });
const checkedYear = (app: App) => app.top.getByRole('radio', { checked: true }).first();

const shoot = async (app: App) => {
  await app.topIs('DiscernWineHome');
  await button(app, '拍摄帮助').waitFor();
  await app.nextPress();
  await button(app, '拍照').click();
};

const expectSigned = ({ timestamp, signature }: Record<string, string>) =>
  expect(signature).toBe(
    createHash('md5').update(`${timestamp}${labelUploadSalt}`).digest('hex').toUpperCase(),
  );

test('a guest photographs three labels, and is then asked to register', async ({ app, page }) => {
  await app.start({ phone: camera('known') });
  await app.push('DiscernWineHome');
  for (const [lens, name, year] of [
    ['known', '圣洛朗修院酒庄', '2016'],
    ['known2', '拉菲古堡', '2009'],
    ['known3', '贺兰云岭', '2018'],
  ] as const) {
    await page.evaluate(sample => window.phone.set('lens', sample), lens);
    await shoot(app);
    await app.topIs('WineRecognitionResultIndex');
    await expect(app.top).toContainText(name);
    await expect(checkedYear(app)).toHaveText(year);
    await app.top.getByText('我再想想').click();
    await app.back();
  }
  await shoot(app);
  await expect(app.top.getByText('喜欢这个功能？')).toBeVisible();

  const uploads = await app.requests(SEARCH);
  expect(uploads).toHaveLength(3);
  const { body } = uploads[0]!;
  expect(Object.keys(body)).toEqual([
    'UserName',
    'IMEI',
    'RegisterChannel',
    'timestamp',
    'signature',
    'resultnew',
    'redwine',
  ]);
  expect(body).toMatchObject({
    UserName: '',
    RegisterChannel: 'AndroidRN',
    redwine: { filename: 'redwine.jpg' },
  });
  expectSigned(body);
  expect((await app.requests('/wine/GetWineInfo'))[0]!.body).toEqual({
    vintageid: `${WINE_ID}-2016`,
    wineid: WINE_ID,
  });
});

test('a large unknown photo is compressed, goes to manual recognition after a login, and shows in the records', async ({
  app,
  page,
}) => {
  // The large photo is compressed three times.
  test.slow();
  await app.start({ phone: camera('known') });
  await app.rule(noCoupons);
  await app.push('DiscernWineHome');
  const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const;
  const buffer = await sharp({
    create: { width: 2000, height: 2000, channels: 3, background: '#000', noise },
  })
    .jpeg()
    .toBuffer();
  const chooser = page.waitForEvent('filechooser');
  await app.top.getByText('选择图片').click();
  await (await chooser).setFiles({ name: 'noise.jpg', mimeType: 'image/jpeg', buffer });
  await shoot(app);
  await app.topIs('DiscernWineFail');
  await expect(app.top.getByText('暂无法匹配您的酒款')).toBeVisible();

  await app.top.getByText('提交人工识别').click();
  await button(app, '立即注册').click();
  await app.top.getByText('账号密码登录').click();
  await app.logIn();
  await app.topIs('DiscernWineFail');
  await app.rule({ path: 'WineLableUploadNew', status: 500 });
  await app.nextPress();
  await app.top.getByText('提交人工识别').click();
  await expect(page.getByText('上传失败,请检查下')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();
  await app.nextPress();
  await app.top.getByText('提交人工识别').click();
  await app.topIs('WineLabelSearchRecordList');
  await expect(app.top.getByText('等待人工识别')).toBeInViewport();

  const forms = (await app.requests('WineLableUploadNew')).map(({ body }) => body);
  const form = forms.at(-1);
  expect(form).toMatchObject({
    AndroidOrIos: 'Android',
    UserName: '13800138000',
    ShopUserName: '13800138000',
  });
  expect(form.WineGuidId).not.toBe(forms[0].WineGuidId);
  expect(form.redwine.size).toBeLessThanOrEqual(256_000);
  expectSigned(form);
  await app.back();
  await app.topIs('DiscernWineHome');
});

test('a cancelled upload and a lost connection lead back to the camera, and the next photo works', async ({
  app,
  page,
}) => {
  await app.start({ phone: camera('unknown') });
  await app.rule({ path: SEARCH, delayMs: 20_000 });
  await app.push('DiscernWineHome');
  await shoot(app);
  await expect.poll(() => app.requests(SEARCH)).toHaveLength(1);
  await page.getByText('取消', { exact: true }).click();
  await expect(page.getByText('已取消上传')).toBeVisible();

  // The browser itself repeats a request whose connection was cut.
  await app.rule({ path: SEARCH, drop: true, times: 9 });
  await shoot(app);
  await expect(page.getByText('识别失败,请检查下:设置-澄醴阁-网络权限是否允许')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();

  await app.clearRules();
  await shoot(app);
  await app.topIs('DiscernWineFail');
});

test('a refused camera says so and starts once it is allowed; the album works without it', async ({
  app,
  page,
}) => {
  await app.start({ os: 'ios', phone: { permissions: { camera: 'denied', album: 'granted' } } });
  await app.push('DiscernWineHome');
  await button(app, '拍照').click();
  await expect(page.getByText('请先允许澄醴阁访问相机权限!')).toBeVisible();

  await app.top.getByText('相册', { exact: true }).click();
  await page.getByRole('dialog', { name: '相册' }).getByText('取消').click();
  await expect(page.getByText('取消图片选择')).toBeVisible();
  await app.nextPress();
  await page.evaluate(() => window.phone.answer('photoLibrary', 'known2'));
  await app.top.getByText('相册', { exact: true }).click();
  await expect(app.top).toContainText('Château Lafite', { timeout: 15_000 });
  await app.top.getByText('我再想想').click();
  await button(app, '后退').click();

  await app.nextPress();
  await app.top.getByText('请点击这前去允许').click();
  await page.getByRole('dialog').getByLabel('相机').selectOption('允许');
  await expect(button(app, '拍摄帮助')).toBeVisible();
});

test('a record opens on its own vintage and is marked read; selected records are deleted', async ({
  app,
  page,
}) => {
  await app.start({ member: true, phone: camera('known') });
  await app.push('DiscernWineHome');
  await page.getByText('去使用').first().click();
  await app.topIs('WebViewPage');
  await expect.poll(() => app.requests('/account/mycoupon')).not.toHaveLength(0);
  await app.back();
  await app.nextPress();
  await app.top.getByText('记录').click();
  await expect(app.top.getByLabel('未读')).toHaveCount(2);
  await app.nextPress();
  await app.top.getByText('拉菲古堡').click();
  await expect(checkedYear(app)).toHaveText('2009');
  await expect(app.top.getByText('概览')).toHaveCount(0);
  await app.settle();
  await app.back();
  await expect(app.top.getByLabel('未读')).toHaveCount(1);

  await app.top.getByText('编辑').click();
  await app.nextPress();
  await app.top.getByText('删除(0)').click();
  await expect(page.getByText('请先勾选要删除的记录')).toBeVisible();
  await app.top.getByText('拉菲古堡').click();
  await app.top.getByText('玛歌酒庄').click();
  await app.nextPress();
  await app.rule({ path: 'DeleteSelectWineLabel', status: 500 });
  for (const outcome of ['删除失败，请重试', '删除成功']) {
    await app.press(app.top.getByText('删除(2)'));
    await page.getByRole('dialog', { name: '温馨提示' }).getByText('确定', { exact: true }).click();
    await expect(page.getByText(outcome)).toBeVisible();
  }
  await expect(app.top.getByText('蒙德维尔酒庄')).toBeVisible();
  await expect(app.top).not.toContainText(/拉菲古堡|玛歌酒庄/);
  expect(await app.requests('DeleteSelectWineLabel')).toHaveLength(2);
});

test("a wine can be reloaded, and a late overview doesn't replace the chosen vintage's price", async ({
  app,
  page,
}) => {
  await app.start({ member: true });
  await app.rule({ path: 'asmx/Wine', status: 500 });
  await app.rule({ path: '/wine/GetWineInfo', delayMs: 2000, body: { pf: [], hj: [], price: '¥1' } });
  await app.push('WineRecognitionResultIndex', { resId: WINE_ID, noYearShowNoCheckYearItem: true });
  const late = page.waitForResponse(
    async response =>
      response.url().includes('GetWineInfo') && response.request().postDataJSON().vintageid === '',
  );
  await app.top.getByText('网络不给力，点击刷新').click();
  await app.top.getByText('全部年份').click();
  await app.top.getByRole('radio', { name: '2015' }).last().click();
  await late;
  await app.settle();
  await expect(app.top.getByText('(2015年 750ml)')).toBeVisible();
  await expect(checkedYear(app)).toBeInViewport();

  await app.rule({ path: '/wine/GetWineInfo', status: 500 });
  await app.top.getByRole('radio', { name: '2018' }).last().click();
  await app.top.getByText('价格加载失败，点击重试').click();
  await expect(app.top.getByText('(2018年 750ml)')).toBeVisible();

  await app.top.getByRole('tab', { name: '资料' }).click();
  await app.top.getByText('扩展信息').click();
  await expect(app.top.getByText('克莱尔·德拉克')).toBeVisible();
  await app.top.getByRole('tab', { name: '酒款' }).click();
  await app.nextPress();
  await button(app, '去商城购买').click();
  await app.topIs('ProductInfo');
});
