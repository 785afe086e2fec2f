// Measures the app's speed against its limits. `npm run bench heap` runs only the marks with "heap" in their name.
import { browser } from './lib/browser.mjs';
import { buildBrowserApp, install } from './lib/prepare.mjs';
import { startStandin } from './lib/standin.mjs';

/**
 * Modules of scripts/bench. The default export of each takes `{ instance, origin }`, the browser and the stand-in's
 * address, and returns rows of `{ name, value, limit?, detail? }`.
 */
const MARKS = ['firstContent', 'tapToContent', 'lateFrames', 'heap'];

const filter = process.argv[2]?.toLowerCase() ?? '';
const marks = MARKS.filter(name => name.toLowerCase().includes(filter));
if (marks.length === 0) {
  console.error(`No such mark. There are: ${MARKS.join(', ')}`);
  process.exit(1);
}

install();
buildBrowserApp();
const { chromium } = await import('@playwright/test');
const instance = await chromium.launch({ executablePath: browser() });
const { origin, stop } = await startStandin();

const print = (name, value, limit, verdict, detail = '') =>
  console.log(`${name.padEnd(60)}${value.padStart(7)}${limit.padStart(7)}  ${verdict.padEnd(8)}${detail}`);

try {
  let missed = 0;
  print('', 'value', 'limit', '');
  for (const mark of marks) {
    await fetch(`${origin}/_control/reset`, { method: 'POST' });
    const { default: measure } = await import(`./bench/${mark}.mjs`);
    for (const { name, value, limit, detail } of await measure({ instance, origin })) {
      const hasLimit = limit !== undefined;
      const isMet = !hasLimit || value <= limit;
      if (!isMet) missed++;
      const verdict = isMet ? 'met' : 'MISSED';
      print(name, value.toFixed(2), hasLimit ? String(limit) : '', hasLimit ? verdict : '', detail);
    }
  }
  console.log(missed ? `${missed} missed.` : 'All limits are met.');
} finally {
  await instance.close();
  stop();
}
