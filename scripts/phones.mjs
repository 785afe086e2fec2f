// npm run phones [filter …] [-- --os=ios --workers=2]
// Builds the Android and iOS bundles and runs them in Node. A filter matches scene ids and test names.
import { execFileSync } from 'node:child_process';
import { parseArgs } from 'node:util';
import { BUNDLE_FOLDER, BUNDLE_STAND_IN } from './lib/phoneBundles.mjs';
import { bin, install, run, unlessStamped } from './lib/prepare.mjs';

const { values, positionals: filters } = parseArgs({
  allowPositionals: true,
  options: { os: { type: 'string' }, workers: { type: 'string' } },
});
// Without "--" npm takes the options for its own and passes them on in the environment.
const { os = process.env.npm_config_os, workers = process.env.npm_config_workers } = values;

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
