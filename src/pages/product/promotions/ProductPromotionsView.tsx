import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { ProductPromotions } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { Arrow, Section, texts } from '../parts';
import type { PromotionKind } from './ProductPromotionsModal';
import { promotionTarget } from './promotionTarget';

interface Props {
  productModel: ProductPromotions;
  showPromotionModelBtnClick(kind: PromotionKind): void;
}

export const ProductPromotionsView = ({ productModel, showPromotionModelBtnClick }: Props) => {
  const { nav, navigation } = useProductPage();
  const {
    fareIncreasePromotion: addOn,
    productPromotions: promotions = [],
    giveCouponPromotions: coupons = [],
  } = productModel;
  if (!addOn && promotions.length + coupons.length === 0) return null;

  return (
    <Section>
      <View style={styles.section}>
        <Text style={[texts.label, styles.label]}>优 惠</Text>
        <View style={styles.entries}>
          {addOn && (
            <View style={styles.line}>
              <Text style={[texts.value, styles.fill]}>{addOn.Description}</Text>
              <Button
                label="换购商品"
                hitSlop={14}
                onPress={() => showPromotionModelBtnClick('fareIncrease')}
              >
                <Arrow />
              </Button>
            </View>
          )}
          {promotions.map(({ Description, TimeDesc, Url, GiftProducts, GiftCoupons }, index) => (
            <View key={index} style={[styles.promotion, promotions.length > 1 && styles.divided]}>
              <Button
                guard="main"
                disabled={!Url}
                style={styles.line}
                onPress={() => Url && navigation.open(promotionTarget(Url))}
              >
                <Text style={[texts.value, texts.red, styles.fill]}>
                  {Description}
                  <Text style={texts.label}>{TimeDesc}</Text>
                </Text>
                {!!Url && <Arrow />}
              </Button>
              <Gifts tag="赠品" gifts={GiftProducts} />
              <Gifts tag="赠券" gifts={GiftCoupons} />
            </View>
          ))}
          {coupons.length > 0 && (
            <Button
              guard="main"
              style={styles.coupons}
              onPress={() => nav.requireLogin(() => showPromotionModelBtnClick('giveCoupon'))}
            >
              <View style={[styles.tag, styles.outlined]}>
                <Text style={[styles.tagText, texts.red]}>领券</Text>
              </View>
              {coupons.map(({ CouponCategoryName }, index) => (
                <View key={index} style={[styles.tag, styles.ticket]}>
                  <Text style={styles.tagText}>{CouponCategoryName}</Text>
                  <View style={[styles.notch, styles.leftNotch]} />
                  <View style={[styles.notch, styles.rightNotch]} />
                </View>
              ))}
            </Button>
          )}
        </View>
      </View>
    </Section>
  );
};

const Gifts = ({ tag, gifts = [] }: { tag: string; gifts?: { Name: string; Quantity: number }[] }) =>
  gifts.map(({ Name, Quantity }, index) => (
    <View key={index} style={styles.line}>
      <View style={styles.tag}>
        <Text style={styles.tagText}>{tag}</Text>
      </View>
      <Text style={[texts.value, styles.fill]}>
        {Name} x{Quantity}
      </Text>
    </View>
  ));

const styles = StyleSheet.create({
  fill: { flex: 1 },
  section: { flexDirection: 'row', paddingVertical: 4 },
  label: { width: 49 },
  entries: { flex: 1, gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  promotion: { gap: 5 },
  divided: { paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  coupons: { minHeight: 20, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  tag: {
    height: 18,
    paddingHorizontal: 4,
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: CommonStyle.bgred,
  },
  tagText: { fontSize: 11, color: CommonStyle.white },
  outlined: { borderWidth: 1, borderColor: CommonStyle.bgred, backgroundColor: CommonStyle.white },
  ticket: { paddingHorizontal: 9 },
  notch: {
    position: 'absolute',
    top: 6,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: CommonStyle.white,
  },
  leftNotch: { left: -3 },
  rightNotch: { right: -3 },
});
