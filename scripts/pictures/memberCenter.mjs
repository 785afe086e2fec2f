// Pictures of the member centre.
import { gradient, icon } from './kit.mjs';

const width = 430;
const height = 320;

/** A bunch of grapes with its leaf, 60 wide; it hangs from its stem. */
const grapes = (x, y, scale, turn) => {
  const rows = [4, 5, 4, 3, 2, 1];
  const berries = rows.flatMap((count, row) =>
    Array.from(
      { length: count },
      (_, index) =>
        `<circle cx="${((index - (count - 1) / 2) * 11.6).toFixed(1)}" cy="${22 + row * 9.6}" r="6.4"/>`,
    ),
  );
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})"><g fill="#fff" fill-opacity=".07" stroke="#fff" stroke-opacity=".15" stroke-width=".8">${berries.join('')}</g><path d="M0 16C-2 6 4 -4 14 -12M2 8C-14 12 -30 6 -34 -8C-22 -16 -8 -12 2 8M2 8C-10 2 -20 -2 -30 -6" fill="#fff" fill-opacity=".06" stroke="#fff" stroke-opacity=".2" stroke-width="1.2" stroke-linecap="round"/></g>`;
};

export const memberCenter = [
  {
    file: 'src/img/txbg.jpg',
    width: 66,
    height: 66,
    quality: 84,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#fbeee2'],
        [1, '#ecd3bd'],
      ],
      { x: 0, y: 1 },
    )}${gradient(
      'body',
      [
        [0, '#c79580'],
        [1, '#a96a5c'],
      ],
      { x: 0, y: 1 },
    )}</defs><rect width="66" height="66" fill="url(#bg)"/><path d="M10 66C10 49 20 42 33 42S56 49 56 66Z" fill="url(#body)"/><circle cx="33" cy="27" r="12.500" fill="#fbeee2"/><circle cx="33" cy="27" r="11" fill="url(#body)"/>`,
  },
  {
    file: 'src/img/vrtitico.png',
    width: 22,
    height: 22,
    svg: `<defs>${gradient(
      'gilt',
      [
        [0, '#fdf0bd'],
        [1, '#e3b04b'],
      ],
      { x: 0, y: 1 },
    )}</defs>${icon('crown', 0, 0, 22, 'url(#gilt)')}`,
  },
  {
    file: 'src/img/memberHeader.jpg',
    width,
    height,
    scale: 2,
    quality: 80,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#c8364a'],
        [0.55, '#b02741'],
        [1, '#7d1730'],
      ],
      { x: 1, y: 0.8 },
    )}<radialGradient id="light" cx=".12" cy="0" r=".8"><stop offset="0" stop-color="#ff8f7d" stop-opacity=".55"/><stop offset="1" stop-color="#ff8f7d" stop-opacity="0"/></radialGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#bg)"/><rect width="${width}" height="${height}" fill="url(#light)"/>
    <path d="M210 -10C260 30 330 -6 372 34S420 96 446 90" fill="none" stroke="#fff" stroke-opacity=".14" stroke-width="1.4"/>
    ${grapes(366, 44, 1.25, 8)}${grapes(268, 22, 0.8, -10)}`,
  },
];
