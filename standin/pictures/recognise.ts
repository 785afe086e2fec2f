import type { Wine } from '../mall/seed/wines';
import type { Product, Shop } from '../shop';
import { draw } from './draw';

/** A small copy without its margins; the same bottle looks alike at any size and quality. */
const fingerprintOf = async (picture: Buffer, width = 24, density?: number): Promise<Buffer> => {
  const { default: sharp } = await import('sharp');
  return sharp(picture, { density })
    .flatten({ background: '#fff' })
    .trim({ threshold: 20 })
    .resize(width, 2 * width, { fit: 'fill' })
    .removeAlpha()
    .raw()
    .toBuffer();
};

/** How far apart two pictures are, from 0 to 255. */
const distance = (a: Buffer, b: Buffer) =>
  a.reduce((sum, value, index) => sum + Math.abs(value - b[index]!), 0) / a.length;

/** Labels don't change, so each fingerprint is cached. */
const fingerprints = new Map<string, Promise<Buffer>>();

const labelPrint = (shop: Shop, { id }: Product, width?: number) => {
  const key = `${id}/${width}`;
  const print =
    fingerprints.get(key) ??
    fingerprintOf(Buffer.from(draw(`/bottle/${id}.png`, {}, shop)!), width, width ? 40 : 24);
  fingerprints.set(key, print);
  return print;
};

/** Wide enough to read the year on a label. */
const READABLE = 160;
/** The margins of a photo are found within so many points. */
const SHIFTS = [-2, -1, 0, 1, 2].flatMap(y => [-2, -1, 0, 1, 2].map(x => y * READABLE + x));

/** The vintage on the label of a wine that has been recognised: its bottles differ in nothing but the year. */
export const readVintage = async (shop: Shop, wine: Wine, photo: ArrayBuffer): Promise<number> => {
  const seen = await fingerprintOf(Buffer.from(photo), READABLE);
  const vintages = shop.products.filter(
    ({ wine: other, year, capacity }, index, all) =>
      other?.guid === wine.guid &&
      capacity === '750ml' &&
      index === all.findIndex(product => product.wine?.guid === wine.guid && product.year === year),
  );
  const prints = await Promise.all(vintages.map(product => labelPrint(shop, product, READABLE)));
  const telling = Array.from(prints[0]!.keys()).filter(index => {
    const values = prints.map(print => print[index]!);
    return Math.max(...values) - Math.min(...values) > 30;
  });
  const distances = prints.map(print =>
    Math.min(
      ...SHIFTS.map(shift =>
        telling.reduce((sum, at) => sum + Math.abs((seen[at + 3 * shift] ?? 0) - print[at]!), 0),
      ),
    ),
  );
  return vintages[distances.indexOf(Math.min(...distances))]!.year;
};

/** The wine whose bottle looks most like the photo. A photo of something else is far from all of them. */
export const recognise = async (
  shop: Shop,
  photo: ArrayBuffer,
): Promise<{ wine: Wine; distance: number }> => {
  const seen = await fingerprintOf(Buffer.from(photo));
  const bottles = shop.products.filter((product): product is Product & { wine: Wine } => !!product.wine);
  const labels = await Promise.all(
    bottles
      .filter(({ wine }, index) => index === bottles.findIndex(other => other.wine.guid === wine.guid))
      .map(async product => ({
        wine: product.wine,
        distance: distance(seen, await labelPrint(shop, product)),
      })),
  );
  return labels.reduce((nearest, label) => (label.distance < nearest.distance ? label : nearest));
};
