/*
 * Holds four still lifes as finished SVG markup, put together once when the module loads. Each
 * string begins with a full 900 by 900 ground, wall or linen, and brings along the gradients it
 * defines itself, so it can go into a picture of that size without other layers. `productPicture`
 * in bottle.ts picks one by a product's `accessory` and takes the glasses when none is named.
 * Gradients are found by id within the finished picture, so a new one needs an id that the same
 * drawing doesn't use yet.
 */
import { linear, linearDown, radial } from './svg';
import { decanter, glass, wineGradients } from './view';

/**
 * Ground of the two drawings that embed the glass and the decanter from view.ts, which is why
 * `wineGradients` travels in the same string.
 */
const wall = `<defs>${wineGradients}${radial('wall', [0, '#b8aaa0'], [1, '#6d5f59'])}</defs><rect width="900" height="900" fill="url(#wall)"/>`;
const linen = `<defs>${radial('linen', [0, '#fff'], [1, '#f1e8db'])}</defs><rect width="900" height="900" fill="url(#linen)"/>`;

/**
 * `width` is the radius, not the full breadth: 270 at x 450 darkens 180 to 720, and 27 above and
 * below `y`. It has to come before the object in the string, since SVG paints in order and the
 * object must cover it.
 */
const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.1}" fill="#000" opacity=".22"/>`;

/** One turn of the screw after the other. */
const worm = [0, 1, 2, 3, 4, 5]
  .map(turn => `M-15 ${turn * 27}Q0 ${turn * 27 + 22} 15 ${turn * 27 + 12}`)
  .join('');

/** What a wine shop sells beside wine, 900 by 900. */
export const accessories = {
  /** A pair of crystal glasses with wine in them. */
  glasses: `${wall}${shadow(320, 806, 130)}${shadow(590, 846, 140)}<g transform="translate(320 806) scale(1.7)">${glass}</g><g transform="translate(590 846) scale(1.8)">${glass}</g>`,

  decanter: `${wall}${shadow(450, 800, 270)}<g transform="translate(450 800) scale(1.55)">${decanter}</g>`,

  /** A waiter's corkscrew, its screw half out. */
  corkscrew: `${linen}<defs>${linear('steel', [0, '#7d8388'], [0.3, '#f3f5f6'], [0.6, '#aab0b5'], [1, '#62686d'])}${linearDown('rosewood', [0, '#a4573a'], [0.4, '#6e2f1c'], [1, '#3d160c'])}</defs>
<g transform="translate(470 430) rotate(-24)"><ellipse cx="10" cy="96" rx="330" ry="26" fill="#000" opacity=".12"/>
<path d="M-318 -6Q-330 -58 -268 -60L250 -46Q300 -44 300 0T250 44L-160 52Q-300 62 -318 -6Z" fill="url(#rosewood)"/>
<path d="M-290 -34Q-100 -50 240 -30" stroke="#fff" stroke-opacity=".28" stroke-width="9" fill="none" stroke-linecap="round"/>
${[-200, 0, 190].map(x => `<circle cx="${x}" cy="2" r="14" fill="url(#steel)"/><circle cx="${x}" cy="2" r="6" fill="#555"/>`).join('')}
<path d="M262 -52H332Q360 -52 360 -20V150Q360 176 334 176H318V30Q318 12 300 12H262Z" fill="url(#steel)"/><path d="M334 176V150H360V160Z" fill="#5e6468"/>
<g transform="translate(0 62) rotate(8)"><path d="M-9 -34H9V6H-9Z" fill="url(#steel)"/><path d="M0 0V170" stroke="#868d92" stroke-width="5"/><path d="${worm}" fill="none" stroke="url(#steel)" stroke-width="11" stroke-linecap="round"/><path d="M-13 160L4 214L9 166Z" fill="#868d92"/></g></g>`,

  /** A wooden case for two bottles. */
  case: `${linen}<defs>${linearDown('pine', [0, '#e6c391'], [0.5, '#d6ab72'], [1, '#b98850'])}${linear('side', [0, '#a8763f'], [1, '#c7965a'])}</defs>${shadow(450, 800, 340)}
<path d="M150 300L450 210L750 300V760L450 800L150 760Z" fill="url(#side)"/><path d="M150 300L450 350L750 300L450 210Z" fill="#f0d4a8"/>
<path d="M150 300L450 350V800L150 760Z" fill="url(#pine)"/><path d="M450 350L750 300V760L450 800Z" fill="#c1935a"/>
<path d="M150 452L450 502L750 452M150 606L450 650L750 606" stroke="#8d5f30" stroke-opacity=".5" stroke-width="3" fill="none"/>
<path d="M330 262Q450 110 570 262" fill="none" stroke="#8a6a45" stroke-width="17" stroke-linecap="round"/><path d="M330 262Q450 110 570 262" fill="none" stroke="#d8bd95" stroke-width="5" stroke-dasharray="9 9"/>
<g transform="translate(300 566) skewY(8)" fill="none" stroke="#6b3a1c" stroke-opacity=".8" stroke-width="7"><circle r="78"/><path d="M-30 -44H30Q36 6 0 12Q-36 6 -30 -44ZM0 12V44M-24 46H24" stroke-linejoin="round"/></g>`,
};
