/** The colour schemes of a page's top bar and the status bar. */
export const themeSet = {
  BLACK_THEME: 'black-theme',
  WHITE_THEME: 'white-theme',
  RED_THEME: 'red-theme',
  BLUE_THEME: 'blue-theme',
} as const;
export type Theme = (typeof themeSet)[keyof typeof themeSet];
