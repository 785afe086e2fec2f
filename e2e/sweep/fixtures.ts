import type { BrowserContext } from '@playwright/test';
import { test as base } from '../harness';
import { drawLess } from './drawLess';

/** The scenes of one worker share a browser context, for its warm caches and renderer process. */
export const test = base.extend<object, { workerContext: BrowserContext }>({
  workerContext: [
    async ({ browser, server }, use, { project }) => {
      const { viewport, hasTouch, locale, timezoneId } = project.use;
      const context = await browser.newContext({ viewport, hasTouch, locale, timezoneId });
      await context.addInitScript(drawLess);
      // While this page is open, `--process-per-site` gives every later page its process.
      await (await context.newPage()).goto(`${server}/_page/pageScript.js`);
      await use(context);
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: async ({ workerContext, server }, use) => {
    const page = await workerContext.newPage();
    const session = await workerContext.newCDPSession(page);
    await session.send('Storage.clearDataForOrigin', { origin: server, storageTypes: 'indexeddb' });
    await use(page);
    await page.close();
  },
});
