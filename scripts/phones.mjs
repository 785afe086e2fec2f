// npm run phones [filter …] [-- --os=ios --workers=2]
// Builds the Android and iOS bundles and runs them in Node. A filter matches scene ids and test names.
import { execFileSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { BUNDLE_FOLDER, BUNDLE_STAND_IN } from './lib/phoneBundles.mjs';
import { bin, install, readOptions, run, unlessStamped } from './lib/prepare.mjs';

const {
  values: { os, workers },
  positionals: filters,
} = readOptions({ os: { type: 'string' }, workers: { type: 'string' } });

install();
const sources = ['src', 'index.ts', 'app.json', 'babel.config.js', 'metro.config.js', 'package-lock.json'];
unlessStamped(`${BUNDLE_FOLDER}/built`, sources, () => {
  console.log('Building the phone bundles …');
  execFileSync(
    bin('expo'),
    ['export', '-p', 'android', '-p', 'ios', '--no-bytecode', '--no-minify', `--output-dir=${BUNDLE_FOLDER}`],
    {
      stdio: ['ignore', 'ignore', 'inherit'],
      env: { ...process.env, CI: '1', EXPO_PUBLIC_BACKEND: BUNDLE_STAND_IN, PATHS_AS_MODULE_IDS: '1' },
    },
  );
});

run(bin('vitest'), [
  'run',
  '--config=e2e/phones/vitest.config.mts',
  '--reporter=default',
  '--reporter=json',
  '--outputFile=.cache/reports/phones.json',
  ...(filters.length > 0 ? [`--testNamePattern=${filters.join('|')}`] : []),
  ...(os ? [`--project=${os}*`] : []),
  ...(workers ? [`--maxWorkers=${workers}`] : []),
]);

const { numPassedTests } = JSON.parse(readFileSync('.cache/reports/phones.json', 'utf8'));
if (numPassedTests === 0) {
  console.error(`No scene or test matches ${filters.join(' or ')}`);
  process.exit(1);
}
