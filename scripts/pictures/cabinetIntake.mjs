// The cabinet without a screen, and the sample photos of the wine intake.
import { bottle, emblem, gold, gradient, icon, text, wine } from './kit.mjs';

/**
 * Paths start at the project root, because draw.mjs resolves each picture's file two folders above
 * its own.
 */
const at = name => `src/appModules/wineCabinet/images/${name}`;

/**
 * Drawn once as an SVG string and placed by photo at three scales. The label spans y 202 to 322 in
 * the bottle's own units, so its middle is 262, the centre that sampleLabel asks for: at scale
 * 1.35 the shift is 125 - 353.7 = -228.7, which puts 262 at half of the 250 height.
 */
const sampleBottle = bottle('sample', {
  foil: ['#5a0f1d', '#a5404f', gold],
  label: `<rect x="11" y="202" width="78" height="120" fill="none" stroke="${wine}"/>${emblem(31, 212, 38, wine)}${text('云岚酒庄', 50, 275, 14, '#2b211b')}${text('2016', 50, 303, 12, wine, { space: 2 })}`,
});

/** The bottle at this scale, with the given height of it in the middle of the photo. */
const photo = (name, width, height, scale, centre) => ({
  file: at(`${name}.jpg`),
  width,
  height,
  scale: 2,
  svg: `<defs>${gradient(
    'wall',
    [
      [0, '#e9e1d6'],
      [1, '#b9ab98'],
    ],
    { x: 0, y: 1 },
  )}</defs>
    <rect width="${width}" height="${height}" fill="url(#wall)"/>
    <g transform="translate(${width / 2 - 50 * scale} ${height / 2 - centre * scale}) scale(${scale})">${sampleBottle}</g>`,
});

/**
 * The length also sets how many bottles lie on a shelf, since shelf maps over this list; a sixth
 * colour would add a column at x 125.5, beyond the board's end at 118.
 */
const foils = [wine, gold, '#5c6b3c', wine, '#b25563'];
/**
 * The colours move two places per row so that neighbouring shelves differ: row 3, column 0 takes
 * (0 + 6) % 5 = 1, gold. Five rows put y at 58 to 174, and the last board ends at 178, just above
 * the interior's lower edge at 182.
 */
const shelf = row => {
  const y = 58 + row * 29;
  const ends = foils.map(
    (_, column) =>
      `<circle cx="${33 + column * 18.5}" cy="${y - 8}" r="8" fill="#1c261e" stroke="#3c4c40" stroke-width=".7"/>
       <circle cx="${33 + column * 18.5}" cy="${y - 8}" r="3.4" fill="${foils[(column + row * 2) % foils.length]}"/>`,
  );
  return `${ends.join('')}<rect x="22" y="${y - 2}" width="96" height="6" rx="1" fill="#a87b4a"/>`;
};

export const cabinetIntake = [
  {
    file: at('noScreenCabinet.png'),
    width: 140,
    height: 200,
    colours: 128,
    svg: `<defs>${gradient(
      'light',
      [
        [0, '#6b4d2a'],
        [0.5, '#2a2016'],
        [1, '#14110d'],
      ],
      { x: 0, y: 1 },
    )}</defs>
      <path d="M22 190h14v7H22ZM104 190h14v7h-14Z" fill="#3a3a3a"/>
      <rect x="10" y="3" width="120" height="189" rx="6" fill="#1d1d1d" stroke="#555" stroke-width="1.5"/>
      <rect x="21" y="26" width="98" height="156" rx="2" fill="url(#light)" stroke="#444"/>
      ${[0, 1, 2, 3, 4].map(shelf).join('')}
      <path d="M21 26H84L21 132Z" fill="#fff" opacity=".06"/>
      <rect x="123" y="70" width="3" height="56" rx="1.5" fill="${gold}"/>${emblem(62, 7, 16, gold)}`,
  },
  {
    file: at('storedWines.png'),
    width: 28,
    height: 28,
    svg: `${icon('bottle-wine', -6, 0, 28, gold)}${icon('glass-wine', 10, 8, 20, gold)}`,
  },
  ...[1, 2, 3, 4].map(level => ({
    file: at(`wifi${level}.png`),
    width: 20,
    height: 20,
    svg: icon(`wifi-strength-${level}`, 0, 0, 20, '#d1d1d1'),
  })),
  photo('sampleLabel', 155, 250, 1.35, 262),
  photo('sampleLabelTall', 190, 384, 1.7, 250),
  photo('sampleBottle', 155, 250, 0.6, 190),
];
