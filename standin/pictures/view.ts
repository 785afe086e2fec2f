import { linear, linearDown, picture, type Random, radial, radialAt, round, seededRandom } from './svg';

/** The colours of an hour: sky from top to horizon, sun, hills from far to near, vines, earth. */
interface Hour {
  sky: [string, string, string];
  sun: string;
  hills: [string, string, string];
  vine: string;
  earth: string;
  stone: string;
  roof: string;
}

const hours: Hour[] = [
  {
    sky: ['#7fa6c4', '#c9d6d8', '#f6e3c6'],
    sun: '#fff6df',
    hills: ['#a9b9b4', '#83986f', '#5f7a43'],
    vine: '#4d6b2c',
    earth: '#b08a5a',
    stone: '#ecdfc6',
    roof: '#8a5a48',
  },
  {
    sky: ['#53627f', '#d08c77', '#f8cf93'],
    sun: '#fff0c4',
    hills: ['#9a7f86', '#77655a', '#5b5a36'],
    vine: '#4a4f26',
    earth: '#8d5d3c',
    stone: '#e7c9a0',
    roof: '#6b3c36',
  },
  {
    sky: ['#5d8fbb', '#a9cbdc', '#e9f0e6'],
    sun: '#ffffff',
    hills: ['#9dbab6', '#7ba05f', '#5a8a3c'],
    vine: '#3f7029',
    earth: '#a98b62',
    stone: '#f3ead7',
    roof: '#9b5f45',
  },
  {
    sky: ['#8f7f8d', '#d9a878', '#f5d79c'],
    sun: '#fff3cf',
    hills: ['#b09a80', '#b07a3c', '#93591f'],
    vine: '#a4511f',
    earth: '#7c5230',
    stone: '#efdcb8',
    roof: '#74402f',
  },
];

const WHOLE = '0 0 1200 800';
/** Indoor scenes hardly vary, so some are close-ups. */
const crops = {
  cellar: [WHOLE, '0 290 765 510', '435 290 765 510', '240 130 720 480'],
  table: [WHOLE, '0 220 750 500', '510 170 690 600', '200 160 960 640'],
};

/** The scene by the end of its name: "…-cellar", "…-table", "…-estate"; any other shows vineyards. */
export const view = (name: string, width: number, height: number): string => {
  const random = seededRandom(name);
  const kind = name.split('-').at(-1);
  // Drawn at one size and cropped like a photograph.
  const scene =
    kind === 'cellar'
      ? cellar(random)
      : kind === 'table'
        ? table(random)
        : vineyard(random, kind === 'estate');
  const crop = kind === 'cellar' || kind === 'table' ? random.pick(crops[kind]) : WHOLE;
  return picture(
    width,
    height,
    `<svg width="${width}" height="${height}" viewBox="${crop}" preserveAspectRatio="xMidYMid slice">${scene}</svg>`,
  );
};

const vineyard = (random: Random, hasEstate: boolean): string => {
  const hour = random.pick(hours);
  const [top, middle, low] = hour.sky;
  const horizon = random.between(360, 420);
  const sunX = random.between(240, 960);
  const ridge = (base: number, wave: number) => {
    const points = Array.from(
      { length: 7 },
      (_, index) => `${index * 200} ${round(base - random.next() * wave)}`,
    );
    return `M0 800V${base}${points.map((point, index) => (index ? `S${(index - 0.5) * 200} ${point.split(' ')[1]} ${point}` : `L${point}`)).join('')}V800Z`;
  };
  const center = random.between(420, 780);
  return `<defs>
${linearDown('sky', [0, top], [0.62, middle], [1, low])}
${radial('sun', [0, hour.sun, 0.95], [0.08, hour.sun, 0.7], [0.3, hour.sun, 0.26], [0.65, hour.sun, 0.07], [1, hour.sun, 0])}
${radial('cloud', [0, hour.sun, 0.5], [0.5, hour.sun, 0.24], [1, hour.sun, 0])}
${linearDown('far', [0, hour.hills[0]], [1, low])}
${linearDown('mid', [0, hour.hills[1]], [1, hour.hills[0]])}
${linearDown('near', [0, hour.hills[2]], [0.4, hour.earth], [1, hour.earth])}
${linearDown('dusk', [0, '#000', 0], [0.7, '#000', 0], [1, '#1a0d05', 0.42])}
</defs>
<rect width="1200" height="800" fill="url(#sky)"/>
${clouds(random)}
<circle cx="${sunX}" cy="${horizon - 70}" r="330" fill="url(#sun)"/>
<path d="${ridge(horizon - 20, 90)}" fill="url(#far)"/>
<path d="${ridge(horizon + 24, 60)}" fill="url(#mid)"/>
${hasEstate ? estate(random, hour, center, horizon + 36) : cypresses(random, hour, horizon + 34)}
<path d="M0 ${horizon + 40}Q${center} ${horizon + 14} 1200 ${horizon + 48}V800H0Z" fill="url(#near)"/>
${rows(hour, center, horizon + 30)}
<rect width="1200" height="800" fill="url(#dusk)"/>`;
};

