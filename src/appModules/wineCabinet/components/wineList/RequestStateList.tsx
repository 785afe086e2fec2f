import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useListState } from '@/components/screen/PagedList';
import type { ListLoader } from '@/components/screen/PagedLoader';
import { FlashList } from '@/components/ui/FlashList';
import type { IconName } from '@/components/ui/Iconfont';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { FooterRequestState } from '@/constants/enums';
import { Colors } from '../../constants/CabinetColors';
import { RequestState } from '../../constants/enums';
import { FooterRequestStateView, FullScreenRequestStateView } from '../cabinetComponents';

type ListProps<Item> = Omit<FlashListProps<Item>, 'data' | 'onRefresh'> & {
  ref?: Ref<FlashListRef<Item>>;
  emptyIcon?: IconName;
  emptyTitle?: string;
  emptyDescription?: string;
  /** A failed page leaves the loaded rows and offers a retry in the footer. */
  retriesInFooter?: boolean;
};

type Props<Item> = ListProps<Item> & {
  data: readonly Item[];
  state: RequestState;
  isRefreshing: boolean;
  onRefresh: () => void;
  /** From the error view. */
  onReload: () => void;
  onLoadMore?: () => void;
  /** Blank space under the footer. */
  endSpace?: number;
};

export const RowSeparator = () => <View style={styles.separator} />;

/** A paged list, or in its place the full-screen loading, error or no-data view. */
export const RequestStateList = <Item,>({
  state,
  isRefreshing,
  onRefresh,
  onReload,
  onLoadMore,
  emptyIcon,
  emptyTitle,
  emptyDescription,
  retriesInFooter,
  endSpace = 0,
  ...list
}: Props<Item>) => {
  const hasRows = list.data.length > 0;
  const isLoaded = state === RequestState.SUCCESS || state === RequestState.NO_MORE_DATA;
  const keepsRows = state === RequestState.REQUESTING || (state === RequestState.ERROR && retriesInFooter);
  if (!isLoaded && !(keepsRows && hasRows))
    return (
      <FullScreenRequestStateView
        state={state}
        icon={emptyIcon}
        title={emptyTitle}
        description={emptyDescription}
        onReload={onReload}
      />
    );
  return (
    <FlashList
      onEndReachedThreshold={1}
      maintainVisibleContentPosition={noScrollAnchoring}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={RowSeparator}
      {...list}
      onEndReached={() => state === RequestState.SUCCESS && onLoadMore?.()}
      ListFooterComponent={
        <View style={{ paddingBottom: endSpace }}>
          <FooterRequestStateView state={state} onReload={onLoadMore} />
        </View>
      }
      refreshControl={
        <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} tintColor={Colors.whiteD1} />
      }
    />
  );
};

const requestStates: Record<FooterRequestState, RequestState> = {
  [FooterRequestState.INITIAL]: RequestState.INITIAL,
  [FooterRequestState.REQUESTING]: RequestState.REQUESTING,
  [FooterRequestState.SUCCESS]: RequestState.SUCCESS,
  [FooterRequestState.NO_MORE_DATA]: RequestState.NO_MORE_DATA,
  [FooterRequestState.NO_DATA]: RequestState.NO_DATA,
  [FooterRequestState.ERROR]: RequestState.ERROR,
};

/** The results of a keyword search, from a `PagedLoader`. */
export const SearchResultList = <Item,>({
  loader,
  ...list
}: ListProps<Item> & { loader: ListLoader<Item> }) => {
  const { items, showFoot, isRefreshing } = useListState(loader);
  return (
    <RequestStateList
      emptyTitle="暂无搜索结果"
      emptyDescription="建议您更换搜索关键字"
      {...list}
      data={items}
      state={requestStates[showFoot]}
      isRefreshing={isRefreshing}
      onRefresh={loader.refresh}
      onReload={loader.reload}
      onLoadMore={loader.loadMore}
    />
  );
};

const noScrollAnchoring = { disabled: true };

const styles = StyleSheet.create({ separator: { height: 1, backgroundColor: Colors.black222 } });
