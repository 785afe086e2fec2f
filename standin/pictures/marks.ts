import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { lengthOf, linear, linearDown, picture, radialAt, round, words } from './svg';

/**
 * ES modules have no `require` of their own. This one looks packages up from this file's place, so
 * the icons are found wherever the package is installed.
 */
const { resolve } = createRequire(import.meta.url);

/** A drawing of the icon set, 24 by 24. */
const glyph = (name: string): string => {
  try {
    // Takes the first path of the file and only its outline, so that the caller decides on the
    // colour.
    return /<path d="([^"]+)"/.exec(readFileSync(resolve(`@mdi/svg/svg/${name}.svg`), 'utf8'))?.[1] ?? '';
  } catch {
    // A name without a file makes `resolve` or the reading throw. The empty outline lets the rest
    // of the picture appear, so a misspelt icon shows as a gap and not as an error.
    return '';
  }
};

/**
 * (x, y) is the centre, while an icon's own origin is its upper left corner, hence the step back
 * by half the size. `icon` asks for 92 in a picture of 96, which moves the glyph to (2, 2) and
 * scales it by 3.83.
 */
const placed = (name: string, x: number, y: number, size: number, fill: string) =>
  `<path transform="translate(${round(x - size / 2)} ${round(y - size / 2)}) scale(${size / 24})" d="${glyph(name)}" fill="${fill}"/>`;

export const icon = (name: string, color = '#5d2311') => picture(96, 96, placed(name, 48, 48, 92, color));

/** The member centre's pictures, by the file names that its menus hold. */
export const memberIcons: Record<string, string | undefined> = {
  'account-order': 'text-box-outline',
  'account-o-pay': 'wallet-outline',
  'account-o-pay-nofinish': 'progress-clock',
  'account-o-fahuo': 'package-variant-closed',
  'account-o-truck': 'truck-outline',
  'account-pelto': 'star-circle-outline',
  'account-yq-coupon': 'ticket-account',
  'account-tihuo-card': 'card-bulleted-outline',
  'account-cash-coupon': 'ticket-percent-outline',
  'account-wine-coupon': 'glass-wine',
  'account-history': 'history',
  'account-favorite-gray': 'heart-outline',
  'account-always-buy': 'basket-outline',
  'account-winelist': 'clipboard-list-outline',
  'account-v': 'shield-star-outline',
  'account-plus-rights': 'crown-outline',
  'account-user-add': 'account-plus-outline',
  'account-coupon-full': 'ticket-outline',
  'account-tel-full': 'phone-outline',
  'account-feedback': 'message-draw',
};

/** A ribbon for the corner of a product on offer. */
export const promotionMark = () =>
  picture(
    105,
    105,
    `<defs>${linear('r', [0, '#f0584d'], [1, '#b81f33'])}</defs><path d="M18 0H96V92L57 74L18 92Z" fill="url(#r)"/><path d="M24 0V84L57 69L90 84V0" fill="none" stroke="#ffd9a0" stroke-width="2" opacity=".7"/>`,
    words('特惠', { x: 57, y: 46, size: 32, fill: '#fff', weight: 700, sans: true }),
  );

/** A label at the foot of a product's picture. Cards draw it 36 high: the empty upper half keeps the bottle in sight. */
export const cornerLabel = (text: string) => {
  // 22 is the size of the letters and 30 the room around them, so a text of length 4 makes a label
  // 118 wide.
  const width = lengthOf(text) * 22 + 30;
  return picture(
    round(width),
    72,
    `<defs>${linear('l', [0, '#d33e4c'], [1, '#e98143'])}</defs><path d="M0 34H${width - 18}Q${width} 34 ${width} 53T${width - 18} 72H0Z" fill="url(#l)"/>`,
    words(text, { x: width / 2 - 3, y: 61, size: 22, fill: '#fff', sans: true }),
  );
};

