import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type Ref, useContext, useEffect, useMemo, useSyncExternalStore } from 'react';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { FooterRequestState } from '@/constants/enums';
import { ListFooter } from './ListFooter';
import { PageContext } from './PageContext';
import type { ListLoader, ListState } from './PagedLoader';

type Wired = 'data' | 'onEndReached' | 'ListFooterComponent' | 'onRefresh' | 'refreshing';

interface Props<Item> extends Omit<FlashListProps<Item>, Wired> {
  ref?: Ref<FlashListRef<Item>>;
  loader: ListLoader<Item>;
  emptyText?: string;
  /** Replaces the standard footer, which shows the loading, failed, empty and end states. */
  renderFooter?: (state: ListState<Item>, retry: () => void) => ReactElement | null;
  /** Ignored when the screen passes its own `refreshControl`. */
  pullToRefresh?: boolean;
  /** Adds rows to the loaded ones, or filters them. Keep its identity stable. */
  toRows?: (items: readonly Item[]) => readonly Item[];
}

/** For parts outside the list that show its state, such as a count in the header. */
export const useListState = <Item,>(loader: ListLoader<Item>) => {
  const page = useContext(PageContext);
  useEffect(() => {
    // A page above may have taken the slice over and dropped the request that this list still waits for.
    const resume = () => isLoading(loader.getState()) && loader.loadMore();
    return page?.addListener('focus', resume);
  }, [page, loader]);
  return useSyncExternalStore(loader.subscribe, loader.getState);
};

const isLoading = ({ showFoot }: ListState<unknown>) =>
  showFoot === FooterRequestState.INITIAL || showFoot === FooterRequestState.REQUESTING;

/** A virtualised list that loads page by page. It needs a bounded height; the screen calls `loader.reload()`. */
export const PagedList = <Item,>({
  loader,
  emptyText,
  renderFooter,
  pullToRefresh = true,
  toRows,
  ...list
}: Props<Item>) => {
  // Only the footer follows the whole state: a request that starts in mid-scroll must not re-render the list.
  const items = useSyncExternalStore(loader.subscribe, () => loader.getState().items);
  const isRefreshing = useSyncExternalStore(loader.subscribe, () => loader.getState().isRefreshing);
  const rows = useMemo(() => toRows?.(items) ?? items, [items, toRows]);
  return (
    <FlashList
      onEndReachedThreshold={1}
      maintainVisibleContentPosition={fromTheTop}
      keyboardShouldPersistTaps="handled"
      {...list}
      data={rows}
      // A failed page waits for the retry button, so that the customer gets to read the message.
      onEndReached={() => loader.getState().showFoot === FooterRequestState.SUCCESS && loader.loadMore()}
      ListFooterComponent={<Footer loader={loader} emptyText={emptyText} renderFooter={renderFooter} />}
      refreshControl={
        list.refreshControl ??
        (pullToRefresh ? <RefreshControl refreshing={isRefreshing} onRefresh={loader.refresh} /> : undefined)
      }
    />
  );
};

const Footer = <Item,>({
  loader,
  emptyText,
  renderFooter,
}: Pick<Props<Item>, 'loader' | 'emptyText' | 'renderFooter'>) => {
  const state = useListState(loader);
  const showFoot =
    state.showFoot === FooterRequestState.INITIAL ? FooterRequestState.REQUESTING : state.showFoot;
  return renderFooter ? (
    renderFooter({ ...state, showFoot }, loader.loadMore)
  ) : (
    <ListFooter showFoot={showFoot} refreshData={loader.loadMore} noDataTextTip={emptyText} showNoDataTip />
  );
};

// FlashList otherwise scrolls to keep an old row in place when a refresh puts new ones above it.
const fromTheTop = { disabled: true };
