import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetNavigation } from '../../params';
import type { CabinetWineItem, WineSummary } from '../../store/api/records';
import { WineItem } from '../WineItem';

interface RowProps {
  item: WineSummary;
  customNavigation: CabinetNavigation;
  /** Without it there is no button. */
  action?: string;
  onAction: () => void;
}

/** A wine with a small square button at the right. */
export const WineActionRow = ({ item, customNavigation, action, onAction }: RowProps) => (
  <View style={styles.row}>
    <WineItem item={item} customNavigation={customNavigation} />
    {!!action && (
      <Button guard="main" style={styles.button} hitSlop={10} onPress={onAction}>
        <Text style={styles.text}>{action}</Text>
      </Button>
    )}
  </View>
);

interface Props {
  item: CabinetWineItem;
  customNavigation: CabinetNavigation;
  onShowChoiceWineModel: (wine: CabinetWineItem) => void;
}

export const CollectWineItem = ({ onShowChoiceWineModel, ...row }: Props) => (
  <WineActionRow {...row} action="选" onAction={() => onShowChoiceWineModel(row.item)} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: {
    width: 30,
    height: 30,
    marginRight: 15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.gold,
  },
  text: { fontSize: 13, color: Colors.gold },
});
