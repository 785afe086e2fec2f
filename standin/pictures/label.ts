/*
 * Prints a label onto a bottle, in the bottle's own measures: x 0 is its middle and y counts down
 * from the mouth. One generator seeded by the wine's name chooses the colours, then the emblem,
 * and is handed on to the emblem for its details, so an extra draw in between changes what
 * follows. The lines of text stand at fixed shares of the label's height. Shading is painted last,
 * over paper and print alike.
 */
import type { Wine } from '../mall/seed/wines';
import { linear, type Random, round, seededRandom, words } from './svg';

interface Look {
  paper: string;
  ink: string;
  accent: string;
}

const looks: Look[] = [
  { paper: '#f6f0e2', ink: '#2b211b', accent: '#8c1c2b' },
  { paper: '#fbf8f1', ink: '#23201d', accent: '#a5823c' },
  { paper: '#efe6d2', ink: '#3a2416', accent: '#5d2311' },
  { paper: '#fdfcf8', ink: '#1f2733', accent: '#2b4570' },
  { paper: '#f3efe7', ink: '#26261f', accent: '#5c6b3c' },
];
/**
 * Kept out of `looks` because it has a chance of its own, about one label in seven.
 */
const dark: Look = { paper: '#1b1a1c', ink: '#f1e7cf', accent: '#c9a35a' };

/** A bottle's label: the estate's emblem, its name in both languages, region and vintage. */
export const label = (
  wine: Wine,
  year: number,
  { top, height }: { top: number; height: number },
  half: number,
  id: string,
): string => {
  // The suffix gives the label a sequence apart from the foil's, which is seeded with the bare
  // name.
  const random = seededRandom(`${wine.nameEn}label`);
  const { paper, ink, accent } = random.next() < 0.14 ? dark : random.pick(looks);
  // Leaves 3 of glass free at either edge: a bordeaux with `half` 77 gets a label 148 wide.
  const side = half - 3;
  const width = 2 * side;
  // Depth of the curve's control point. The edge itself sags half as much, 3.5 in the middle,
  // which makes the sheet look wrapped round the glass.
  const bend = 7;
  const sheet = (inset: number) =>
    `M${inset - side} ${top + inset}Q0 ${top + inset + bend} ${side - inset} ${top + inset}V${top + height - inset}Q0 ${top + height - inset + bend} ${inset - side} ${top + height - inset}Z`;
  // Takes the shortest beginning of the name that ends in one of these words: 雾岭酒庄私藏 gives 雾岭酒庄
  // and leaves 私藏 for the second line. Without such a word the whole name counts as the estate.
  const [estateCn = wine.name] = wine.name.match(/^.*?(?:酒庄|酒园|古堡|父子|园)/) ?? [];
  // May end up empty, when nothing but the kind of wine follows the estate. The second line is
  // then left out and the English lines move up.
  const rest = wine.name.slice(estateCn.length).replace(/干[红白]$/, '');
  const art = random.pick([manor, crest, vineLeaf, tower])(random, ink, accent);
  // The emblem's foot is set 14 above this point. On a bordeaux label its scale is the smaller of
  // 1.32 by height and 126 / 136 = 0.93 by width, so there the width decides.
  const middle = top + height * 0.41;
  // `at` is a share of the label's height. `more` is spread last and can override the settings
  // before it, including the width that leaves 11 free on either side.
  const line = (text: string, at: number, size: number, fill = ink, more = {}) =>
    words(text, { x: 0, y: round(top + height * at + 4), size, fill, width: width - 22, ...more });

  return `<defs>${linear(`${id}p`, [0, '#000', 0.42], [0.12, '#000', 0.12], [0.3, '#fff', 0.22], [0.55, '#fff', 0], [0.84, '#000', 0.1], [1, '#000', 0.46])}</defs>
<path d="${sheet(0)}" fill="${paper}"/>
<path d="${sheet(5)}" fill="none" stroke="${accent}" stroke-width="1.3"/>
<path d="${sheet(8.5)}" fill="none" stroke="${accent}" stroke-width=".5"/>
<g transform="translate(0 ${round(middle - 14)}) scale(${Math.min(height * 0.0056, (width - 22) / 136).toFixed(2)})">${art}</g>
${line(estateCn, 0.55, 23, ink, { weight: 700, spacing: 1 })}
${rest ? line(rest, 0.63, 11, accent, { spacing: 1 }) : ''}
${line(wine.nameEn, rest ? 0.72 : 0.68, 13, ink, { italic: true })}
${line(wine.appellationEn.toUpperCase(), rest ? 0.79 : 0.77, 7.5, ink, { spacing: 0.6, opacity: 0.8 })}
${line(String(year), 0.91, 20, accent, { weight: 700, spacing: 3 })}
<path d="${sheet(0)}" fill="url(#${id}p)"/>`;
};