/** Floats over the home page. */
export const giftMark = () =>
  picture(
    168,
    168,
    `<defs>${radialAt('g', [0.35, 0.3, 0.8], [0, '#f7796a'], [1, '#b31d32'])}</defs><circle cx="84" cy="84" r="80" fill="url(#g)"/><circle cx="84" cy="84" r="72" fill="none" stroke="#ffe0ad" stroke-width="2.5" opacity=".7"/>`,
    placed('gift', 84, 66, 68, '#ffe6bd'),
    words('兑好礼', { x: 84, y: 128, size: 30, fill: '#fff', weight: 700, sans: true }),
  );

/** The app's own icon. */
export const appIcon = () =>
  picture(
    512,
    512,
    `<defs>${linearDown('a', [0, '#a32a3c'], [1, '#4d0c19'])}${linearDown('w', [0, '#ffe9c6'], [1, '#e0ac66'])}</defs><rect width="512" height="512" rx="112" fill="url(#a)"/>`,
    '<path d="M166 96H346C362 214 330 288 266 296V392H322Q334 392 334 404V416H178V404Q178 392 190 392H246V296C182 288 150 214 166 96Z" fill="url(#w)"/><path d="M180 176Q256 206 332 176C332 236 306 274 256 276C206 274 180 236 180 176Z" fill="#8b1a2e"/>',
  );

/** How something runs, step by step. */
export const steps = (
  title: string,
  list: [icon: string, text: string][],
  ground = '#fff8ec',
  ink = '#5d2311',
) => {
  const width = 1125;
  // Each step gets an equal share of the width: five steps are 225 apart, with centres from 112.5
  // to 1012.5.
  const gap = width / list.length;
  // The dotted line runs from the first centre to the last and must come before the steps, which
  // cover it where they stand.
  return picture(
    width,
    375,
    `<rect width="${width}" height="375" fill="${ground}"/>`,
    words(title, { x: width / 2, y: 76, size: 40, fill: ink, weight: 700, spacing: 4 }),
    `<path d="M${gap / 2} 204H${width - gap / 2}" stroke="${ink}" stroke-width="3" stroke-dasharray="4 12" stroke-linecap="round" opacity=".5"/>`,
    ...list.map(([name, text], index) => {
      const x = gap * (index + 0.5);
      // The larger circle has the colour of the ground and cuts the dotted line off 6 before the
      // dark disc. The text may fill its share of the width less 16, which keeps neighbours apart.
      return `<circle cx="${x}" cy="204" r="58" fill="${ground}"/><circle cx="${x}" cy="204" r="52" fill="${ink}"/>${placed(name, x, 204, 54, '#fff3dd')}${words(text, { x, y: 312, size: 28, fill: ink, sans: true, width: gap - 16 })}`;
    }),
  );
};

/** A plan with places on it. */
export const plan = (title: string, places: [x: number, y: number, text: string, isOurs?: boolean][]) =>
  picture(
    1000,
    700,
    `<rect width="1000" height="700" fill="#eef1ea"/><path d="M60 430Q200 250 420 300T780 250Q900 250 950 360V560Q700 640 420 590T60 560Z" fill="#fff" stroke="#c8cdbf" stroke-width="5"/><path d="M110 470Q360 380 560 430T900 430" fill="none" stroke="#dfe4d6" stroke-width="46" stroke-linecap="round"/><path d="M110 470Q360 380 560 430T900 430" fill="none" stroke="#fff" stroke-width="3" stroke-dasharray="16 14"/>`,
    words(title, { x: 500, y: 110, size: 44, fill: '#5d2311', weight: 700, spacing: 4 }),
    ...places.map(([x, y, text, isOurs]) => {
      // The shop's own places stand out in red, with a larger pin and bolder words.
      const fill = isOurs ? '#d33e4c' : '#7c8b7a';
      // Raising the pin by 24 puts the lower edge of a small one, 48 high, exactly on `y`. The
      // large one, 76 high, reaches 14 below it, so its words start 10 further down.
      return `${placed('map-marker', x, y - 24, isOurs ? 76 : 48, fill)}${words(text, { x, y: y + (isOurs ? 44 : 34), size: isOurs ? 30 : 24, fill, sans: true, weight: isOurs ? 700 : 400 })}`;
    }),
  );
