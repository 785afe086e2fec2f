import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { openProduct } from './openProduct';
import type { ProductItemProps } from './ProductItem';
import { PrefixBadge, roomForPrefix, withHits } from './ProductName';
import { ProductPicture } from './ProductPicture';
import { ProductPriceView } from './ProductPriceView';

/** One of two in a row. */
export const TwoColumnCard = (props: ProductItemProps) => {
  const { item, productWidth = 0, productBorderRadius, priceTextFontIsBold } = props;
  const { NamePrefixModel } = item;
  const name = (
    <Text numberOfLines={1} style={[styles.name, NamePrefixModel && styles.besideBadge]}>
      {withHits(item.HightlighterName, item.Name)}
    </Text>
  );
  return (
    <Button
      guard="main"
      activeOpacity={1}
      style={[styles.card, { borderRadius: productBorderRadius }]}
      onPress={() => openProduct(item, props)}
    >
      <ProductPicture
        item={item}
        side={productWidth - 10}
        cornerMaxWidth={productWidth - 16}
        style={styles.picture}
      />
      <View style={styles.names}>
        {NamePrefixModel ? (
          <View style={styles.nameRow}>
            <PrefixBadge prefix={NamePrefixModel} />
            {name}
          </View>
        ) : (
          name
        )}
        <Text numberOfLines={1} style={styles.name}>
          {withHits(item.HightlighterNameEn, item.NameEn)}
        </Text>
      </View>
      <ProductPriceView
        item={item}
        priceTextFontSize={props.priceTextFontSize || (priceTextFontIsBold ? 14 : 16)}
        priceTextFontIsBold={priceTextFontIsBold}
        style={styles.price}
      />
    </Button>
  );
};

/** One of three in a row. */
export const ThreeColumnCard = (props: ProductItemProps) => {
  const { item, productWidth = 0, productBorderRadius, priceTextFontIsBold } = props;
  const { NamePrefixModel } = item;
  return (
    <Button
      guard="main"
      activeOpacity={1}
      style={[styles.card, styles.small, { borderRadius: productBorderRadius || 6 }]}
      onPress={() => openProduct(item, props)}
    >
      <ProductPicture
        item={item}
        side={productWidth - 8}
        promotionSide={30}
        cornerMaxWidth={productWidth - 16}
      />
      <View style={[styles.smallNames, NamePrefixModel && styles.twoLines]}>
        <Text numberOfLines={NamePrefixModel ? 2 : 1} style={styles.smallName}>
          {roomForPrefix(NamePrefixModel)}
          {withHits(item.HightlighterName, item.Name)}
        </Text>
        {NamePrefixModel && <PrefixBadge prefix={NamePrefixModel} style={styles.badgeOverName} />}
      </View>
      <ProductPriceView
        item={item}
        priceTextFontSize={props.priceTextFontSize || (priceTextFontIsBold ? 12 : 14)}
        priceTextFontIsBold={priceTextFontIsBold}
        productTypeTextStyle={styles.smallTitle}
        style={styles.smallPrice}
      />
    </Button>
  );
};

const styles = StyleSheet.create({
  card: { flexGrow: 1, backgroundColor: CommonStyle.white },
  picture: { marginTop: 5, alignSelf: 'center' },
  names: { height: 42.14, paddingTop: 5 },
  nameRow: { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  name: { paddingHorizontal: 8, fontSize: 13, lineHeight: 18.57 },
  besideBadge: { flexShrink: 1, paddingLeft: 3 },
  price: { paddingTop: 5, paddingBottom: 10, paddingLeft: 8 },

  small: { paddingTop: 8, paddingHorizontal: 8, alignItems: 'center' },
  smallNames: { height: 22.14, paddingTop: 5, alignSelf: 'stretch' },
  twoLines: { height: 39.28 },
  smallName: { fontSize: 12, lineHeight: 17.14 },
  badgeOverName: { position: 'absolute', top: 6, left: 0 },
  smallPrice: { alignSelf: 'stretch', paddingTop: 5, paddingBottom: 10 },
  smallTitle: { fontSize: 9 },
});
