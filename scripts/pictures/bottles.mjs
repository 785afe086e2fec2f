import { bottle, text } from './kit.mjs';

// Château engravings for the labels, each with a different roof.
const house = (roof, ink) => `<g stroke="${ink}" fill="none" stroke-width="1">${roof}</g>`;
const latin = (content, y, size, ink, space = 0.6) => text(content, 50, y, size, ink, { space, weight: 600 });

const labels = {
  'margaux-2015': {
    foil: ['#8d6a2b', '#e6cd8b', '#5d4314'],
    label: `<rect x="10" y="200" width="80" height="124" fill="none" stroke="#b08d45" stroke-width="1"/>
      ${house('<path d="M22 246V230H78V246ZM20 230L50 217L80 230ZM38 246V230M46 246V230M54 246V230M62 246V230M30 236h3v5h-3zM67 236h3v5h-3z"/>', '#7b5a1e')}
      ${latin('GRAND VIN', 212, 6, '#7b5a1e')}${latin('MARGAUX', 264, 13, '#2a2118', 0.4)}${text('玛歌酒庄', 50, 279, 9, '#2a2118', { weight: 500, space: 1 })}
      <path d="M24 285H76" stroke="#b08d45"/>${latin('2015', 303, 15, '#7b5a1e', 1.5)}${latin('APPELLATION MARGAUX', 316, 4.4, '#5a4a33', 0.2)}`,
  },
  'latour-2009': {
    foil: ['#5a0f1d', '#a5404f', '#caa255'],
    label: `<rect x="6" y="196" width="88" height="9" fill="#6d1526"/><rect x="6" y="319" width="88" height="9" fill="#6d1526"/>
      ${house('<path d="M41 250V226H59V250ZM38 226V220H42V223H46V220H50V223H54V220H58V223H62V226ZM47 250V240A3 3 0 0 1 53 240V250M36 250H64M48 231h4v4h-4z"/>', '#6d1526')}
      ${latin('PAUILLAC', 268, 12.5, '#2a2118', 0.5)}${text('拉图酒庄', 50, 283, 9, '#2a2118', { weight: 500, space: 1 })}
      ${latin('2009', 303, 15, '#6d1526', 1.5)}${latin('GRAND VIN DE BORDEAUX', 313, 4.4, '#5a4a33', 0.2)}`,
  },
  'lafite-2018': {
    foil: ['#5b1420', '#b25563', '#2c0a10'],
    label: `<rect x="9" y="199" width="82" height="126" fill="none" stroke="#4c4335" stroke-width=".8"/>
      ${house('<path d="M14 250H86M20 250V233H38V250M62 250V233H80V250M38 250V227H62V250M17 233L29 224L41 233M59 233L71 224L83 233M36 227L50 214L64 227M47 250V241h6v9M42 232h4v5h-4zM54 232h4v5h-4zM26 238h5v6h-5zM69 238h5v6h-5z"/>', '#4c4335')}
      ${latin('PAUILLAC', 209, 6, '#4c4335')}${latin('LAFITE', 268, 14, '#2a2118', 1)}${text('拉菲古堡', 50, 283, 9, '#2a2118', { weight: 500, space: 1 })}
      <path d="M30 288H70" stroke="#4c4335" stroke-width=".7"/>${latin('2018', 305, 15, '#8c1f35', 1.5)}${latin('MIS EN BOUTEILLE AU CHATEAU', 318, 4, '#5a4a33', 0.1)}`,
  },
};

export const bottles = Object.entries(labels).map(([name, look]) => ({
  file: `src/img/appHome/${name}.png`,
  width: 139,
  height: 139,
  colours: 200,
  svg: `<g transform="translate(52.5 3) scale(.35)">${bottle(name, look)}</g>`,
}));
