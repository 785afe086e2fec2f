import type { PageResult } from '@/components/screen/PagedLoader';
import type { CountedPage } from '../store/api/records';

/** Wraps a search action for a `PagedLoader`. A response without rows is a failure, unless nothing matches. */
export const requestCountedPage = <Row>(
  start: (onSuccess: (page: CountedPage<Row>) => void, onError: () => void) => void,
) =>
  new Promise<PageResult<Row>>((resolve, reject) =>
    start(({ listData, totalCount }) => {
      const total = Number.parseInt(String(totalCount), 10);
      if (total === 0) resolve({ items: [], total });
      else if (Array.isArray(listData)) resolve({ items: listData, total });
      else reject();
    }, reject),
  );
