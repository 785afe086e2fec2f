/*
 * Draws wine bottles and the pictures made of them. `lookOf` turns a wine into an outline and
 * glass colours, `bottle` layers glass, foil, light and the label from label.ts over that outline,
 * and the exported functions scale it and set it on their grounds. Foil and label are chosen by
 * generators seeded with the English name, not by the vintage or the picture. Callers pass an id
 * prefix for gradients and clip paths, which must differ between bottles that share a picture.
 */
import type { Product } from '../mall/seed/products';
import type { Wine } from '../mall/seed/wines';
import { accessories } from './accessories';
import { label } from './label';
import { linear, linearDown, picture, radial, seededRandom } from './svg';

/** Measures from the mouth down; widths are halves. */
interface Shape {
  height: number;
  half: number;
  /**
   * Half the width of the neck; the lip stands out 4 further on either side.
   */
  neck: number;
  /** Where the neck ends and where the body is as wide as it gets, with the pull of the curve at both. */
  shoulder: [from: number, to: number, pullFrom: number, pullTo: number];
  /**
   * How far down the foil reaches. Above 150 `bottle` shades it as wide as a shoulder instead of a
   * neck.
   */
  capsule: number;
  /**
   * Has to begin below the end of the shoulder, where the body has its full width, because the
   * label is cut to `half`: 282 against 250 for bordeaux.
   */
  label: { top: number; height: number };
}

const shapes = {
  bordeaux: {
    height: 600,
    half: 77,
    neck: 23,
    shoulder: [150, 250, 46, 70],
    capsule: 116,
    label: { top: 282, height: 236 },
  },
  burgundy: {
    height: 596,
    half: 86,
    neck: 23,
    shoulder: [128, 330, 82, 104],
    capsule: 104,
    label: { top: 340, height: 190 },
  },
  champagne: {
    height: 606,
    half: 90,
    neck: 25,
    shoulder: [122, 322, 84, 98],
    capsule: 196,
    label: { top: 350, height: 172 },
  },
  flute: {
    height: 612,
    half: 66,
    neck: 20,
    shoulder: [120, 322, 92, 120],
    capsule: 96,
    label: { top: 344, height: 190 },
  },
} satisfies Record<string, Shape>;

/**
 * Runs clockwise from the left of the lip: lip, neck, shoulder, side, rounded foot, then the same
 * mirrored back up. The handles of the shoulder curve are vertical, so neck and body join it
 * without a kink. For bordeaux it leaves (23, 150) towards y 196 and reaches (77, 250) from y 180.
 */
const outline = ({ height, half, neck, shoulder: [from, to, pullFrom, pullTo] }: Shape) => {
  const lip = neck + 4;
  // Begins with the end point of the shoulder curve, whose two handles stand just before it in the
  // path; it can't be moved on its own.
  const side = `${half} ${to}V${height - 18}Q${half} ${height} ${half - 20} ${height}`;
  return `M${-lip} 8Q${-lip} 0 ${7 - lip} 0H${lip - 7}Q${lip} 0 ${lip} 8V22Q${lip} 28 ${neck} 29V${from}C${neck} ${from + pullFrom} ${half} ${to - pullTo} ${side}H${20 - half}Q${-half} ${height} ${-half} ${height - 18}V${to}C${-half} ${to - pullTo} ${-neck} ${from + pullFrom} ${-neck} ${from}V29Q${-lip} 28 ${-lip} 22Z`;
};

/** Edge, body and light of the glass with its wine. */
type Glass = [edge: string, body: string, light: string];
const glasses = {
  green: ['#0a0f0b', '#1a2419', '#43543a'],
  olive: ['#17150b', '#35321a', '#787142'],
  deep: ['#07110d', '#12261c', '#34594a'],
  blue: ['#0d1d22', '#1c3d45', '#5f8f96'],
  straw: ['#8d8a45', '#d9d491', '#f7f5d6'],
  gold: ['#8c5a14', '#dfae4c', '#fbe7b0'],
  pink: ['#bd7468', '#f0bbae', '#fdebe4'],
} satisfies Record<string, Glass>;

