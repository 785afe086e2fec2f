import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import commonHeader from '@/img/coupon_modal_header.jpg';
import registerHeader from '@/img/coupon_modal_header_register.jpg';
import unRegisterHeader from '@/img/coupon_modal_header_unegister.jpg';
import type { PopupCouponItem } from '@/store/popup/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { CouponModalTypes } from './CouponModalTypes';
import { Card, CardButton, useCardSize } from './card';

interface Props {
  kind: string;
  coupons: PopupCouponItem[];
  onUse: (coupon?: PopupCouponItem) => void;
}

const RED = accents.couponRed;

const headerOf = (kind: string) => {
  if (kind === CouponModalTypes.Common) return { header: commonHeader, headerRatio: 0.279 };
  if (kind === CouponModalTypes.UnRegisterGuide) return { header: unRegisterHeader, headerRatio: 0.2536 };
  return { header: registerHeader, headerRatio: kind === CouponModalTypes.Register ? 0.296 : 0.279 };
};

/** Coupons that the user has got, or would get as a member. */
export const CouponList = ({ kind, coupons, onUse }: Props) => {
  const { margin } = useCardSize();
  const isGuide = kind === CouponModalTypes.UnRegisterGuide;
  return (
    <Card color={RED} {...headerOf(kind)}>
      <View style={[styles.list, { paddingBottom: margin + 5, paddingHorizontal: margin / 2 }]}>
        {coupons.map((coupon, index) => (
          <Ticket key={index} coupon={coupon} isOffer={isGuide} onUse={() => onUse(coupon)} />
        ))}
        {isGuide && (
          <CardButton
            text="马上注册"
            style={styles.register}
            textStyle={styles.bold}
            onPress={() => onUse()}
          />
        )}
      </View>
    </Card>
  );
};

/** A coupon's value and button text, by its category. */
const categories: Record<
  number,
  { worth?: keyof PopupCouponItem; unit?: string; button: string } | undefined
> = {
  1: { worth: 'AppOffSetMoney', unit: '元', button: '去使用' },
  2: { worth: 'HighDiscount', unit: '折', button: '去使用' },
  3: { worth: 'ReduceMoney', unit: '元', button: '去使用' },
  4: { button: '看详情' },
  5: { button: '去购酒' },
};

interface TicketProps {
  coupon: PopupCouponItem;
  /** The user doesn't have it yet. */
  isOffer: boolean;
  onUse: () => void;
}

const Ticket = ({ coupon, isOffer, onUse }: TicketProps) => {
  const { width, margin } = useCardSize();
  const category = categories[coupon.Category ?? 0];
  if (!category) return null;
  const { worth, unit, button } = category;
  return (
    <View style={styles.ticket}>
      <View style={styles.left}>
        <Text style={styles.name} numberOfLines={coupon.StartTime ? 1 : 2}>
          {coupon.CouponCategoryName}
        </Text>
        <Text style={styles.description} numberOfLines={coupon.StartTime ? 2 : 3}>
          {coupon.Description}
        </Text>
        {!!coupon.StartTime && (
          <Text style={styles.time} numberOfLines={1}>
            {`${coupon.StartTime}-${coupon.ExpireTime ?? ''}`}
          </Text>
        )}
      </View>
      <Perforation />
      <View style={styles.right}>
        {worth && (
          <Text style={styles.worth} numberOfLines={1} adjustsFontSizeToFit>
            {coupon[worth] || 0}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
        )}
        <Button
          guard="main"
          style={[styles.use, { width: (width - margin) / 3 - 30 }]}
          hitSlop={8}
          onPress={onUse}
        >
          <Text style={styles.useText}>{isOffer ? '领取' : button}</Text>
        </Button>
      </View>
    </View>
  );
};

/** The ticket's perforation: a dashed line between two notches. */
const Perforation = () => (
  <View style={styles.perforation}>
    <View style={[styles.notch, styles.notchAbove]} />
    <View style={styles.dashes}>
      {Array.from({ length: 17 }, (_, index) => (
        <View key={index} style={[styles.dash, index % 2 === 0 && styles.visibleDash]} />
      ))}
    </View>
    <View style={[styles.notch, styles.notchBelow]} />
  </View>
);

const styles = StyleSheet.create({
  list: { paddingTop: 5, gap: 15 },
  register: {
    marginTop: 5,
    borderWidth: 1,
    // The button is nearly as red as the card.
    borderColor: accents.white60,
    borderRadius: 5,
    backgroundColor: Colors.PrimaryRed,
  },
  bold: { fontWeight: 'bold' },

  ticket: { flexDirection: 'row', borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.White },
  left: { flex: 1, justifyContent: 'space-between', paddingVertical: 15, paddingLeft: 15, paddingRight: 9 },
  name: { fontSize: 17, lineHeight: 20, color: Colors.Black3 },
  description: { marginTop: 3, fontSize: 12, lineHeight: 18, color: CommonStyle.black6 },
  time: { marginTop: 3, fontSize: 12, color: CommonStyle.disable },
  right: { alignItems: 'center', justifyContent: 'center', paddingLeft: 9, paddingRight: 15 },
  worth: { fontSize: 18, fontWeight: 'bold', color: Colors.PrimaryRed },
  unit: { fontSize: 14, color: Colors.PrimaryRed },
  use: {
    height: 26,
    marginTop: 5,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accents.couponButton,
  },
  useText: { fontSize: 12, color: Colors.White },

  perforation: { width: 12, alignItems: 'center' },
  notch: { width: 12, height: 6, backgroundColor: RED },
  notchAbove: { borderBottomLeftRadius: 6, borderBottomRightRadius: 6 },
  notchBelow: { borderTopLeftRadius: 6, borderTopRightRadius: 6 },
  dashes: { flex: 1, width: 1 },
  dash: { flex: 1 },
  visibleDash: { backgroundColor: Colors.GrayEF },
});
