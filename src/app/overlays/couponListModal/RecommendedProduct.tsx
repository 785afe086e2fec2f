import { StyleSheet, type TextStyle, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import header from '@/img/pop_recomd_01.png';
import type { RecommendProductAd } from '@/store/popup/records';
import { accents } from '@/theme/accents';
import { Colors } from '@/theme/colors';
import { Card, CardButton, useCardSize } from './card';
import { priceParts } from './priceParts';

/** A recommended wine with its price breakdown. */
export const RecommendedProduct = ({
  product,
  onUse,
}: {
  product: RecommendProductAd;
  onUse: () => void;
}) => {
  const size = useCardSize();
  const width = size.width - 2 * size.margin;
  const scores = product.Score ?? [];
  return (
    <Card color={Colors.White} header={header} headerRatio={0.3239} overlap={8}>
      <View style={styles.panel}>
        <View style={[styles.inner, { width }]}>
          <Button guard="main" style={styles.product} onPress={onUse}>
            <Picture
              source={product.PicUrl ?? ''}
              fit="contain"
              placeholderColor="transparent"
              style={{ width: width * 0.65, height: width * 0.65 }}
            />
            <Text style={styles.name} numberOfLines={2}>
              {product.Name}
            </Text>
          </Button>
          <View style={[styles.prices, product.DiscountType === 2 && styles.darkPrices]}>
            <Price title={product.PriceTitle} price={product.Price} isFinal />
            <Text style={styles.sign}>=</Text>
            <Price title={product.OrgPriceTitle || '会员商城价'} price={product.OrgPrice} />
            <Text style={styles.sign}>-</Text>
            <Price title={product.DiscountPriceTitle || '优惠'} price={product.DiscountPrice} />
          </View>
          {(product.EndTime || scores.length > 0) && (
            <View style={styles.details}>
              {!!product.EndTime && (
                <View style={styles.end}>
                  <Text style={styles.endText}>活动截止于</Text>
                  <Text style={[styles.endText, styles.endTime]} numberOfLines={2}>
                    {product.EndTime}
                  </Text>
                </View>
              )}
              {scores.length > 0 && (
                <View style={styles.scores}>
                  {scores.map(({ NameShort, ScoreString }) => (
                    <View key={NameShort} style={styles.score}>
                      <Text style={styles.critic}>{NameShort}</Text>
                      <Text style={styles.points}>{ScoreString}</Text>
                    </View>
                  ))}
                </View>
              )}
            </View>
          )}
        </View>
        <CardButton text="去购买" style={[styles.buy, { width: size.width / 3 }]} onPress={onUse} />
      </View>
    </Card>
  );
};

const Price = ({ title, price, isFinal }: { title?: string; price?: string; isFinal?: boolean }) => {
  const { whole, decimals } = priceParts(price);
  const look = isFinal ? final : plain;
  return (
    <View style={styles.price}>
      {!!title && (
        <Text style={look.title} numberOfLines={1}>
          {title}
        </Text>
      )}
      <Text style={look.whole} numberOfLines={1}>
        <Text style={look.yuan}>¥</Text>
        {whole}
        <Text style={look.decimals}>{decimals}</Text>
      </Text>
    </View>
  );
};

const gold: TextStyle = { color: accents.plusGold, fontWeight: 'bold' };
const final = StyleSheet.create({
  title: { ...gold, fontSize: 12 },
  whole: { ...gold, fontSize: 25, lineHeight: 30 },
  yuan: { ...gold, fontSize: 16 },
  decimals: { ...gold, fontSize: 16 },
});
const pale: TextStyle = { color: accents.paleText };
const plain = StyleSheet.create({
  title: { ...pale, fontSize: 12 },
  whole: { ...pale, fontSize: 14, lineHeight: 30 },
  yuan: { ...pale, fontSize: 14 },
  decimals: { ...pale, fontSize: 10 },
});

const styles = StyleSheet.create({
  panel: {
    paddingBottom: 15,
    alignItems: 'center',
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    backgroundColor: accents.recommendGold,
  },
  inner: {
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.White,
  },
  product: { alignItems: 'center', paddingTop: 10, paddingHorizontal: 10, paddingBottom: 10 },
  name: { marginTop: 5, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  prices: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    backgroundColor: Colors.PrimaryRed,
  },
  darkPrices: { backgroundColor: accents.recommendNavy },
  price: { alignItems: 'center' },
  sign: { ...pale, fontSize: 16 },
  details: { gap: 8, paddingVertical: 10, paddingHorizontal: 10 },
  end: { flexDirection: 'row', justifyContent: 'center', gap: 5 },
  endText: { fontSize: 12, fontWeight: 'bold', color: Colors.Black3 },
  endTime: { flexShrink: 1, color: Colors.PrimaryRed },
  scores: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  score: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  critic: {
    height: 17,
    lineHeight: 17,
    paddingHorizontal: 4,
    borderRadius: 2,
    fontSize: 10,
    color: Colors.White,
    backgroundColor: accents.recommendBrown,
    overflow: 'hidden',
  },
  points: { fontSize: 12, color: Colors.Black3 },
  buy: { height: 30, marginTop: 15, borderRadius: 17, backgroundColor: accents.recommendBrown },
});
