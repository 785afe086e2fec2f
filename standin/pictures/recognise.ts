import type { Wine } from '../mall/seed/wines';
import type { Product, Shop } from '../shop';
import { draw } from './draw';

/** A small copy without its margins; the same bottle looks alike at any size and quality. */
const fingerprintOf = async (picture: Buffer, density?: number): Promise<Buffer> => {
  const { default: sharp } = await import('sharp');
  return sharp(picture, { density })
    .flatten({ background: '#fff' })
    .trim({ threshold: 20 })
    .resize(24, 48, { fit: 'fill' })
    .removeAlpha()
    .raw()
    .toBuffer();
};

/** How far apart two pictures are, from 0 to 255. */
const distance = (a: Buffer, b: Buffer) =>
  a.reduce((sum, value, index) => sum + Math.abs(value - b[index]!), 0) / a.length;

/** Labels don't change, so each fingerprint is cached. */
const fingerprints = new Map<string, Promise<Buffer>>();

const labelPrint = (shop: Shop, { id, wine }: Product & { wine: Wine }) => {
  const print =
    fingerprints.get(wine.guid) ?? fingerprintOf(Buffer.from(draw(`/bottle/${id}.png`, {}, shop)!), 24);
  fingerprints.set(wine.guid, print);
  return print;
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
