import { palette } from './palette';

/** The palette of the Hong Kong shop and of what main pages share with it. */
export const ColorInfo = {
  gray80: palette.gray80,
  gray6: palette.gray66,
  grayb: palette.grayBB,
  gray9: palette.gray99,
  grayEF: palette.grayEF,
  grayE6: palette.grayE6,
  grayE3: '#E3E3E3',
  grayE0: palette.grayE0,
  grayD3: palette.grayD3,
  grayC8: palette.grayC8,
  grayD: palette.grayDD,
  grayD8: palette.grayD8,
  black: palette.black,
  blacknew3: '#333',
  /** Standard text. */
  black3: palette.gray22,
  white: palette.white,
  /** The shop's red: prices, main buttons, selection. */
  bgred: palette.red,
  /** The background of a page. */
  bgf1f2f3: palette.coolGray,
  bgf1: palette.grayF1,
  plusText: '#f6d563',
  /** The dim behind panels and dialogs. */
  modalBG: palette.mask,
  bgLoadingView: 'rgba(0, 0, 0, 0.3)',
  blue: palette.blue,
  link: '#2057b3',
  linkBlue: '#007aff',
  searchPlaceHolder: palette.grayBB,
  transparent: '#0000',
  deepBlue: palette.deepBlue,
  /** The label of Bordeaux direct purchase. */
  wathet: palette.lightBlue,
  borderColorEF: palette.grayEF,
  /** The label of Bordeaux futures. */
  future: palette.rose,
  /** The bar before the title of a home block. */
  blockMark: '#5180ec',
} as const;
