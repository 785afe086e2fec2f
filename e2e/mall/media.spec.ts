import type { Page } from '@playwright/test';
import { type App, expect, test } from '../harness';
import { SHOP } from '../scenes/samples';

const button = (app: App, name: string) => app.top.getByRole('button', { name, exact: true });
const landscape = (page: Page) => page.locator('html[data-orientation=landscape]');

/** Sends a command from the bridge test page. */
const command = (app: App, name: string) => app.web.getByText(name, { exact: true }).click();

/** The app's messages to the web page, newest first, without the cart counts that come at any time. */
const messages = async (app: App) => {
  const log = await app.web.locator('[data-log]').textContent();
  const all = log!.split('\n').flatMap(line => (line ? [JSON.parse(line)] : []));
  return all.filter(({ type }) => type !== 'getCartNum');
};

test.beforeEach(async ({ app }) => {
  await app.start();
  await app.push('WebViewPage', { url: `${SHOP}/bridge` });
});

test('a video plays in landscape, and its web page gets the position', async ({ app, page }) => {
  await page.clock.install();
  await command(app, 'openVideoPage');
  await expect(button(app, '暂停')).toBeVisible();
  await expect(landscape(page)).toBeVisible();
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
  await expect(landscape(page)).toHaveCount(0);
  const paused = { type: 'VideoPlayState', data: { slideValue: 3, currentTime: 3, palyEnd: false } };
  await expect.poll(() => messages(app)).toEqual([paused]);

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
  await expect.poll(() => messages(app)).toMatchObject([ended, paused]);
});

test('a page above a video is in portrait, and the video pauses', async ({ app, page }) => {
  await command(app, 'openVideoPage');
  await expect(button(app, '暂停')).toBeVisible();
  await app.push('Search');
  await app.topIs('Search');
  await expect(landscape(page)).toHaveCount(0);
  await page.goBack();
  await app.topIs('VideoPage');
  await expect(landscape(page)).toBeVisible();
  await expect(button(app, '播放')).toBeVisible();
});

test('a signature reaches the web page once, and an empty sheet never does', async ({ app, page }) => {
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
  await expect(landscape(page)).toBeVisible();
  await app.pressText('完成');
  await expect(warning).toBeVisible();
  await expect(warning).toBeHidden();
  await draw();
  await app.pressText('重写');
  await app.pressText('完成');
  await expect(warning).toBeVisible();
  await draw();
  await app.pressText('完成');
  await expect(landscape(page)).toHaveCount(0);
  const type = 'SignaturePadCallBack';
  const png = expect.stringMatching(/^data:image\/png;base64,[\w+/=]{2000,}$/);
  await expect.poll(() => messages(app)).toEqual([{ type, value: png, isPortrait: false }]);

  await command(app, 'openSignaturePadPage');
  await app.pressText('返回');
  await expect.poll(() => messages(app)).toMatchObject([{ type, value: '' }, { value: png }]);
});

test('pictures are paged by a swipe, with a counter', async ({ app, page }) => {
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
