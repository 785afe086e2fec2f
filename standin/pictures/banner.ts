/*
 * Composes an advert as one SVG from a size, its words and the products found for it. `banner`
 * settles the theme, chooses one of four layouts by the proportions and stacks ground, tendrils
 * and layout, later layers covering earlier ones. The layouts `wide` and `high` paint the lit arch
 * and the bottles before the words, while `plate` and `strip` set words alone. `stage` refers to
 * the gradients `arch` and `glow` by id, so it only works inside a picture for which `banner` has
 * defined them.
 */
import type { Product } from '../mall/seed/products';
import type { Banner } from './addresses';
import { bottles } from './bottle';
import { lengthOf, linear, linearDown, picture, radial, round, words } from './svg';

/**
 * Colours of one theme. `accent` is also the ground of the button on which `buttonInk` is written,
 * so the two must stay in contrast when either changes.
 */
interface Theme {
  ground: [string, string];
  /** Behind the bottles. */
  arch: [string, string];
  ink: string;
  accent: string;
  buttonInk: string;
}

/**
 * The key type takes in each theme name that `Banner` allows, so a name added there doesn't
 * compile until it has colours here.
 */
const themes: Record<NonNullable<Banner['theme']>, Theme> = {
  wine: {
    ground: ['#6b1626', '#2e0810'],
    arch: ['#a43a48', '#5a1320'],
    ink: '#fff3e0',
    accent: '#e3b873',
    buttonInk: '#3d0b15',
  },
  night: {
    ground: ['#232f4d', '#0d1324'],
    arch: ['#4b5f8f', '#1c2743'],
    ink: '#f4efe2',
    accent: '#d8b577',
    buttonInk: '#131a2e',
  },
  paper: {
    ground: ['#f7efdf', '#e6d5b8'],
    arch: ['#fffaf0', '#dcc6a0'],
    ink: '#4a2416',
    accent: '#9a5a2c',
    buttonInk: '#fff8ea',
  },
  gold: {
    ground: ['#f3d79b', '#c48f3f'],
    arch: ['#fff0cb', '#dba854'],
    ink: '#4b2a0c',
    accent: '#7a4312',
    buttonInk: '#fff3d6',
  },
  vine: {
    ground: ['#3f5a35', '#16241a'],
    arch: ['#7b9a5e', '#33492d'],
    ink: '#f7f2df',
    accent: '#dcc27c',
    buttonInk: '#1d2c1b',
  },
  sea: {
    ground: ['#2f6d80', '#10303e'],
    arch: ['#7fb6c0', '#2b6072'],
    ink: '#f3f7f2',
    accent: '#efd08f',
    buttonInk: '#12333f',
  },
};

/** An advert. Wide ones have their words on the left, high ones above the bottles, strips nothing but the title. */
export const banner = (width: number, height: number, given: Banner, products: Product[]): string => {
  // The name can come straight from an address's query, where its type isn't checked. The second
  // fallback gives wine to a name that finds nothing in the table, the first to a missing one.
  const theme = themes[given.theme ?? 'wine'] ?? themes.wine;
  // The order of the tests matters, as strips are often lower than 200 too: 1110 by 120 has the
  // ratio 9.25 and becomes a strip before the height is asked. 300 by 150 is a plate, 1125 by 582
  // wide and 500 by 500 high.
  const compose = width / height > 5 ? strip : height < 200 ? plate : width / height > 1.25 ? wide : high;
  return picture(
    width,
    height,
    `<defs>${linear('ground', [0, theme.ground[0]], [1, theme.ground[1]])}${linearDown('arch', [0, theme.arch[0]], [1, theme.arch[1], 0.2])}${radial('glow', [0, theme.arch[0], 0.75], [0.5, theme.arch[0], 0.25], [1, theme.arch[0], 0])}${linearDown('shade', [0, '#000', 0], [0.75, '#000', 0], [1, '#000', 0.22])}</defs>`,
    `<rect width="${width}" height="${height}" fill="url(#ground)"/>`,
    vines(width, height, theme.accent),
    compose(width, height, given, theme, products),
  );
};

/**
 * `given.bottles` holds the ids that were asked for, `products` those that were found, which may
 * be fewer.
 */
type Compose = (width: number, height: number, given: Banner, theme: Theme, products: Product[]) => string;

/**
 * Stacks the lines that are given into one block, centres it in the height and walks down it while
 * drawing.
 */
