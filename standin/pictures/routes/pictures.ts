import { Content, type RouteRequest, refuse, service } from '../../routing';
import { perShop } from '../../shop';

const DAY_IN_SECONDS = 86_400;

/** Phones can't show SVG, so they get a cached PNG. */
const pixels = perShop(() => new Map<string, Promise<Buffer>>());

const pictures = (folder: string) => async (request: RouteRequest) => {
  const { draw } = await import('../draw');
  const path = folder + request.params['*'];
  const drawing = draw(path, request.query, request.shop) ?? refuse('没有这张图片', 404);
  if (/image\/svg|text\/html/.test(request.headers.accept ?? ''))
    return new Content('image/svg+xml', drawing, DAY_IN_SECONDS);

  const made = pixels(request.shop);
  const key = path + JSON.stringify(request.query);
  if (!made.has(key)) made.set(key, toPng(drawing));
  return new Content('image/png', await made.get(key)!, DAY_IN_SECONDS);
};

const toPng = async (drawing: string) => {
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(drawing)).png().toBuffer();
};

/** Enough for a card in two columns at three pixels a point. */
const THUMBNAIL_SIDE = 540;
/** By drawing, so that they outlast a reset. */
const thumbnails = new Map<string, Promise<Buffer>>();

/** Never SVG: a browser parses and lays out each SVG on its main thread, which makes a long list stutter. */
const thumbnail = async ({ params, shop }: RouteRequest) => {
  const { draw } = await import('../draw');
  const drawing = draw(`/bottle/${params['name']}`, {}, shop) ?? refuse('没有这张图片', 404);
  if (!thumbnails.has(drawing)) thumbnails.set(drawing, toThumbnail(drawing));
  return new Content('image/jpeg', await thumbnails.get(drawing)!, DAY_IN_SECONDS);
};

const toThumbnail = async (drawing: string) => {
  const { default: sharp } = await import('sharp');
  return sharp(Buffer.from(drawing))
    .resize(THUMBNAIL_SIDE)
    .flatten({ background: '#fff' })
    .jpeg({ quality: 88 })
    .toBuffer();
};

export default [
  service('image', 'GET', '/thumbnail/:name', thumbnail),
  service('image', 'GET', '/*', pictures('/')),
  service('appWeb', 'GET', '/images/*', pictures('/images/')),
  service('hkWeb', 'GET', '/images/*', pictures('/images/')),
];
