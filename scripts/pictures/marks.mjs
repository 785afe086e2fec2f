// Small icons on dialogs, players, tickets and chips.
import { gradient, icon, red, stamp, text } from './kit.mjs';

const sign = (name, size, svg, colours = 16) => ({
  file: `src/img/${name}.png`,
  width: size,
  height: size,
  colours,
  svg,
});
const round = (size, inner) =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 2}" fill="#000" opacity=".38"/><circle cx="${size / 2}" cy="${size / 2}" r="${size / 2 - 2}" fill="none" stroke="#fff" stroke-width="2"/>${inner}`;

export const marks = [
  sign('sp-cabin', 22, icon('cabinet', -1, -1, 24, '#fff')),
  sign(
    'closed-bold',
    12,
    '<path d="M2 2L10 10M10 2L2 10" stroke="#fff" stroke-width="2.4" stroke-linecap="round"/>',
  ),
  sign(
    'cloud-play',
    60,
    round(
      60,
      '<path d="M24 19.500Q24 17 26.3 18.200L43 28.200Q45 30 43 31.800L26.3 41.800Q24 43 24 40.500Z" fill="#fff"/>',
    ),
  ),
  sign(
    'cloud-suspend',
    60,
    round(
      60,
      '<rect x="21" y="19" width="6" height="22" rx="1.5" fill="#fff"/><rect x="33" y="19" width="6" height="22" rx="1.5" fill="#fff"/>',
    ),
  ),
  sign(
    'playtipbtn',
    60,
    `<circle cx="30" cy="30" r="29" fill="#fff" opacity=".9"/><path d="M24 19.500Q24 17 26.3 18.200L43 28.200Q45 30 43 31.800L26.3 41.800Q24 43 24 40.500Z" fill="${red}"/>`,
  ),
  sign('buynum_03', 10, `<path d="M1 5H9" stroke="${red}" stroke-width="1.5"/>`),
  sign('buynum_05', 10, '<path d="M1 5H9M5 1V9" stroke="#fff" stroke-width="1.5"/>'),
  sign('getok', 55, stamp(55, '已领取', red), 32),
  sign('used', 55, stamp(55, '已使用', '#9a9a9a'), 32),
  sign('expired', 55, stamp(55, '已过期', '#9a9a9a'), 32),
  sign('present', 20, icon('gift-outline', -1, -1, 22, red)),
  sign('prompt', 14, icon('alert-circle-outline', -1, -1, 16, '#e08a2e')),
  sign(
    'gouxuansmall',
    15,
    `<path d="M15 0V15H0Z" fill="${red}"/><path d="M7.4 10.800L9.6 13L13.2 8.4" fill="none" stroke="#fff" stroke-width="1.4"/>`,
  ),
  // Icons on the golden discs of the paid membership's benefits.
  sign(
    'plus-line',
    30,
    `${icon('crown-outline', 4, -1, 22, '#fff')}${text('PLUS', 15, 28, 9.5, '#fff', { serif: false, weight: 900, space: 0.6 })}`,
  ),
  sign('ruchangquan', 30, icon('ticket-wine', 0, 0, 30, '#fff')),
  sign('store-free', 30, icon('cabinet', 0, 0, 30, '#fff')),
];

// Seven bars that rise and fall while somebody speaks; the animation loops seamlessly.
const bars = [0.35, 0.6, 0.85, 1, 0.85, 0.6, 0.35];
const level = turn =>
  `<defs>${gradient(
    'ink',
    [
      [0, '#e8606c'],
      [1, '#b3243a'],
    ],
    { x: 0, y: 1 },
  )}</defs><rect width="107" height="107" fill="#fff"/>${bars
    .map((reach, i) => {
      const height =
        9 + reach * 52 * (0.5 + 0.5 * Math.sin(2 * Math.PI * (turn * (i % 2 ? 1 : 2) + i * 0.21)));
      return `<rect x="${14.5 + i * 12}" y="${53.5 - height / 2}" width="6" height="${height}" rx="3" fill="url(#ink)"/>`;
    })
    .join('')}`;
export const volume = {
  file: 'src/img/volumeChange.gif',
  width: 107,
  height: 107,
  scale: 2,
  frames: Array.from({ length: 14 }, (_, i) => level(i / 14)),
};
