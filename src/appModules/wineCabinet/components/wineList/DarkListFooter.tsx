import { ListFooter } from '@/components/screen/ListFooter';
import type { ListState } from '@/components/screen/PagedLoader';
import type { FooterRequestState } from '@/constants/enums';
import { Colors } from '../../constants/CabinetColors';

interface Props {
  showFoot: FooterRequestState;
  onRetry: () => void;
}

/** The app's list footer in the cabinet's colours. */
export const DarkListFooter = ({ showFoot, onRetry }: Props) => (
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
