// The smart cabinet's list, its binding page and the tip for smart labels.
import { bottle, gold, gradient, icon, text } from './kit.mjs';

const folder = 'src/appModules/wineCabinet/images';
/**
 * Calls draw with 0 to count - 1 and joins the pieces without a separator, since an array put
 * straight into a template would bring commas into the SVG. The cabinet nests it, 8 shelves of 7
 * slots, and a slot that draws nothing leaves a gap: slot 4 on shelf 0, slot 1 on shelf 1, none on
 * shelf 2.
 */
const repeat = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');
/**
 * The cabinet picks from these with a fixed % 5, so keep five entries: fewer would write undefined
 * as a fill, and a sixth would not show there. The order matters too, as the bottle pictures take
 * entries by index.
 */
const foils = ['#8c1f35', '#b08d45', '#5b1420', '#2f4a3a', '#a5404f'];

/** A lit cabinet with a glass door, 160 wide and 320 high. */
const cabinet = (x, y, scale) => `<g transform="translate(${x} ${y}) scale(${scale})">
  ${gradient(
    'light',
    [
      [0, '#6b4a25'],
      [1, '#1b130b'],
    ],
    { x: 0, y: 1 },
  )}
  <rect width="160" height="312" rx="6" fill="#1c1c1e" stroke="#55524c" stroke-width="1.5"/>
  <rect x="12" y="34" width="136" height="262" rx="2" fill="url(#light)"/>
  ${repeat(
    8,
    shelf => `${repeat(7, slot => ((shelf * 3 + slot) % 9 === 4 ? '' : `<circle cx="${26 + slot * 18}" cy="${54 + shelf * 32}" r="8" fill="#10150f"/><circle cx="${26 + slot * 18}" cy="${54 + shelf * 32}" r="3.4" fill="${foils[(shelf * 2 + slot) % 5]}"/>`))}
    <rect x="12" y="${61 + shelf * 32}" width="136" height="6" fill="#b98b55"/>`,
  )}
  <path d="M12 34H84L12 200Z" fill="#fff" opacity=".06"/>
  <rect x="56" y="9" width="48" height="17" rx="2" fill="#000"/>${text('12℃', 80, 22, 11, gold, { serif: false, weight: 500 })}
  <rect x="151" y="110" width="3.5" height="90" rx="1.7" fill="#b9b4a8"/>
  <path d="M12 312h18v8H12ZM130 312h18v8h-18Z" fill="#333"/></g>`;

/**
 * The light edge is drawn after the floor and starts one unit higher, so it covers the seam
 * between wall and floor: at height 188 the floor starts at 172 and the edge at 171.
 */
const cellar = (width, height) =>
  `${gradient('wall', [
    [0, '#17110d'],
    [0.34, '#261a12'],
    [1, '#6a4a2b'],
  ])}<rect width="${width}" height="${height}" fill="url(#wall)"/>
  <rect y="${height - 16}" width="${width}" height="16" fill="#120c08"/><rect y="${height - 17}" width="${width}" height="2" fill="#b98b55" opacity=".6"/>`;

/**
 * Written in the bottle's own units, where x 50 is the middle: the frame runs from 12 to 88 and
 * both lines of text sit at 50. It scales with whatever group holds the bottle.
 */
const label = `<rect x="12" y="202" width="76" height="120" fill="none" stroke="#b08d45"/>${text('GRAND VIN', 50, 250, 11, '#2a2118')}${text('BORDEAUX', 50, 280, 9, '#7b5a1e')}`;

/**
 * The cabinet measures 160 by 320 before scaling, which gives the placements here: at 1.15 it is
 * 184 wide and x 108 centres it in 400, and at 0.25 it is 40 by 80, leaving a margin of 2 in the
 * 44 by 84 picture. In the scan tip, bar widths cycle through 1, 2, 3, 1.5 and 2.5 at a step of 4,
 * so a gap of at least 1 remains between bars, and the last bar ends at 231.5, inside the green
 * frame that ends at 242.
 */
export const cabinetList = [
  {
    file: `${folder}/cabinet_preview_full.jpg`,
    width: 400,
    height: 700,
    scale: 2,
    svg: `<radialGradient id="glow" cy=".48" r=".55"><stop stop-color="#4a3520"/><stop offset="1" stop-color="#000"/></radialGradient>
      <rect width="400" height="700" fill="url(#glow)"/>
      ${text('岚柏智能酒柜', 200, 78, 30, gold, { space: 4 })}
      ${text('每一瓶藏酒，都了然于心', 200, 112, 15, '#d1d1d1', { serif: false, weight: 400, space: 2 })}
      ${cabinet(108, 146, 1.15)}
      ${text('智能识酒 · 远程控温 · 存取记录', 200, 552, 14, '#999', { serif: false, weight: 400, space: 1 })}`,
  },
  { file: `${folder}/ruvanelle-cabinet.png`, width: 44, height: 84, svg: cabinet(2, 2, 0.25) },
  { file: `${folder}/bouquet03.jpg`, width: 360, height: 188, scale: 2, svg: cellar(360, 188) },
  {
    file: `${folder}/bouquetBottle.jpg`,
    width: 360,
    height: 188,
    scale: 2,
    svg: `${cellar(360, 188)}${repeat(3, index => `<g transform="translate(${166 + index * 56} 21) scale(.4)">${bottle(`b${index}`, { foil: [foils[index], gold, '#2c0a10'], label })}</g>`)}`,
  },
  { file: `${folder}/offline2.png`, width: 36, height: 36, svg: icon('wifi-off', 0, 0, 36, '#fff') },
  { file: `${folder}/zh-offline.png`, width: 24, height: 24, svg: icon('wifi-off', 0, 0, 24, '#999') },
  {
    file: `${folder}/scanTip.png`,
    width: 280,
    height: 280,
    colours: 128,
    svg: `<rect width="280" height="280" rx="10" fill="#252525"/>
      <g transform="translate(34 22) scale(.62)">${bottle('tip', { foil: [foils[0], foils[4], gold], label })}</g>
      <path d="M73 72Q104 66 128 96" fill="none" stroke="${gold}" stroke-width="1.5"/>
      <rect x="118" y="86" width="136" height="104" rx="8" fill="#f7f1e3"/><circle cx="129" cy="97" r="3.5" fill="#252525"/>
      ${text('智能标签', 186, 110, 13, '#2a2118', { serif: false, space: 2 })}
      ${repeat(24, index => `<rect x="${138 + index * 4}" y="130" width="${1 + ((index * 7) % 5) / 2}" height="38" fill="#111"/>`)}
      <path d="M130 134V123H141M231 123H242V134M242 164V175H231M141 175H130V164M126 149H246" fill="none" stroke="#37b44a" stroke-width="2"/>
      ${text('对准此处条码', 186, 218, 13, gold, { serif: false, weight: 400 })}`,
  },
];
