import type { CandidatePage } from '../../store/addWine/actions';
import type { BindCandidateWine } from '../../store/api/records';
import { requestCountedPage } from '../../utils/requestCountedPage';

export const PAGE_SIZE = 10;

/** One page of catalogue wines for a `PagedLoader`. */
export const candidatePage = (
  send: (onSuccess: (page: CandidatePage) => void, onError: () => void) => void,
) =>
  requestCountedPage<BindCandidateWine>((onSuccess, onError) =>
    send(({ resultData, count }) => onSuccess({ listData: resultData, totalCount: count }), onError),
  );
