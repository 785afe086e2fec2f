import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ProductItem, type ProductItemProps } from './ProductItem';

interface Props extends Omit<ProductItemProps, 'item' | 'index' | 'sumLength'> {
  data: ProductItemModel[];
  /** Between the cards of a row, and behind the last one. */
  productMarginRight?: number;
  /** Of a grey strip under each card. */
  separatorHeight?: number;
  productsStyle?: StyleProp<ViewStyle>;
}

/**
 * Renders all its products at once. A long list should use `PagedList` with `ProductItem`s, or one grid per
 * page.
 */
export const ProductGridList = ({ data, productsStyle = styles.list, separatorHeight, ...card }: Props) => {
  const window = useWindowDimensions();
  const { numColumns = 2, productWidth = (window.width - 6 * numColumns) / numColumns } = card;
  const marginRight = card.productMarginRight ?? (numColumns === 1 ? 0 : 6);
  const rows = Array.from({ length: Math.ceil(data.length / numColumns) }, (_, row) => row * numColumns);
  return (
    <View style={productsStyle}>
      {rows.map(first => (
        <View key={first} style={styles.row}>
          {data.slice(first, first + numColumns).map((item, column) => (
            <View key={column} style={{ width: productWidth, marginRight }}>
              <ProductItem
                {...card}
                item={item}
                index={first + column}
                sumLength={data.length}
                numColumns={numColumns}
                productWidth={productWidth}
              />
              {!!separatorHeight && <View style={[styles.separator, { height: separatorHeight }]} />}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  list: { marginLeft: 6 },
  row: { flexDirection: 'row' },
  separator: { backgroundColor: CommonStyle.bggray },
});
