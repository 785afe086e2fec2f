import { FlashList, type FlashListRef, useFlashListContext } from '@shopify/flash-list';
import { type Ref, useCallback, useMemo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { osIsIos } from '@/platform/os';
import { DemoProducts } from './DemoProducts';
import { DesignedBlocks } from './DesignedBlocks';
import { FeedFooter, FeedRow } from './FeedRow';
import { type FeedItem, recommendedItems, withRecommended } from './feedItems';
import { HomeEntries } from './HomeEntries';
import type { FeedState } from './HomeFeed';
import type { HomeTaps } from './HomeTaps';
import { hasConsent, useHomeStore } from './homeStores';
import { MessageBar } from './MessageBar';

interface Props {
  ref: Ref<FlashListRef<FeedItem>>;
  feed: FeedState;
  taps: HomeTaps;
  loadMore: () => void;
  /** After a failure. */
  reload: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** The entries and designed blocks, then the feed: all that scrolls below the page's header. */
export const HomeList = ({ feed, taps, ...props }: Props) => {
  const block = useHomeStore(({ mainPageStore }) => mainPageStore.BZTH_DModel);
  const recommended = useMemo(() => recommendedItems(block), [block]);
  const items = useMemo(() => withRecommended(feed.mrjdList, recommended), [feed.mrjdList, recommended]);
  const top = useMemo(() => <Top taps={taps} />, [taps]);
  const renderItem = useCallback(
    ({ item }: { item: FeedItem }) => <FeedRow item={item} taps={taps} />,
    [taps],
  );
  return (
    <FlashList
      ref={props.ref}
      data={items}
      renderItem={renderItem}
      getItemType={kindOf}
      ListHeaderComponent={top}
      ListFooterComponent={<FeedFooter showFoot={feed.showFoot} reload={props.reload} taps={taps} />}
      onEndReached={props.loadMore}
      onEndReachedThreshold={0.8}
      onScroll={props.onScroll}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      refreshControl={
        osIsIos ? <RefreshControl refreshing={props.isRefreshing} onRefresh={props.onRefresh} /> : undefined
      }
    />
  );
};

const kindOf = ({ kind }: FeedItem) => kind;

const Top = ({ taps }: { taps: HomeTaps }) => {
  const isAccepted = useHomeStore(hasConsent);
  const list = useFlashListContext();
  return (
    // The list finds its rows by the height of what is above them.
    <View onLayout={() => list?.layout()}>
      <HomeEntries taps={taps} atOnce />
      <MessageBar taps={taps} />
      <DesignedBlocks taps={taps} />
      {!isAccepted && <DemoProducts taps={taps} />}
    </View>
  );
};
