/*
 * Draws each recommended column as a title row above its products, in a grid or in a sideways
 * strip. `RecommendColumn` skips empty entries and hands the rest to `Column`, which looks up
 * `ShopIndexLayOut` in `grids`: a known layout gives a grid, anything else the strip. Card widths
 * follow the window width, so they are worked out again when it changes. The title's link comes
 * from `moreTarget` and opens through the caller's `customNavigate`.
 */
import { memo } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductGridList } from '@/components/product/ProductGridList';
import { ProductItem } from '@/components/product/ProductItem';
import { SectionTitle } from '@/components/product/SectionTitle';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootRoute } from '@/navigation/rootParams';
import type { RecommendColumnRecord } from '@/store/memberShopIndexPage/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { setCookie } from '@/utils/device/cookies';
import newBadge from './images/new.png';
import { moreTarget } from './moreTarget';

interface Props {
  data?: RecommendColumnRecord[] | null;
  customNavigate: CustomNavigate;
}

/** The product columns of a shop's first screen. They are short, so all cards render at once. */
export const RecommendColumn = memo(({ data, customNavigate }: Props) =>
  data?.map(
    (column, index) =>
      column && <Column key={index} column={column} index={index} customNavigate={customNavigate} />,
  ),
);

/** By `ShopIndexLayOut`, which is the number of columns. `margins` is what a row of cards leaves of the window. */
const grids: Record<number, { separatorHeight: number; radius: number; margins: number } | undefined> = {
  1: { separatorHeight: 1, radius: 8, margins: 12 },
  2: { separatorHeight: 6, radius: 0, margins: 18 },
  3: { separatorHeight: 0, radius: 0, margins: 22 },
};
/**
 * About 0.434 of the window: a strip card is 173.6 wide in a window of 400, so two whole cards fit
 * and part of a third shows.
 */
const STRIP_CARD_SHARE = 0.7 * 0.62;

interface ColumnProps {
  column: RecommendColumnRecord;
  index: number;
  customNavigate: CustomNavigate;
}

/**
 * Null products are dropped before the copy, because spreading null would give an empty record
 * instead. The copy is shallow: a write to an object nested in a product would still reach the
 * store.
 */
const Column = ({ column, index, customNavigate }: ColumnProps) => {
  const { width } = useWindowDimensions();
  const { ProductCount, TrackValue } = column;
  const title = column.Title ?? '';
  const pageCodeTag = `RecommendColumn/${title}/`;
  // A missing layout becomes 0, which has no entry in `grids` and so gives the strip.
  const layout = column.ShopIndexLayOut ?? 0;
  const grid = grids[layout];
  // Cards write into their records, and these belong to the store.
  const products = (column.Products ?? []).filter(Boolean).map(product => ({ ...product }));
  // What grid and strip cards have in common; `pageCodeTag` carries the column's title, so traces
  // tell the columns apart.
  const card = { customNavigate, pageCodeTag, moduleName: title, priceTextFontIsBold: true };

  // Undefined when the column has no link; `openMore` is then undefined too.
  const more = moreTarget(column);
  const openMore =
    more &&
    (() => {
      // Stored before the navigation starts, so the value is already set when the next page opens.
      if (TrackValue) setCookie(TrackValue, 'TrackValue');
      const trace = { traceRoute: `${pageCodeTag}MoreUrl/`, remark: title, location: index };
      // The server names the route; an unknown one opens nothing.
      customNavigate(more.routeName as RootRoute, more.params, trace);
    });

  // The bottom margin is 10 less the grid's separator height: 10 - 6 = 4 for two columns, 10 for a
  // strip. For the card width, a window of 375 gives (375 - 18) / 2 = 178.5 with two columns.
  return (
    <View style={{ marginTop: index === 0 ? 10 : 0, marginBottom: 10 - (grid?.separatorHeight ?? 0) }}>
      <View style={styles.title}>
        <SectionTitle title={title} openMore={openMore}>
          {ProductCount > 0 && <Text style={styles.count}>({ProductCount}款)</Text>}
          {!!column.ShowNewIcon && <Image source={newBadge} style={styles.badge} />}
        </SectionTitle>
      </View>
      {grid ? (
        <ProductGridList
          {...card}
          data={products}
          numColumns={layout}
          moduleLocation={index}
          separatorHeight={grid.separatorHeight}
          productBorderRadius={grid.radius}
          productWidth={(width - grid.margins) / layout}
          {...(layout === 3 && { productsStyle: styles.panel, productMarginRight: 0 })}
        />
      ) : (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
          {products.map((item, position) => (
            <View key={position} style={{ width: width * STRIP_CARD_SHARE }}>
              <ProductItem
                {...card}
                item={item}
                TrackValue={TrackValue}
                moduleLocation={position}
                productWidth={width * STRIP_CARD_SHARE}
                priceTextFontSize={12}
              />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * The panel's side margins and padding take 2 × (6 + 5) = 22, which is the `margins` of the
 * three-column grid. Change them together, or the cards no longer fit the panel.
 */
const styles = StyleSheet.create({
  title: { paddingHorizontal: 6 },
  count: { marginLeft: 4, fontSize: 13, color: CommonStyle.black9 },
  badge: { width: 30, height: 16, marginLeft: 6 },
  panel: { marginHorizontal: 6, paddingHorizontal: 5, borderRadius: 8, backgroundColor: CommonStyle.white },
  strip: { backgroundColor: CommonStyle.white },
});
