// npm run scenes [filter] [-- --width=360 --os=ios --guest --workers=2]
// Writes a screenshot of each scene, and contact sheets of ten.
import { spawnSync } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { bin, browser, buildBrowserApp, install, readOptions } from './lib/prepare.mjs';

// Without "--" npm takes the options for its own and passes them on in the environment.
const option = (name, fallback) => ({
  type: 'string',
  default: process.env[`npm_config_${name}`] ?? fallback,
});
const { values, positionals } = readOptions({
  width: option('width', '390'),
  os: option('os', 'android'),
  workers: option('workers', '3'),
  guest: { type: 'boolean', default: !!process.env.npm_config_guest },
});

install();
buildBrowserApp();
const out = `.cache/scenes/${values.os}-${values.width}`;
rmSync(out, { recursive: true, force: true });
mkdirSync(out, { recursive: true });

const { status } = spawnSync(
  bin('playwright'),
  [
    'test',
    '--reporter=dot',
    `--workers=${values.workers}`,
    `--grep=screenshots.ts .*(${positionals.join('|')})`,
  ],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      CHROMIUM: browser(),
      SCENES_OUT: out,
      SCENES_WIDTH: values.width,
      SCENES_OS: values.os,
      SCENES_GUEST: values.guest ? '1' : '',
    },
  },
);

const { default: sharp } = await import('sharp');
const [COLUMNS, PER_SHEET, GAP, CAPTION] = [5, 10, 10, 24];
const cell = { width: Number(values.width) + GAP, height: 844 + CAPTION + GAP };
const caption = text =>
  Buffer.from(
    `<svg width="${values.width}" height="${CAPTION}"><text y="17" font-size="14" font-family="sans-serif" fill="white">${text.replace(/[<&]/g, ' ')}</text></svg>`,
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
  const width = Math.min(shots.length, COLUMNS) * cell.width;
  const height = Math.ceil(shots.length / COLUMNS) * cell.height;
  const sheet = `${out}/sheet-${first / PER_SHEET + 1}.png`;
  await sharp({ create: { width, height, channels: 3, background: '#333' } })
    .composite(layers)
    .toFile(sheet);
  console.log(sheet);
}
process.exit(status ?? 1);