const clouds = (random: Random) =>
  Array.from({ length: 4 }, () => {
    const [x, y, size] = [random.between(0, 1200), random.between(50, 240), random.between(120, 260)];
    const puff = (dx: number, dy: number, part: number) =>
      `<ellipse cx="${round(x + dx * size)}" cy="${round(y + dy * size)}" rx="${round(size * part)}" ry="${round(size * part * 0.15)}" fill="url(#cloud)"/>`;
    return puff(0, 0, 1) + puff(0.4, -0.05, 0.7) + puff(-0.45, 0.03, 0.6);
  }).join('');

/** Rows of vines that run to one point on the hill: each is a hedge of leaves that grows towards the viewer. */
const rows = ({ vine, hills }: Hour, x: number, y: number) => {
  const leaves: string[] = [];
  const lit: string[] = [];
  const puff = (left: number, ground: number, size: number) =>
    `M${round(left)} ${round(ground)}a${round(size)} ${round(size * 1.1)} 0 1 1 ${round(size * 2)} 0z`;
  for (let row = -8; row <= 8; row++) {
    for (let size = 2; size < 80; size *= 1.19) {
      const near = size / 80;
      const [at, ground] = [x + row * (10 + near * 300), y + 12 + near * 470];
      if (at < -size || at > 1200 + size) continue;
      leaves.push(puff(at - size, ground, size));
      lit.push(puff(at - size * 0.8, ground - size * 0.5, size * 0.5));
    }
  }
  return `<path d="${leaves.join('')}" fill="${vine}"/><path d="${lit.join('')}" fill="${hills[2]}" opacity=".8"/>`;
};

const cypresses = (random: Random, { vine }: Hour, y: number) =>
  Array.from({ length: 7 }, () => {
    const [x, height] = [round(random.between(80, 1120)), round(random.between(34, 74))];
    return `<path d="M${x} ${y}q${-height / 5} ${-height / 2} 0 ${-height}q${height / 5} ${height / 2} 0 ${height}" fill="${vine}" opacity=".85"/>`;
  }).join('');

