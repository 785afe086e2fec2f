/** The browser plays an Android phone unless the address asks for iOS; it is never neither. */
export const osIsIos =
  typeof location !== 'undefined' && new URLSearchParams(location.search).get('os') === 'ios';
export const osIsAndroid = !osIsIos;
export const isBrowser = true;
