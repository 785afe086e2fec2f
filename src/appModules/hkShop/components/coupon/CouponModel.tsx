import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import expiredStamp from '@/img/expired.png';
import collectedStamp from '@/img/getok.png';
import gift from '@/img/present.png';
import usedStamp from '@/img/used.png';
import { CommonStyle } from '@/theme/CommonStyle';
import { ColorInfo } from '@/theme/hkColors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { conditionText, type TicketTerms, type TicketValue, ticketEnums } from './couponTicket';

interface Props extends TicketTerms {
  channelText?: string | null;
  couponState?: TicketValue<'CouponStates'>;
  buttonType?: TicketValue<'ButtonTypes'>;
  /** Collected already. */
  isGetCoupon?: boolean;
  allowPresent?: boolean;
  selectable?: boolean;
  isSelected?: boolean;
  label?: string | null;
  title?: string | null;
  /** The validity line. */
  expirationData?: string | null;
  /** The colour behind the ticket, for its notches. */
  gapColor?: string;
  style?: StyleProp<ViewStyle>;
  /** These three handlers are already guarded against double taps. */
  onGetCoupon?: () => void;
  onUseCoupon?: () => void;
  onPresentCoupon?: () => void;
  onSelectCoupon?: () => void;
}

const Ticket = (props: Props) => {
  const { couponState = 'useable', buttonType = 'get_coupon', allowPresent = true, isSelected } = props;
  const isUsable = couponState === 'useable';
  const button = isUsable ? buttonType : 'null';
  const isCollected = button === 'get_coupon' && props.isGetCoupon;
  const stamp = { useable: isCollected ? collectedStamp : undefined, used: usedStamp, expired: expiredStamp }[
    couponState
  ];
  const ticket = (
    <View style={[styles.ticket, props.style]}>
      <ValueBlock {...props} isUsable={isUsable} />
      <View style={styles.right}>
        <View style={styles.details}>
          {stamp && <Image source={stamp} style={styles.stamp} />}
          {!!props.title && (
            <Text style={styles.title} numberOfLines={1}>
              {props.title}
            </Text>
          )}
          <Description {...props} isUsable={isUsable} />
          {button === 'get_coupon' && !isCollected && (
            <TextButton
              text="点击领取"
              guard="hk"
              containerStyle={[styles.button, styles.collect]}
              style={[styles.small, styles.white]}
              onPress={props.onGetCoupon}
            />
          )}
          {button === 'use_coupon' && (
            <TextButton
              text="立即选购"
              guard="hk"
              containerStyle={styles.button}
              style={[styles.small, styles.red]}
              onPress={props.onUseCoupon}
            />
          )}
        </View>
        {button === 'use_coupon' && allowPresent && (
          <Button style={styles.present} guard="hk" onPress={props.onPresentCoupon}>
            <Image source={gift} style={styles.gift} resizeMode="contain" />
            <Text style={styles.small}>转赠好友</Text>
          </Button>
        )}
      </View>
      {props.selectable && (
        <View style={styles.selection}>
          <Iconfont
            name={isSelected ? 'icon-ok' : 'icon-no-select'}
            color={isSelected ? CommonStyle.bgred : CommonStyle.gray}
          />
        </View>
      )}
    </View>
  );
  if (!props.selectable) return ticket;
  return (
    <Button activeOpacity={1} role="checkbox" aria-checked={!!isSelected} onPress={props.onSelectCoupon}>
      {ticket}
    </Button>
  );
};

/** A coupon as a ticket. `ticketTermsOf` makes its props from a server's coupon. */
export const CouponModel = Object.assign(Ticket, ticketEnums);

type PartProps = Props & { isUsable: boolean };

const NOTCHES = [...Array(13).keys()];