const estate = (random: Random, { stone, roof, vine }: Hour, x: number, y: number) => {
  const wing = random.pick([92, 112, 130]);
  const spire = random.pick([46, 62]);
  const pane = (at: number, row: number) =>
    `<rect x="${at - 5}" y="${-62 + row * 30}" width="10" height="17" fill="#4b4a4f"/>`;
  const panes = [0, 1]
    .flatMap(row => Array.from({ length: 9 }, (_, index) => pane((index - 4) * (wing / 4.6), row)))
    .join('');
  const turret = (at: number) =>
    `<rect x="${at - 20}" y="-92" width="40" height="96" fill="${stone}"/><rect x="${at + 4}" y="-92" width="16" height="96" fill="#000" opacity=".12"/><path d="M${at - 25} -90L${at} ${-90 - spire}L${at + 25} -90Z" fill="${roof}"/><path d="M${at} ${-90 - spire}L${at + 25} -90H${at + 4}Z" fill="#000" opacity=".2"/><rect x="${at - 5}" y="-74" width="10" height="18" fill="#4b4a4f"/>`;
  const tree = (at: number, size: number) =>
    `<path d="M${at} 6q${-size / 4} ${-size / 2} 0 ${-size}q${size / 4} ${size / 2} 0 ${size}" fill="${vine}"/>`;
  return `<g transform="translate(${round(x)} ${round(y)}) scale(1.15)">
${tree(-wing - 64, 96)}${tree(-wing - 88, 74)}${tree(wing + 62, 100)}${tree(wing + 90, 70)}
<rect x="${-wing}" y="-72" width="${2 * wing}" height="78" fill="${stone}"/>
<path d="M${-wing - 8} -70L${-wing + 26} -106H${wing - 26}L${wing + 8} -70Z" fill="${roof}"/><path d="M${-wing - 8} -70H${wing + 8}v5H${-wing - 8}z" fill="#000" opacity=".18"/>
${panes}<path d="M-26 -70L0 -98L26 -70Z" fill="${stone}"/><path d="M-9 6V-20Q0 -32 9 -20V6Z" fill="#4a2c20"/>
${turret(-wing)}${turret(wing)}
<ellipse cx="${-wing - 30}" cy="4" rx="46" ry="13" fill="${vine}"/><ellipse cx="${wing + 34}" cy="4" rx="48" ry="13" fill="${vine}"/></g>`;
};

/** Barrels along a vaulted aisle, lit by lamps. */
const cellar = (random: Random): string => {
  const warm = random.pick(['#f2b765', '#ffc987', '#f0a95a']);
  const arches = [1, 0.72, 0.52, 0.38, 0.28]
    .map(
      (scale, index) =>
        `<g transform="translate(600 430) scale(${scale})"><path d="M-760 420V-90C-760 -560 760 -560 760 -90V420H620V-70C620 -440 -620 -440 -620 -70V420Z" fill="${['#3a2417', '#4a2f1e', '#5b3b26', '#6d4930', '#805a3c'][index]}"/><path d="M-620 420V-70C-620 -440 620 -440 620 -70V420" fill="none" stroke="#000" stroke-opacity=".3" stroke-width="14"/></g>`,
    )
    .join('');
  const barrel = (x: number, y: number, size: number) =>
    `<g transform="translate(${round(x)} ${round(y)}) scale(${round(size * 100) / 100})"><circle r="100" fill="#5a3218"/><circle r="100" fill="url(#oak)"/><circle r="97" fill="none" stroke="#2c2521" stroke-width="9"/><circle r="80" fill="none" stroke="#2c1709" stroke-width="2" opacity=".6"/><path d="M-26 -74V74M0 -79V79M26 -74V74M-52 -60V60M52 -60V60" stroke="#2c1709" stroke-width="2" opacity=".45"/><circle r="8" cy="-46" fill="#d9b98a"/></g>`;
  const stacks = [0.3, 0.42, 0.6, 0.84, 1.16]
    .flatMap(scale =>
      [-1, 1].map(side => {
        const x = 600 + side * scale * 470;
        const y = 470 + scale * 175;
        return barrel(x, y, scale) + barrel(x + side * scale * 26, y - scale * 186, scale);
      }),
    )
    .join('');
  const lamps = [0.34, 0.56, 0.9]
    .map(
      scale =>
        `<circle cx="600" cy="${430 - scale * 300}" r="${230 * scale}" fill="url(#lamp)"/><circle cx="600" cy="${430 - scale * 300}" r="${13 * scale}" fill="#fff4d6"/>`,
    )
    .join('');
  return `<defs>${radial('lamp', [0, warm, 0.85], [0.25, warm, 0.3], [1, warm, 0])}${radialAt('oak', [0.4, 0.34, 0.8], [0, '#c58a4e'], [0.7, '#8f5a2c'], [1, '#5a3218'])}${linearDown('floor', [0, '#7b5537'], [1, '#24150c'])}${radial('end', [0, warm], [1, '#6d4930', 0])}${radialAt('dim', [0.5, 0.5, 0.72], [0, '#000', 0], [0.55, '#000', 0.05], [1, '#0c0502', 0.72])}</defs>
<rect width="1200" height="800" fill="#8f6746"/>${arches}<circle cx="600" cy="440" r="190" fill="url(#end)"/>
<path d="M0 800L520 520H680L1200 800Z" fill="url(#floor)"/>${stacks}${lamps}<rect width="1200" height="800" fill="url(#dim)"/>`;
};

