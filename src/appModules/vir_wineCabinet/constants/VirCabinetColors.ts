import type { CabinetTheme } from '@/appModules/cabinetShared/components/CabinetTheme';
import { palette } from '@/theme/palette';

/** The general cabinet's palette. */
export const Colors = {
  black: palette.black,
  /** Cards. */
  black252525: '#252525',
  /** Bottom sheets and tiles. */
  black303030: '#303030',
  /** Main text and icons. */
  d1d1d1: '#d1d1d1',
  /** Placeholders, footers and empty states. */
  gray78: '#787878',
  /** The accent: buttons, ticks, the active tab. */
  themeBlue: '#317AF7',
  /** Prices. */
  golde9bd85: '#e9bd85',
  /** Separators. */
  borderColor3: 'rgba(255, 255, 255, 0.1)',

  white: palette.white,
  black3: palette.gray22,
  bg2e2e2e: '#2e2e2e',
  gray555: '#555',
  gray6: palette.gray66,
  gray80: palette.gray80,
  gray9: palette.gray99,
  grayaaa: '#aaa',
  grayb: palette.grayBB,
  searchPlaceHolder: palette.grayBB,
  borderColor2: '#c0c0c2',
  grayC8: palette.grayC8,
  graycccccc: '#cccccc',
  grayD3: palette.grayD3,
  grayD8: palette.grayD8,
  grayD: palette.grayDD,
  grayE0: palette.grayE0,
  grayE3: '#E3E3E3',
  grayE6: palette.grayE6,
  grayE: '#eee',
  grayEF: palette.grayEF,
  borderColorEF: palette.grayEF,
  bgf0: '#f0f0f0',
  bgf1: palette.grayF1,
  bgf1f2f3: palette.coolGray,

  bgred: palette.red,
  redE84026: '#E84026',
  redD94838: '#D94838',
  likeRed: palette.rose,
  scanGreen: '#37b44a',
  blue: palette.blue,
  bule5291ff: '#5291ff',
  bule1: '#007aff',
  deepBlue: '#212c4f',
  wathet: palette.lightBlue,
  okbg: '#7198de',

  transparent: '#0000',
  bgLoadingView: 'rgba(0, 0, 0, 0.3)',
  cameraBGColor: '#0006',
  modalBG: palette.mask,
  mask: 'rgba(0, 0, 0, 0.6)',
} as const;

export const virCabinetTheme: CabinetTheme = {
  background: Colors.black,
  surface: Colors.black252525,
  text: Colors.d1d1d1,
  muted: Colors.gray78,
  accent: Colors.themeBlue,
};
