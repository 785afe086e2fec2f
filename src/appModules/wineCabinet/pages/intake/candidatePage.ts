import type { PageResult } from '@/components/screen/PagedLoader';
import type { CandidatePage } from '../../store/addWine/actions';
import type { BindCandidateWine } from '../../store/api/records';

export const PAGE_SIZE = 10;

/** One page of catalogue wines for a `PagedLoader`. Only a count of 0 may come without rows. */
export const candidatePage = (
  send: (onSuccess: (page: CandidatePage) => void, onError: () => void) => void,
) =>
  new Promise<PageResult<BindCandidateWine>>((resolve, reject) =>
    send(({ resultData, count }) => {
      const total = Number.parseInt(String(count), 10);
      if (total === 0) resolve({ items: [], total });
      else if (Array.isArray(resultData)) resolve({ items: resultData, total });
      else reject();
    }, reject),
  );