/** A glass and a decanter on an evening table. */
const table = (random: Random): string => {
  const [wall, light] = random.pick([
    ['#3a2a25', '#f6c987'],
    ['#2e3430', '#f3dca6'],
    ['#4a3a32', '#ffd9a0'],
  ] as const);
  const glow = Array.from({ length: 16 }, () => {
    const size = random.between(14, 54);
    return `<circle cx="${round(random.between(0, 1200))}" cy="${round(random.between(20, 430))}" r="${round(size)}" fill="${light}" opacity="${round(random.between(0.6, 2.6)) / 10}"/>`;
  }).join('');
  return `<defs>${radialAt('room', [0.62, 0.3, 0.6], [0, light, 0.55], [1, wall, 0])}${linearDown('wood', [0, '#8a5a37'], [0.3, '#6d4327'], [1, '#2d190d'])}${wineGradients}</defs>
<rect width="1200" height="800" fill="${wall}"/><rect width="1200" height="800" fill="url(#room)"/>${glow}
<rect y="560" width="1200" height="240" fill="url(#wood)"/><path d="M0 604H1200M0 668H1200M0 742H1200" stroke="#000" opacity=".22" stroke-width="3"/>
<ellipse cx="410" cy="690" rx="190" ry="24" fill="#000" opacity=".35"/><g transform="translate(410 690)">${decanter}</g>
<ellipse cx="800" cy="716" rx="120" ry="18" fill="#000" opacity=".35"/><g transform="translate(800 716) scale(1.3)">${glass}</g>
<g transform="translate(1040 676) scale(1.04)" opacity=".92">${glass}</g>`;
};

export const wineGradients = `${linear('wine', [0, '#3c0510'], [0.3, '#8b1a2e'], [0.6, '#5d0d1c'], [1, '#33040c'])}${linear('crystal', [0, '#fff', 0.5], [0.16, '#fff', 0.12], [0.5, '#fff', 0.05], [0.84, '#fff', 0.16], [1, '#fff', 0.5])}`;

/** A glass of red wine that stands on (0, 0), 380 high. */
export const glass = `<ellipse cy="-3" rx="68" ry="9" fill="url(#crystal)" stroke="#fff" stroke-opacity=".5"/><path d="M-5 -6Q-4 -110 -3 -158H3Q4 -110 5 -6Z" fill="url(#crystal)" stroke="#fff" stroke-opacity=".35"/>
<path d="M-84 -262Q-76 -166 0 -156Q76 -166 84 -262Z" fill="url(#wine)"/><ellipse cy="-262" rx="84" ry="12" fill="#9c2c41"/>
<path d="M-64 -380Q-92 -300 -84 -250Q-76 -164 0 -154Q76 -164 84 -250Q92 -300 64 -380" fill="url(#crystal)" stroke="#fff" stroke-opacity=".55" stroke-width="1.6"/><ellipse cy="-380" rx="64" ry="8" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.6"/>
<path d="M-60 -352Q-78 -296 -70 -244" stroke="#fff" stroke-opacity=".6" stroke-width="5" fill="none" stroke-linecap="round"/>`;

export const decanter = `<path d="M-150 -74Q-150 -134 -44 -176H44Q150 -134 150 -74Q150 0 0 0Q-150 0 -150 -74Z" fill="url(#wine)"/><ellipse cy="-122" rx="118" ry="14" fill="#9c2c41" opacity=".75"/>
<path d="M-56 -420Q-30 -330 -32 -250Q-34 -190 -110 -146Q-160 -112 -158 -70Q-154 4 0 4Q154 4 158 -70Q160 -112 110 -146Q34 -190 32 -250Q30 -330 56 -420" fill="url(#crystal)" stroke="#fff" stroke-opacity=".55" stroke-width="2"/><ellipse cy="-420" rx="56" ry="8" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="2"/><path d="M-124 -108Q-142 -70 -112 -32" stroke="#fff" stroke-opacity=".5" stroke-width="6" fill="none" stroke-linecap="round"/>`;
