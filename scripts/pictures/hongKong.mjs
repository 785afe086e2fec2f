/*
 * Describes the Hong Kong shop's pictures: its logo and placeholders, the stamps for used and
 * expired items, an order page border, the empty states and the payment plates. The plates share
 * one builder, while the others are written out in the list. draw.mjs renders each entry as a
 * separate SVG and picks JPEG or PNG by the file's ending, so a gradient must be defined in the
 * entry that uses it.
 */
import { emblem, gold, gradient, icon, red, stamp, text, wine } from './kit.mjs';

const folder = 'src/appModules/hkShop/data/img';

// A plain glyph and the name replace the payment services' logos, which are trademarks.
const plate = (file, name, glyph, colour) => {
  // Keeps badge and name centred. Three Chinese characters at size 17 take 51, so starting at 13
  // they end at 96 and leave 14 on the right; four take 68, start at 5 and end at 105. The other
  // names also start at 5.
  const left = name === '支付宝' ? 13 : 5;
  // Both colours and quality are given because the plates mix formats: the one .jpg uses the
  // quality, the PNGs use the colours. The glyph, 18 wide, sits 4 in from each side of the 26 wide
  // badge.
  return {
    file: `${folder}/payment/${file}`,
    width: 110,
    height: 44,
    colours: 32,
    quality: 84,
    svg: `<rect width="110" height="44" fill="#fff"/><rect x="${left}" y="9" width="26" height="26" rx="6" fill="${colour}"/>
      ${icon(glyph, left + 4, 13, 18, '#fff')}${text(name, left + 32, 28.5, 17, '#222', { serif: false, weight: 400, anchor: 'start' })}`,
  };
};

const grey = '#d5d0ca';

/**
 * The border's stripes alternate in colour every 20, so the pattern repeats every 40, and the
 * width must stay a multiple of 40 for the joins to match. The vertical logo splits the name into
 * characters and sets them 38 apart, at 72, 110 and 148. In the empty cart the bottle is drawn
 * first, so the cart's translucent white panel veils its lower part and it seems to stand inside.
 */
export const hongKong = [
  {
    file: `${folder}/other/redlogo.png`,
    width: 80,
    height: 80,
    svg: `<defs>${gradient(
      'bg',
      [
        [0, '#d8404f'],
        [1, '#9c1d33'],
      ],
      { x: 0.3, y: 1 },
    )}${gradient(
      'gilt',
      [
        [0, '#fff8e8'],
        [1, gold],
      ],
      { x: 0, y: 1 },
    )}</defs><rect width="80" height="80" fill="url(#bg)"/>
      ${emblem(18, 9, 44, 'url(#gilt)')}${text('澄醴阁', 41, 66, 11, '#fff3d6', { space: 2 })}`,
  },
  {
    file: `${folder}/userPage/default-tx.jpg`,
    width: 60,
    height: 60,
    svg: `<rect width="60" height="60" fill="#eee3da"/><circle cx="30" cy="24" r="10.5" fill="#c9a99a"/><path d="M9 60C9 45 18 38 30 38S51 45 51 60Z" fill="#c9a99a"/>`,
  },
  {
    file: `${folder}/userPage/used.png`,
    width: 60,
    height: 60,
    colours: 32,
    svg: stamp(60, '已使用', '#9a9a9a'),
  },
  {
    file: `${folder}/userPage/expired.png`,
    width: 60,
    height: 60,
    colours: 32,
    svg: stamp(60, '已过期', '#9a9a9a'),
  },
  {
    // Tiles seamlessly: pages repeat it horizontally.
    file: `${folder}/orderPage/bian_03.png`,
    width: 80,
    height: 8,
    colours: 24,
    svg: `<rect width="80" height="8" fill="#fff"/>${[-20, 0, 20, 40, 60, 80].map((x, i) => `<path d="M${x + 6} 0H${x + 16}L${x + 10} 8H${x}Z" fill="${i % 2 ? '#5f86b8' : red}"/>`).join('')}`,
  },
  {
    file: `${folder}/productInfo/glogo.png`,
    width: 40,
    height: 160,
    colours: 16,
    svg: `${emblem(2, 2, 36, '#222')}${[...'澄醴阁'].map((letter, i) => text(letter, 20, 72 + i * 38, 31, '#222')).join('')}`,
  },
  {
    file: 'src/img/default_logo.jpg',
    width: 140,
    height: 140,
    quality: 80,
    svg: `<rect width="140" height="140" fill="#f7f5f2"/>${emblem(43, 30, 54, grey)}${text('澄醴阁', 72, 108, 17, grey, { space: 4 })}`,
  },
  {
    file: `${folder}/cart/shopping-cart.png`,
    width: 150,
    height: 150,
    svg: `<circle cx="75" cy="72" r="62" fill="#f6f1ec"/><ellipse cx="76" cy="132" rx="46" ry="4" fill="#e6ddd4"/>
      <g opacity=".9">${icon('bottle', 60, 30, 46, '#d9b9a9')}</g>
      <path d="M28 44H40L54 98H106L118 58H46" fill="none" stroke="#b9a79b" stroke-width="5" stroke-linejoin="round" stroke-linecap="round"/><path d="M49 66H115L106 97H56Z" fill="#fff" opacity=".82"/>
      <path d="M66 68L70 95M82 68V95M98 68L94 95M53 81H110" stroke="#d8c9bd" stroke-width="2.5"/>
      <circle cx="62" cy="116" r="8" fill="#b9a79b"/><circle cx="98" cy="116" r="8" fill="#b9a79b"/><circle cx="62" cy="116" r="3" fill="#fff"/><circle cx="98" cy="116" r="3" fill="#fff"/>
      <path d="M56 106H104" stroke="${wine}" stroke-width="4" stroke-linecap="round" opacity=".55"/>`,
  },
  {
    file: `${folder}/status/ic_empty.png`,
    width: 50,
    height: 50,
    colours: 24,
    svg: `<ellipse cx="25" cy="45" rx="18" ry="2.5" fill="#ececec"/><path d="M9 21L25 27V44L9 38Z" fill="#d8d8d8"/><path d="M41 21L25 27V44L41 38Z" fill="#c6c6c6"/><path d="M9 21L25 15L41 21L25 27Z" fill="#b4b4b4"/>
      <path d="M9 21L25 27L20 33L4 26.500ZM41 21L25 27L30 33L46 26.500Z" fill="#e4e4e4"/><path d="M18 9L20 12M25 6V10M32 9L30 12" stroke="#c6c6c6" stroke-width="1.6" stroke-linecap="round"/>`,
  },
  plate('ic_alipay.png', '支付宝', 'wallet', '#2f7fd6'),
  plate('wechatpay.jpg', '微信支付', 'message-processing', '#3aa655'),
  plate('unionPay.png', '银联支付', 'credit-card', '#c0363f'),
  plate('paypal.png', 'PayPal', 'wallet', '#2b4a8f'),
  plate('stripe.png', 'Stripe', 'credit-card', '#6a5bd0'),
];
