import { ExtraUtil } from './ExtraUtil';

const formatYearMonthString = (time?: number | string | null): string => {
  if (ExtraUtil.isNullStr(time)) return '';
  const date = new Date(time);
  return `${date.getFullYear()}-${date.getMonth() + 1}`;
};

/** Decodes entities one kind after the other, so an escaped entity is decoded too. */
const formatStringWithHtml = (text?: string | null): string =>
  (text ?? '')
    .replaceAll('&nbsp;', ' ')
    .replaceAll('&quot;', '"')
    .replaceAll('&amp;', '&')
    .replaceAll('&lt;', '<')
    .replaceAll('&gt;', '>');

/** Fills the first run of each letter: y, M, d, h (0 to 23), m, s, q (quarter) and S (milliseconds). */
const Format = (date: Date, pattern: string): string => {
  const month = date.getMonth() + 1;
  const fields: [RegExp, number][] = [
    [/M+/, month],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.ceil(month / 3)],
    [/S/, date.getMilliseconds()],
  ];
  return fields.reduce(
    (text, [letters, value]) =>
      text.replace(letters, run => `${value}`.padStart(run.length > 1 ? 2 : 1, '0')),
    pattern.replace(/y+/, run => `${date.getFullYear()}`.slice(-run.length)),
  );
};

export const FormatUtil = { formatYearMonthString, formatStringWithHtml, Format };
