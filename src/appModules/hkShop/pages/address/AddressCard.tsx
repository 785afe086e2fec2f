import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import type { HKAddressModel } from '../../store/address/types';

interface Props {
  address: HKAddressModel;
  /** Only while an order picks its address. */
  onPick?: () => void;
  onSetDefault: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

export const AddressCard = ({ address, onPick, onSetDefault, onEdit, onDelete }: Props) => {
  const isDefault = !!address.defaultAddress;
  return (
    <View style={styles.card} testID="address">
      <Button style={styles.upper} disabled={!onPick} onPress={onPick}>
        <View style={styles.receiver}>
          <Text style={[styles.bold, styles.name]} numberOfLines={1}>
            {address.accountName}
          </Text>
          <Text style={styles.bold}>{address.mobilePhone}</Text>
        </View>
        <Text style={styles.address}>
          {address.localArea}
          {address.postalAddress}
        </Text>
      </Button>
      <View style={styles.lower}>
        <Button
          guard="hk"
          role="radio"
          aria-checked={isDefault}
          style={[styles.action, styles.mark]}
          onPress={onSetDefault}
        >
          <Iconfont
            name={isDefault ? 'icon-selected' : 'icon-no-select'}
            size={18}
            color={isDefault ? ColorInfo.bgred : ColorInfo.gray9}
          />
          <Text style={styles.actionText}>设为默认地址</Text>
        </Button>
        <Action glyph="icon-pen" text="编辑" onPress={onEdit} />
        {!isDefault && <Action glyph="icon-trash" text="删除" onPress={onDelete} />}
      </View>
    </View>
  );
};

const Action = ({ glyph, text, onPress }: { glyph: IconName; text: string; onPress: () => void }) => (
  <Button guard="hk" style={styles.action} onPress={onPress}>
    <Iconfont name={glyph} size={16} color={ColorInfo.gray6} />
    <Text style={styles.actionText}>{text}</Text>
  </Button>
);

const styles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: ColorInfo.white },
  upper: { padding: 15, gap: 8 },
  receiver: { flexDirection: 'row', gap: 15 },
  bold: { fontSize: 16, fontWeight: 'bold' },
  name: { flexShrink: 1 },
  address: { fontSize: 14, lineHeight: 20, color: ColorInfo.gray6 },
  lower: {
    flexDirection: 'row',
    paddingHorizontal: 5,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE6,
  },
  action: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10 },
  mark: { marginRight: 'auto' },
  actionText: { fontSize: 13, color: ColorInfo.gray6 },
});
