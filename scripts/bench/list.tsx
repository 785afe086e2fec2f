// A thousand generated products in the two columns of the shop's lists.
import { FlashList } from '@shopify/flash-list';
import { AppRegistry, Image, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text';

const products = Array.from({ length: 1000 }, (_, index) => ({
  id: index,
  name: `${2000 + (index % 24)}年 酒庄正牌干红葡萄酒 ${index}`,
  price: 100 + ((index * 37) % 900),
  picture: `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 3 9"><rect width="3" height="9" fill="hsl(${index % 360},40%25,30%25)"/></svg>`,
}));

const Card = ({ item }: { item: (typeof products)[number] }) => (
  <View style={styles.card}>
    <Image style={styles.picture} source={{ uri: item.picture }} resizeMode="contain" />
    <Text numberOfLines={2}>{item.name}</Text>
    <Text style={styles.price}>¥{item.price}</Text>
  </View>
);

AppRegistry.registerComponent('list', () => () => (
  <View style={styles.page}>
    <FlashList data={products} numColumns={2} renderItem={Card} keyExtractor={item => String(item.id)} />
  </View>
));
AppRegistry.runApplication('list', { rootTag: document.getElementById('root') });

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#f5f5f5' },
  card: { margin: 5, padding: 10, backgroundColor: '#fff', borderRadius: 8 },
  picture: { height: 150, marginBottom: 8 },
  price: { color: '#c3002f', fontSize: 16, marginTop: 6 },
});
