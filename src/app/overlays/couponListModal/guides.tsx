import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import birthdayHeader from '@/img/coupon_modal_header_unBirthdayGuide.jpg';
import plusHeader from '@/img/coupon_modal_header_unPlusFeeGuide.jpg';
import plusIcon from '@/img/plus-line.png';
import ticketIcon from '@/img/ruchangquan.png';
import storeFreeIcon from '@/img/store-free.png';
import type { PopupCouponItem } from '@/store/popup/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Card, CardButton, useCardSize } from './card';

interface Props {
  coupons: PopupCouponItem[];
  onUse: () => void;
}

/** Asks for the birthday, which brings coupons in its month. */
export const BirthdayGuide = ({ coupons, onUse }: Props) => {
  const { margin } = useCardSize();
  return (
    <Card color={Colors.White} header={birthdayHeader} headerRatio={0.337}>
      <Text style={styles.heading}>生日专享礼券</Text>
      <Text style={styles.lead}>完善个人信息，生日当月即可获赠:</Text>
      <View style={[styles.gifts, { paddingHorizontal: margin }]}>
        {coupons.map(({ CouponCategoryName, Description }, index) => (
          <View key={index} style={styles.gift}>
            <Text style={[styles.giftText, styles.bold]} numberOfLines={1}>
              {CouponCategoryName}
            </Text>
            <Text style={[styles.giftText, styles.giftWorth]} numberOfLines={1}>
              {Description}
            </Text>
          </View>
        ))}
      </View>
      <CardButton
        text="去完善"
        style={[styles.button, styles.complete, { marginBottom: margin }]}
        onPress={onUse}
      />
    </Card>
  );
};

/** Lists the benefits of a paid Plus membership. */
export const PlusFeeGuide = ({ coupons, onUse }: Props) => {
  const { margin } = useCardSize();
  return (
    <Card color={Colors.White} header={plusHeader} headerRatio={0.335}>
      <View style={[styles.benefits, { marginHorizontal: margin }]}>
        {coupons.map((benefit, index) => (
          <Benefit key={index} benefit={benefit} />
        ))}
      </View>
      <CardButton
        text="立即开通"
        style={[styles.button, styles.buyPlus, { marginBottom: margin }]}
        textStyle={styles.buyPlusText}
        onPress={onUse}
      />
    </Card>
  );
};

const benefitIcons: Record<string, ImageSourcePropType | undefined> = {
  plus: plusIcon,
  ruchangquan: ticketIcon,
  storefree: storeFreeIcon,
};

const Benefit = ({ benefit }: { benefit: PopupCouponItem }) => {
  const { TypeStr, IconUrl, ReducePrice, Description, CouponCategoryName } = benefit;
  const icon = benefitIcons[TypeStr ?? ''];
  return (
    <View style={styles.benefit}>
      <View style={styles.circle}>
        {icon && <Image source={icon} style={styles.icon} />}
        {!!IconUrl && ExtraUtil.isHttpStartUrl(IconUrl) && (
          <Picture source={IconUrl} fit="contain" placeholderColor="transparent" style={styles.icon} />
        )}
        {!!ReducePrice && (
          <>
            <Text style={styles.yuan}>¥</Text>
            <Text style={styles.reduced}>{ReducePrice}</Text>
          </>
        )}
      </View>
      {!!Description && (
        <Text style={styles.worth} numberOfLines={1}>
          {Description}
        </Text>
      )}
      <Text style={[styles.worth, styles.bold, Description ? styles.closer : null]} numberOfLines={1}>
        {CouponCategoryName}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  bold: { fontWeight: 'bold' },
  heading: {
    marginTop: 20,
    marginBottom: 15,
    fontSize: 18,
    fontWeight: 'bold',
    color: Colors.Black3,
    textAlign: 'center',
  },
  lead: { marginBottom: 15, fontSize: 15, textAlign: 'center' },
  gifts: { gap: 10 },
  gift: { flexDirection: 'row', justifyContent: 'center' },
  giftText: { flexShrink: 1, fontSize: 16 },
  giftWorth: { marginLeft: 15 },
  button: { borderRadius: 8 },
  complete: { marginTop: 25, backgroundColor: accents.guideButton },

  benefits: { flexDirection: 'row', flexWrap: 'wrap' },
  benefit: { width: '50%', marginTop: 15, alignItems: 'center' },
  circle: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: accents.guideGold,
  },
  icon: { width: 30, height: 30 },
  yuan: { fontSize: 16, lineHeight: 17, color: Colors.White },
  reduced: { fontSize: 18, lineHeight: 20, fontWeight: 'bold', color: Colors.White },
  worth: { marginTop: 8, fontSize: 14 },
  closer: { marginTop: 3 },
  buyPlus: { marginTop: 30, backgroundColor: CommonStyle.deepBlue_old },
  buyPlusText: { color: accents.plusGold },
});
