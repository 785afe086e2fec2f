import { expect, test } from 'vitest';
// @ts-expect-error: a script, it has no types
import { chooseBrowser } from './browser.mjs';

const chrome = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';

test.each([
  ['the one in CHROMIUM comes first', 'linux', ['/usr/bin/chromium'], { CHROMIUM: '/my' }, { path: '/my' }],
  ['then one on the PATH', 'darwin', ['/opt/bin/chromium', chrome], {}, { path: '/opt/bin/chromium' }],
  ["then a Mac's Chrome, where no font is looked for", 'darwin', [chrome], { font: false }, { path: chrome }],
  ['a Mac without Chrome downloads one', 'darwin', [], {}, { installer: 'playwright' }],
  ['Debian installs it as root', 'linux', ['/usr/bin/apt-get'], {}, { installer: 'apt-get' }],
  ['Debian for another user', 'linux', ['/usr/bin/apt-get'], { isRoot: false }, { installer: 'playwright' }],
  ['a Linux without apt-get', 'linux', [], {}, { installer: 'playwright' }],
  [
    'a missing font is installed too',
    'linux',
    ['/usr/bin/apt-get', '/usr/bin/chromium'],
    { font: false },
    { installer: 'apt-get' },
  ],
  ['a font that nothing here can install', 'linux', ['/usr/bin/chromium'], { font: false }, {}],
])('%s', (_, platform, files: string[], { CHROMIUM, font = true, isRoot = true }: Setting, expected) =>
  expect(
    chooseBrowser({
      platform,
      env: { CHROMIUM, PATH: '/usr/bin:/opt/bin' },
      isRoot,
      hasChineseFont: font,
      exists: (file: string) => files.includes(file),
    }),
  ).toEqual(expected),
);

interface Setting {
  CHROMIUM?: string;
  font?: boolean;
  isRoot?: boolean;
}
