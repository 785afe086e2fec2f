import { ListFooter } from '@/components/screen/ListFooter';
import type { ListState } from '@/components/screen/PagedLoader';
import { Colors } from '../../constants/CabinetColors';

/** The app's list footer in the cabinet's colours. */
export const DarkListFooter = ({ showFoot, onRetry }: { showFoot: number; onRetry: () => void }) => (
  <ListFooter
    showFoot={showFoot}
    refreshData={onRetry}
    indicatorColor={Colors.whiteD1}
    footerTextColor={Colors.gray78}
    noDataTextTip="暂无酒款"
    showNoDataTipTopBorder
  />
);

/** For a `PagedList`. */
export const renderDarkFooter = ({ showFoot }: ListState<unknown>, retry: () => void) => (
  <DarkListFooter showFoot={showFoot} onRetry={retry} />
);
