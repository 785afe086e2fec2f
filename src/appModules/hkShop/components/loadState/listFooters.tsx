import { canLoadMore, type ListState } from '@/components/screen/PagedLoader';
import { FooterRequestState } from '@/constants/enums';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { LoadDataStateCommontDom } from './LoadDataStateCommontDom';
import { LoadDataStateFooterDom } from './LoadDataStateFooterDom';

/** A `PagedList`'s state in the shop's terms. */
export const loadStateOf = ({ showFoot, items }: ListState<unknown>): LoadDataStateCode => {
  if (showFoot === FooterRequestState.ERROR) return LoadDataStateCode.NetworkError;
  if (showFoot === FooterRequestState.SUCCESS) return LoadDataStateCode.LoadSuccess;
  if (showFoot === FooterRequestState.INITIAL || showFoot === FooterRequestState.REQUESTING)
    return LoadDataStateCode.LoadingData;
  return items.length ? LoadDataStateCode.NoData : LoadDataStateCode.NoDataToAll;
};

/** A `renderFooter` that is always one row; for lists below a header. */
export const renderFooterRow = (state: ListState<unknown>, retry: () => void) => (
  <LoadDataStateFooterDom
    loadDataStateCode={loadStateOf(state)}
    loadData={canLoadMore(state.showFoot) ? retry : undefined}
  />
);

/** A `renderFooter` that shows the large view while the list has no rows. */
export const renderListState = (state: ListState<unknown>, retry: () => void) => {
  const code = loadStateOf(state);
  if (state.items.length || code === LoadDataStateCode.LoadSuccess) return renderFooterRow(state, retry);
  const shown = code === LoadDataStateCode.NoDataToAll ? LoadDataStateCode.NoData : code;
  return <LoadDataStateCommontDom loadDataStateCode={shown} loadData={retry} />;
};
