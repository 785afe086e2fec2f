import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  testMatch: process.env.SCENES_OUT ? 'scenes/screenshots.ts' : '*.spec.ts',
  outputDir: '.cache/journeys',
  // A worker waits about half of its time.
  workers: '100%',
  fullyParallel: true,
  retries: process.env.CI ? 1 : 0,
  timeout: 45_000,
  expect: { timeout: 8_000 },
  reporter: [['list'], ['json', { outputFile: '.cache/reports/journeys.json' }]],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    launchOptions: {
      executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium-headless-shell',
      args: [
        // A page lives for seconds here: optimising its code costs more than it saves.
        '--js-flags=--no-maglev --no-turbofan --no-flush-bytecode --single-threaded-gc',
        '--disable-gpu',
        '--disable-software-rasterizer',
        '--process-per-site',
        // Only the stand-in can be reached.
        '--host-resolver-rules=MAP * ~NOTFOUND , EXCLUDE 127.0.0.1',
      ],
    },
    screenshot: 'only-on-failure',
  },
});
