import { UrlUtil } from '@/config/UrlUtil';

const images = UrlUtil.getImageResourceBaseUrl();
const query = (fields: Record<string, string | number | undefined>) => {
  const given = Object.entries(fields).filter(([, value]) => value !== undefined && value !== '');
  return given.length
    ? `?${given.map(([name, value]) => `${name}=${encodeURIComponent(value!)}`).join('&')}`
    : '';
};

/** The bottle of a product on white, square. */
export const bottlePicture = (productId: number) => `${images}/bottle/${productId}.png`;

/** The same picture for lists: a small JPEG, for browsers too. */
export const thumbnailPicture = (productId: number) => `${images}/thumbnail/${productId}.jpg`;

/** The same bottle, upright and narrow, without a background. */
export const cutoutPicture = (productId: number) => `${images}/cutout/${productId}.png`;

/**
 * A landscape, cellar, grape or table picture. Its name decides what it shows: any text draws a vineyard
 * of its own, "…-cellar" a cellar, "…-table" a laid table, "…-estate" a country house.
 */
export const viewPicture = (name: string, width = 750, height = 500) =>
  `${images}/view/${name}.jpg${query({ size: `${width}x${height}` })}`;

export interface Banner {
  title: string;
  text?: string;
  /** Small words above the title. */
  eyebrow?: string;
  /** The words of a button. */
  button?: string;
  /** Products whose bottles stand on it. */
  bottles?: number[];
  theme?: 'wine' | 'night' | 'paper' | 'gold' | 'vine' | 'sea';
}

/** An advert with words and bottles, as wide and high as its place. */
export const bannerPicture = (width: number, height: number, { bottles, ...words }: Banner) =>
  `${images}/banner/${width}x${height}.jpg${query({ ...words, bottles: bottles?.join(',') })}`;

/** A drawing of the icon set @mdi/svg in one colour. */
export const iconPicture = (name: string, color?: string) => `${images}/icon/${name}.png${query({ color })}`;

/** The mark in the corner of a product on offer. */
export const promotionPicture = `${images}/mark/promotion.png`;

/** A round present that floats over a page. */
export const giftPicture = `${images}/mark/gift.png`;

/** A small label under a product's picture. */
export const cornerPicture = (text: string) => `${images}/mark/label.png${query({ text })}`;

/** The adviser of the shop's members. */
export const adviserPicture = `${images}/images/adviser.jpg`;
