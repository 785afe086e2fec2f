import { FooterRequestState } from '@/constants/enums';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import type { Paged } from './slices';

const footers = {
  [LoadDataStateCode.RefreshToGetMore]: FooterRequestState.INITIAL,
  [LoadDataStateCode.LoadingData]: FooterRequestState.REQUESTING,
  [LoadDataStateCode.LoadSuccess]: FooterRequestState.SUCCESS,
  [LoadDataStateCode.NetworkError]: FooterRequestState.ERROR,
};

/**
 * A paged slice as `SliceLoader` reads it. That counts pages from 1, so for a list that the server counts from
 * 0, pass 0 here and subtract 1 in the loader's `request`.
 */
export const listOf = <Item>({ loadDataStateCode, ResultData, page }: Paged<Item>, firstPage: 0 | 1 = 1) => ({
  items: ResultData,
  pageNo: page + 1 - firstPage,
  showFoot:
    loadDataStateCode === LoadDataStateCode.NoData || loadDataStateCode === LoadDataStateCode.NoDataToAll
      ? ResultData.length
        ? FooterRequestState.NO_MORE_DATA
        : FooterRequestState.NO_DATA
      : footers[loadDataStateCode],
});
