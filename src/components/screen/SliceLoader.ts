import { FooterRequestState } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { canLoadMore, initialListState, type ListLoader, type ListState } from './PagedLoader';

interface Slice<Item> {
  /** Must be the same array as long as the rows are unchanged. */
  items: readonly Item[];
  showFoot: FooterRequestState;
  /** The page to request next. */
  pageNo: number;
}

interface Options<Item> {
  /** A module-level function: it also tells which screens share the slice. */
  select: (state: RootState) => Slice<Item>;
  /** Empties the slice. Its watcher must cancel running requests on this action (`watchWithCancel`). */
  reset: () => void;
  request: (pageIndex: number) => void;
}

/** For each slice, the loader whose query it holds. */
const owners = new WeakMap<object, object>();

/**
 * A list whose rows live in a store slice. When a second screen takes the slice over, the first keeps showing its
 * own rows, and starts again from page 1 when it needs more.
 */
export class SliceLoader<Item> implements ListLoader<Item> {
  private state: ListState<Item> = initialListState;
  private hasStarted = false;
  private isPulled = false;

  constructor(private readonly options: Options<Item>) {}

  getState = () => {
    if (!this.ownsSlice()) return this.state;
    const { items, showFoot } = this.slice();
    // Some workers make another request first. A phone's spinner would stop meanwhile and then start again.
    const isLoading = showFoot === FooterRequestState.INITIAL || showFoot === FooterRequestState.REQUESTING;
    const isRefreshing = this.isPulled && isLoading;
    const { state } = this;
    if (items !== state.items || showFoot !== state.showFoot || isRefreshing !== state.isRefreshing)
      this.state = { items, showFoot, isRefreshing };
    return this.state;
  };

  subscribe = (listener: () => void) => {
    const unsubscribe = currentStore().subscribe(listener);
    // An emptied slice looks like one whose first page is loading, and would spin forever.
    const discards = eventBus.on(DeviceEvents.serverDataDiscarded, () => {
      if (this.ownsSlice() && this.slice().showFoot === FooterRequestState.INITIAL) this.reload();
    });
    return () => {
      unsubscribe();
      discards.remove();
    };
  };

  reload = () => this.restart(false);

  refresh = () => this.restart(true);

  loadMore = () => {
    if (!this.hasStarted) return;
    if (!this.ownsSlice()) return this.reload();
    const { showFoot, pageNo } = this.slice();
    // INITIAL: page 1 is requested, and its worker is still loading.
    if (showFoot === FooterRequestState.INITIAL || !canLoadMore(showFoot)) return;
    this.isPulled = false;
    this.options.request(pageNo);
  };

  private restart(isPulled: boolean) {
    owners.set(this.options.select, this);
    this.hasStarted = true;
    this.isPulled = isPulled;
    this.options.reset();
    this.options.request(1);
  }

  /** False once another screen has taken the slice over. */
  ownsSlice = () => owners.get(this.options.select) === this;
  private slice = () => this.options.select(currentStore().getState());
}
