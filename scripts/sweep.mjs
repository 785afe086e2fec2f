// npm run sweep [filter] [-- --short --workers=2 --case='member, android, cut']
import { browser } from './lib/browser.mjs';
import { bin, buildBrowserApp, install, run } from './lib/prepare.mjs';

const args = process.argv.slice(2);
const filters = args.filter(arg => !arg.startsWith('--'));
const options = args.filter(arg => arg.startsWith('--') && !/^--(short$|case=)/.test(arg));
const isShort = args.includes('--short') || process.env.npm_config_short;

install();
process.env.WEB_DIR = buildBrowserApp(isShort ? 'production' : 'sweep');
process.env.CHROMIUM = browser();
process.env.SWEEP = isShort ? 'short' : 'long';
process.env.SWEEP_CASE = args.find(arg => arg.startsWith('--case='))?.slice('--case='.length) ?? '';
run(bin('playwright'), ['test', 'e2e/sweep', `--grep=sweep.spec.ts .*(${filters.join('|')})`, ...options]);
