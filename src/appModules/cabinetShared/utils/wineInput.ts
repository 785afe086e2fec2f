/** The rules of the count, price and year fields in both cabinet apps. */

export const NO_VINTAGE = '无年份';
const FIRST_VINTAGE = 1900;

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** A price once its field is left: no leading zeros, and empty unless it is above 0. */
export const settledPrice = (text: string) => digitsOf(text).replace(/^0+/, '');

/** A count once its field is left: at least 1. */
export const settledCount = (text: string) => settledPrice(text) || '1';

/** An empty field counts as 1. */
export const steppedCount = (text: string, step: 1 | -1) => String(Math.max(Number(text || 1) + step, 1));

/** The field takes digits only, so "1288.00" must start as "1288" or the first edit would make it 128800. */
export const wholePrice = (price?: string | number | null) => /^\d+/.exec(String(price ?? ''))?.[0] ?? '';

/** The price to save. Unless the user changes it, it keeps the fraction that the field doesn't show. */
export const enteredPrice = (text: string, stored?: string | number | null) => {
  const entered = settledPrice(text);
  return entered === settledPrice(wholePrice(stored)) ? String(stored ?? '') : entered;
};

/** "无年份", then this many years from the current one down. */
export const yearChoices = (count: number, thisYear = new Date().getFullYear()) => [
  NO_VINTAGE,
  ...Array.from({ length: count }, (_, age) => String(thisYear - age)),
];

/** The validation error for a year, if any. */
export const yearProblem = (text: string, thisYear = new Date().getFullYear()) => {
  if (text === NO_VINTAGE) return undefined;
  if (!/^\d{4}$/.test(text)) return '请输入四位有效年份或无年份';
  if (Number(text) < FIRST_VINTAGE || Number(text) > thisYear)
    return `请输入${FIRST_VINTAGE}到${thisYear}的年份`;
};
