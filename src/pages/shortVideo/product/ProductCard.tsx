import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ProductTypes } from '@/constants/enums';
import crossBorderBadge from '@/img/kuajing-lable.png';
import futuresBadge from '@/img/qijiu-label.png';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { PriceRows } from './PriceRows';

const badges: Record<number, ImageSourcePropType | undefined> = {
  [ProductTypes.FUTURE]: futuresBadge,
  [ProductTypes.CROSS_BORDER]: crossBorderBadge,
};

export const ProductCard = ({ product, onPress }: { product: ProductDetailModel; onPress(): void }) => {
  const picture = product.DefaultPictureUrl?.SmallPic;
  const badge = badges[product.Type];
  return (
    <Button guard="main" activeOpacity={0.95} style={styles.card} onPress={onPress}>
      {!!picture && <Picture source={picture} fit="contain" style={styles.picture} />}
      <View style={styles.texts}>
        <Text selectable numberOfLines={2} style={styles.name}>
          {product.Name}
        </Text>
        <View style={styles.line}>
          <View style={styles.prices}>
            <PriceRows product={product} />
          </View>
          <View style={styles.buy}>
            <Text style={styles.buyText}>购买</Text>
          </View>
        </View>
      </View>
      {!!badge && <Image source={badge} style={styles.badge} />}
    </Button>
  );
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 8,
    padding: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: CommonStyle.white,
  },
  picture: { width: 68, height: 68 },
  texts: { flex: 1, justifyContent: 'space-between', gap: 4 },
  name: { marginRight: 16, fontSize: 14, lineHeight: 19, color: CommonStyle.black3 },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  prices: { flex: 1 },
  buy: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 13,
    backgroundColor: CommonStyle.bgred,
  },
  buyText: { fontSize: 12, color: CommonStyle.white },
  badge: { position: 'absolute', top: 0, right: 0, width: 36, height: 36 },
});
