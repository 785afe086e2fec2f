// A thousand generated products in the two columns of the shop's lists.
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductItem } from '@/components/product/ProductItem';
import lafite from '@/img/appHome/lafite-2018.png';
import latour from '@/img/appHome/latour-2009.png';
import margaux from '@/img/appHome/margaux-2015.png';
import type { ProductItemModel } from '@/store/productList/records';

const pictures = [lafite, latour, margaux] as unknown as string[];

const products = Array.from({ length: 1000 }, (_, index): ProductItemModel => {
  const year = 2000 + (index % 24);
  const price = 100 + ((index * 37) % 900);
  const isOnOffer = index % 5 === 0;
  return {
    Id: index,
    Type: [1, 1, 1, 3, 4][index % 5]!,
    Name: `${year}年酒庄正牌干红葡萄酒 ${index}`,
    NameEn: `${year} Grand vin ${index}, Pauillac`,
    NamePrefixModel: index % 7 ? null : { Content: '新品', BGColor: '#c78722', Color: '#fff' },
    // Each has an address of its own, as in the shop.
    DefaultPictureUrl: `${pictures[index % 3]}?${index}`,
    Price: price,
    OriginalPrice: isOnOffer ? price + 90 : null,
    PromotionPrice: isOnOffer ? price : null,
    IsPlusProduct: index % 11 === 0,
    PlusPrice: price - 20,
  };
});

const List = () => {
  const productWidth = (useWindowDimensions().width - 18) / 2;
  return (
    <View style={styles.page}>
      <FlashList
        data={products}
        numColumns={2}
        contentContainerStyle={styles.list}
        keyExtractor={item => String(item.Id)}
        renderItem={({ item, index }) => (
          <View style={styles.cell}>
            <ProductItem item={item} index={index} productWidth={productWidth} priceTextFontIsBold />
          </View>
        )}
      />
    </View>
  );
};

AppRegistry.registerComponent('list', () => List);
AppRegistry.runApplication('list', { rootTag: document.getElementById('root') });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f1f1f1' },
  list: { paddingLeft: 6 },
  cell: { flex: 1, marginRight: 6, marginBottom: 6 },
});
