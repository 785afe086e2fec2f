import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ColorInfo, PriceBadge } from '../../../hkKitBarrel';
import type { HKCoupon } from '../../../store/coupon/types';
import { filled } from '../../../store/kit/replies';
import type { HKGiveSaleProduct, HKSaleProduct } from '../../../store/product/types';
import { formatTime } from '../../../utils/formatTime';
import { roundToCents } from '../../../utils/roundToCents';
import { Card, sectionStyles } from './sectionParts';

interface Props {
  data: HKSaleProduct;
  couponList: HKCoupon[];
  onPressCoupon: () => void;
  onPressProductItemJump: (gift: HKGiveSaleProduct) => void;
}

const periodText = (...times: [start?: number | null, end?: number | null]) =>
  times.every(time => Number(time) > 0)
    ? `（活动时间：${times.map(time => formatTime(Number(time), 'yyyy年MM月dd日')).join(' - ')}）`
    : '';

/** Gifts, the activity and the coupons of a product. */
export const HKPreferentialSection = ({ data, couponList, onPressCoupon, onPressProductItemJump }: Props) => {
  const gifts = filled(data.giveSaleProductList);
  const [firstCoupon] = couponList;
  if (!gifts && !firstCoupon && !data.activiteTip) return null;
  return (
    <Card style={styles.card}>
      {!gifts && <Text style={sectionStyles.label}>优惠</Text>}
      <View style={styles.column}>
        {gifts && (
          <View style={styles.row}>
            <PriceBadge text="赠品" />
            <Text style={[sectionStyles.text, styles.giftTitle]}>
              {gifts[0]?.title || '以下酒款任选一瓶'}
            </Text>
          </View>
        )}
        {gifts?.map((gift, index) => (
          <Gift key={index} gift={gift} onPress={() => onPressProductItemJump(gift)} />
        ))}
        {!!data.activiteTip && (
          <View style={firstCoupon && sectionStyles.ruled}>
            <Text style={[sectionStyles.text, sectionStyles.red]}>
              {data.activiteTip}
              {!!data.showActiveTime && (
                <Text style={sectionStyles.label}>
                  {periodText(data.activiteStartTime, data.activiteEndTime)}
                </Text>
              )}
            </Text>
          </View>
        )}
        {firstCoupon && (
          <>
            <View style={[styles.row, styles.coupons]}>
              {!!firstCoupon.canGive && (
                <Button style={styles.claim} guard="hk" onPress={onPressCoupon}>
                  <Text style={[styles.couponText, sectionStyles.red]}>领券</Text>
                </Button>
              )}
              {couponList.map((coupon, index) => (
                <Button
                  key={index}
                  style={styles.coupon}
                  disabled={!coupon.canGive}
                  guard="hk"
                  onPress={onPressCoupon}
                >
                  <View style={styles.notch} />
                  <Text style={styles.couponText} numberOfLines={1}>
                    {coupon.name}
                  </Text>
                  <View style={styles.notch} />
                </Button>
              ))}
            </View>
            <Text style={sectionStyles.label}>
              {couponList.length === 1 && firstCoupon.name}
              {periodText(firstCoupon.startTime, firstCoupon.endTime)}
            </Text>
          </>
        )}
      </View>
    </Card>
  );
};

const Gift = ({ gift, onPress }: { gift: HKGiveSaleProduct; onPress: () => void }) => {
  const picture = gift.saleProductPictures?.[0]?.pictureUrl;
  return (
    <Button style={styles.row} guard="hk" onPress={onPress}>
      {picture ? (
        <Picture source={picture} fit="contain" style={styles.picture} />
      ) : (
        <View style={styles.picture} />
      )}
      <View style={styles.fill}>
        <Text style={sectionStyles.text} numberOfLines={1}>
          {gift.product?.productName}
        </Text>
        {typeof gift.price === 'number' && (
          <Text style={sectionStyles.label}>
            香港商城价{' '}
            <Text style={[sectionStyles.text, sectionStyles.red]}>HK${roundToCents(gift.price)}</Text>
          </Text>
        )}
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start' },
  column: { flex: 1, gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  giftTitle: { flex: 1, fontWeight: 'bold' },
  picture: { width: 36, height: 36, marginRight: 8 },
  coupons: { flexWrap: 'wrap', gap: 6 },
  claim: {
    height: 20,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: ColorInfo.bgred,
  },
  coupon: {
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: ColorInfo.bgred,
  },
  notch: { width: 6, height: 6, marginHorizontal: -3, borderRadius: 3, backgroundColor: ColorInfo.white },
  couponText: { maxWidth: 200, fontSize: 12, color: ColorInfo.white },
});
