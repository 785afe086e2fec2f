import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { PriceBreakdown } from '../../components/order/PriceBreakdown';
import { Tick } from '../../components/Tick';
import { ModelPriceView, PriceBadge, WinePicture } from '../../hkKitBarrel';
import type { HKPreOrderLine, HKPreOrderResult } from '../../store/newOrder/types';
import type { HKGiveSaleProduct } from '../../store/product/types';
import { roundToCents } from '../../utils/roundToCents';
import { Arrow, formStyles } from '../delivery/formParts';

export const ProductList = ({ lines }: { lines?: HKPreOrderLine[] | null }) => (
  <View style={formStyles.block}>
    <Text style={[formStyles.text, styles.heading]}>商品清单</Text>
    {lines?.map((line, index) => (
      <View key={index} style={[formStyles.row, styles.line]}>
        <WinePicture uri={line.picUrl?.[0]} size={90} />
        <View style={styles.texts}>
          <Text style={formStyles.text} numberOfLines={2}>
            {line.productName}
          </Text>
          <Text style={formStyles.small} numberOfLines={1}>
            {line.productNameEn}
          </Text>
          <ModelPriceView
            data={{ price: line.price }}
            title="价格"
            titleStyle={formStyles.small}
            firstStyle={[formStyles.text, formStyles.red]}
          />
          {Number(line.point) > 0 && <Text style={formStyles.small}>送积分：{line.point}</Text>}
          <Text style={formStyles.small}>数量：{line.quantity}</Text>
        </View>
      </View>
    ))}
  </View>
);

interface GiftsProps {
  gifts: HKGiveSaleProduct[];
  selectedId?: number;
  onSelect: (id: number) => void;
}

export const Gifts = ({ gifts, selectedId, onSelect }: GiftsProps) =>
  gifts.length > 0 && (
    <View style={formStyles.block}>
      <Text style={[formStyles.text, styles.heading]}>赠品({gifts[0]?.title || '以下酒款任选一瓶'})</Text>
      {gifts.map(gift => (
        <Tick
          key={gift.id}
          role="radio"
          style={formStyles.row}
          isChecked={gift.id === selectedId}
          onPress={() => onSelect(gift.id)}
        >
          <WinePicture uri={gift.saleProductPictures?.[0]?.pictureUrl} size={60} />
          <View style={styles.texts}>
            <Text style={formStyles.text} numberOfLines={2}>
              {gift.product?.productName}
            </Text>
            {typeof gift.price === 'number' && (
              <Text style={formStyles.small}>香港商城价 HK${roundToCents(gift.price)}</Text>
            )}
          </View>
          <Text style={formStyles.small}>×{gift.quantity || 1}</Text>
        </Tick>
      ))}
    </View>
  );

interface CreditProps {
  title: string;
  badge?: string;
  saved?: number | null;
  onPress: () => void;
}

/** Opens the choice of a coupon or of wine cash. */
export const CreditRow = ({ title, badge, saved, onPress }: CreditProps) => (
  <Button style={formStyles.row} guard="hk" label={title} onPress={onPress}>
    <Text style={formStyles.text}>{title}</Text>
    <PriceBadge text={badge} />
    <Text style={[formStyles.text, formStyles.red, styles.saved]}>- HK${roundToCents(saved)}</Text>
    <Arrow />
  </Button>
);

export const couponBadge = (used: number, usable?: number) => {
  if (used) return `已使用${used}张`;
  return usable ? `您有${usable}张代金券可用` : undefined;
};

export const CheckoutView = ({ priced }: { priced: HKPreOrderResult }) => {
  const limit = Number(priced.availableCashLimit);
  const rows = [
    { title: '活动优惠', value: priced.activiteSave },
    { title: priced.vipSaveName || 'Plus会员折扣', value: priced.vipSave },
    {
      title: priced.feedbackCashSaveName || '老客户回馈现金券',
      value: priced.feedbackCashSave,
      badge: limit > 0 ? `剩余HK$${roundToCents(limit)}` : undefined,
    },
    { title: '代金券', value: priced.couponSave },
    { title: '红酒券', value: priced.wineCashSave },
    { title: '使用积分', value: priced.totalNpoint, unit: '' },
  ];
  return (
    <PriceBreakdown
      total={`HK$${roundToCents(priced.totalAmount)}`}
      savings={rows
        .filter(({ value }) => Number(value) > 0)
        .map(({ value, unit = 'HK$', ...row }) => ({ ...row, amount: `${unit}${roundToCents(value)}` }))}
      due={`HK$${roundToCents(priced.finalPrice)}`}
      pointsEarned={priced.totalPoint}
    />
  );
};

const styles = StyleSheet.create({
  heading: { padding: 12 },
  line: { paddingVertical: 10 },
  texts: { flex: 1, gap: 2 },
  saved: { marginLeft: 'auto' },
});
