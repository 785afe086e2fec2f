// The label camera, and the pages of wine recognition and short videos.
import { bottle, emblem, gold, gradient, icon, navy, red, text, wine } from './kit.mjs';

const camera = name => `src/components/media/labelCamera/images/${name}.png`;
const square = (file, size, svg) => ({ file, width: size, height: size, svg });
const sans = { serif: false, weight: 500 };

const [width, height] = [390, 720];
const frame = { x: 60, y: 150, w: 270, h: 380 };

const guide = (shade, colour) => {
  const { x, y, w, h } = frame;
  const corners = `M${x} ${y + 30}V${y}h30M${x + w - 30} ${y}h30v30M${x + w} ${y + h - 30}v30h-30M${x + 30} ${y + h}h-30v-30`;
  return `<path fill-rule="evenodd" fill="#000" opacity="${shade}" d="M0 0H${width}V${height}H0ZM${x} ${y}h${w}v${h}h${-w}Z"/>
    <rect x="${x}" y="${y}" width="${w}" height="${h}" fill="none" stroke="#bbb" stroke-width="1"/>
    <path d="${corners}" fill="none" stroke="${colour}" stroke-width="4" stroke-linejoin="round"/>`;
};

const tips = ['酒标正对镜头，完整放入框内', '保持光线充足，避免反光', '每次只拍一瓶酒'];

const roundButton = (name, glyph, fill, ink) =>
  square(camera(name), 30, `<circle cx="15" cy="15" r="15" fill="${fill}"/>${icon(glyph, 6, 6, 18, ink)}`);

const shutter = (name, radius, fill) =>
  square(
    camera(name),
    56,
    `<circle cx="28" cy="28" r="26" fill="none" stroke="#fff" stroke-width="3"/><circle cx="28" cy="28" r="${radius}" fill="${fill}"/>`,
  );

const barIcon = (name, glyph) =>
  square(`src/pages/discernWine/images/btn_discern_home_${name}.png`, 24, icon(glyph, 0, 0, 24, '#fff'));

const example = (name, ground, colour, estate, year) => ({
  file: `src/img/${name}.jpg`,
  width: 90,
  height: 120,
  svg: `<rect width="90" height="120" fill="${ground}"/><g transform="translate(7 -138) scale(.76)">${bottle(
    name,
    {
      foil: [colour, colour, gold],
      label: `<rect x="11" y="202" width="78" height="120" fill="none" stroke="${colour}"/>${emblem(31, 212, 38, colour)}${text(estate, 50, 275, 14, '#2b211b')}${text(year, 50, 303, 12, colour, { space: 2 })}`,
    },
  )}</g>`,
});

const badge = (name, words, fill) => ({
  file: `src/img/${name}.png`,
  width: 36,
  height: 36,
  svg: `<path d="M0 0H36V36Z" fill="${fill}"/>${text(words, 18, 14, 10, '#fff', { ...sans, more: 'transform="rotate(45 18 18)"' })}`,
});

export const labelCamera = [
  {
    file: camera('gryline'),
    width,
    height,
    scale: 2,
    svg: `${guide(0.5, '#fff')}${text('请将酒标置于框内', 195, 125, 16, '#fff', sans)}`,
  },
  {
    file: camera('gryredline'),
    width,
    height,
    scale: 2,
    svg: `${guide(0.78, red)}
      <path d="M150 150V530M240 150V530M60 277H330M60 403H330" stroke="${red}" stroke-dasharray="5 4"/>
      ${tips.map((tip, index) => text(tip, 195, 74 + index * 26, 15, '#fff', sans)).join('')}
      ${text('轻触屏幕继续拍摄', 195, 566, 13, gold, sans)}`,
  },
  roundButton('btn_help_icon_normal', 'help', '#0009', '#fff'),
  roundButton('btn_light_normal', 'flash-off', '#0009', '#fff'),
  roundButton('btn_light_open', 'flash', '#fff', '#e8a013'),
  shutter('btn_discern_home_camera_normal', 21, '#fff'),
  shutter('btn_discern_home_camera_pressed', 17, '#fffa'),
  barIcon('back', 'arrow-u-left-top'),
  barIcon('history_search', 'history'),
  barIcon('wordsearch', 'magnify'),
  barIcon('pictures', 'image-outline'),
  example('shili_03', '#e9e1d6', wine, '云岚酒庄', '2016'),
  example('shili_05', '#dde2e6', navy, '石桥酒园', '2018'),
  example('shili_07', '#e4e6d9', '#5c6b3c', '南坡古堡', '2020'),
  square('src/img/goux1.png', 20, '<circle cx="10" cy="10" r="9" fill="#fff" stroke="#bbb"/>'),
  square(
    'src/img/goux2.png',
    20,
    `<circle cx="10" cy="10" r="9.5" fill="${red}"/>${icon('check', 3, 3, 14, '#fff')}`,
  ),
  square(
    'src/img/play.png',
    40,
    `<circle cx="20" cy="20" r="19" fill="#0007" stroke="#fff" stroke-width="1.5"/>${icon('play', 6, 6, 28, '#fff')}`,
  ),
  square(
    'src/img/thumbs-up.png',
    78,
    `<defs>${gradient(
      'like',
      [
        [0, '#ff7a7f'],
        [1, red],
      ],
      { y: 1 },
    )}</defs>${icon('thumb-up', 0, 0, 78, 'url(#like)')}`,
  ),
  square('src/img/thumbs-up-line.png', 32, icon('thumb-up-outline', 0, 0, 32, '#fff')),
  badge('qijiu-label', '期酒', '#d0546a'),
  badge('kuajing-lable', '跨境', '#00b0d0'),
];
