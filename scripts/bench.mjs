// Compares the app with a bare page on the same libraries, alternating, in one run.

import { browser, buildBrowserApp, install } from './lib/prepare.mjs';
import { startStandin } from './lib/standin.mjs';

install();
buildBrowserApp();
const executablePath = browser();
const { firstContent, giveConsent, HOME_CONTENT, newPage, PHONE, SCRIPT_BUDGET, serveBenchPages } =
  await import('./lib/firstLoad.mjs');
const { chromium } = await import('@playwright/test');

const RUNS = 9;
const TIME_BUDGET = 1.3;
const pages = await serveBenchPages(['bare', 'list']);
const standin = await startStandin();

const instance = await chromium.launch({ executablePath });
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** A quick upward flick, and the momentum scroll after it. */
const flick = async (page, session) => {
  const [steps, length, duration] = [8, 350, 130];
  const start = Date.now() / 1000;
  const touch = (type, step) => {
    const part = step / steps;
    // Accelerates: the momentum comes from the speed at the end.
    const y = 650 - length * (0.4 * part + 0.6 * part ** 2);
    return session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 195, y }],
      timestamp: start + (duration * part) / 1000,
    });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= steps; step++) {
    await page.waitForTimeout(duration / steps);
    await touch('touchMove', step);
  }
  await touch('touchEnd', steps);
  await page.waitForTimeout(1700);
};

/** The share of late frames, in %, of those in which the list moves. */
const flungFrames = async slowdown => {
  const context = await instance.newContext(PHONE);
  const { page, session } = await newPage(context, slowdown);
  await page.goto(`${pages.origin}/list/list.html`);
  await page.getByText('¥').first().waitFor();
  await page.evaluate(() => {
    const list = [...document.querySelectorAll('*')].find(
      ({ clientHeight, scrollHeight }) => scrollHeight > 50 * clientHeight,
    );
    globalThis.frames = [];
    let last = performance.now();
    let offset = 0;
    const frame = now => {
      if (list.scrollTop !== offset) globalThis.frames.push(now - last);
      offset = list.scrollTop;
      last = now;
      requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  for (let count = 0; count < 15; count++) await flick(page, session);
  const frames = await page.evaluate(() => globalThis.frames);
  await context.close();
  // Frame times are reported with a jitter of a fraction of a millisecond.
  return (100 * frames.filter(time => time > 17.5).length) / frames.length;
};

const row = (name, ...cells) => console.log(name.padEnd(44), ...cells.map(cell => String(cell).padStart(14)));
row('', 'app', 'bare page', 'ratio');
let missed = false;
for (const slowdown of [1, 4]) {
  const results = { app: [], bare: [] };
  const context = await instance.newContext(PHONE);
  await giveConsent(context, standin.origin);
  for (let index = 0; index <= RUNS; index++) {
    const app = await firstContent(context, standin.origin, HOME_CONTENT, slowdown);
    const bare = await firstContent(context, `${pages.origin}/bare/bare.html`, '#root', slowdown);
    if (index === 0) continue;
    results.app.push(app);
    results.bare.push(bare);
  }
  const compare = (name, field, unit) => {
    const [app, bare] = [results.app, results.bare].map(list => median(list.map(result => result[field])));
    row(
      `${name}${slowdown > 1 ? `, CPU slowed ${slowdown}-fold` : ''}`,
      `${Math.round(app)} ${unit}`,
      `${Math.round(bare)} ${unit}`,
      (app / bare).toFixed(2),
    );
    missed ||= app / bare > (field === 'script' ? SCRIPT_BUDGET : TIME_BUDGET);
  };
  if (slowdown === 1) compare('JavaScript before the first content (gzip)', 'script', 'KiB');
  compare('Time to the first content', 'time', 'ms');
  await context.close();
}
for (const [slowdown, most] of [
  [1, 0],
  [4, 2],
]) {
  const late = await flungFrames(slowdown);
  row(`Late frames in a fling, CPU ${slowdown === 1 ? 'normal' : 'slowed 4-fold'}`, `${late.toFixed(1)} %`);
  missed ||= late > most;
}
console.log(missed ? 'A target is missed.' : 'All targets are met.');
await instance.close();
pages.stop();
standin.stop();