const ValueBlock = ({ isUsable, gapColor = CommonStyle.bggray, ...props }: PartProps) => (
  <View style={[styles.value, !isUsable && styles.unusable]}>
    <View style={styles.notches}>
      {NOTCHES.map(notch => (
        <View key={notch} style={[styles.notch, { backgroundColor: gapColor }]} />
      ))}
    </View>
    {!!props.label && <Text style={[styles.small, styles.white, styles.label]}>{props.label}</Text>}
    <Text style={styles.unit}>
      {props.type !== 'discount' && (props.moneyType === 'HKD' ? 'HK$' : '￥')}
      <Text style={styles.figure}>{props.data?.discountNumber}</Text>
      {props.type === 'discount' && '折'}
    </Text>
    <Text style={[styles.small, styles.white, styles.condition]}>{conditionText(props)}</Text>
    {!ExtraUtil.isNullStr(props.expirationData) && (
      <Text style={styles.validity}>{props.expirationData}</Text>
    )}
  </View>
);

const filledBadges: Record<string, { text: string; fill: string }> = {
  cross_border: { text: '跨境商城', fill: CommonStyle.cbpbg },
  future: { text: '期酒', fill: CommonStyle.futurebg },
  oversea: { text: '波尔多直购', fill: CommonStyle.overseabg },
};

const Description = ({ channel = 'spot', channelText, moneyType, description, isUsable }: PartProps) => {
  const filled = filledBadges[channel];
  const text = channelText || filled?.text || (moneyType === 'HKD' ? '现货' : '国内现货');
  const color = isUsable ? (filled?.fill ?? CommonStyle.bgred) : CommonStyle.disable;
  const hasBadge = channel !== 'null';
  return (
    <View style={styles.description}>
      <Text style={[styles.small, styles.lines]} numberOfLines={3}>
        {/* Full-width spaces make the first line start beside the badge. */}
        {hasBadge && (
          <Text style={styles.indent} aria-hidden>
            {'\u3000'.repeat(text.length + 1)}
          </Text>
        )}
        {description}
      </Text>
      {hasBadge && (
        <View style={[styles.badge, { borderColor: color }, filled && { backgroundColor: color }]}>
          <Text style={[styles.badgeText, { color: filled ? CommonStyle.white : color }]}>{text}</Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  ticket: { minHeight: 126, flexDirection: 'row', overflow: 'hidden', backgroundColor: CommonStyle.white },
  value: {
    width: '40%',
    padding: 10,
    gap: 3,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.couponBg,
  },
  unusable: { backgroundColor: CommonStyle.disable },
  notches: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'space-evenly' },
  notch: { width: 3, height: 6, borderTopRightRadius: 3, borderBottomRightRadius: 3 },
  label: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: CommonStyle.white,
    fontWeight: 'bold',
  },
  unit: { fontSize: 15, color: CommonStyle.white },
  figure: { fontSize: 30, color: CommonStyle.white },
  condition: { minHeight: 16, textAlign: 'center' },
  validity: { fontSize: 10, color: CommonStyle.white, textAlign: 'center' },
  right: { flex: 1 },
  details: { flexGrow: 1, padding: 10, gap: 5 },
  title: { fontSize: 14, fontWeight: 'bold', color: CommonStyle.black3 },
  description: { flexGrow: 1, minHeight: 18 },
  lines: { lineHeight: 18 },
  indent: { fontSize: 11 },
  badge: { position: 'absolute', top: 1, left: 0, paddingHorizontal: 2, borderWidth: 1, borderRadius: 2 },
  badgeText: { fontSize: 11, lineHeight: 14 },
  small: { fontSize: 12, color: CommonStyle.black6 },
  white: { color: CommonStyle.white },
  red: { color: CommonStyle.bgred },
  button: {
    alignSelf: 'flex-end',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 13,
    borderColor: CommonStyle.bgred,
  },
  collect: { borderColor: CommonStyle.futurebg, backgroundColor: CommonStyle.futurebg },
  stamp: { position: 'absolute', right: 0, bottom: 5, width: 55, height: 55 },
  present: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    borderTopWidth: 1,
    borderTopColor: ColorInfo.grayEF,
  },
  gift: { width: 14, height: 14 },
  selection: { justifyContent: 'center', paddingRight: 10 },
});
