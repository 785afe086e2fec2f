import { type FlashListRef, useFlashListContext } from '@shopify/flash-list';
import { type Ref, useCallback, useMemo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { PagedList } from '@/components/screen/PagedList';
import type { ListLoader } from '@/components/screen/PagedLoader';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { osIsIos } from '@/platform/os';
import { selectHasConsent, useAppSelector } from '@/store/selectors';
import { DemoProducts } from './DemoProducts';
import { DesignedBlocks } from './DesignedBlocks';
import { FeedFooter, FeedRow } from './FeedRow';
import { type FeedItem, recommendedItems, withRecommended } from './feedItems';
import { HomeEntries } from './HomeEntries';
import type { HomeNavigator } from './homeNavigator';
import { MessageBar } from './MessageBar';

interface Props {
  ref: Ref<FlashListRef<FeedItem>>;
  feed: ListLoader<FeedItem>;
  nav: HomeNavigator;
  isRefreshing: boolean;
  onRefresh: () => void;
  onRetry: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** Everything that scrolls below the header: the entries and designed blocks, then the feed. */
export const HomeList = ({ feed, nav, ...props }: Props) => {
  const block = useAppSelector(({ mainPageStore }) => mainPageStore.BZTH_DModel);
  const recommended = useMemo(() => recommendedItems(block), [block]);
  const toRows = useCallback(
    (items: readonly FeedItem[]) => withRecommended(items, recommended),
    [recommended],
  );
  const top = useMemo(() => <Top nav={nav} />, [nav]);
  const renderItem = useCallback(({ item }: { item: FeedItem }) => <FeedRow item={item} nav={nav} />, [nav]);
  return (
    <PagedList
      ref={props.ref}
      loader={feed}
      toRows={toRows}
      renderItem={renderItem}
      getItemType={kindOf}
      ListHeaderComponent={top}
      renderFooter={({ showFoot }) => <FeedFooter showFoot={showFoot} retry={props.onRetry} nav={nav} />}
      onEndReachedThreshold={0.8}
      onScroll={props.onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      pullToRefresh={false}
      refreshControl={
        osIsIos ? <RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} /> : undefined
      }
    />
  );
};

const kindOf = ({ kind }: FeedItem) => kind;

const Top = ({ nav }: { nav: HomeNavigator }) => {
  const hasConsent = useAppSelector(selectHasConsent);
  const list = useFlashListContext();
  return (
    // FlashList positions its rows by the header's height, and doesn't notice when that changes.
    <View onLayout={() => list?.layout()}>
      <HomeEntries nav={nav} atOnce />
      <MessageBar nav={nav} />
      <DesignedBlocks nav={nav} />
      {!hasConsent && <DemoProducts nav={nav} />}
    </View>
  );
};
