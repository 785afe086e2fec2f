import { expect, test } from './harness';

test('a broken stored entry and a stopped server still give the first screen', async ({ app, page }) => {
  await page.addInitScript(() => localStorage.setItem('persist:root', '{broken'));
  await app.rule({ path: '/_host/', times: 1000, drop: true });
  await app.open();
  await expect(app.top).toBeVisible();
});
