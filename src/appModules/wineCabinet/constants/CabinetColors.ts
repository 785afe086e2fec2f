import { palette } from '@/theme/palette';

/** The smart cabinet's palette. */
export const Colors = {
  black: palette.black,
  /** Main text and icons. */
  whiteD1: '#d1d1d1',
  /** Labels, footers and empty states. */
  gray78: '#787878',
  /** The accent: active tab, prices, ticks, badges, main buttons. */
  gold: '#e9bd85',
  /** An inactive tab, an unticked box. */
  whiteCCC: '#cccccc',
  /** Bottom sheets. */
  black25: '#252525',
  /** An unticked chip. */
  balck2e: '#2e2e2e',
  /** Bars and grouped rows. */
  balck15: '#151515',
  /** Separators. */
  black222: palette.gray22,
  switch_open_gold: '#C8A46C',
  /** Icons of empty and error states. */
  gray40: palette.gray40,

  white: palette.white,
  black19: '#191919',
  black3: palette.gray22,
  balck444: '#444',
  gray46: '#464646',
  gray50: '#505050',
  balck555: '#555',
  gray6: palette.gray66,
  gray80: palette.gray80,
  gray888: '#888',
  gray9: palette.gray99,
  blackaaa: '#aaa',
  grayb: palette.grayBB,
  graybbb: palette.grayBB,
  searchPlaceHolder: palette.grayBB,
  borderColor2: '#c0c0c2',
  grayC8: palette.grayC8,
  grayD3: palette.grayD3,
  grayD8: palette.grayD8,
  grayD: palette.grayDD,
  grayE0: palette.grayE0,
  grayE3: '#e3e3e3',
  grayE6: palette.grayE6,
  grayE: '#eee',
  grayEF: palette.grayEF,
  borderColorEF: palette.grayEF,
  bgf0: '#f0f0f0',
  bgf1: palette.grayF1,
  bgf1f2f3: palette.coolGray,

  bgred: palette.red,
  likeRed: palette.rose,
  errorMsg: '#f0616d',
  goldborder: '#8c7150',
  scanGreen: '#37b44a',
  blue: palette.blue,
  deepBlue: '#212c4f',
  wathet: palette.lightBlue,
  bule1: '#007aff',
  okbg: '#7198de',
  addBlue: '#5889da',

  transparent: '#0000',
  bgLoadingView: 'rgba(0, 0, 0, 0.3)',
  cameraBGColor: '#0006',
  modalBG: palette.mask,
  mask: 'rgba(0, 0, 0, 0.6)',
  veil: 'rgba(0, 0, 0, 0.7)',
} as const;
