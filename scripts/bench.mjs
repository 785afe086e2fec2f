// Compares the app with a bare page on the same libraries, alternating, in one run.
import { spawn } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { browser, buildBrowserApp, install, root } from './lib/prepare.mjs';

install();
buildBrowserApp();
const executablePath = browser();
const { build, loadConfigFromFile } = await import('vite');
const { chromium } = await import('@playwright/test');

const RUNS = 9;
const out = join(root, '.cache/bench');
const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, 'vite.config.mts');
const buildPage = (name, plugins) =>
  build({
    ...config,
    configFile: false,
    root: join(root, 'scripts/bench'),
    base: './',
    logLevel: 'warn',
    plugins,
    build: {
      ...config.build,
      outDir: join(out, name),
      emptyOutDir: true,
      rolldownOptions: { ...config.build.rolldownOptions, input: join(root, `scripts/bench/${name}.html`) },
    },
  });
// The bare page takes the libraries as they come; what the app leaves out of them is its own merit.
await buildPage('bare', []);
await buildPage('list', config.plugins);

const types = { '.html': 'text/html', '.js': 'text/javascript' };
const files = createServer((request, response) => {
  const [path] = request.url.split('?');
  response.setHeader('Content-Type', types[extname(path)] ?? 'application/octet-stream');
  response.setHeader('Content-Encoding', 'gzip');
  response.end(gzipSync(readFileSync(join(out, path))));
}).listen(0);
const bareOrigin = `http://127.0.0.1:${files.address().port}`;

const server = spawn(process.execPath, ['--import', 'tsx', 'standin/main.ts'], {
  env: { ...process.env, PORT: '0' },
  stdio: ['ignore', 'pipe', 'inherit'],
});
const appOrigin = await new Promise(resolve => {
  server.stdout.on(
    'data',
    text => /http:\S+/.test(text) && resolve(String(text).match(/http:\/\/[^\s/]+/)[0]),
  );
});

const machine = await chromium.launch({ executablePath });
const median = values => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const newPage = async (context, slowdown) => {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  if (slowdown > 1) await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, session };
};

/** When the page's own content first stands in it, in ms, and how much script had arrived by then, in KiB. */
const firstContent = async (context, address, marker, slowdown) => {
  const { page, session } = await newPage(context, slowdown);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.addInitScript(selector => {
    const look = () => {
      const found = document.querySelector(selector);
      if (found?.textContent) globalThis.firstContent = performance.now();
      else requestAnimationFrame(look);
    };
    look();
  }, marker);
  await page.goto(address, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => globalThis.firstContent)).jsonValue();
  const script = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, responseEnd }) => /\.js$/.test(name) && responseEnd <= globalThis.firstContent)
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1024, 0),
  );
  await page.close();
  return { time, script };
};

/** A thumb's quick flick upwards, after which the list runs on by itself and comes to rest. */
const flick = async (page, session) => {
  const [steps, length, duration] = [8, 350, 130];
  const start = Date.now() / 1000;
  const touch = (type, step) => {
    const part = step / steps;
    // The thumb gathers speed; the list runs on with what it had at the end.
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
  const context = await machine.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const { page, session } = await newPage(context, slowdown);
  await page.goto(`${bareOrigin}/list/list.html`);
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
  const context = await machine.newContext({ viewport: { width: 390, height: 844 }, hasTouch: true });
  // People wait for the second launch and all later ones; the first one asks for their consent.
  const firstLaunch = await context.newPage();
  await firstLaunch.goto(appOrigin);
  await firstLaunch.getByText('同意', { exact: true }).last().tap();
  await firstLaunch.waitForTimeout(1000);
  await firstLaunch.close();
  for (let index = 0; index <= RUNS; index++) {
    const app = await firstContent(context, appOrigin, '[data-testid="home-content"]', slowdown);
    const bare = await firstContent(context, `${bareOrigin}/bare/bare.html`, '#root', slowdown);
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
    missed ||= app / bare > 1.3;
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
console.log(missed ? 'A mark is missed.' : 'All marks are met.');
await machine.close();
files.close();
server.kill();
