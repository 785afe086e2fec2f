// Shared SVG pieces: colours, text, logo, bottle and the icon font's glyphs.
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const at = path => fileURLToPath(new URL(path, import.meta.url));
export const red = '#d33e4c';
export const wine = '#8c1f35';
export const gold = '#e9bd85';
export const navy = '#212c4f';

/** A glyph of the icon font, or another icon of its set, in a square of this size. */
export const icon = (name, x, y, size, fill) => {
  const own = at(`../iconfont/drawings/${name}.svg`);
  const svg = readFileSync(existsSync(own) ? own : at(`../../node_modules/@mdi/svg/svg/${name}.svg`), 'utf8');
  const path = svg.match(/ d="([^"]+)"/)[1];
  return `<path transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}" d="${path}"/>`;
};

export const text = (
  content,
  x,
  y,
  size,
  fill,
  { weight = 700, serif = true, anchor = 'middle', space = 0, more = '' } = {},
) =>
  `<text x="${x}" y="${y}" font-family="Noto ${serif ? 'Serif' : 'Sans'} CJK SC" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="${anchor}" letter-spacing="${space}" ${more}>${content}</text>`;

/** [offset, colour] pairs from left to right, or from top to bottom with y 1. */
export const gradient = (id, stops, { x = 1, y = 0 } = {}) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stops
    .map(
      ([at, colour, opacity = 1]) =>
        `<stop offset="${at}" stop-color="${colour}" stop-opacity="${opacity}"/>`,
    )
    .join('')}</linearGradient>`;

/** The brand's logo, a pavilion's roof over a wine glass, 100 by 100. */
export const emblem = (x, y, size, fill) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})" fill="${fill}">
    <path d="M50 6C47 20 34 30 6 33C9 36 11 39 12 43C31 42 43 37 50 29C57 37 69 42 88 43C89 39 91 36 94 33C66 30 53 20 50 6Z"/>
    <path d="M31 47H69C71 62 65 72 53.5 74V86C59 86.5 64 88 67 91V94H33V91C36 88 41 86.5 46.5 86V74C35 72 29 62 31 47ZM35.5 51C35.3 54 35.6 56.5 36.3 58.800C45 55.5 52 62 63.6 59C64.4 56.6 64.7 54 64.5 51Z" fill-rule="evenodd"/>
  </g>`;

/** A red wine's bottle, 100 wide and 380 high. */
export const bottle = (id, { foil, label }) => {
  const shape =
    'M37 4Q37 1 40 1H60Q63 1 63 4V18Q65 19 65 22V26Q65 28 63.5 29V106C63.5 124 94 126 94 156V366Q94 379 80 379H20Q6 379 6 366V156C6 126 36.5 124 36.5 106V29Q35 28 35 26V22Q35 19 37 18Z';
  return `<defs>
    ${gradient(`${id}-glass`, [
      [0, '#0c100d'],
      [0.1, '#2b3a2e'],
      [0.2, '#131a15'],
      [0.55, '#1a231c'],
      [0.8, '#0d120e'],
      [0.93, '#36463a'],
      [1, '#0a0d0b'],
    ])}
    ${gradient(`${id}-foil`, [
      [0, foil[0]],
      [0.25, foil[1]],
      [0.5, foil[0]],
      [0.85, foil[0]],
      [0.95, foil[1]],
      [1, foil[0]],
    ])}
    ${gradient(`${id}-shade`, [
      [0, '#000', 0.34],
      [0.14, '#000', 0.02],
      [0.3, '#fff', 0.16],
      [0.45, '#fff', 0],
      [0.8, '#000', 0.06],
      [1, '#000', 0.4],
    ])}
    ${gradient(
      `${id}-light`,
      [
        [0, '#fff', 0],
        [0.12, '#fff', 0.55],
        [0.85, '#fff', 0.35],
        [1, '#fff', 0],
      ],
      { x: 0, y: 1 },
    )}
    <clipPath id="${id}-clip"><path d="${shape}"/></clipPath>
  </defs>
  <ellipse cx="50" cy="378" rx="50" ry="4" fill="#000" opacity=".16"/>
  <path d="${shape}" fill="url(#${id}-glass)"/>
  <g clip-path="url(#${id}-clip)">
    <rect x="30" width="40" height="100" fill="url(#${id}-foil)"/>
    <rect x="30" y="28" width="40" height="1.5" fill="#000" opacity=".3"/>
    <rect x="30" y="96" width="40" height="4" fill="${foil[2]}"/>
    <path d="M14 176V160C14 136 42 132 43 108" fill="none" stroke="url(#${id}-light)" stroke-width="4"/>
    <rect x="12" y="170" width="5" height="196" rx="2.5" fill="url(#${id}-light)"/>
    <rect x="6" y="196" width="88" height="132" fill="#f7f1e3"/>${label}
    <rect x="6" y="196" width="88" height="132" fill="url(#${id}-shade)"/>
  </g>`;
};

/** A rubber stamp, drawn at a slant. */
export const stamp = (size, word, colour) =>
  `<g transform="rotate(-18 ${size / 2} ${size / 2}) scale(${size / 60})" fill="none" stroke="${colour}" opacity=".85">
    <circle cx="30" cy="30" r="27" stroke-width="2"/><circle cx="30" cy="30" r="23" stroke-width=".8"/>
    <path d="M21 15.500H39M21 44.500H39" stroke-width="1" stroke-dasharray="2 2.2"/>
    <rect x="1.5" y="20.5" width="57" height="19" rx="2" fill="#fff" stroke-width="1.6"/></g>
  <g transform="rotate(-18 ${size / 2} ${size / 2}) scale(${size / 60})" opacity=".95">${text(word, 30.5, 35.3, 14.5, colour, { serif: false, space: 1 })}</g>`;
