import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import {
  ColorInfo,
  channelColor,
  GroupBuyBadge,
  ModelPriceView,
  PriceBadge,
  RESIZE,
  WinePicture,
} from '../../hkKitBarrel';
import type { HKPushBlock } from '../../store/home/types';
import type { HKSaleProduct } from '../../store/product/types';
import { SaleProductPriceModel } from '../../utils/SaleProductPriceModel';
import { BlockHeader } from './BlockHeader';

interface Props extends Pick<HKPushBlock, 'showNewIcon' | 'moreButtonVisible'> {
  title?: string | null;
  products?: HKSaleProduct[] | null;
  onPressProduct: (product: HKSaleProduct) => void;
  onShowMore: () => void;
}

export const HKHorizontalProductList = ({ title, products, onPressProduct, ...header }: Props) =>
  products?.length ? (
    <View>
      <BlockHeader name={title} horizontal {...header} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        {products.map((product, index) => (
          <Card key={index} product={product} onPress={() => onPressProduct(product)} />
        ))}
      </ScrollView>
    </View>
  ) : null;

const Card = ({ product, onPress }: { product: HKSaleProduct; onPress: () => void }) => {
  const width = useWindowDimensions().width * 0.4;
  const picture = product.picUrl?.[0];
  const model = SaleProductPriceModel.forList(product);
  const tagColor = channelColor(product);
  const [small, large] = Number(model.price) > 99999 ? [8, 12] : [10, 14];
  return (
    <Button style={[styles.card, { width }]} activeOpacity={1} guard="hk" onPress={onPress}>
      <View style={styles.picture}>
        <WinePicture uri={picture && picture + RESIZE} size={width - 40} />
      </View>
      <Text style={styles.name} numberOfLines={1}>
        {product.productName}
      </Text>
      <Text style={styles.name} numberOfLines={1}>
        {product.productNameEn}
      </Text>
      <View style={styles.price}>
        {tagColor && <PriceBadge text={product.priceName} backgroundColor={tagColor} />}
        <ModelPriceView
          data={model}
          titleVisible={!tagColor}
          titleStyle={{ fontSize: small, color: ColorInfo.black3 }}
          firstStyle={{ fontSize: large, color: ColorInfo.bgred }}
          secondStyle={{ fontSize: small, color: ColorInfo.bgred }}
        />
      </View>
      <GroupBuyBadge data={product} right={26} />
    </Button>
  );
};

const styles = StyleSheet.create({
  strip: { marginHorizontal: 6, backgroundColor: ColorInfo.white },
  card: { paddingTop: 6, paddingBottom: 8, paddingHorizontal: 8 },
  picture: { alignItems: 'center', marginBottom: 10 },
  name: { height: 17, lineHeight: 17, fontSize: 12, color: ColorInfo.black3 },
  price: { minHeight: 20, marginTop: 5, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});
