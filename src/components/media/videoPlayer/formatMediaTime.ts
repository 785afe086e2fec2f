/** Whole seconds as "mm:ss"; an hour is 60 minutes. */
export const formatMediaTime = (seconds: number): string =>
  [Math.floor(seconds / 60), seconds % 60].map(part => String(part).padStart(2, '0')).join(':');