const wide: Compose = (width, height, { eyebrow, title, text, button, bottles: shown }, theme, products) => {
  // Ids alone aren't enough: if none of them is found, the words take the whole width instead of
  // leaving a gap for an empty arch.
  const hasBottles = !!shown?.length && products.length > 0;
  const left = width * 0.065;
  // With bottles the words end at 0.525 of the width (0.065 + 0.46), before the arch, which begins
  // at 0.59 (0.77 less half of 0.36).
  const room = hasBottles ? width * 0.46 : width * 0.86;
  const unit = Math.min(height / 10, width / 24);
  const size = Math.min(unit * 1.75, room / lengthOf(title));
  // Heights of the slots from top to bottom; the indexes are used again below. A missing line
  // leaves undefined or an empty string, which counts as 0 in the sum.
  const lines = [eyebrow && unit * 1.1, size * 1.2, text && unit * 1.35, button && unit * 2.1];
  // For 1000 by 400, `unit` is 40. A title of size 70 and a text take 84 + 54 = 138, so the block
  // starts at 131 and the title is set at 131 + 84 - 16.8 = 198.2.
  let y = (height - lines.reduce<number>((sum, line) => sum + (line || 0), 0)) / 2;
  // Moves `y` to the foot of the next slot and returns it. As it changes `y`, it must run once for
  // each line drawn and in the order of `lines`.
  const below = (line: string | number | undefined) => (y += Number(line) || 0);
  const say = { x: left, anchor: 'start', width: room } as const;
  return [
    hasBottles
      ? stage(width * 0.77, height, width * 0.36, theme) +
        bottles(products, width * 0.77, height * 0.94, height * 0.84, height * 0.27)
      : '',
    eyebrow &&
      words(eyebrow, {
        ...say,
        y: below(lines[0]) - unit * 0.45,
        size: unit * 0.66,
        fill: theme.accent,
        spacing: unit * 0.12,
      }),
    words(title, { ...say, y: below(lines[1]) - size * 0.24, size, fill: theme.ink, weight: 700 }),
    text &&
      words(text, {
        ...say,
        y: below(lines[2]) - unit * 0.35,
        size: unit * 0.74,
        fill: theme.ink,
        opacity: 0.85,
      }),
    button && pill(left, below(lines[3]) - unit * 1.35, unit, button, theme, 'start'),
  ]
    .filter(Boolean)
    .join('');
};

/**
 * Words hang from the top, the button sits at the foot, and the bottles get the height left
 * between.
 */
const high: Compose = (width, height, { eyebrow, title, text, button }, theme, products) => {
  const unit = width / 14;
  const middle = width / 2;
  const size = Math.min(unit * 1.75, (width * 0.82) / lengthOf(title));
  const top = height * (height > width * 1.8 ? 0.14 : 0.09);
  // The button starts 2.3 units above the lower edge, so the bottles stand one unit higher.
  // Without a button they stand at 80 % of the height.
  const floor = height - (button ? unit * 3.3 : height * 0.2);
  const say = { x: middle, width: width * 0.86 };
  const head = top + unit * 3.6;
  // For 500 by 500 without a button: floor 400, head about 174 and unit about 36 leave bottles 191
  // high. Within the proportions that `banner` sends here this stays above a fifth of the height,
  // even with a button.
  const tall = Math.min(floor - head - unit, width * 1.04);
  return [
    products.length
      ? stage(middle, floor + unit * 0.4, width * 0.74, theme, tall * 1.12) +
        bottles(products, middle, floor, tall, width * 0.22)
      : '',
    eyebrow &&
      words(eyebrow, { ...say, y: top, size: unit * 0.62, fill: theme.accent, spacing: unit * 0.14 }),
    words(title, {
      ...say,
      y: top + unit * 0.5 + size,
      size,
      fill: theme.ink,
      weight: 700,
      spacing: unit * 0.06,
    }),
    text &&
      words(text, { ...say, y: top + unit * 1.7 + size, size: unit * 0.66, fill: theme.ink, opacity: 0.85 }),
    button && pill(middle, height - unit * 2.3, unit * 1.1, button, theme, 'middle'),
  ]
    .filter(Boolean)
    .join('');
};

/** Too small for more than a name, as on a logo. */
const plate: Compose = (width, height, { title }, theme) => {
  // The smaller of two limits, so that a long name shrinks to 80 % of the width and a short one
  // doesn't outgrow the height.
  const size = Math.min(height * 0.28, (width * 0.8) / lengthOf(title));
  return words(title, {
    x: width / 2,
    y: height / 2 + size * 0.36,
    width,
    size,
    fill: theme.ink,
    weight: 700,
  });
};

