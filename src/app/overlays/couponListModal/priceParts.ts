/** Splits a price into its integer part and at most two decimals, without trailing zeros. */
export const priceParts = (given?: string | number | null): { whole: string; decimals: string } => {
  const price = String(given ?? '');
  const point = price.indexOf('.');
  if (point < 1) return { whole: price, decimals: '' };
  const decimals = price.slice(point, point + 3);
  return { whole: price.slice(0, point), decimals: /[1-9]/.test(decimals) ? decimals : '' };
};
