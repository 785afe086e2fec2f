import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';

interface Props {
  name?: string | null;
  count?: number | string | null;
  /** Given for a row that unfolds; any other row leads to a page. */
  isOpen?: boolean;
  color: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A wine, or one of the cabinets that hold it, with its number of bottles. */
export const BottleCountRow = ({ name, count, isOpen, color, style, onPress }: Props) => {
  const fold = isOpen ? 'icon-arrow-up-small' : 'icon-arrow-down-small';
  return (
    <Button guard="main" aria-expanded={isOpen} style={[styles.row, style]} onPress={onPress}>
      <Text style={[styles.name, { color }]} numberOfLines={1}>
        {name}
      </Text>
      <Text style={[styles.count, { color }]}>{count ?? 0}瓶</Text>
      <Iconfont name={isOpen === undefined ? 'icon-arrow-right' : fold} size={14} color={Colors.gray9} />
    </Button>
  );
};

const styles = StyleSheet.create({
  row: { height: 50, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  name: { flex: 1, fontSize: 14 },
  count: { fontSize: 14 },
});
