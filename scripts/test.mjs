// Everything that must hold before a change lands. The last line sums up.
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { bin, browser, buildBrowserApp, install } from './lib/prepare.mjs';

install();
const chromium = browser();
buildBrowserApp();
rmSync('.cache/reports', { recursive: true, force: true });
mkdirSync('.cache/reports', { recursive: true });

const report = name => JSON.parse(readFileSync(`.cache/reports/${name}.json`, 'utf8'));
const totals = { passed: 0, failed: 0 };

/** One check. `count` reads how many tests it ran; without it the check itself is one. */
const check = async (name, command, args, count) => {
  const started = Date.now();
  const child = spawn(command, args, {
    env: { ...process.env, CHROMIUM: chromium, CI: '1', FORCE_COLOR: '0' },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text));
  const code = await new Promise(resolve => child.on('close', resolve));
  let { passed, failed } = { passed: Number(code === 0), failed: Number(code !== 0) };
  try {
    if (count) ({ passed, failed } = count());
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
};

await Promise.all([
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
await check('journeys', bin('playwright'), ['test'], () => {
  const { expected, unexpected, flaky } = report('journeys').stats;
  return { passed: expected + flaky, failed: unexpected };
});
await check('phone bundles', bin('expo'), [
  'export',
  '--platform=android',
  '--platform=ios',
  '--no-bytecode',
  '--no-minify',
  '--output-dir=.cache/phones',
]);

console.log(`${totals.passed} passed, ${totals.failed} failed`);
process.exit(totals.failed ? 1 : 0);
