/*
 * Describes the home page's menu and knowledge icons, two photo tiles, and the app's icons and
 * splash screen, as plain objects that draw.mjs renders to files. The two icon maps turn each key
 * into a file name and each value into the name of a glyph, so renaming a key changes which file
 * is written. Gradient names such as bg and gilt repeat freely, because each svg string becomes a
 * separate document. Inside one picture, though, a url reference works only if that same string
 * defines the gradient.
 */
import { bottle, emblem, gold, gradient, icon, red, text, wine } from './kit.mjs';

// The home page's menu icons, in one colour so that they suit any tile background.
const menu = {
  cartfull: 'cart',
  'ah-kj': 'airplane',
  'ah-hkmall': 'bauhinia',
  'ah-pinpai': 'storefront',
  'ah-qiyee': 'office-building',
  'ah-fuli': 'gift',
  'ah-frmall': 'eiffel-tower',
};
/**
 * The glyph is 29 wide and starts at -0.5 in a square of 28, so its box runs half a unit past each
 * edge and the drawing fills the icon. At the default scale of 3 the file is 84 pixels wide.
 */
export const menuIcons = Object.entries(menu).map(([name, drawing]) => ({
  file: `src/img/appHome/${name}.png`,
  width: 28,
  height: 28,
  colours: 32,
  svg: `<defs>${gradient(
    'ink',
    [
      [0, '#c33a4b'],
      [1, '#7c1a30'],
    ],
    { x: 0, y: 1 },
  )}</defs>${icon(drawing, -0.5, -0.5, 29, 'url(#ink)')}`,
}));

const knowledge = {
  wine: 'glass-wine',
  chateau: 'chateau',
  region: 'map-marker-radius',
  grape: 'fruit-grapes',
  yuedu: 'book-open-variant',
  live: 'play-box-multiple',
  'qa-white': 'comment-question',
  zhuanti: 'newspaper-variant',
};
/**
 * Only the white glyph is drawn, without a background, so these icons need a coloured surface
 * behind them to be seen.
 */
export const knowledgeIcons = Object.entries(knowledge).map(([name, drawing]) => ({
  file: `src/data/wineKnowledgeCategoryIcon/${name}.png`,
  width: 25,
  height: 25,
  colours: 16,
  svg: icon(drawing, 0, 0, 25, '#fff'),
}));

/**
 * Spread first in each tile, so a tile can still override a value. The quality applies because
 * both files are JPEGs.
 */
const tile = { width: 195, height: 105, quality: 80 };
/**
 * A bracket with a rounded bend; dx and dy are 1 or -1 and point from the corner into the frame.
 * For 54, 18, 1, 1 the path starts at 54, 29, runs up to y 20, bends through the corner and ends
 * at 65, 18.
 */
const corner = (x, y, dx, dy) =>
  `M${x} ${y + 11 * dy}V${y + 2 * dy}Q${x} ${y} ${x + 2 * dx} ${y}H${x + 11 * dx}`;

/**
 * In the first tile the bottle is moved up by 92 at scale 0.62, so its neck is cut off and the
 * label starts at y 32, inside the brackets. The beam grows from clear at 48 to its strongest at
 * 72, where the scan line lies. In the second, the stops of page2 mirror those of page, so the two
 * halves of the book are shaded as a pair.
 */
