import type { Locator } from '@playwright/test';
import { decipher } from '../../standin/cabinet/api';
import { type App, expect, test } from '../harness';
import { drag, expectText, OWNER, openCabinet, openCabinetList, takeOver } from './owner';

const LIST = 'GetAllCabinetsAndNoticesByShopUserName';

const scan = (app: App, data: string) =>
  app.page.evaluate(code => window.phone.send('scan', { data: code, type: 'QR_CODE' }), data);

/** Sends the code to the scanner until the dialog shows. */
const scanUntil = (app: App, code: string, text: string) =>
  expect(async () => {
    await scan(app, code);
    await expect(app.page.getByText(text)).toBeVisible({ timeout: 700 });
  }).toPass();

test('folding the phone refits the home menu, the cabinets and their filter', async ({ app, page }) => {
  const fold = (width: number) => page.setViewportSize({ width, height: 844 });
  const expectWhole = (found: Locator) => expect(found).toBeInViewport({ ratio: 1 });
  await fold(430);
  await app.start({ member: OWNER });
  await fold(320);
  await expectWhole(app.top.getByText('会员商城', { exact: true }));
  await fold(430);
  await app.push('WineCabinetContain');
  await app.topIs('BindCabinet');
  await fold(320);
  await expectWhole(app.top.getByTestId('cabinet:7'));
  await fold(430);
  await app.pressText('客厅酒柜');
  await app.pressText('筛选');
  await fold(320);
  await expectWhole(page.getByRole('checkbox', { name: '红葡萄酒' }));
});

test('the list shows three kinds, opens no offline cabinet, and polls only while it shows', async ({
  app,
}) => {
  await openCabinetList(app);
  const cards = (title: string) =>
    app.top.getByTestId(`section:${title}`).locator('[data-testid^="cabinet:"]');
  await expect(cards('我的酒柜')).toHaveCount(3);
  await expect(cards('智慧酒柜')).toHaveText(/餐厅酒柜/);
  await expect(cards('普通酒柜')).toHaveText(/储藏室酒架/);
  await expect(app.top.getByTestId('cabinet:9')).toContainText('设备已离线');
  await app.pressText('设备已离线');

  await app.pressText('客厅酒柜');
  await expect(app.top.getByTestId('cell:2A')).toContainText('拉菲古堡');
  await expect(app.page.getByTestId('page:IndexTabContain')).toHaveCount(1);
  const layers = await app.requests('GetPositionWineByCabinet');
  const polls = await app.requests(LIST);
  expect(layers).toHaveLength(1);
  const { headers } = layers[0]!;
  expect(headers).toMatchObject({ uid: OWNER, cabinetid: '7' });
  expect(decipher(headers.curruserheaderkey)).toEqual([OWNER, '7']);
  expect(polls.at(-1)!.headers.curruserheaderkey).toBeUndefined();
  expect(polls.at(-1)!.headers.authheaderkey).not.toBe(headers.authheaderkey);
  await app.page.waitForTimeout(2000);
  expect(await app.requests(LIST)).toHaveLength(polls.length);

  await app.back();
  await app.topIs('BindCabinet');
  await expect.poll(async () => (await app.requests(LIST)).length).toBeGreaterThan(polls.length + 1);
  await app.pressText('储藏室酒架');
  await expect(app.page.getByTestId('page:VirWineCabinetContain')).toBeVisible();
});

test('a pull that starts on a cabinet reloads the list and opens nothing', async ({ app }) => {
  await openCabinetList(app);
  const { x, y } = (await app.top.getByTestId('cabinet:7').boundingBox())!;
  await app.nextPress();
  await drag(app, { x: x + 60, y: y + 60 }, 0, 200);
  await expect.poll(() => app.requests('GetAdvertListByUserName')).toHaveLength(2);
  await app.settle();
  await app.topIs('BindCabinet');
  await app.pressText('客厅酒柜');
  await app.topIs('IndexTabContain');
});

const openScanner = async (app: App, member: string | true) => {
  await openCabinetList(app, { member, phone: { permissions: { camera: 'granted' } } });
  await app.pressText('绑定酒柜');
  await app.pressText('确定');
  await app.topIs('CabinetCodeScanPage');
};

