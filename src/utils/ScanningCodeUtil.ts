import { mainDomain } from '@/config/settings';
import { ExtraUtil } from './ExtraUtil';
import { isRetailerLink } from './isRetailerPage';

/** A host name as part of a pattern. */
export const hostPattern = (host: string) => host.replaceAll('.', '\\.');
export const TYPE_WORD = '[xce]s?product';

const GUID = '[\\da-f]{8}(?:-[\\da-f]{4}){3}-[\\da-f]{12}';
const QUERY = '(?:\\?(.+))?';
const onShopHost = (path: string) =>
  new RegExp(`^https?://[\\w.-]+\\.${hostPattern(mainDomain)}${path}$`, 'i');

const REGEX_SCANNING_LOGIN = onShopHost('/activity/downloadapp\\?tltoken=(\\w+).*');
const REGEX_WINE_CODE_WITH_TYPE = onShopHost(`/(${TYPE_WORD})/(\\d+)${QUERY}`);
const REGEX_WINE_CODE_WITH_GUID_AND_YEAR = onShopHost(`/(${GUID})/(\\d+)${QUERY}`);
const REGEX_WINE_CODE_WITH_ID = onShopHost(`/(\\d+)${QUERY}`);
const REGEX_CABINET_CODE = /^\w{12}|@.+$/;
const REGEX_CABINET_EDIT_PAGE = /^marvessan:cid\\aii\|(.+)$/i;
const REGEX_COMMON_WEB = /^marvessan:web\|(.+)$/i;

/** Names and values are lower-cased and stay encoded. */
const parseCodeQuery = (query?: string): Record<string, string> | null =>
  query
    ? Object.fromEntries(
        query
          .toLowerCase()
          .split('&')
          .map(piece => piece.split('='))
          .filter(parts => parts.length === 2),
      )
    : null;

const isMarvessanUrl = (text: string) => /^https?:/i.test(text) && isRetailerLink(text);

/** The kinds of code that the retailer prints or shows: a test and an extractor for each. */
export const ScanningCodeUtil = {
  isScanningLoginUrl: (text: string) => REGEX_SCANNING_LOGIN.test(text),
  getTokenFromScanningLoginUrl(text: string) {
    const token = REGEX_SCANNING_LOGIN.exec(text)?.[1];
    if (!token) throw new Error('该URL不符合扫码登录URL的规则');
    return token;
  },

  isWineCodeWithType: (text: string) => REGEX_WINE_CODE_WITH_TYPE.test(text),
  getWineInfoByType(text: string) {
    const parts = REGEX_WINE_CODE_WITH_TYPE.exec(text);
    return parts && { productType: parts[1]!, productId: parts[2]!, params: parseCodeQuery(parts[3]) };
  },

  isWineCodeWithGuidAndYear: (text: string) => REGEX_WINE_CODE_WITH_GUID_AND_YEAR.test(text),
  getWineInfoByGuidAndYear(text: string) {
    const parts = REGEX_WINE_CODE_WITH_GUID_AND_YEAR.exec(text);
    return parts && { guid: parts[1]!, year: parts[2]!, params: parseCodeQuery(parts[3]) };
  },

  isWineCodeWithId: (text: string) => REGEX_WINE_CODE_WITH_ID.test(text),
  getWineInfoById(text: string) {
    const parts = REGEX_WINE_CODE_WITH_ID.exec(text);
    return parts && { productId: parts[1]!, params: parseCodeQuery(parts[2]) };
  },

  /** Null unless the text was read as a smart label's barcode. */
  getSmartLabelId: (text: string, type = '') =>
    text.length >= 14 && /^code_128$|code128/i.test(type)
      ? (text.slice(2, 6) + text.slice(8, 12)).toLowerCase()
      : null,

  isCabinetCode: (text: string) => REGEX_CABINET_CODE.test(text),

  isCabinetEditPageQrCode: (text: string) => REGEX_CABINET_EDIT_PAGE.test(text),
  /** Still encrypted. */
  getCabinetInfoFromEditPage: (text: string) => REGEX_CABINET_EDIT_PAGE.exec(text)?.[1] ?? null,

  isMarvessanCommonWebQrCode: (text: string) => REGEX_COMMON_WEB.test(text),
  getUrlFromCommonWebQrCode: (text: string) => REGEX_COMMON_WEB.exec(text)?.[1] ?? null,

  isMarvessanUrl,
  isHttpStartUrl: ExtraUtil.isHttpStartUrl,
};
