import type { FlashListRef } from '@shopify/flash-list';
import { memo, type ReactElement, type Ref, useCallback, useImperativeHandle, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BackTopList } from '@/components/screen/BackTopList';
import { ListFooter } from '@/components/screen/ListFooter';
import type { ListLoader } from '@/components/screen/PagedLoader';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { ProductItemModel } from '@/store/productList/records';
import { ProductItem } from './ProductItem';

export interface PagedProductListHandle {
  /** Scrolls by half a point, which makes iOS redraw a list whose tab was hidden. */
  nudge(): void;
}

interface Props {
  ref?: Ref<PagedProductListHandle>;
  loader: ListLoader<ProductItemModel>;
  numColumns: 1 | 2;
  customNavigate: CustomNavigate;
  StoreId?: string | number;
  header?: ReactElement | null;
  /** For a header with tabs or a sort bar: it stays where it is while the list reloads. */
  keepsHeaderInPlace?: boolean;
  /** Shows a text at the end of the list. */
  showNoDataTip?: boolean;
}

const GAP = 6;

/** A shop's long product list, with the customer service and back-to-top buttons above it. */
export const PagedProductList = ({ ref, loader, numColumns, customNavigate, StoreId, ...props }: Props) => {
  const { width, height } = useWindowDimensions();
  const list = useRef<FlashListRef<ProductItemModel>>(null);
  const offset = useRef(0);
  useImperativeHandle(ref, () => ({
    nudge() {
      list.current?.scrollToOffset({ offset: offset.current + 0.5, animated: true });
    },
  }));

  const renderItem = useCallback(
    ({ item, index }: { item: ProductItemModel; index: number }) => (
      <Cell
        item={item}
        place={numColumns === 1 ? 'whole' : index % 2 ? 'right' : 'left'}
        windowWidth={width}
        customNavigate={customNavigate}
        StoreId={StoreId}
      />
    ),
    [numColumns, width, customNavigate, StoreId],
  );

  return (
    <BackTopList
      key={numColumns}
      ref={list}
      loader={loader}
      onOffset={y => {
        offset.current = y;
      }}
      numColumns={numColumns}
      renderItem={renderItem}
      onEndReachedThreshold={1}
      ListHeaderComponent={props.header}
      renderFooter={({ items, showFoot }, retry) => (
        <View style={props.keepsHeaderInPlace && items.length === 0 && { minHeight: height / 2 }}>
          <ListFooter showFoot={showFoot} refreshData={retry} showNoDataTip={props.showNoDataTip} />
        </View>
      )}
      onConsult={() => customNavigate('ChatCustomer')}
    />
  );
};

interface CellProps extends Pick<Props, 'customNavigate' | 'StoreId'> {
  item: ProductItemModel;
  place: 'whole' | 'left' | 'right';
  windowWidth: number;
}

const Cell = memo(({ item, place, windowWidth, ...tap }: CellProps) => (
  <View style={styles[place]}>
    <ProductItem
      {...tap}
      // The card writes into its record, which may belong to the store.
      item={{ ...item }}
      numColumns={place === 'whole' ? 1 : 2}
      productWidth={place === 'whole' ? windowWidth : (windowWidth - 3 * GAP) / 2}
      productBorderRadius={0}
      priceTextFontIsBold
    />
  </View>
));

const styles = StyleSheet.create({
  whole: { paddingBottom: 1 },
  left: { flexGrow: 1, paddingLeft: GAP, paddingRight: GAP / 2, paddingBottom: GAP },
  right: { flexGrow: 1, paddingLeft: GAP / 2, paddingRight: GAP, paddingBottom: GAP },
});
