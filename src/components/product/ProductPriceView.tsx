import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { priceLabel } from './priceLabel';

interface Props {
  item: ProductItemModel;
  priceTextFontSize?: number;
  priceTextFontIsBold?: boolean;
  /** Of the badge that holds the title. */
  productTypeViewStyle?: StyleProp<ViewStyle>;
  /** Of the title itself. */
  productTypeTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The price of a product in a list: its title, what it costs, and what it cost before. */
export const ProductPriceView = ({ item, priceTextFontSize, priceTextFontIsBold, ...look }: Props) => {
  // Pages that add up points read it from the same record.
  item.IntegrationValue ||= 0;
  const { title, price, plus, former } = priceLabel(item);
  const size = { fontSize: priceTextFontSize || 14 };
  return (
    <View style={[styles.row, look.style]}>
      {title &&
        (title.background ? (
          <View style={[styles.badge, { backgroundColor: title.background }, look.productTypeViewStyle]}>
            <Text
              numberOfLines={1}
              style={[styles.badgeText, { color: title.color }, look.productTypeTextStyle]}
            >
              {title.text}
            </Text>
          </View>
        ) : (
          <Text style={[styles.title, look.productTypeTextStyle]}>{title.text}</Text>
        ))}
      {price && (
        <Text
          style={[
            styles.price,
            plus && styles.besidePlus,
            size,
            priceTextFontIsBold && price.mayBeBold && styles.bold,
          ]}
        >
          {price.figures}
          {price.unit && <Text style={styles.unit}>{price.unit}</Text>}
          {price.rest}
        </Text>
      )}
      {plus && (
        <View style={[styles.badge, styles.plus]}>
          <Text numberOfLines={1} style={[styles.badgeText, styles.plusText]}>
            {plus.title} <Text style={styles.plusPrice}>{plus.price}</Text>
          </Text>
        </View>
      )}
      {former && <Text style={styles.former}>{former}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  // On a narrow card the last piece goes below the others; a price is never cut.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  badge: {
    height: 14,
    maxWidth: '100%',
    marginRight: 5,
    paddingHorizontal: 3,
    borderRadius: 2,
    justifyContent: 'center',
  },
  badgeText: { fontSize: 10, textAlign: 'center' },
  title: { marginRight: 5, fontSize: 12 },
  price: { marginRight: 3 },
  besidePlus: { marginRight: 10 },
  bold: { fontWeight: 'bold' },
  unit: { fontSize: 12 },
  plus: { backgroundColor: CommonStyle.deepBlue_old },
  plusText: { color: '#f6d563' },
  plusPrice: { color: '#f6d563', fontSize: 12 },
  former: { color: CommonStyle.black9, fontSize: 12 },
});