export const tiles = [
  {
    ...tile,
    file: 'src/img/appHome/labelPhoto.jpg',
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#f6e6d2'],
        [0.55, '#ecd0b4'],
        [1, '#d9a98a'],
      ],
      { x: 1, y: 0.6 },
    )}${gradient(
      'beam',
      [
        [0, red, 0],
        [1, red, 0.35],
      ],
      { x: 0, y: 1 },
    )}</defs>
      <rect width="195" height="105" fill="url(#bg)"/><circle cx="158" cy="18" r="46" fill="#fff" opacity=".22"/><circle cx="20" cy="96" r="38" fill="#fff" opacity=".18"/>
      <g transform="translate(66 -92) scale(.62)">${bottle('b', {
        foil: ['#5b1420', '#b25563', '#caa255'],
        label: `<rect x="10" y="200" width="80" height="124" fill="none" stroke="#b08d45" stroke-width="1"/>${emblem(29, 206, 42, wine)}${text('GRAND VIN', 50, 266, 11, '#2a2118', { space: 0.4 })}${text('2016', 50, 286, 16, wine, { space: 1.5 })}<path d="M24 294H76" stroke="#b08d45"/>${text('BORDEAUX', 50, 309, 8, '#5a4a33', { space: 1 })}`,
      })}</g>
      <rect x="56" y="48" width="82" height="24" fill="url(#beam)"/><path d="M54 72H140" stroke="${red}" stroke-width="1.6"/>
      <path d="${corner(54, 18, 1, 1)}${corner(140, 18, -1, 1)}${corner(54, 98, 1, -1)}${corner(140, 98, -1, -1)}" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round"/>`,
  },
  {
    ...tile,
    file: 'src/img/appHome/knowledge.jpg',
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#efe3cf'],
        [0.6, '#e2cfae'],
        [1, '#cfae7d'],
      ],
      { x: 1, y: 0.6 },
    )}${gradient('page', [
      [0, '#fffdf7'],
      [0.8, '#fbf3e2'],
      [1, '#dccba8'],
    ])}${gradient('page2', [
      [0, '#dccba8'],
      [0.2, '#fbf3e2'],
      [1, '#fffdf7'],
    ])}</defs>
      <rect width="195" height="105" fill="url(#bg)"/><circle cx="32" cy="14" r="44" fill="#fff" opacity=".2"/><circle cx="176" cy="98" r="40" fill="#fff" opacity=".16"/>
      <ellipse cx="84" cy="92" rx="70" ry="6" fill="#5d2311" opacity=".18"/>
      <path d="M16 32H152V90H16Z" fill="${wine}"/><path d="M20 28Q52 20 84 30V86Q52 76 20 84Z" fill="url(#page)"/><path d="M148 28Q116 20 84 30V86Q116 76 148 84Z" fill="url(#page2)"/>
      <path d="M28 40Q52 35 76 41M28 48Q52 43 76 49M28 56Q52 51 76 57M28 64Q46 60 60 62" fill="none" stroke="#c9b48d" stroke-width="1.8"/>
      ${icon('fruit-grapes', 97, 30, 38, '#7a2a55')}<path d="M98 74Q116 70 138 74" fill="none" stroke="#c9b48d" stroke-width="1.8"/>
      <g transform="translate(146 12)"><path d="M8 0H36L38.5 20C39 32 31 38 24 38.500V72C30 73 35 75 36 79H8C9 75 14 73 20 72V38.500C13 38 5 32 5.5 20Z" fill="#fff" opacity=".55"/><path d="M6 16H38L38.5 21C38.5 32 31 37 22 37S5.5 32 5.5 21Z" fill="${wine}"/><ellipse cx="22" cy="16" rx="16" ry="2.6" fill="#b9445a"/><path d="M11 4L9.5 22" stroke="#fff" stroke-width="2" opacity=".7" stroke-linecap="round"/></g>`,
  },
];

/**
 * Supplies the gilt gradient as well as the background, so the emblems filled with url(#gilt)
 * depend on it. With size 0 the rectangle is not rendered and only the gradients remain, which is
 * how the Android foreground stays transparent around its emblem.
 */
const brand = (size, round) => `<defs>${gradient(
  'bg',
  [
    [0, '#b8324a'],
    [1, '#6d1428'],
  ],
  { x: 0.4, y: 1 },
)}${gradient(
  'gilt',
  [
    [0, '#fff3d6'],
    [1, gold],
  ],
  { x: 0, y: 1 },
)}</defs>
  <rect width="${size}" height="${size}" rx="${round}" fill="url(#bg)"/>`;

/**
 * With scale 1 the width and height are the real pixel sizes, unlike the splash, which comes out
 * at 540. In the foreground the emblem, at size 190, starts at 121, 117 and ends near 311, 307,
 * inside the middle two thirds of 432, which run from 72 to 360.
 */
export const house = [
  {
    file: 'src/img/icon.png',
    width: 1024,
    height: 1024,
    scale: 1,
    colours: 256,
    svg: `${brand(1024, 0)}${emblem(192, 176, 640, 'url(#gilt)')}`,
  },
  // Android's adaptive icon: a launcher may crop all but the middle two thirds.
  { file: 'src/img/iconBackground.png', width: 432, height: 432, scale: 1, colours: 256, svg: brand(432, 0) },
  {
    file: 'src/img/iconForeground.png',
    width: 432,
    height: 432,
    scale: 1,
    colours: 256,
    svg: `${brand(0, 0)}${emblem(121, 117, 190, 'url(#gilt)')}`,
  },
  {
    file: 'src/img/splash.png',
    width: 180,
    height: 180,
    svg: `${emblem(45, 12, 90, wine)}${text('澄醴阁', 93, 142, 34, wine, { weight: 700, space: 6 })}${text('CHENG LI GE', 91, 162, 9.5, '#b08d45', { weight: 500, space: 3 })}`,
  },
];
