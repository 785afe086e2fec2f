// npm run sweep [filter] [-- --short --workers=2]
import { bin, browser, buildBrowserApp, install, run } from './lib/prepare.mjs';

const args = process.argv.slice(2);
const filters = args.filter(arg => !arg.startsWith('--'));
const options = args.filter(arg => arg.startsWith('--') && arg !== '--short');

install();
buildBrowserApp();
process.env.CHROMIUM = browser();
process.env.SWEEP = args.includes('--short') || process.env.npm_config_short ? 'short' : 'long';
run(bin('playwright'), ['test', 'e2e/sweep', `--grep=sweep.spec.ts .*(${filters.join('|')})`, ...options]);
