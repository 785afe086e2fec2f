import type { ReactNode } from 'react';
import { KeywordSearch } from '@/appModules/cabinetShared/components/search/KeywordSearch';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Colors } from '../../constants/CabinetColors';
import { cabinetTheme } from '../../constants/cabinetTheme';
import { SearchHistoryUtil } from '../../utils/searchHistory';

export const PAGE_SIZE = 10;

interface Props {
  /** Chooses the keyword history. */
  deviceModel?: string;
  onSearch: (keyword: string) => void;
  onCancel: () => void;
  overlay?: ReactNode;
  /** The results. */
  children: ReactNode;
}

/** The page of both wine searches. */
export const WineSearch = ({ deviceModel, onSearch, onCancel, overlay, children }: Props) => (
  <Page
    backgroundColor={Colors.black}
    bar={<CustomStatusBar theme={themeSet.BLACK_THEME} />}
    overlay={overlay}
    avoidKeyboard
  >
    <KeywordSearch
      theme={cabinetTheme}
      placeholder="葡萄酒搜索"
      history={{
        getHistory: () => SearchHistoryUtil.getHistory(deviceModel),
        pushHistory: list => SearchHistoryUtil.pushHistory(list, deviceModel),
        clearHistory: () => SearchHistoryUtil.clearHistory(deviceModel),
      }}
      action={{ text: '取消', onPress: onCancel }}
      onSearch={onSearch}
    >
      {children}
    </KeywordSearch>
  </Page>
);
