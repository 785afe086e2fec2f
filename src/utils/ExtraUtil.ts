export interface Position {
  latitude: number;
  longitude: number;
}

/** A piece of a name found by a search; highlighted pieces are drawn in the shop's red. */
interface NameRun {
  text: string;
  highlighted: boolean;
}

/** Empty means absent, "", or a placeholder such as "null" that servers send. A space is not empty. */
const isNullStr = (value: unknown): value is null | undefined | '' =>
  value === undefined || value === null || ['', 'undefined', 'null', 'NULL'].includes(value as string);

/** Empty lists, records and blank texts; numbers, flags, dates and functions never are. */
const isEmptyObj = (value: unknown): boolean => {
  if (value === undefined || value === null) return true;
  if (typeof value === 'string') return value.trim() === '';
  if (Array.isArray(value)) return value.length === 0;
  const isPlain = Object.prototype.toString.call(value) === '[object Object]';
  return isPlain && Object.keys(value).length === 0;
};

const isCharStr = (text: string) => /^[a-z]*$/i.test(text);

const isHaveChineseChar = (text?: string | null) => !isNullStr(text) && /[\u0100-\uffff]/.test(text);

/** Search results mark hits with "<em>"; a mark that is never closed reaches to the end. */
const getHighlighterNameTextByContent = (text: string): NameRun[] =>
  text
    .split(/<em>(.*?)(?:<\/em>|$)/s)
    .map((part, index) => ({ text: part, highlighted: index % 2 === 1 }))
    .filter(run => (run.highlighted ? !isNullStr(run.text) : run.text !== ''));

const confirmEnding = (text: string, ending: string) => text.endsWith(ending);

const isHttpStartUrl = (url?: string | null) => /^http/i.test(url ?? '');
const isHttpImgUrl = (url?: string | null) => isHttpStartUrl(url) && /\.(jpg|png)$/i.test(url ?? '');

/** With mode "g" white space inside the text goes too. */
const trim = (text: string, mode?: string) =>
  mode?.toLowerCase() === 'g' ? text.replace(/\s/g, '') : text.trim();

const validEmailStr = (text: string) => /^[a-z\d]+([-_.][a-z\d]+)*@([a-z\d]+[-.])+[a-z\d]{2,4}$/i.test(text);
const validMobilePhone = (text: string) => /^1\d{10}$/.test(text);
const validHKMobilePhone = (text: string) => /^\d{8}$/.test(text);

const ten2Hex = (value: number) => (value < 16 ? '0' : '') + value.toString(16);
const char2Hex = (text: string) => Array.from(new TextEncoder().encode(text), ten2Hex).join('');

/** Non-digit characters count too: the cabinets' frames may contain them. */
const hex2int = (text: string) =>
  Array.from(text).reduce((sum, char) => {
    const code = char.charCodeAt(0);
    return sum * 16 + (/\d/.test(char) ? code - 48 : (code & ~0x20) - 55);
  }, 0);

const hexStrToHexArray = (text?: string | null) => (isNullStr(text) ? [] : (text.match(/.{1,2}/gs) ?? []));

/** The value of a link's parameter, still encoded; "" when absent. A "#" doesn't end it. */
const getParam = (url: string, name: string) => {
  const literalName = name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const value = new RegExp(`[?#&]${literalName}=([^&]*)`, 'i').exec(url)?.[1] ?? '';
  return value.replace(/\+/g, '%20');
};

const entities: Record<string, string> = { lt: '<', gt: '>', nbsp: ' ', amp: '&', quot: '"' };

/** Decodes HTML entities; tags stay. An escaped entity is decoded once. */
const removeHtmlTag = (text?: string | null) =>
  (text ?? '')
    .replace(/&#(\d+);/g, (whole, code) =>
      Number(code) <= 0x10ffff ? String.fromCodePoint(Number(code)) : whole,
    )
    .replace(/&(lt|gt|nbsp|amp|quot);/gi, (_, name: string) => entities[name.toLowerCase()]!);

const removeHtmlTags = (text: string) => text.replace(/<[^>]*>?/g, '');

/** The bar code of a cabinet repeats two of its characters as a check. */
const checkBarCode = (code: string) =>
  code.startsWith('ZN') && code.slice(6, 8) === 'JG' && code[5] === code[12] && code[11] === code[13];

const getRightAddress = (address?: string | null) => (address ?? '').replace(/在|附近/g, '');

const getAreaAfterString = (address: string) => {
  const at = address.indexOf('区');
  return at < 0
    ? ''
    : address
        .slice(at + 1)
        .trim()
        .replace(/^-/, '');
};

const getCityNameByFullAddress = (address?: string | null) => {
  if (!address) return '';
  const [whole, afterProvince] = address.split('省');
  return `${(afterProvince ?? whole)!.split('市')[0]}市`;
};

/** Metres between two points on the ground. */
const getLocationDistance = (from: Position, to: Position) => {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const latitude = radians(to.latitude - from.latitude);
  const longitude = radians(to.longitude - from.longitude);
  const chord =
    Math.sin(latitude / 2) ** 2 +
    Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * Math.sin(longitude / 2) ** 2;
  return 2 * 6371 * Math.asin(Math.sqrt(Math.min(1, chord))) * 1000;
};

export const ExtraUtil = {
  isNullStr,
  isEmptyObj,
  isCharStr,
  isHaveChineseChar,
  getHighlighterNameTextByContent,
  confirmEnding,
  isHttpStartUrl,
  isHttpImgUrl,
  trim,
  validEmailStr,
  validMobilePhone,
  validHKMobilePhone,
  ten2Hex,
  char2Hex,
  hex2int,
  hexStrToHexArray,
  getParam,
  removeHtmlTag,
  removeHtmlTags,
  checkBarCode,
  getRightAddress,
  getAreaAfterString,
  getCityNameByFullAddress,
  getLocationDistance,
};
