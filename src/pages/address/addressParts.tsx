import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import unticked from '@/img/goux1.png';
import ticked from '@/img/goux2.png';
import type { AddressModel } from '@/store/address/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';

export const Mark = ({ isOn }: { isOn?: boolean }) => (
  <Image source={isOn ? ticked : unticked} style={styles.mark} />
);

interface AddressTextsProps {
  address: AddressModel;
  /** Puts the number at the right edge. */
  isSpread?: boolean;
  isGrey?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const AddressTexts = ({ address, isSpread, isGrey, style }: AddressTextsProps) => (
  <View style={style}>
    <View style={[styles.receiver, isSpread && styles.spread]}>
      <Text numberOfLines={1} style={[styles.bold, styles.name, isGrey && styles.grey]}>
        {address.ReceiptName}
      </Text>
      <Text style={[styles.bold, isGrey && styles.grey]}>{address.MobileNumber}</Text>
    </View>
    <Text style={[styles.street, isGrey && styles.grey]}>{address.AddressString}</Text>
  </View>
);

export const BorderedButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TextButton
    text={text}
    guard="main"
    style={styles.borderedText}
    containerStyle={styles.bordered}
    onPress={onPress}
  />
);

export const AddAddressButton = ({ isRound, onPress }: { isRound?: boolean; onPress: () => void }) => (
  <TextButton
    text="新增收货地址"
    guard="main"
    style={styles.addText}
    containerStyle={[styles.add, isRound && styles.round]}
    onPress={onPress}
  />
);

/** Blocks taps while a request runs. */
export const BusyCover = ({ isDimmed }: { isDimmed?: boolean }) => (
  <View style={[StyleSheet.absoluteFill, isDimmed && styles.dimmed]}>
    <LoadingSpinner />
  </View>
);

const styles = StyleSheet.create({
  mark: { width: 20, height: 20, marginRight: 10 },
  receiver: { flexDirection: 'row', alignItems: 'center' },
  spread: { justifyContent: 'space-between' },
  bold: { fontSize: 15, fontWeight: 'bold' },
  name: { flexShrink: 1, marginRight: 12 },
  street: { marginTop: 6, fontSize: 13, lineHeight: 19, color: CommonStyle.black6 },
  grey: { color: CommonStyle.graybbb },
  bordered: {
    marginLeft: 10,
    paddingVertical: 5,
    paddingHorizontal: 13,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: CommonStyle.grayddd,
  },
  borderedText: { fontSize: 13, color: CommonStyle.black6 },
  add: { height: 48, alignItems: 'center', justifyContent: 'center', backgroundColor: CommonStyle.bgred },
  round: { height: 44, margin: 10, borderRadius: 22 },
  addText: { fontSize: 16, color: CommonStyle.white },
  dimmed: { backgroundColor: accents.faintMask },
});
