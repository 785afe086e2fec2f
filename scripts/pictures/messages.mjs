// The icons of the message types, white on a square that the server colours, and the about page's logo.
import { emblem, gold, icon, wine } from './kit.mjs';

export const messageIcons = Object.entries({
  wuliu: 'truck',
  act: 'sale',
  taster: 'face-agent',
  shibie: 'image-search',
  winepoints: 'database',
  account: 'bell',
  article: 'book-open-page-variant',
}).map(([name, drawing]) => ({
  file: `src/img/msg-${name}.png`,
  width: 28,
  height: 28,
  colours: 16,
  svg: icon(drawing, 0, 0, 28, '#fff'),
}));

export const aboutLogo = {
  file: 'src/img/reglogo.png',
  width: 80,
  height: 80,
  colours: 32,
  svg: `<rect width="80" height="80" fill="${wine}"/>${emblem(14, 13, 52, gold)}`,
};
