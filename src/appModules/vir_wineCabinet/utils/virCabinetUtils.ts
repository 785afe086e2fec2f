import { keywordHistory } from '@/appModules/cabinetShared/utils/keywordHistory';
import { NO_VINTAGE, yearProblem } from '@/appModules/cabinetShared/utils/wineInput';
import { ExtraUtil } from '@/utils/ExtraUtil';

export const SearchHistoryUtil = keywordHistory('Vir_WINE_LIST_SEARCH_HISTORY_KEY');

/** The image service's small copy of a web picture. */
export const thumbnailOf = (url: string) =>
  ExtraUtil.isHttpStartUrl(url) ? `${url}?x-oss-process=image/resize,m_fill,w_300` : url;

/** The general cabinet's server takes the empty text for "no vintage". */
export const yearToSend = (text: string) => (text.trim() === NO_VINTAGE ? '' : text.trim());

/** Here the year may be left empty. */
export const optionalYearProblem = (text: string) => yearProblem(text.trim() || NO_VINTAGE);
