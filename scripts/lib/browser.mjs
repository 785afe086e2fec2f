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
const APT_COMMAND =
  'apt-get update && apt-get install -y chromium-headless-shell fonts-wqy-microhei fontconfig';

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

const choose = () => {
  const fonts = spawnSync('fc-list', [':lang=zh', 'file'], { encoding: 'utf8' });
  return chooseBrowser({
    platform: process.platform,
    env: process.env,
    isRoot: process.getuid?.() === 0,
    hasChineseFont: fonts.status === 0 && fonts.stdout.trim() !== '',
    exists: existsSync,
  });
};

const downloaded = () => {
  const { chromium } = createRequire(import.meta.url)('@playwright/test');
  const path = chromium.executablePath();
  if (!existsSync(path)) {
    console.log('Downloading a browser …');
    spawnSync(bin('playwright'), ['install', '--no-shell', 'chromium'], { stdio: 'inherit' });
  }
  return existsSync(path) ? path : undefined;
};

/** Call it after `install()`. Ends the process when no browser can be had. */
export const browser = () => {
  let { path, installer } = choose();
  if (installer === 'apt-get') {
    console.log('Installing a browser and a Chinese font …');
    spawnSync('sh', ['-c', `(${APT_COMMAND}) >/dev/null`], {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
    ({ path } = choose());
  } else if (installer === 'playwright') path = downloaded();
  if (path) return path;

  console.error(
    process.platform === 'linux'
      ? `The journeys need a Chromium and a Chinese font. With administrator's rights: ${APT_COMMAND}`
      : 'The journeys need Chrome: install it, or name a Chromium in CHROMIUM.',
  );
  process.exit(1);
};
