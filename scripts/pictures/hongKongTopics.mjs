/*
 * Describes the shop's white category icons, the four-square icon for all categories and a small
 * NEW badge, for draw.mjs to render. Each key of the map becomes a file name under topicIcon and
 * each value names the glyph, so a new category needs only a new entry.
 */
import { icon, red, text } from './kit.mjs';

/** White icons for the coloured circles of the shop's categories, by file name. */
const marks = {
  bottle: 'bottle-wine',
  qjico_01_03: 'barrel',
  box: 'package-variant-closed',
  mico_pin: 'account-multiple',
  CBEN_06: 'crown',
  CBEN_38: 'medal',
  CBEN_14: 'castle',
  Pomerol_21: 'church',
  Tuscan_33: 'white-balance-sunny',
  CBEN20: 'fruit-grapes',
  CBEN_39: 'star-circle',
  CBEN_22: 'shield-crown',
  CBEN_19: 'fleur-de-lis',
  CBEN_11: 'glass-wine',
  CBEN_28: 'glass-flute',
  CBEN_32: 'waves',
  CBEN_34: 'leaf',
  ItalianFineWine: 'pillar',
  spanish: 'guitar-acoustic',
  ganlu: 'water',
  'rhone-valley': 'terrain',
  sauter: 'beehive-outline',
  CBEN_03: 'home-city',
  'argentina-fine-wine': 'image-filter-hdr',
  CBEN_54: 'trophy',
};

/**
 * The low bit of the index gives the column and the next bit the row: index 3 lands at 20, 20.
 * Together the squares cover 6 to 32, which leaves an equal margin of 6 in the 38 wide icon.
 */
const squares = ['#f56d5b', '#fcb300', '#4790d4', '#9b73ba'].map(
  (fill, i) =>
    `<rect x="${6 + (i % 2) * 14}" y="${6 + (i >> 1) * 14}" width="12" height="12" rx="3" fill="${fill}"/>`,
);

/**
 * The glyphs keep a margin of 1 on each side, 25 in 27. The badge's outline rounds three corners
 * with radius 7 and leaves the lower left one square.
 */
export const hongKongTopics = [
  ...Object.entries(marks).map(([name, mark]) => ({
    file: `src/appModules/hkShop/data/img/topicIcon/${name}.png`,
    width: 27,
    height: 27,
    colours: 16,
    svg: icon(mark, 1, 1, 25, '#fff'),
  })),
  { file: 'src/data/icon/all.png', width: 38, height: 38, colours: 24, svg: squares.join('') },
  {
    file: 'src/img/newico.png',
    width: 30,
    height: 16,
    colours: 16,
    svg: `<path d="M7 1H23A7 7 0 0 1 23 15H0V8A7 7 0 0 1 7 1Z" fill="${red}"/>${text('NEW', 15, 11.5, 9, '#fff', { serif: false })}`,
  },
];
