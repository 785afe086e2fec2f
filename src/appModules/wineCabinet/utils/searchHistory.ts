import { keywordHistory } from '@/appModules/cabinetShared/utils/keywordHistory';
import { DeviceModel } from '../constants/enums';

const historyOf = (deviceModel?: string | null) =>
  keywordHistory(
    deviceModel === DeviceModel.LB360 ? 'LB360_WINE_LIST_SEARCH_HISTORY_KEY' : 'WINE_LIST_SEARCH_HISTORY_KEY',
  );

/** The keywords of wine searches: one history for cabinets without a screen, one for all others. */
export const SearchHistoryUtil = {
  pushHistory: (list: string[], deviceModel?: string | null) => historyOf(deviceModel).pushHistory(list),
  getHistory: (deviceModel?: string | null) => historyOf(deviceModel).getHistory(),
  clearHistory: (deviceModel?: string | null) => historyOf(deviceModel).clearHistory(),
};

/** The keywords searched for a smart label's wine. */
export const BindWineSearchHistoryUtil = keywordHistory('BIND_WINE_SEARCH_HISTORY_KEY');
