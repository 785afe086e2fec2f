/** The palette of the Hong Kong shop and of what main pages share with it. */
export const ColorInfo = {
  gray80: '#808080',
  gray6: '#666',
  grayb: '#bbb',
  gray9: '#999',
  grayEF: '#EFEFEF',
  grayE6: '#E6E6E6',
  grayE3: '#E3E3E3',
  grayE0: '#E0E0E0',
  grayD3: '#D3D3D3',
  grayC8: '#c8c8c8',
  grayD: '#DDD',
  grayD8: '#d8d8d8',
  black: '#000',
  blacknew3: '#333',
  /** Standard text. */
  black3: '#222',
  white: '#fff',
  /** The shop's red: prices, main buttons, selection. */
  bgred: '#d33e4c',
  /** The background of a page. */
  bgf1f2f3: '#f1f2f3',
  bgf1: '#f1f1f1',
  plusText: '#f6d563',
  /** The dim behind panels and dialogs. */
  modalBG: 'rgba(0, 0, 0, 0.5)',
  bgLoadingView: 'rgba(0, 0, 0, 0.3)',
  blue: '#2057b3',
  searchPlaceHolder: '#bbb',
  transparent: '#0000',
  deepBlue: '#455b9f',
  /** The label of Bordeaux direct purchase. */
  wathet: '#708bbc',
  borderColorEF: '#efefef',
  /** The label of Bordeaux futures. */
  future: '#d0546a',
} as const;
