// Headers of the coupon and guide dialogs. Each fades into the colour of the card below it.
import { gradient, icon, navy, text } from './kit.mjs';

/**
 * The pictures use this as their own width, and couponHead derives its height from it. The
 * birthday, Plus and recommendation headers also write 360 into their background rectangles, so a
 * new width has to be changed there as well.
 */
const width = 360;
/**
 * Here y is the baseline of the large line, and the small one follows 23 lower. The fill can be a
 * plain colour or a reference such as url(#gilt); a reference needs that gradient in the same
 * picture's defs.
 */
const title = (big, small, y, fill, more) =>
  text(big, 24, y, 25, fill, { anchor: 'start', weight: 900, space: 1, more }) +
  text(small, 25, y + 23, 12.5, fill, { anchor: 'start', serif: false, weight: 400, space: 0.5 });

/**
 * Twelve wedges, one every 30 degrees. Each opens about 8.6 degrees, so the gaps are wider than
 * the rays. They reach 400 from the centre, more than the 289 or so to the farthest corner of the
 * tallest coupon header, so their ends stay out of sight.
 */
const rays = (cx, cy, fill, opacity) =>
  Array.from(
    { length: 12 },
    (_, i) =>
      `<path transform="translate(${cx} ${cy}) rotate(${i * 30})" d="M0 0L-30 -400H30Z" fill="${fill}" opacity="${opacity}"/>`,
  ).join('');

/**
 * The outline is 72 by 40, and the arcs from y 14 to 26 bite a notch of radius 6 out of both
 * sides. It is drawn twice, first as a faint dark shadow shifted by 1.5 and 3, so a change of
 * shape has to be made in both paths. The turn is in degrees, clockwise when positive, and pivots
 * on the ticket's top left corner, so changing it also moves the ticket's middle.
 */
const ticket = (x, y, turn, sign, fill = '#fff3dc', ink = '#d33e4c') =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">
    <path d="M4 0H68Q72 0 72 4V14A6 6 0 0 0 72 26V36Q72 40 68 40H4Q0 40 0 36V26A6 6 0 0 0 0 14V4Q0 0 4 0Z" fill="#5a0a16" opacity=".25" transform="translate(1.5 3)"/>
    <path d="M4 0H68Q72 0 72 4V14A6 6 0 0 0 72 26V36Q72 40 68 40H4Q0 40 0 36V26A6 6 0 0 0 0 14V4Q0 0 4 0Z" fill="${fill}"/>
    <path d="M50 5V36" stroke="${ink}" stroke-dasharray="2.5 2.5" opacity=".5"/>${text(sign, 26, 28, 21, ink, { weight: 900 })}
    <path d="M57 14H66M57 20H66M57 26H63" stroke="${ink}" stroke-width="2" opacity=".6"/></g>`;

/**
 * Each point is x, y and scale. The star reaches 6 units from its centre before scaling, so 0.9
 * gives a spark about 11 wide.
 */
const sparks = (points, fill) =>
  points
    .map(
      ([x, y, s]) =>
        `<path transform="translate(${x} ${y}) scale(${s})" d="M0 -6L1.4 -1.400L6 0L1.4 1.400L0 6L-1.4 1.400L-6 0L-1.4 -1.400Z" fill="${fill}"/>`,
    )
    .join('');

/**
 * The layers depend on their order: rays and art come first, then the fade over the bottom 18
 * units, which ends in the same #d72c46 as the background. Art that reaches the lower edge
 * therefore melts into that colour, while the title and sparks, drawn later, keep their full
 * strength. The gradient names can repeat from picture to picture because each one is rendered as
 * an SVG document of its own.
 */
const couponHead = (name, ratio, big, small, art) => {
  // Rounded to a whole height: 0.279 gives 100.44 and so 100, 0.296 gives 107 and 0.2536 gives 91.
  // The title's baseline follows at half the height plus 1, which is 51 for the first.
  const height = Math.round(width * ratio);
  return {
    file: `src/img/coupon_modal_header${name}.jpg`,
    width,
    height,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#f0625f'],
        [0.6, '#de3c4d'],
        [1, '#d72c46'],
      ],
      { x: 0, y: 1 },
    )}${gradient(
      'fade',
      [
        [0, '#d72c46', 0],
        [1, '#d72c46'],
      ],
      { x: 0, y: 1 },
    )}${gradient(
      'gilt',
      [
        [0, '#fffaf0'],
        [1, '#ffdf9e'],
      ],
      { x: 0, y: 1 },
    )}</defs>
      <rect width="${width}" height="${height}" fill="url(#bg)"/>${rays(282, height * 0.62, '#fff', 0.07)}
      ${art}<rect y="${height - 18}" width="${width}" height="18" fill="url(#fade)"/>
      ${title(big, small, height / 2 + 1, 'url(#gilt)')}${sparks(
        [
          [212, 20, 0.9],
          [340, 30, 0.8],
          [226, 78, 0.6],
          [14, 18, 0.6],
        ],
        '#ffe3a8',
      )}`,
  };
};

/**
 * The lid, 70 wide, overhangs the 62 wide box. The darker strip below it reads as the lid's
 * shadow, and the ribbon is drawn after box and lid so that it crosses both.
 */
const gift = (x, y, s) =>
  `<g transform="translate(${x} ${y}) scale(${s})"><path d="M4 30H66V62Q66 66 62 66H8Q4 66 4 62Z" fill="#f7d08a"/><path d="M4 30H66V37H4Z" fill="#b9802f" opacity=".35"/><rect y="17" width="70" height="14" rx="2.5" fill="#ffe0a3"/><path d="M28 17H42V66H28Z" fill="#c22a40"/><path d="M35 17C24 17 14 13 16 6C18 -1 30 2 35 17C40 2 52 -1 54 6C56 13 46 17 35 17Z" fill="none" stroke="#c22a40" stroke-width="5"/></g>`;

