// Shared by the benchmark and the size check: the bare page, and how a first load is measured.
import { readFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { build, loadConfigFromFile } from 'vite';
import { root } from './prepare.mjs';

export const SCRIPT_BUDGET = 1.2;
export const PHONE = { viewport: { width: 390, height: 844 }, hasTouch: true };
export const HOME_CONTENT = '[data-testid="home-content"]';

/** Builds the bare page of scripts/bench and serves it. */
export const serveBarePage = async () => {
  const out = join(root, '.cache/bench');
  const { config } = await loadConfigFromFile({ command: 'build', mode: 'production' }, 'vite.config.mts');
  await build({
    ...config,
    configFile: false,
    root: join(root, 'scripts/bench'),
    base: './',
    logLevel: 'warn',
    // The bare page takes the libraries as they come, without the app's trimming.
    plugins: [],
    build: {
      ...config.build,
      outDir: out,
      emptyOutDir: true,
      rolldownOptions: { ...config.build.rolldownOptions, input: join(root, 'scripts/bench/bare.html') },
    },
  });

  const types = { '.html': 'text/html', '.js': 'text/javascript' };
  const server = createServer((request, response) => {
    const [path] = request.url.split('?');
    try {
      const body = gzipSync(readFileSync(join(out, path)));
      const type = types[extname(path)] ?? 'application/octet-stream';
      response.writeHead(200, { 'Content-Type': type, 'Content-Encoding': 'gzip' }).end(body);
    } catch {
      response.writeHead(404).end();
    }
  });
  await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));
  return { url: `http://127.0.0.1:${server.address().port}/bare.html`, stop: () => server.close() };
};

export const newPage = async (context, slowdown = 1) => {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  if (slowdown > 1) await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return { page, session };
};

/** The launches after the first are the ones that count; the first shows the consent dialog. */
export const giveConsent = async (context, origin) => {
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByText('同意', { exact: true }).last().tap();
  await page.waitForFunction(() => localStorage['persist:root']?.includes('MARVESSAN_APP'));
  await page.waitForTimeout(1000);
  await page.close();
};

/** The time until `selector` has text, in ms, and the gzipped JavaScript loaded by then, in KiB. */
export const firstContent = async (context, url, selector, slowdown) => {
  const { page, session } = await newPage(context, slowdown);
  await session.send('Network.enable');
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.addInitScript(selector => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector(selector)?.textContent) return;
      observer.disconnect();
      globalThis.renderedAt = performance.now();
      requestAnimationFrame(() => (globalThis.shownAt = performance.now()));
    });
    observer.observe(document, { subtree: true, childList: true });
  }, selector);
  await page.goto(url, { waitUntil: 'commit' });
  const time = await (await page.waitForFunction(() => globalThis.shownAt)).jsonValue();
  const script = await page.evaluate(() =>
    performance
      .getEntriesByType('resource')
      .filter(({ name, responseEnd }) => /\.js$/.test(name) && responseEnd <= globalThis.renderedAt)
      .reduce((sum, { encodedBodySize }) => sum + encodedBodySize / 1024, 0),
  );
  await page.close();
  return { time, script };
};
