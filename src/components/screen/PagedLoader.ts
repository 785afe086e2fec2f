import { FooterRequestState } from '@/constants/enums';

const { INITIAL, REQUESTING, SUCCESS, NO_MORE_DATA, NO_DATA, ERROR } = FooterRequestState;

export interface ListState<Item> {
  items: readonly Item[];
  showFoot: FooterRequestState;
  isRefreshing: boolean;
}

/** What `PagedList` renders: a `PagedLoader` or a `SliceLoader`. */
export interface ListLoader<Item> {
  getState(): ListState<Item>;
  subscribe(listener: () => void): () => void;
  /** Empties the list and loads page 1: on mount, and for a new query. */
  reload(): void;
  /** Loads page 1 with the pull-to-refresh indicator. */
  refresh(): void;
  /** Loads the next page, or retries the failed one. Does nothing before the first `reload`. */
  loadMore(): void;
}

export const canLoadMore = (showFoot: FooterRequestState) =>
  showFoot === INITIAL || showFoot === SUCCESS || showFoot === ERROR;

export const initialListState: ListState<never> = { items: [], showFoot: INITIAL, isRefreshing: false };

export interface PageResult<Item> {
  items?: readonly Item[] | null;
  /** The size of the whole list. It ends when it holds that many, or with an empty page. */
  total?: number | null;
  /** For servers that count pages instead; when given, it alone decides. */
  isLast?: boolean;
}

/** A list that a screen keeps for itself. Only the response to the newest request is applied. */
export class PagedLoader<Item> implements ListLoader<Item> {
  private state: ListState<Item> = initialListState;
  private readonly listeners = new Set<() => void>();
  private nextPage = 1;
  private requestId = 0;

  /** `fetchPage` rejects when the request fails. Pages count from 1. */
  constructor(private readonly fetchPage: (pageIndex: number) => Promise<PageResult<Item> | undefined>) {}

  getState = () => this.state;

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  reload = () => this.request(1, { items: [], isRefreshing: false });

  /** The old rows stay until the new ones arrive, and also when the request fails. */
  refresh = () => this.request(1, { isRefreshing: true });

  loadMore = () => {
    if (this.requestId > 0 && canLoadMore(this.state.showFoot)) this.request(this.nextPage);
  };

  /** Changes loaded rows without a request, as after a delete. */
  update = (change: (items: readonly Item[]) => readonly Item[]) => {
    const items = change(this.state.items);
    const isEmpty = items.length === 0 && this.state.showFoot === NO_MORE_DATA;
    this.setState(isEmpty ? { items, showFoot: NO_DATA } : { items });
  };

  private request(pageIndex: number, change?: Partial<ListState<Item>>) {
    const id = ++this.requestId;
    this.nextPage = pageIndex;
    this.setState({ ...change, showFoot: REQUESTING });
    this.fetchPage(pageIndex).then(
      page => id === this.requestId && this.addPage(page ?? {}),
      () => id === this.requestId && this.setState({ showFoot: ERROR, isRefreshing: false }),
    );
  }

  private addPage(page: PageResult<Item>) {
    const arrived = page.items ?? [];
    const items = this.nextPage === 1 ? arrived : [...this.state.items, ...arrived];
    const isLast = page.isLast ?? (arrived.length === 0 || items.length >= (page.total ?? Infinity));
    const end = items.length ? NO_MORE_DATA : NO_DATA;
    this.nextPage++;
    this.setState({ items, showFoot: isLast ? end : SUCCESS, isRefreshing: false });
  }

  private setState(change: Partial<ListState<Item>>) {
    this.state = { ...this.state, ...change };
    for (const listener of this.listeners) listener();
  }
}
