/** The browser simulates Android unless the URL has `?os=ios`. */
export const osIsIos =
  typeof location !== 'undefined' && new URLSearchParams(location.search).get('os') === 'ios';
export const osIsAndroid = !osIsIos;
export const isBrowser = true;
