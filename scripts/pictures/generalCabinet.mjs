// The general cabinet's first-use guide, its instructions picture and the marks of its tiles.
import { bottle, gradient, icon, text } from './kit.mjs';

const folder = 'src/appModules/vir_wineCabinet/images';
const blue = '#317af7';
const sans = { serif: false, weight: 500 };

/**
 * Each row is one bottle look, passed to bottle as its foil colours.
 */
const foils = [
  ['#5a0f1d', '#a5404f', '#caa255'],
  ['#8d6a2b', '#e6cd8b', '#5d4314'],
  ['#1d2c4f', '#5a72a8', '#caa255'],
];
/**
 * Uses the bottle's own units, with x 50 as the middle: the castle, 36 wide, starts at 32 and both
 * texts sit at 50.
 */
const label = `<rect x="12" y="202" width="76" height="120" fill="none" stroke="#b08d45"/>${icon('castle', 32, 212, 36, '#7b5a1e')}
  ${text('GRAND VIN', 50, 272, 11, '#2a2118')}${text('2015', 50, 302, 15, '#8c1f35', { space: 1.5 })}`;
/**
 * The bottle's name is built from its position, so bottles at different places in one picture get
 * different names. The look wraps round the three foils: look 4 gives the second one.
 */
const wine = (x, y, scale, look = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${bottle(`b${x}-${y}`, { foil: foils[look % 3], label })}</g>`;

const card = (x, y, width, height, fill = '#3a4256') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="12" fill="${fill}"/>`;

/**
 * Holds the gradient together with the rectangle that uses it, so it has to come first in a
 * picture or it would cover the drawing.
 */
const night = (width, height) =>
  `<defs>${gradient(
    'night',
    [
      [0, '#16264d'],
      [1, '#05070d'],
    ],
    { x: 0, y: 1 },
  )}</defs>
  <rect width="${width}" height="${height}" fill="url(#night)"/>`;

/**
 * Cards are 102 high at a step of 112, leaving 10 between them, and the rows start at 290, 402 and
 * 514. Adding the row to the look makes each shelf start with another foil.
 */
const shelves = [5, 3, 4].map((count, row) => {
  const y = 290 + row * 112;
  const bottles = Array.from({ length: count }, (_, at) => wine(135 + at * 34, y + 10, 0.22, at + row));
  return `${card(60, y, 255, 102)}${text(`第${row + 1}层`, 95, y + 56, 14, '#fff', sans)}${bottles.join('')}`;
});

/**
 * At scale 0.79 the bottle's middle lies at 148 + 39.5 = 187.5, half of the 375 width. Its label
 * runs from about y 460 to 554, so the brackets from 439 to 576 frame the label and not the whole
 * bottle.
 */
const viewfinder = `${card(80, 285, 215, 330)}${wine(148, 300, 0.79)}
  <path d="M120 465v-26h26M255 465v-26h-26M120 550v26h26M255 550v26h-26" fill="none" stroke="${blue}" stroke-width="4"/>`;

const results = ['拉菲古堡', '玛歌酒庄', '正在识别中...'].map((name, row) => {
  const y = 290 + row * 112;
  // The first two names count as recognised and get a check; the third is the text for recognition
  // in progress and gets a clock. Keep the row limit in step with the names.
  const mark = icon(row < 2 ? 'check-circle' : 'progress-clock', 274, y + 39, 24, blue);
  return `${card(60, y, 255, 102)}${wine(84, y + 10, 0.22, row)}${text(name, 130, y + 57, 16, '#fff', { ...sans, anchor: 'start' })}${mark}`;
});

/**
 * Each person's icon is 64 wide and starts at 65 + 90 per step, so the centres are 97, 187 and
 * 277, exactly where the three dashed lines end.
 */
const sharing = `${card(112, 290, 150, 150)}${[0, 1, 2].map(at => wine(133 + at * 40, 308, 0.3, at)).join('')}
  <path d="M187 440v80M97 520v-40h180v40" fill="none" stroke="${blue}" stroke-width="2" stroke-dasharray="5 5"/>
  ${['家人', '我', '好友'].map((who, at) => icon('account-circle', 65 + at * 90, 520, 64, blue) + text(who, 97 + at * 90, 608, 14, '#fff', sans)).join('')}`;

/**
 * The position in the list gives the file number, 01 to 04, so reordering the steps changes which
 * file holds which step. At scale 2 each comes out at 750 by 1624 pixels.
 */
const guide = [
  ['任何酒柜都能管', '按层记录，藏酒一目了然', shelves.join('')],
  ['拍照即可存酒', '对准酒款正标，轻轻一拍', viewfinder],
  ['酒款自动识别', '名称、产区与参考价自动补全', results.join('')],
  ['与家人共同管理', '添加管理员，一起打理酒柜', sharing],
].map(([title, line, drawing], index) => ({
  file: `${folder}/jiuguizhushou0${index + 1}.jpg`,
  width: 375,
  height: 812,
  scale: 2,
  svg: `${night(375, 812)}${text(title, 187, 200, 28, '#fff', { serif: false, space: 2 })}${text(line, 187, 236, 15, '#a9b6d3', sans)}${drawing}`,
}));

/**
 * The bottles in the video picture skip position 2, x 164, because the play button covers 160 to
 * 208 there. The button's centre, 184 by 190, is also the centre of the card.
 */
export const generalCabinet = [
  ...guide,
  {
    file: `${folder}/scab-use-video.jpg`,
    width: 368,
    height: 308,
    scale: 2,
    svg: `${night(368, 308)}${card(44, 100, 280, 180)}${[0, 1, 3, 4].map(at => wine(64 + at * 50, 114, 0.4, at)).join('')}
      ${text('酒柜助手使用说明', 184, 50, 22, '#fff', { serif: false, space: 1 })}${text('建酒柜 · 拍酒标 · 查藏酒', 184, 78, 13, '#a9b6d3', sans)}
      <circle cx="184" cy="190" r="24" fill="${blue}"/>${icon('play', 168, 174, 32, '#fff')}`,
  },
  {
    file: `${folder}/addwine.jpg`,
    width: 118,
    height: 118,
    svg: `<rect width="118" height="118" fill="#303030"/>${icon('camera-plus-outline', 41, 30, 36, '#999')}${text('添加酒款', 59, 88, 12, '#999', sans)}`,
  },
  {
    file: `${folder}/ccw_delete.png`,
    width: 22,
    height: 22,
    svg: `<circle cx="11" cy="11" r="10" fill="#000" opacity=".6"/>${icon('close', 4, 4, 14, '#fff')}`,
  },
  {
    file: `${folder}/ic_empty.png`,
    width: 60,
    height: 60,
    svg: icon('package-variant', 0, 0, 60, '#787878'),
  },
];
