import { readFileSync } from 'node:fs';
import { expect, test } from '../harness';

test('a broken stored entry and a stopped server still give the first screen', async ({ app, page }) => {
  await page.addInitScript(() => localStorage.setItem('persist:root', '{broken'));
  await app.rule({ path: '/_host/', times: 1000, drop: true });
  await app.open();
  await expect(page.locator('#splash')).toBeHidden();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

test('a browser that lets pages store nothing gives the first screen as well', async ({ app, page }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('Access is denied', 'SecurityError');
    };
    for (const name of ['localStorage', 'sessionStorage'])
      Object.defineProperty(window, name, { get: refuse });
  });
  await app.open();
  await expect(page.locator('#splash')).toBeHidden();
  await expect(page.getByRole('tab')).toHaveCount(5);
});

const routes = [...readFileSync('src/app/routes.ts', 'utf8').matchAll(/^ {2}(\w+): /gm)].map(
  ([, name]) => name!,
);
/** The tabs are there from the start, the advert comes only with a launch. */
const opened = routes.filter(name => name !== 'AppMainTabContainer' && name !== 'Splash');
/** What guests see above them: the login. */
const membersOnly = ['OneKeyLogin', 'ScanningLogin'];

// Side by side, a quarter each.
for (const quarter of [0, 1, 2, 3])
  test(`every route opens with its parameters and goes back, ${quarter + 1} of 4`, async ({ app, page }) => {
    const params = { from: 'push', transitionSpec: { duration: 0 } };
    await app.open();
    for (const name of opened.filter((_, index) => index % 4 === quarter)) {
      await app.push(name, params);
      await app.topIs(membersOnly.includes(name) ? 'SmsLogin' : name);
      if (await app.top.getByTestId('route-name').count()) {
        await expect(app.top.getByTestId('route-name')).toHaveText(name);
        await expect(app.top.getByTestId('route-params')).toContainText('"from": "push"');
      }
      const pages = page.locator('[data-testid^="page:"]');
      for (let below = (await pages.count()) - 1; below > 0; below--) {
        await page.evaluate(() => window.phone.send('back'));
        await expect(pages).toHaveCount(below);
      }
    }
  });

test('the second of two quick taps presses nothing on the page that arrives', async ({ app, page }) => {
  await app.open();
  await page.getByRole('button', { name: '同意', exact: true }).click();
  const messages = (await page.getByRole('button', { name: '消息' }).boundingBox())!;
  const tap = () => page.mouse.click(messages.x + messages.width / 2, messages.y + messages.height / 2);
  await tap();
  await page.waitForTimeout(80);
  // Another way to log in slides under the finger.
  await tap();
  await page.waitForTimeout(500);
  await app.topIs('SmsLogin');
});
