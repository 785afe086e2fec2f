// Small pictures of the shops' filters, menus and columns.
import { icon, red, text } from './kit.mjs';

const dark = '#222';
const picture = (file, width, height, svg) => ({
  file: `src/pages/${file}.png`,
  width,
  height,
  colours: 16,
  svg,
});
const arrow = (name, path, fill) =>
  picture(`Retrieval/images/${name}`, 8, 8, `<path d="${path}" fill="${fill}"/>`);
const up = 'M0.5 6L4 2L7.5 6Z';
const down = 'M0.5 2L4 6L7.5 2Z';

export const mall = [
  arrow('arrow-up-small', up, dark),
  arrow('arrow-up-small-red', up, red),
  arrow('arrow-down-small', down, dark),
  arrow('arrow-down-small-red', down, red),
  picture('Retrieval/images/filter', 16, 16, icon('filter-outline', 0, 0, 16, dark)),
  picture('airport/images/location', 18, 18, icon('map-marker', 0, 0, 18, red)),
  picture(
    'memberShop/images/MoreAll',
    38,
    38,
    `<circle cx="19" cy="19" r="19" fill="#aab2bd"/>${icon('dots-grid', 7, 7, 24, '#fff')}`,
  ),
  picture(
    'memberShop/images/new',
    30,
    16,
    `<path d="M7 1H23A7 7 0 0 1 23 15H0V8A7 7 0 0 1 7 1Z" fill="${red}"/>${text('NEW', 15, 11.4, 9, '#fff', { serif: false, weight: 900 })}`,
  ),
  picture(
    'topic/images/check',
    18,
    12,
    `<path d="M3 6L7 10L15 2" fill="none" stroke="${red}" stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
];
