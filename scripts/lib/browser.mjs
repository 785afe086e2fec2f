// Finds the browser that runs the journeys, or brings one.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { posix } from 'node:path';
import { bin } from './prepare.mjs';

const NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];
const MAC_PLACES = ['Google Chrome', 'Chromium'].map(
  name => `/Applications/${name}.app/Contents/MacOS/${name}`,
);
const FONT_COMMAND = 'apt-get update && apt-get install -y fonts-wqy-microhei fontconfig';
/** Ubuntu has no such package: its Chromium is a snap. */
const BROWSER_COMMAND = 'apt-get install -y chromium-headless-shell';

/** The browser's `path`, or the `installer` that brings what is missing, if any can. */
export const chooseBrowser = ({ platform, env, isRoot, hasChineseFont, exists }) => {
  const onPath = names =>
    names.flatMap(name => env.PATH.split(':').map(folder => posix.join(folder, name))).find(exists);
  const path = env.CHROMIUM || onPath(NAMES) || (platform === 'darwin' ? MAC_PLACES.find(exists) : undefined);
  const isFontMissing = platform === 'linux' && !hasChineseFont;
  if (path && !isFontMissing) return { path };
  if (platform === 'linux' && isRoot && onPath(['apt-get'])) return { installer: 'apt-get' };
  return isFontMissing ? {} : { installer: 'playwright' };
};

const choose = (isRoot = process.getuid?.() === 0) => {
  const fonts = spawnSync('fc-list', [':lang=zh', 'file'], { encoding: 'utf8' });
  return chooseBrowser({
    platform: process.platform,
    env: process.env,
    isRoot,
    hasChineseFont: fonts.status === 0 && fonts.stdout.trim() !== '',
    exists: existsSync,
  });
};

const downloaded = (options = []) => {
  const { chromium } = createRequire(import.meta.url)('@playwright/test');
  const path = chromium.executablePath();
  if (!existsSync(path)) {
    console.log('Downloading a browser …');
    spawnSync(bin('playwright'), ['install', '--no-shell', ...options, 'chromium'], { stdio: 'inherit' });
  }
  return existsSync(path) ? path : undefined;
};

const fail = reason => {
  console.error(reason);
  process.exit(1);
};

/** Call it after `install()`. Ends the process when no browser can be had. */
export const browser = () => {
  const { CHROMIUM } = process.env;
  if (CHROMIUM && !existsSync(CHROMIUM)) fail(`CHROMIUM must be a browser's path. There is no ${CHROMIUM}`);

  let { path, installer } = choose();
  if (installer === 'apt-get') {
    console.log('Installing a browser and a Chinese font …');
    spawnSync('sh', ['-c', `(${FONT_COMMAND} && ${BROWSER_COMMAND}) >/dev/null`], {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    ({ path, installer } = choose(false));
    if (installer === 'playwright') path = downloaded(['--with-deps']);
  } else if (installer === 'playwright') path = downloaded();
  if (path) return path;

  return fail(
    installer
      ? 'The journeys need Chrome or Chromium: install it, or give its path in CHROMIUM.'
      : `The journeys need a Chinese font. On Debian and Ubuntu, with administrator's rights: ${FONT_COMMAND}`,
  );
};