/** Drawings stand on (0, 0), about 60 high and 100 wide. */
type Drawing = (random: Random, ink: string, accent: string) => string;

/**
 * Draws twice from the generator, first for the distance of the side towers from the middle, then
 * for the height of their roofs.
 */
const manor: Drawing = (random, ink) => {
  const wings = random.pick([26, 31, 35]);
  const spire = random.pick([16, 22]);
  // Seven windows 9 apart, from -27 to 27, each moved left by half its width so that the row is
  // centred.
  const windows = Array.from({ length: 7 }, (_, index) => `M${(index - 3) * 9 - 1.5} -17v-6h3v6z`).join('');
  return `<g fill="none" stroke="${ink}" stroke-width="1" stroke-linejoin="round">
<path d="M${-wings} 0V-26H${wings}V0M${-wings - 3} -26L${-wings + 7} -38H${wings - 7}L${wings + 3} -26Z"/>
${[-wings, wings].map(x => `<path d="M${x - 7} 0V-30H${x + 7}V0M${x - 8} -30L${x} ${-30 - spire}L${x + 8} -30Z"/>`).join('')}
<path d="M-6 0V-10Q0 -16 6 -10V0M-10 -38L0 -48L10 -38"/></g>
<path d="${windows}" fill="${ink}"/>${trees(wings, ink)}`;
};

/**
 * `from` is half the building's width; the trees stand 15 and 23 beyond it and the ground line
 * ends 32 beyond. The widest manor, 35, thus needs 134, just within the 136 by which `label`
 * scales.
 */
const trees = (from: number, ink: string) =>
  [-1, 1]
    .map(
      side =>
        `<path d="M${side * (from + 15)} 0q-4 -14 0 -26q4 12 0 26M${side * (from + 23)} 0q-3 -9 0 -18q3 9 0 18" fill="${ink}" opacity=".7"/>`,
    )
    .join('')
    .concat(`<path d="M${-from - 32} 0H${from + 32}" stroke="${ink}" stroke-width=".8"/>`);

const tower: Drawing = (
  _,
  ink,
  accent,
) => `<g fill="none" stroke="${ink}" stroke-width="1" stroke-linejoin="round">
<path d="M-13 0V-38H13V0M-16 -38H16V-45H11V-41H5V-45H-1V-41H-6V-45H-11V-41H-16Z"/><path d="M-4 0V-9Q0 -14 4 -9V0M-2 -22v-6q2 -3 4 0v6z"/></g>
<path d="M0 -45V-60l12 4l-12 4" fill="${accent}" stroke="${accent}" stroke-width=".8"/>${trees(18, ink)}`;

/**
 * The grapes go on the open right half of the shield; the white star needs the coloured left half
 * behind it and appears on about every second crest.
 */
const crest: Drawing = (random, ink, accent) => `<g stroke="${ink}" stroke-width="1" stroke-linejoin="round">
<path d="M-17 -46H17V-24Q17 -8 0 0Q-17 -8 -17 -24Z" fill="none"/><path d="M-17 -46H0V0Q-17 -8 -17 -24Z" fill="${accent}" fill-opacity=".85" stroke="none"/>
<path d="M-12 -50l-3 -9l6 4l5 -8l4 6l4 -6l5 8l6 -4l-3 9z" fill="${accent}" stroke="none"/>
<path d="M-24 -40q-12 12 -2 32M24 -40q12 12 2 32" fill="none" stroke-width="1.4"/></g>${grapesAt(8.5, -30, 2.6, ink)}${random.next() < 0.5 ? words('★', { x: -8.5, y: -24, size: 10, fill: '#fff' }) : ''}`;

const vineLeaf: Drawing = (_, ink, accent) =>
  `<path d="M0 -4C-8 -2 -20 -8 -20 -18C-30 -22 -28 -36 -18 -36C-18 -48 -6 -54 0 -46C6 -54 18 -48 18 -36C28 -36 30 -22 20 -18C20 -8 8 -2 0 -4Z" fill="${accent}" fill-opacity=".16" stroke="${accent}"/><path d="M0 2V-40M0 -14L-15 -24M0 -14L15 -24M0 -24L-10 -38M0 -24L10 -38" stroke="${ink}" stroke-width=".9" fill="none"/>`;

/**
 * (x, y) is the centre of the top row, and each row is centred under it. At size 2.6 the grapes
 * are 4.94 apart but 5.2 across, so they overlap slightly into a bunch.
 */
const grapesAt = (x: number, y: number, size: number, fill: string) =>
  [3, 4, 3, 2, 1]
    .flatMap((count, row) =>
      Array.from(
        { length: count },
        (_, index) =>
          `<circle cx="${round(x + (index - (count - 1) / 2) * size * 1.9)}" cy="${round(y + row * size * 1.6)}" r="${size}" fill="${fill}"/>`,
      ),
    )
    .join('');
