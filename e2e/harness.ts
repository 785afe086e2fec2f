import { test as base, expect } from '@playwright/test';
import { App } from './support/App';

export type { StartOptions } from './support/App';
export { type App, expect };

export const test = base.extend<{ app: App }, { server: string }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's dependencies from this pattern.
    async ({}, use) => {
      const { startStandin } = await import('../scripts/lib/standin.mjs');
      const { origin, stop } = await startStandin();
      await use(origin);
      stop();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, server }, use) => {
    const app = new App(page, server);
    await app.reset();
    await use(app);
    expect(await app.problems(), 'page errors, logged errors and unused fault rules').toEqual([]);
  },
});
