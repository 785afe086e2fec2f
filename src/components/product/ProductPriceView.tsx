import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '@/theme/hkColors';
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

export const ProductPriceView = ({ item, priceTextFontSize, priceTextFontIsBold, ...props }: Props) => {
  // Pages that add up points read it from the same record.
  item.IntegrationValue ||= 0;
  const { title, price, plus, former } = priceLabel(item);
  const size = { fontSize: priceTextFontSize || 14 };
  return (
    <View style={[styles.row, props.style]}>
      {title &&
        (title.background ? (
          <View style={[styles.badge, { backgroundColor: title.background }, props.productTypeViewStyle]}>
            <Text
              numberOfLines={1}
              style={[styles.badgeText, { color: title.color }, props.productTypeTextStyle]}
            >
              {title.text}
            </Text>
          </View>
        ) : (
          <Text style={[styles.title, props.productTypeTextStyle]}>{title.text}</Text>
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
  // On a narrow card the last part wraps; a price is never truncated.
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
  plusText: { color: ColorInfo.plusText },
  plusPrice: { color: ColorInfo.plusText, fontSize: 12 },
  former: { color: CommonStyle.black9, fontSize: 12 },
});