/**
 * The first match wins. Kinds 3, 5 and 2 settle the look without asking the region, while region
 * 801 comes before the burgundian test and so gives kind 4 the same blue flute as the rest.
 */
const lookOf = ({ kindId, regionId, appellation }: Wine): [Shape, Glass] => {
  if (kindId === 3) return [shapes.champagne, glasses.deep];
  if (kindId === 5) return [shapes.bordeaux, glasses.gold];
  if (kindId === 2) return [shapes.burgundy, glasses.pink];
  if (regionId === 801) return [shapes.flute, glasses.blue];
  // Either the region or the appellation is enough. Both kinds of wine left here then share one
  // look; they differ only when this is false, in straw or green glass.
  const burgundian = [102, 104, 105, 402, 702].includes(regionId) || appellation === '默尔索';
  if (kindId === 4) return burgundian ? [shapes.burgundy, glasses.olive] : [shapes.bordeaux, glasses.straw];
  return burgundian ? [shapes.burgundy, glasses.olive] : [shapes.bordeaux, glasses.green];
};

/**
 * Picked by a seeded generator, so adding, removing or reordering colours can change the foil of
 * existing wines.
 */
const foils = ['#6d1424', '#1d1b1a', '#8a6a2f', '#20304e', '#3c1518', '#b9b2a4'];

/** A bottle that stands on (0, 0), 600 high or so. `id` keeps its gradients apart from others in the picture. */
const bottle = (wine: Wine, year: number, id: string): string => {
  const [shape, [edge, body, light]] = lookOf(wine);
  const { height, half, neck, capsule } = shape;
  const random = seededRandom(wine.nameEn);
  const foil = wine.kindId === 3 ? '#b8913f' : random.pick(foils);
  // Serves as the fill and as the clip path, so foil, shading and highlight can be plain shapes
  // that reach past the edge of the glass.
  const path = outline(shape);
  // The foil of a champagne reaches over the shoulders.
  const foiled = capsule > 150 ? half * 0.6 : neck + 5;
  // Shapes are measured from the mouth down, so moving up by `height` puts the foot on 0. The
  // label comes after the clipped group and lies over the glass. The letters added to `id` are g,
  // d, f, h and c here, p in label.ts and s in `shadow`; a new definition needs another one.
  return `<g transform="translate(0 ${-height})"><defs>
${linear(`${id}g`, [0, edge], [0.1, body], [0.2, light], [0.3, body], [0.72, body], [0.86, light, 0.9], [0.93, body], [1, edge])}
${linearDown(`${id}d`, [0, '#000', 0], [0.86, '#000', 0], [1, '#000', 0.55])}
${linear(`${id}f`, [0, '#000', 0.55], [0.2, '#fff', 0.34], [0.34, '#fff', 0.04], [0.7, '#000', 0.08], [0.84, '#fff', 0.2], [1, '#000', 0.6])}
${linearDown(`${id}h`, [0, '#fff', 0], [0.2, '#fff', 0.5], [0.8, '#fff', 0.34], [1, '#fff', 0])}
<clipPath id="${id}c"><path d="${path}"/></clipPath></defs>
<path d="${path}" fill="url(#${id}g)"/>
<g clip-path="url(#${id}c)">
<rect x="${-half}" width="${2 * half}" height="${height}" fill="url(#${id}d)"/>
<path d="M${-half} 0H${half}V${capsule}Q0 ${capsule + 7} ${-half} ${capsule}Z" fill="${foil}"/>
<path d="M${-foiled} 0H${foiled}V${capsule}Q0 ${capsule + 7} ${-foiled} ${capsule}Z" fill="url(#${id}f)"/>
<path d="M${-half} 29Q0 34 ${half} 29M${-half} ${capsule - 9}Q0 ${capsule - 2} ${half} ${capsule - 9}" stroke="#fff" stroke-opacity=".35" fill="none" stroke-width="1.4"/>
<path d="M${0.62 * -half} ${shape.shoulder[1] - 18}Q${0.74 * -half} ${shape.shoulder[1] + 20} ${0.74 * -half} ${shape.shoulder[1] + 70}V${height - 30}H${0.6 * -half}V${shape.shoulder[1] + 40}Z" fill="url(#${id}h)" opacity=".5"/>
</g>
${label(wine, year, shape.label, half, id)}
</g>`;
};

