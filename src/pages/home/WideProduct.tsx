import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductItem, type ProductItemProps } from '@/components/product/ProductItem';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomeNavigator } from './homeNavigator';

interface Props extends Pick<ProductItemProps, 'item' | 'moduleName' | 'pageCodeTag' | 'TrackValue'> {
  index: number;
  sumLength: number;
  nav: HomeNavigator;
}

/** A wine over the whole width; several make one card. */
export const WideProduct = ({ nav, ...product }: Props) => {
  const productWidth = useWindowDimensions().width - 20;
  return (
    <View style={styles.place}>
      <ProductItem
        {...product}
        numColumns={1}
        productWidth={productWidth}
        productBorderRadius={8}
        priceTextFontIsBold
        customNavigate={nav.navigate}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  place: { marginHorizontal: 10, paddingBottom: 1, backgroundColor: CommonStyle.bggray },
});
