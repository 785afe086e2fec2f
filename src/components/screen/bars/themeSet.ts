/** What a page's top bar and the phone's status bar look like together. */
export const themeSet = {
  BLACK_THEME: 'black-theme',
  WHITE_THEME: 'white-theme',
  RED_THEME: 'red-theme',
  BLUE_THEME: 'blue-theme',
} as const;
export type Theme = (typeof themeSet)[keyof typeof themeSet];