const strip: Compose = (width, height, { title, text }, theme) => {
  const size = height * 0.42;
  // Distance from the middle to where each rule begins: half the title plus one letter size as a
  // gap. At a height of 120 and a title length of 5 that is 126 + 50.4 = 176.4.
  const half = (lengthOf(title) * size) / 2 + size;
  const middle = width / 2;
  const y = height * (text ? 0.5 : 0.64);
  // `side` is -1 or 1 and mirrors both the starting point and the direction of the line, so both
  // rules run outwards.
  const rule = (side: number) =>
    `<path d="M${middle + side * half} ${y - size * 0.34}h${side * size * 2.6}" stroke="${theme.accent}" stroke-width="${round(height * 0.015)}"/><circle cx="${middle + side * half}" cy="${y - size * 0.34}" r="${round(height * 0.035)}" fill="${theme.accent}"/>`;
  return `${words(title, { x: middle, y, size, fill: theme.ink, weight: 700, spacing: size * 0.16 })}${rule(-1)}${rule(1)}${text ? words(text, { x: middle, y: height * 0.8, size: height * 0.17, fill: theme.ink, opacity: 0.8, spacing: 2 }) : ''}`;
};

/** The arch and the light in which the bottles stand. */
const stage = (x: number, floor: number, width: number, { accent }: Theme, height = floor * 0.9) => {
  const half = width / 2;
  // Insetting shortens the radius but keeps the centre, so the inner line runs parallel to the
  // edge: at a width of 360 the radii are 180 and 169.2. The path stays open at the floor; the
  // filled arch closes it with Z, the outline doesn't.
  const arch = (inset: number) =>
    `M${round(x - half + inset)} ${round(floor)}V${round(floor - height + half)}A${round(half - inset)} ${round(half - inset)} 0 0 1 ${round(x + half - inset)} ${round(floor - height + half)}V${round(floor)}`;
  return `<ellipse cx="${x}" cy="${floor - height * 0.45}" rx="${width * 0.95}" ry="${height * 0.8}" fill="url(#glow)"/><path d="${arch(0)}Z" fill="url(#arch)" opacity=".6"/><path d="${arch(width * 0.03)}" fill="none" stroke="${accent}" stroke-opacity=".55" stroke-width="${round(width * 0.005)}"/>`;
};

/**
 * `x` is the left edge for 'start' and the centre for 'middle'; the words are centred on the
 * button in both cases.
 */
const pill = (
  x: number,
  y: number,
  unit: number,
  text: string,
  { accent, buttonInk }: Theme,
  anchor: 'start' | 'middle',
) => {
  // Allows slightly more per letter than the 0.66 at which the words are set, plus 0.8 units of
  // padding at either end.
  const width = lengthOf(text) * unit * 0.68 + unit * 1.6;
  const left = anchor === 'start' ? x : x - width / 2;
  return `<rect x="${round(left)}" y="${round(y)}" width="${round(width)}" height="${round(unit * 1.35)}" rx="${round(unit * 0.68)}" fill="${accent}"/>${words(text, { x: left + width / 2, y: y + unit * 0.92, size: unit * 0.66, fill: buttonInk, weight: 600, sans: true })}`;
};

/** Tendrils along the edges, hardly to be seen. */
const vines = (width: number, height: number, ink: string) => {
  // The branch is about 270 wide before scaling, so it becomes roughly as long as the picture's
  // shorter side.
  const size = Math.min(width, height) / 260;
  const leaf = (x: number, y: number, turn: number, part: number) =>
    `<path transform="translate(${x} ${y}) rotate(${turn}) scale(${part})" d="M0 0C-8 2 -20 -4 -20 -14C-30 -18 -28 -32 -18 -32C-18 -44 -6 -50 0 -42C6 -50 18 -44 18 -32C28 -32 30 -18 20 -14C20 -4 8 2 0 0M0 6V-36M0 -10L-15 -20M0 -10L15 -20"/>`;
  const branch = `<path d="M-10 20C40 -6 90 34 140 4S230 -8 262 26M140 4q14 -26 34 -14t-2 18"/>${leaf(44, 12, -24, 0.7)}${leaf(96, 18, 160, 0.62)}${leaf(160, 0, 18, 0.58)}${leaf(212, 6, 190, 0.5)}`;
  const drawn = (x: number, y: number, turn: number) =>
    `<g transform="translate(${round(x)} ${round(y)}) rotate(${turn}) scale(${round(size * 10) / 10})">${branch}</g>`;
  // The strokes are scaled together with the branch, so dividing by `size` keeps them about as
  // thin on large adverts as on small ones. The second branch is the first after half a turn, 186
  // against 6 degrees.
  return `<g fill="none" stroke="${ink}" stroke-width="${round(1.3 / size + 0.2)}" opacity=".24">${drawn(0, height * 0.04, 6)}${drawn(width, height * 0.97, 186)}</g>`;
};
