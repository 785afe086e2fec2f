/*
 * Works out what a paged list looks like after a request, in two forms: appendPage returns rows
 * and a state, while the footer helpers return fields to merge into a list. Both share one test
 * for the last page. Nothing here changes its input; new arrays and objects are returned.
 */
import { FooterRequestState } from '@/constants/enums';
import { RequestStatus } from '@/store/kit/slice';
import { RequestState } from '../constants/enums';
import type { CountedPage } from './api/records';

/** Wines may be taken out between two pages, so an empty page ends a list too. */
const isLastPage = (page: unknown[], loaded: unknown[], totalCount: unknown) =>
  page.length === 0 || loaded.length >= Number(totalCount);

/** The rows and the state of a list after one more page. */
export const appendPage = <Row>(held: Row[], { listData, totalCount }: CountedPage<Row>) => {
  // A total of 0 drops held rows too. A missing total parses to NaN and goes on to the checks
  // below.
  if (Number.parseInt(String(totalCount), 10) === 0) return { rows: [], state: RequestState.NO_DATA };
  // A page without a list is a failure here, and the rows already held survive it.
  if (!listData) return { rows: held, state: RequestState.ERROR };
  const rows = [...held, ...listData];
  if (rows.length === 0) return { rows, state: RequestState.NO_DATA };
  // With 20 rows of 24 the list goes on; at 24 it ends. If the total is missing, the comparison
  // with NaN is false and only an empty page ends it.
  return {
    rows,
    state: isLastPage(listData, rows, totalCount) ? RequestState.NO_MORE_DATA : RequestState.SUCCESS,
  };
};

/** A list that ends in a `ListFooter`. */
export interface FooterList<Row> {
  StatusCode: RequestStatus;
  ErrorMessage: string | null;
  ShowFoot: FooterRequestState;
  ListData: Row[];
}

export interface PagedFooterList<Row> extends FooterList<Row> {
  /** The page to request next. */
  PageNo: number;
}

/**
 * Typed with never, so it can start a list of any row type.
 */
export const emptyFooterList: FooterList<never> = {
  StatusCode: RequestStatus.INITIAL,
  ErrorMessage: null,
  ShowFoot: FooterRequestState.INITIAL,
  ListData: [],
};

export const footerLoading = {
  StatusCode: RequestStatus.DOING,
  ShowFoot: FooterRequestState.REQUESTING,
  ErrorMessage: null,
};

export const footerFailed = (message?: string) => ({
  StatusCode: RequestStatus.ERROR,
  ShowFoot: FooterRequestState.ERROR,
  ErrorMessage: message ?? null,
});

/**
 * Tells a list that has ended from one that had nothing in it.
 */
export const endFooter = (rows: unknown[]) =>
  rows.length ? FooterRequestState.NO_MORE_DATA : FooterRequestState.NO_DATA;

export const appendFooterPage = <Row>(
  list: PagedFooterList<Row>,
  { listData, totalCount }: CountedPage<Row>,
): PagedFooterList<Row> => {
  // Unlike in appendPage, a missing list counts as an empty page, so it ends the list instead of
  // failing.
  const ListData = [...list.ListData, ...(listData ?? [])];
  const loaded = { ...list, StatusCode: RequestStatus.DONE, ListData };
  // PageNo moves on only if more may follow; the last page leaves it where it is.
  return isLastPage(listData ?? [], ListData, totalCount)
    ? { ...loaded, ShowFoot: endFooter(ListData) }
    : { ...loaded, ShowFoot: FooterRequestState.SUCCESS, PageNo: list.PageNo + 1 };
};