/**
 * In the art the later piece lies on top, so the ticket or gift with the main sign comes second.
 * The birthday balloons are x, y, radius and colour, and everything else follows from the radius:
 * for 236, 30, 15 the body is 12.9 by 15 in half-widths, the string starts at y 45 and ends at 79,
 * and the highlight sits up and to the left at 231.5, 24.
 */
export const headers = [
  couponHead(
    '',
    0.279,
    '恭喜获得优惠券',
    '品鉴佳酿，更添一份实惠',
    ticket(226, 34, -20, '', '#ffdfae') + ticket(262, 32, 8, '惠'),
  ),
  couponHead(
    '_register',
    0.296,
    '新人礼券已到账',
    '欢迎加入澄醴阁，选一瓶喜欢的酒',
    ticket(232, 34, -14, '¥', '#ffe9c4') + gift(274, 24, 0.95),
  ),
  couponHead(
    '_unegister',
    0.2536,
    '注册即享新人礼',
    '多张礼券等您领取',
    ticket(228, 30, -18, '', '#ffdfae') + ticket(266, 26, 9, '新'),
  ),
  {
    file: 'src/img/coupon_modal_header_unBirthdayGuide.jpg',
    width,
    height: 121,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#d99a34'],
        [0.55, '#e9bd72'],
        [1, '#f6dcae'],
      ],
      { x: 1, y: 0.4 },
    )}</defs><rect width="360" height="121" fill="url(#bg)"/>
      ${[
        [236, 30, 15, '#c8354a'],
        [330, 26, 13, '#fff3dc'],
        [348, 58, 9, '#c8354a'],
      ]
        .map(
          ([x, y, r, fill]) =>
            `<path d="M${x} ${y + r}Q${x - 4} ${y + r + 18} ${x + 2} ${y + r + 34}" fill="none" stroke="#a36a1a" stroke-width=".8"/><ellipse cx="${x}" cy="${y}" rx="${r * 0.86}" ry="${r}" fill="${fill}"/><ellipse cx="${x - r * 0.3}" cy="${y - r * 0.4}" rx="${r * 0.18}" ry="${r * 0.3}" fill="#fff" opacity=".6"/>`,
        )
        .join('')}
      <g transform="translate(250 38)"><ellipse cx="36" cy="76" rx="46" ry="5" fill="#8f5a12" opacity=".3"/>
        <path d="M8 40H64V74H8Z" fill="#fff6e6"/><path d="M8 40H64V49Q60 56 55 50Q50 59 45 51Q40 58 35 51Q30 59 25 51Q20 57 15 50Q11 54 8 49Z" fill="#c8354a"/><path d="M8 62H64V66H8Z" fill="#e9bd72"/>
        <path d="M18 24H54V40H18Z" fill="#fff6e6"/><path d="M18 24H54V30Q50 35 46 31Q41 37 36 31Q31 37 26 31Q22 35 18 30Z" fill="#c8354a"/>
        <path d="M27 24V12M36 24V9M45 24V12" stroke="#d99a34" stroke-width="2.6"/><path d="M27 5Q30 9 27 11.500Q24 9 27 5ZM36 2Q39 6 36 8.500Q33 6 36 2ZM45 5Q48 9 45 11.500Q42 9 45 5Z" fill="#ff9d2e"/></g>
      ${title('生日快乐', '属于您的生日礼遇', 60, '#5d2311')}${sparks(
        [
          [200, 24, 0.9],
          [214, 92, 0.7],
          [18, 20, 0.6],
        ],
        '#fff6e0',
      )}`,
  },
  {
    file: 'src/img/coupon_modal_header_unPlusFeeGuide.jpg',
    width,
    height: 121,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#1a2342'],
        [0.6, '#2b3968'],
        [1, navy],
      ],
      { x: 1, y: 0.5 },
    )}${gradient(
      'gilt',
      [
        [0, '#fdf0bd'],
        [1, '#e3b04b'],
      ],
      { x: 0, y: 1 },
    )}</defs><rect width="360" height="121" fill="url(#bg)"/>
      <path d="M0 121C90 70 190 132 360 60V121Z" fill="#f6d563" opacity=".08"/><path d="M0 96C120 60 220 116 360 34" fill="none" stroke="#f6d563" opacity=".35"/>
      <circle cx="292" cy="60" r="40" fill="none" stroke="url(#gilt)" stroke-width="1.2"/><circle cx="292" cy="60" r="34" fill="#f6d563" opacity=".12"/>${icon('crown', 265, 32, 54, 'url(#gilt)')}
      ${title('Plus会员特权', '会员专享价，更多好礼遇', 60, 'url(#gilt)')}${sparks(
        [
          [236, 26, 0.8],
          [344, 22, 0.9],
          [340, 96, 0.6],
        ],
        '#f6d563',
      )}`,
  },
  {
    file: 'src/img/pop_recomd_01.png',
    width,
    height: 117,
    colours: 128,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#f5e3bd'],
        [0.62, '#ead09a'],
        [1, '#e2c484'],
      ],
      { x: 0, y: 1 },
    )}</defs><rect width="360" height="117" fill="url(#bg)"/>
      <circle cx="300" cy="56" r="44" fill="#fff6df" opacity=".6"/><circle cx="300" cy="56" r="49" fill="none" stroke="#fff6df"/>${icon('glass-wine', 267, 22, 66, '#8c1f35')}
      ${title('为您推荐', '按您的口味，精选这一款', 58, '#5d2311')}${sparks(
        [
          [236, 34, 0.9],
          [352, 84, 0.7],
          [206, 22, 0.6],
        ],
        '#b9802f',
      )}`,
  },
];
