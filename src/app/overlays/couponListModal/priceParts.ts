/** A price as it is set: the whole number large, at most two decimals small, and none that say nothing. */
export const priceParts = (given?: string | number | null): { whole: string; decimals: string } => {
  const price = String(given ?? '');
  const point = price.indexOf('.');
  if (point < 1) return { whole: price, decimals: '' };
  const decimals = price.slice(point, point + 3);
  return { whole: price.slice(0, point), decimals: /[1-9]/.test(decimals) ? decimals : '' };
};
