import type { Wine } from '../mall/seed/wines';
import type { Product, Shop } from '../shop';
import { draw } from './draw';

/** A small copy without its margins; the same bottle looks alike at any size and quality. */
const printOf = async (picture: Buffer, density?: number): Promise<Buffer> => {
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

/** Labels don't change, so each is looked at once. */
const prints = new Map<string, Promise<Buffer>>();

const labelPrint = (shop: Shop, { id, wine }: Product & { wine: Wine }) => {
  const print = prints.get(wine.guid) ?? printOf(Buffer.from(draw(`/bottle/${id}.png`, {}, shop)!), 24);
  prints.set(wine.guid, print);
  return print;
};

/** The wine whose bottle looks most like the photo. A photo of something else is far from all of them. */
export const recognise = async (shop: Shop, photo: ArrayBuffer): Promise<{ wine: Wine; far: number }> => {
  const seen = await printOf(Buffer.from(photo));
  const bottles = shop.products.filter((product): product is Product & { wine: Wine } => !!product.wine);
  const labels = await Promise.all(
    bottles
      .filter(({ wine }, index) => index === bottles.findIndex(other => other.wine.guid === wine.guid))
      .map(async product => ({
        wine: product.wine,
        far: distance(seen, await labelPrint(shop, product)),
      })),
  );
  return labels.reduce((nearest, label) => (label.far < nearest.far ? label : nearest));
};
