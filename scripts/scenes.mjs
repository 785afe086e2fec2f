// npm run scenes [filter] [-- --width=360 --os=ios --guest --workers=2]
// Writes a screenshot of each scene, and contact sheets of ten.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { browser } from './lib/browser.mjs';
import { bin, buildBrowserApp, install, readOptions } from './lib/prepare.mjs';

const {
  values: { width = '390', os = 'android', workers = '3', guest },
  positionals: filters,
} = readOptions({
  width: { type: 'string' },
  os: { type: 'string' },
  workers: { type: 'string' },
  guest: { type: 'boolean' },
});

install();
buildBrowserApp();
const out = `.cache/scenes/${os}-${width}`;
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });

const { status } = spawnSync(
  bin('playwright'),
  ['test', '--reporter=dot', `--workers=${workers}`, `--grep=screenshots.ts .*(${filters.join('|')})`],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      CHROMIUM: browser(),
      SCENES_OUT: out,
      SCENES_WIDTH: width,
      SCENES_OS: os,
      SCENES_GUEST: guest ? '1' : '',
    },
  },
);

const { default: sharp } = await import('sharp');
const [COLUMNS, PER_SHEET, GAP, CAPTION] = [5, 10, 10, 24];
const cell = { width: Number(width) + GAP, height: 844 + CAPTION + GAP };
const caption = text =>
  Buffer.from(
    `<svg width="${width}" height="${CAPTION}"><text y="17" font-size="14" font-family="sans-serif" fill="white">${text.replace(/[<&]/g, ' ')}</text></svg>`,
  );

const files = readdirSync(out).sort();
for (let first = 0; first < files.length; first += PER_SHEET) {
  const shots = files.slice(first, first + PER_SHEET);
  const layers = shots.flatMap((file, index) => {
    const left = (index % COLUMNS) * cell.width;
    const top = Math.floor(index / COLUMNS) * cell.height;
    return [
      { input: caption(file.replace('.png', '')), left, top },
      { input: `${out}/${file}`, left, top: top + CAPTION },
    ];
  });
  const size = {
    width: Math.min(shots.length, COLUMNS) * cell.width,
    height: Math.ceil(shots.length / COLUMNS) * cell.height,
  };
  const sheet = `${out}/sheet-${first / PER_SHEET + 1}.png`;
  await sharp({ create: { ...size, channels: 3, background: '#333' } })
    .composite(layers)
    .toFile(sheet);
  console.log(sheet);
}
process.exit(status ?? 1);
