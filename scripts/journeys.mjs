// npm run journeys [file filter] [-- Playwright's options]
import { browser } from './lib/browser.mjs';
import { bin, buildBrowserApp, install, run } from './lib/prepare.mjs';

install();
buildBrowserApp();
process.env.CHROMIUM = browser();
run(bin('playwright'), ['test', '--grep-invert=sweep.spec', ...process.argv.slice(2)]);
