// One import for the shop's pages. Main pages import what they share with it from the main folders.
export * from './components/hkComponents';
export * from './constants/hkConstants';
export * from './data/hkImgs';
export * from './utils/hkCommonUtil';
