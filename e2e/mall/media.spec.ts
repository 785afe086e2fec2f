import type { Page } from '@playwright/test';
import { type App, expect, test } from '../harness';

const button = (app: App, name: string) => app.top.getByRole('button', { name, exact: true });
const lies = (page: Page) => page.locator('html[data-orientation=landscape]');

/** Presses a button of the web page that opens the app's pages here. */
const command = (app: App, name: string) => app.web.getByText(name, { exact: true }).click();

/** What the app has told it, the newest first. The count of the cart comes whenever it likes. */
const told = async (app: App) => {
  const log = await app.web.locator('[data-log]').textContent();
  const messages = log!.split('\n').flatMap(line => (line ? [JSON.parse(line)] : []));
  return messages.filter(({ type }) => type !== 'getCartNum');
};

test.beforeEach(async ({ app }) => {
  await app.open();
  await app.push('WebViewPage', { url: 'https://www.marvessan.example/bridge' });
});

test('a video fills the turned screen, and its web page learns how far it got', async ({ app, page }) => {
  await page.clock.install();
  await command(app, 'openVideoPage');
  await expect(button(app, '暂停')).toBeVisible();
  await expect(lies(page)).toBeVisible();
  await page.clock.fastForward(5000);
  await expect(button(app, '暂停')).toBeHidden();
  await expect(app.top.getByText('采收季的清晨')).toBeHidden();
  await page.mouse.click(195, 200);
  await button(app, '暂停').click();

  const slider = app.top.getByRole('slider');
  const { width, height } = (await slider.boundingBox())!;
  await slider.click({ position: { x: width * 0.6, y: height / 2 } });
  await expect(app.top.getByText('00:03')).toBeVisible();
  await button(app, '后退').click();
  await expect(lies(page)).toHaveCount(0);
  const paused = { type: 'VideoPlayState', data: { slideValue: 3, currentTime: 3, palyEnd: false } };
  await expect.poll(() => told(app)).toEqual([paused]);

  // Played to its end and left by the phone's own button.
  await command(app, 'openVideoPage');
  await expect(button(app, '暂停')).toBeVisible();
  await slider.click({ position: { x: width - 1, y: height / 2 } });
  await expect(button(app, '播放')).toBeVisible();
  // It stays there while the user looks at another app.
  for (const state of ['background', 'active'] as const) {
    await page.evaluate(state => window.phone.send('appState', state), state);
    await page.waitForTimeout(500);
  }
  await page.goBack();
  const ended = { data: { palyEnd: true, currentTime: expect.closeTo(5, 0) } };
  await expect.poll(() => told(app)).toMatchObject([ended, paused]);
});

test('a page above a video stands upright, and the video waits', async ({ app, page }) => {
  await command(app, 'openVideoPage');
  await expect(button(app, '暂停')).toBeVisible();
  await app.push('Search');
  await app.topIs('Search');
  await expect(lies(page)).toHaveCount(0);
  await page.goBack();
  await app.topIs('VideoPage');
  await expect(lies(page)).toBeVisible();
  await expect(button(app, '播放')).toBeVisible();
});

test('a signature reaches the web page once, and an empty sheet never does', async ({ app, page }) => {
  const press = async (name: string) => {
    // Presses in quick succession count as one.
    await page.waitForTimeout(500);
    await app.top.getByText(name, { exact: true }).click();
  };
  const draw = async () => {
    const { x, y } = (await app.top.locator('iframe').boundingBox())!;
    await page.mouse.move(x + 80, y + 80);
    await page.mouse.down();
    await page.mouse.move(x + 240, y + 160, { steps: 10 });
    await page.mouse.up();
  };
  const warning = page.getByText('请先手动签名');

  await command(app, 'openSignaturePadPage');
  await app.topIs('SignaturePadPage');
  await expect(lies(page)).toBeVisible();
  await press('完成');
  await expect(warning).toBeVisible();
  await expect(warning).toBeHidden();
  await draw();
  await press('重写');
  await press('完成');
  await expect(warning).toBeVisible();
  await draw();
  await press('完成');
  await expect(lies(page)).toHaveCount(0);
  const type = 'SignaturePadCallBack';
  const png = expect.stringMatching(/^data:image\/png;base64,[\w+/=]{2000,}$/);
  await expect.poll(() => told(app)).toEqual([{ type, value: png, isPortrait: false }]);

  await command(app, 'openSignaturePadPage');
  await press('返回');
  await expect.poll(() => told(app)).toMatchObject([{ type, value: '' }, { value: png }]);
});

test('pictures are turned by a swipe and counted', async ({ app, page }) => {
  await command(app, 'openImageShowPage');
  // Waits until the page has slid in.
  await app.top.getByText('2/2').hover();
  await page.mouse.move(60, 400);
  await page.mouse.down();
  await page.mouse.move(330, 400, { steps: 5 });
  await page.mouse.up();
  await expect(app.top.getByText('1/2')).toBeVisible();
  await app.top.getByText('返回', { exact: true }).click();
  await app.topIs('WebViewPage');
});
