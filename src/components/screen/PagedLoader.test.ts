import { expect, test } from 'vitest';
import { FooterRequestState } from '@/constants/enums';
import { PagedLoader, type PageResult } from './PagedLoader';

const { SUCCESS, NO_MORE_DATA, NO_DATA, ERROR } = FooterRequestState;

/** A loader whose requests are settled by hand. */
const setUp = () => {
  const requests: { page: number; resolve: (page: PageResult<string>) => void; reject: () => void }[] = [];
  const loader = new PagedLoader<string>(
    page => new Promise((resolve, reject) => requests.push({ page, resolve, reject })),
  );
  const respond = async (index: number, page: PageResult<string> | 'failure') => {
    if (page === 'failure') requests[index]!.reject();
    else requests[index]!.resolve(page);
    await Promise.resolve();
  };
  return { loader, respond, pages: () => requests.map(({ page }) => page) };
};

test.each([
  ['more to come', { items: ['a'], total: 2 }, SUCCESS],
  ['no total', { items: ['a'] }, SUCCESS],
  ['more than the total', { items: ['a', 'b'], total: 1 }, NO_MORE_DATA],
  ['the last page', { items: ['a'], isLast: true }, NO_MORE_DATA],
  ['nothing at all', { items: null, total: 5 }, NO_DATA],
])('a first page with %s', async (_, page, showFoot) => {
  const { loader, respond, pages } = setUp();
  loader.loadMore();
  loader.reload();
  loader.loadMore();
  await respond(0, page);
  expect(loader.getState().showFoot).toBe(showFoot);
  loader.loadMore();
  expect(pages()).toEqual(showFoot === SUCCESS ? [1, 2] : [1]);
});

test('responses to an older query are dropped, failures too', async () => {
  const { loader, respond } = setUp();
  for (let query = 0; query < 3; query++) loader.reload();
  await respond(2, { items: ['new'], total: 1 });
  await respond(0, { items: ['old'] });
  await respond(1, 'failure');
  expect(loader.getState()).toMatchObject({ items: ['new'], showFoot: NO_MORE_DATA });
});

test('a failed page or refresh keeps the rows and is the one that is retried', async () => {
  const { loader, respond, pages } = setUp();
  loader.reload();
  await respond(0, { items: ['a'] });
  loader.loadMore();
  await respond(1, 'failure');
  loader.loadMore();
  await respond(2, { items: ['b'] });
  loader.refresh();
  await respond(3, 'failure');
  expect(loader.getState()).toEqual({ items: ['a', 'b'], showFoot: ERROR, isRefreshing: false });
  loader.loadMore();
  await respond(4, { items: ['c'] });
  expect(loader.getState().items).toEqual(['c']);
  expect(pages()).toEqual([1, 2, 2, 1, 1]);
});