const shadow = (x: number, y: number, width: number, id: string) =>
  `<defs>${radial(`${id}s`, [0, '#000', 0.34], [0.6, '#000', 0.12], [1, '#000', 0])}</defs><ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="url(#${id}s)"/>`;

/** Bottles side by side, the middle one in front, each as high as `height`. */
export const bottles = (products: Product[], x: number, floor: number, height: number, gap: number): string =>
  products
    .map((product, index) => ({ product, index, offset: index - (products.length - 1) / 2 }))
    .sort((a, b) => Math.abs(b.offset) - Math.abs(a.offset))
    .map(({ product, index, offset }) => {
      // 600 is the nominal height of a shape, and each step from the middle takes off 9 %. Three
      // bottles at 700 get the scales 1.06, 1.17 and 1.06; of two, both stand half a step out and
      // lose 4.5 %.
      const scale = (height / 600) * (1 - Math.abs(offset) * 0.09);
      // Uses the offset from before the sorting, so painting the outer bottles first changes what
      // covers what but not where a bottle stands.
      const left = x + offset * gap;
      const id = `b${index}`;
      const inside = product.wine ? bottle(product.wine, product.year, id) : '';
      return `${shadow(left, floor, 120 * scale, id)}<g transform="translate(${left} ${floor - Math.abs(offset) * 4}) scale(${scale})">${inside}</g>`;
    })
    .join('');

/** The picture of a product in lists and on its own page. */
export const productPicture = (product: Product, parts: Product[]): string => {
  const ground = '<rect width="900" height="900" fill="#fff"/>';
  // Comes before the test for a wine, so a bundle shows its parts. Three of them stand at x 234,
  // 450 and 666.
  if (product.bundle) return picture(900, 900, ground, bottles(parts, 450, 846, 700, 216));
  if (!product.wine) return picture(900, 900, accessories[product.accessory ?? 'glasses']);
  // A bordeaux is 816 high at 1.36, from y 48 down to 864; the larger scale lifts its mouth to y
  // 12.
  return picture(
    900,
    900,
    ground,
    shadow(450, 866, 190, 'p'),
    `<g transform="translate(450 864) scale(${product.capacity === '1500ml' ? 1.42 : 1.36})">${bottle(product.wine, product.year, 'p0')}</g>`,
  );
};

/** One bottle without a background, for dark pages. A glow keeps dark glass visible. */
export const bottleCutout = ({ wine, year }: Product): string | undefined =>
  wine &&
  picture(
    360,
    900,
    '<radialGradient id="glow"><stop stop-color="#e9bd85" stop-opacity=".4"/><stop offset="1" stop-color="#e9bd85" stop-opacity="0"/></radialGradient>',
    '<ellipse cx="180" cy="470" rx="180" ry="430" fill="url(#glow)"/>',
    `<g transform="translate(180 880) scale(1.4)">${bottle(wine, year, 'c')}</g>`,
  );

/** A close-up of a wine that is in no catalogue, so that recognition fails. */
export const unknownLabel = (template: Wine): string => {
  // A copy, so the template keeps its names. Shape and glass still follow the template's kind and
  // region, while foil and label are drawn from the new English name.
  const wine = {
    ...template,
    name: '雾岭酒庄私藏',
    nameEn: 'Clos des Brumes',
    appellationEn: 'Vin de Garage',
  };
  return picture(
    900,
    900,
    '<rect width="900" height="900" fill="#8a7462"/>',
    `<g transform="translate(465 830) rotate(-4) scale(1.3)">${bottle(wine, 1998, 'u')}</g>`,
  );
};