test('a cabinet bound elsewhere is taken over after consent', async ({ app }) => {
  await openScanner(app, true);
  await scanUntil(app, ' A0B1C2D3E422 ', '本酒柜已被其他手机绑定');
  await app.pressText('放弃绑定');
  await scanUntil(app, 'A0B1C2D3E422', '本酒柜已被其他手机绑定');
  // The list of cabinets tells that it has succeeded.
  await app.rule({ path: 'UserBindingCabinet', drop: true, afterHandling: true });
  await app.pressText('继续绑定');
  await expectText(app, '绑定成功');
  await app.pressText('确定');
  await app.topIs('BindCabinet');
  await expect(app.top).toContainText('会所酒柜');
  expect((await app.requests('UserBindingCabinet')).map(({ body }) => Number(body.number))).toEqual([
    1, 1, 2,
  ]);
});

test('the code of an own cabinet opens its tabs', async ({ app }) => {
  await openScanner(app, OWNER);
  await scanUntil(app, 'A0B1C2D3E408', '已绑定当前酒柜');
  await app.pressText('确定');
  await expect(app.top.getByRole('tab', { name: '设置' })).toBeVisible();
});

test('losing the cabinet closes the sheet, returns to the list and is reported there once', async ({
  app,
}) => {
  await openCabinet(app);
  await app.pressText('视图');
  await app.top.getByText('选', { exact: true }).first().click();
  await app.page.getByRole('checkbox', { name: '2层A' }).click();
  await takeOver(app, 'A0B1C2D3E407');
  await app.pressText('确定');
  await app.topIs('BindCabinet');
  await expect(app.page.getByText('选择酒款')).toHaveCount(0);

  const notice = app.page.getByText('您先前绑定的酒柜已被其他用户绑定');
  await expect(notice).toBeVisible();
  await app.back();
  await expect(notice).toBeHidden();
  await expect(notice).toBeVisible();
  // Polling must resume although the load after the acknowledgement fails.
  await app.rule({ path: LIST, status: 500 });
  const loads = (await app.requests(LIST)).length;
  await app.pressText('确定');
  await expect.poll(async () => (await app.requests(LIST)).length).toBeGreaterThan(loads + 1);
  expect(await app.requests('UpdateCabinetBangDingUserNoticeState')).toHaveLength(1);
  await expect(notice).toBeHidden();
  await expect(app.top.getByTestId('cabinet:7')).toHaveCount(0);
});

test('a lost cabinet is reported again after another dialog has taken the place of the notice', async ({
  app,
  page,
}) => {
  await openCabinetList(app);
  await takeOver(app, 'A0B1C2D3E407');
  const notice = page.getByText('您先前绑定的酒柜已被其他用户绑定');
  await expect(notice).toBeVisible();
  await page.evaluate(() =>
    window.phone.send('push', { page: 'SmsLogin', showMessage: true, title: '新酒', text: '到货' }),
  );
  await expect(notice).toBeHidden();
  await app.pressText('取消');
  await expect(notice).toBeVisible();
  await app.pressText('确定');
  await expect(app.top.getByTestId('cabinet:7')).toHaveCount(0);
  await expect(notice).toBeHidden();
});

test('a failed first load says so, and a forced update of the cabinet module is offered', async ({ app }) => {
  await app.start({ member: true });
  await app.rule({ path: LIST, drop: true, times: 1000 });
  await app.rule({ path: 'update_winecabinet_module', body: { lastForceUpdateVersion: 9999 } });
  await app.push('WineCabinetContain');
  await expectText(app, '酒柜模块功能进行了更新');
  await expect(app.page.getByText('暂不更新')).toHaveCount(0);
  await app.pressText('立即更新');
  await expectText(app, '网络请求失败，请稍候再试');
  await app.clearRules();
  await expect(app.top.getByRole('button', { name: '绑定酒柜' })).toBeVisible();
});

test('an unbinding after a move removes the tapped cabinet and keeps the new order', async ({ app }) => {
  await openCabinetList(app);
  await app.pressText('管理我的酒柜');
  await app.topIs('CabinetSortPage');
  const handle = app.top.getByLabel('拖动客厅酒柜');
  await handle.hover();
  const { x, y } = (await handle.boundingBox())!;
  await drag(app, { x: x + 30, y: y + 25 }, 0, 100);
  const savedOrder = async () =>
    (await app.lastRequest('UpdateCabientSort'))?.body.CabinetList.map(({ id }: { id: number }) => id);
  await expect.poll(savedOrder).toEqual([8, 9, 7, 12, 101]);
  await app.pressText('解绑书房酒柜');
  await app.pressText('不再绑定');
  await expect.poll(savedOrder).toEqual([9, 7, 12, 101]);
  await app.back();
  await expect(app.top.getByTestId('section:我的酒柜')).toContainText(/别墅酒柜.*客厅酒柜/s);
});
