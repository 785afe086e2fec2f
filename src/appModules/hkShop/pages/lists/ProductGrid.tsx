import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { backToTopSide } from '@/components/screen/BackTopFloatWindow';
import { PagedList, useListState } from '@/components/screen/PagedList';
import type { ListLoader } from '@/components/screen/PagedLoader';
import type { RootNavigation } from '@/navigation/rootParams';
import {
  ColorInfo,
  HkBackTop,
  ListProductItem,
  productGridStyle,
  renderFooterRow,
  renderListState,
} from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import type { HKSaleProduct } from '../../store/product/types';

interface Props {
  loader: ListLoader<HKSaleProduct>;
  navigation: HKNavigation;
  /** Adds the floating chat and back-to-top buttons. */
  homeNavigation?: RootNavigation;
  /** In visible lengths. */
  onEndReachedThreshold: number;
  header?: ReactElement;
  /**
   * A copy of the header's sort bar, shown once the list has scrolled by `offset`. With it the header stays
   * while there are no products; otherwise the load state takes the whole area.
   */
  floating?: { bar: ReactElement; offset: number };
  /** The footer's height while the list is short, so that the header can always scroll away. */
  shortListFooterHeight?: number;
}

const SHORT_LIST = 7;

/** Products in two columns, loaded page by page. */
export const ProductGrid = ({ loader, navigation, homeNavigation, header, floating, ...props }: Props) => {
  const list = useRef<FlashListRef<HKSaleProduct>>(null);
  const state = useListState(loader);
  const [isFloating, setIsFloating] = useState(false);
  const [{ side, onScroll, hide }] = useState(backToTopSide);
  const isListShown = !!floating || state.items.length > 0;
  useEffect(() => {
    if (!isListShown) hide();
  }, [isListShown, hide]);
  const minHeight = state.items.length <= SHORT_LIST ? props.shortListFooterHeight : undefined;
  return (
    <View style={styles.fill}>
      {isListShown ? (
        <PagedList
          ref={list}
          loader={loader}
          numColumns={2}
          pullToRefresh={false}
          showsVerticalScrollIndicator={false}
          onEndReachedThreshold={props.onEndReachedThreshold}
          contentContainerStyle={productGridStyle}
          ListHeaderComponent={header && <View style={styles.header}>{header}</View>}
          renderItem={({ item }) => <ListProductItem data={item} navigation={navigation} />}
          renderFooter={(footer, retry) => (
            <View style={{ minHeight }}>{renderFooterRow(footer, retry)}</View>
          )}
          onScroll={event => {
            onScroll(event);
            if (floating) setIsFloating(event.nativeEvent.contentOffset.y >= floating.offset);
          }}
        />
      ) : (
        renderListState(state, loader.loadMore)
      )}
      {isFloating && (
        <View testID="floatingBar" style={styles.floating}>
          {floating?.bar}
        </View>
      )}
      {homeNavigation && <HkBackTop flatList={list} homeNavigation={homeNavigation} side={side} />}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: { marginRight: -productGridStyle.paddingRight },
  floating: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.bgf1f2f3,
  },
});
