import { StyleSheet, View } from 'react-native';
import { ProductPriceView } from '@/components/product/ProductPriceView';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { BillboardWine } from '@/store/chineseWines/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { PictureBox, Rating } from './channelParts';

export const BillboardHeading = ({ isOnSale }: { isOnSale: boolean }) => (
  <View style={styles.heading}>
    <Text style={styles.headingText}>{isOnSale ? '榜单在售酒款' : '榜单其他酒款'}</Text>
    {isOnSale && <Text style={styles.sale}>SALE</Text>}
  </View>
);

interface Props {
  wine: BillboardWine;
  showsAward: boolean;
  onPress: () => void;
}

export const BillboardRow = ({ wine, showsAward, onPress }: Props) => {
  const buyText = wine.BuyBtnText || '购买';
  return (
    <Button guard="main" activeOpacity={1} style={styles.card} onPress={onPress}>
      <Rating value={showsAward ? wine.Award : wine.Score} isAward={showsAward} />
      <View>
        <PictureBox source={wine.PictureUrl} fit="contain" alwaysReload style={styles.picture} />
        {!!wine.PromotionsIcon && (
          <Picture
            source={wine.PromotionsIcon}
            fit="contain"
            placeholderColor="transparent"
            style={styles.promotion}
          />
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {wine.Name}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {wine.FullAreaNames?.replaceAll('&nbsp;', ' ')}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {wine.WineGrapeNames}
        </Text>
        <View style={styles.offer}>
          <View style={styles.price}>
            {Number(wine.Price) > 0 && (
              <ProductPriceView item={{ ...wine, Id: wine.ProductId ?? 0 }} priceTextFontIsBold />
            )}
          </View>
          {!wine.IsMarvessanWine && (
            <View style={[styles.buy, { paddingHorizontal: buyText.length > 2 ? 12 : 15 }]}>
              <Text style={styles.buyText}>{buyText}</Text>
            </View>
          )}
        </View>
      </View>
      {!!wine.Position && (
        <View style={styles.position}>
          <Text style={styles.positionText}>{wine.Position}</Text>
        </View>
      )}
    </Button>
  );
};

const { white, scoreText } = CommonStyle;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    paddingTop: 6,
    paddingBottom: 12,
  },
  headingText: { fontSize: 16, fontWeight: 'bold' },
  sale: { marginLeft: 6, paddingHorizontal: 4, fontSize: 10, color: white, backgroundColor: scoreText },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 15,
    marginBottom: 10,
    paddingVertical: 12,
    paddingRight: 12,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: white,
  },
  picture: { width: 80, height: 80 },
  promotion: { position: 'absolute', top: 0, right: 0, width: 35, height: 35 },
  texts: { flex: 1, marginLeft: 8 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  detail: { marginTop: 3, fontSize: 12, lineHeight: 16, color: CommonStyle.black9 },
  offer: { flexDirection: 'row', alignItems: 'center', marginTop: 6 },
  price: { flex: 1 },
  buy: { ...centred, height: 30, borderRadius: 15, backgroundColor: CommonStyle.bgred },
  buyText: { fontSize: 13, color: white },
  position: {
    ...centred,
    position: 'absolute',
    top: 0,
    left: 0,
    width: 28,
    height: 18,
    borderBottomRightRadius: 10,
    backgroundColor: scoreText,
  },
  positionText: { fontSize: 11, fontWeight: 'bold', color: white },
});
