// Runs every check. The last line of output is the summary.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { stripVTControlCharacters } from 'node:util';
import { browser } from './lib/browser.mjs';
import { bin, buildBrowserApp, install } from './lib/prepare.mjs';

install();
const chromium = browser();
buildBrowserApp();
rmSync('.cache/reports', { recursive: true, force: true });
mkdirSync('.cache/reports', { recursive: true });

const report = name => JSON.parse(readFileSync(`.cache/reports/${name}.json`, 'utf8'));
const totals = { passed: 0, failed: 0 };

/** `count` reads how many tests the check ran, and may add a `note`; without it the check counts as one test. */
const check = async (name, command, args, count) => {
  const started = Date.now();
  const child = spawn(command, args, {
    env: { ...process.env, CHROMIUM: chromium, CI: '1', FORCE_COLOR: '0' },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
  const code = await new Promise(resolve => child.on('close', resolve));
  let { passed, failed, note } = { passed: Number(code === 0), failed: Number(code !== 0), note: '' };
  try {
    if (count) ({ passed = passed, failed = failed, note } = count(output));
  } catch {
    // It ended before it could report: the exit code counts.
  }
  if (code !== 0) {
    failed ||= 1;
    console.log(output);
  }
  totals.passed += passed;
  totals.failed += failed;
  console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
  if (note) console.log(note.replace(/^/gm, '       '));
};

const flakyIn = ({ specs = [], suites = [] }) => [
  ...specs.filter(({ tests }) => tests.some(({ status }) => status === 'flaky')),
  ...suites.flatMap(flakyIn),
];

const countJourneys = () => {
  const results = report('journeys');
  const { expected, unexpected, flaky, skipped } = results.stats;
  const notes = flakyIn(results).map(({ file, title, tests }) => {
    const error = stripVTControlCharacters(tests[0].results[0].error?.message ?? '');
    return `FLAKY, passed only when retried: ${file} › ${title}\n${error.split('\n').slice(0, 12).join('\n')}`;
  });
  if (skipped) notes.push(`${skipped} skipped`);
  return { passed: expected + flaky, failed: unexpected, note: notes.join('\n') };
};

// The browser tests have the machine to themselves afterwards: some of them measure time.
await Promise.all([
  check('first load', process.execPath, ['scripts/firstLoadSize.mjs'], output => ({ note: output.trim() })),
  check('types', bin('tsc'), []),
  check('lint', bin('biome'), ['check', '.']),
  check(
    'unit tests',
    bin('vitest'),
    ['run', '--reporter=default', '--reporter=json', '--outputFile=.cache/reports/unit.json'],
    () => {
      const { numPassedTests: passed, numFailedTests: failed } = report('unit');
      return { passed, failed };
    },
  ),
]);
await check('journeys and sweep', bin('playwright'), ['test'], countJourneys);
await check('phone bundles', process.execPath, ['scripts/phones.mjs'], () => {
  const { numPassedTests: passed, numFailedTests: failed, numPendingTests: skipped } = report('phones');
  return { passed, failed, note: skipped ? `${skipped} skipped` : '' };
});

console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
