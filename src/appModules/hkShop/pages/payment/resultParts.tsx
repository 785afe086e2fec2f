import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import { getSelfGetAddress, PriceBadge, SelfGetAddressType } from '../../hkKitBarrel';
import type { HKPaySuccessInfo, JFShopAdvertise } from '../../store/order/types';
import { roundToCents } from '../../utils/roundToCents';
import { Arrow, formStyles } from '../delivery/formParts';
import { contactText, oneLine } from '../order/orderTexts';

export const ResultBand = ({ icon, title, text }: { icon: IconName; title: string; text: string }) => (
  <View style={styles.band}>
    <View style={styles.heading}>
      <Iconfont name={icon} size={28} color={ColorInfo.white} />
      <Text style={styles.bandTitle}>{title}</Text>
    </View>
    <Text style={styles.bandText}>{text}</Text>
  </View>
);

export const ResultButtons = ({ buttons }: { buttons: [text: string, onPress?: () => void][] }) => (
  <View style={styles.buttons}>
    {buttons.map(([text, onPress], index) => (
      <TextButton
        key={index}
        text={text}
        guard="hk"
        disabled={!onPress}
        containerStyle={[styles.button, !onPress && styles.disabled]}
        style={[formStyles.text, onPress ? formStyles.red : styles.gray]}
        onPress={onPress}
      />
    ))}
  </View>
);

/** Makes a label of three characters as wide as one of four. */
const spaced = (label: string) => [...label].join('\u2005\u2005');

export const PaidDetails = ({ info }: { info: HKPaySuccessInfo }) => {
  const { deposit, selfGet, factPrice } = info;
  const isDelivered = !deposit && !selfGet;
  const row = (label: string, value?: string | null, isAmount = false) => (
    <View style={styles.detail}>
      <Text style={[formStyles.text, styles.gray]}>{label}</Text>
      <Text style={[formStyles.text, formStyles.fill, isAmount && formStyles.red]} selectable={!isAmount}>
        {value}
      </Text>
    </View>
  );
  return (
    <View style={styles.details}>
      {row(spaced('订单号'), info.payOrders)}
      {isDelivered && row(spaced('收货人'), contactText(info.accountName, info.mobilePhone))}
      {!!selfGet && row(spaced('自提人'), contactText(info.realName, info.mobile))}
      {!!deposit && row(spaced('寄存人'), contactText(info.realName, info.mobile))}
      {isDelivered && row('收货地址', oneLine(info.address))}
      {!!selfGet && row('自提地址', getSelfGetAddress(SelfGetAddressType.pickUpPoint))}
      {!!factPrice && row('实付金额', `HK$\u2005${roundToCents(factPrice)}`, true)}
    </View>
  );
};

interface MallProps {
  points: number;
  onOpenMall: () => void;
}

export const PointsRow = ({ points, onOpenMall }: MallProps) => (
  <View style={[formStyles.row, styles.white]}>
    <PriceBadge text="积分商城" />
    <Text style={[formStyles.small, formStyles.fill]}>您有{points}积分,可去积分商城换购商品</Text>
    <TextButton
      text="去换购"
      guard="hk"
      containerStyle={styles.exchange}
      style={[formStyles.small, formStyles.red]}
      onPress={onOpenMall}
    />
  </View>
);

export const Recommendations = ({
  goods,
  points,
  onOpenMall,
  onOpen,
}: MallProps & { goods: JFShopAdvertise[]; onOpen: (url: string) => void }) => (
  <View style={formStyles.block}>
    <View style={formStyles.row}>
      <Text style={[formStyles.text, formStyles.fill]}>积分商城新品推荐</Text>
      <Button style={styles.heading} guard="hk" onPress={onOpenMall}>
        <Text style={formStyles.small}>
          {points > 0 && (
            <>
              您有<Text style={[formStyles.small, formStyles.red]}>{points}</Text>积分,
            </>
          )}
          去换购
        </Text>
        <Arrow />
      </Button>
    </View>
    <View style={styles.grid}>
      {goods.map(({ pic, title, subTitle, h5Url }, index) => (
        <Button key={index} style={styles.cell} guard="hk" onPress={() => h5Url && onOpen(h5Url)}>
          <Picture source={pic ?? ''} fit="contain" style={styles.picture} />
          <Text style={formStyles.text} numberOfLines={1}>
            {title}
          </Text>
          <Text style={[formStyles.text, formStyles.red]} numberOfLines={1}>
            {subTitle}
          </Text>
        </Button>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: 12,
    paddingVertical: 30,
    paddingHorizontal: 20,
    backgroundColor: ColorInfo.bgred,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bandTitle: { fontSize: 20, color: ColorInfo.white },
  // On wider phones a full line would break inside the hotline number.
  bandText: { maxWidth: 320, fontSize: 13, lineHeight: 20, color: ColorInfo.white, textAlign: 'center' },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 20,
    padding: 20,
    backgroundColor: ColorInfo.white,
  },
  button: {
    width: 130,
    alignItems: 'center',
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorInfo.bgred,
  },
  disabled: { borderColor: ColorInfo.grayC8 },
  gray: { color: ColorInfo.gray80 },
  white: { backgroundColor: ColorInfo.white },
  details: { gap: 8, padding: 15, backgroundColor: ColorInfo.white },
  detail: { flexDirection: 'row', gap: 12 },
  exchange: { paddingVertical: 10 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '50%', gap: 4, padding: 12 },
  picture: { width: '100%', aspectRatio: 1 },
});
