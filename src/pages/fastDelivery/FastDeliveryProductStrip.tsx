import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { withHits } from '@/components/product/ProductName';
import { ProductPicture } from '@/components/product/ProductPicture';
import { ProductPriceView } from '@/components/product/ProductPriceView';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { ProductItemModel } from '@/store/productList/records';

interface Props {
  products?: ProductItemModel[] | null;
  goFastDeliveryShop: () => void;
}

export const FastDeliveryProductStrip = ({ products, goFastDeliveryShop }: Props) => {
  const side = 0.4 * (useWindowDimensions().width - 20);
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false}>
      {products?.map((item, index) => (
        <Button key={index} guard="main" style={{ width: side }} onPress={goFastDeliveryShop}>
          <ProductPicture
            item={{ ...item, DefaultPictureUrl: item.DefaultPictureUrl || item.PictureUrl }}
            side={side}
            cornerMaxWidth={side - 16}
          />
          <Text numberOfLines={1} style={styles.name}>
            {withHits(item.HightlighterName, item.Name)}
          </Text>
          <ProductPriceView
            item={item}
            priceTextFontIsBold
            productTypeTextStyle={styles.type}
            style={styles.price}
          />
        </Button>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  name: { marginTop: 6, marginLeft: 12, fontSize: 13 },
  price: { marginTop: 4, marginLeft: 12, marginBottom: 12 },
  type: { fontSize: 10 },
});
