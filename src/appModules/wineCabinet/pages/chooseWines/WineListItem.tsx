import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { WineItem } from '../../components/WineItem';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetNavigation } from '../../params';
import type { ChooseWineItem } from '../../store/api/records';

interface Props {
  item: ChooseWineItem;
  customNavigation: CabinetNavigation;
  isEnableEdit?: boolean;
  itemIsSelected?: boolean;
  onSelectedItem?: () => void;
  hidePosition?: boolean;
}

/** A bottle of a choose-wine list. */
export const WineListItem = ({
  item,
  customNavigation,
  isEnableEdit,
  itemIsSelected,
  onSelectedItem,
  hidePosition,
}: Props) => (
  <View style={styles.row}>
    {isEnableEdit && (
      <Button
        role="checkbox"
        aria-checked={itemIsSelected}
        label={item.position ?? ''}
        style={styles.toggle}
        onPress={onSelectedItem}
      >
        <SelectMark isSelected={itemIsSelected} />
      </Button>
    )}
    <WineItem
      item={item}
      customNavigation={customNavigation}
      isEnableEdit={isEnableEdit}
      nameNumberOfLines={2}
      wineCountVisible={false}
    />
    {!hidePosition && <Text style={styles.position}>{item.position}</Text>}
  </View>
);

export const SelectMark = ({ isSelected }: { isSelected?: boolean }) => (
  <Iconfont
    name={isSelected ? 'icon-selected' : 'icon-no-select'}
    size={20}
    color={isSelected ? Colors.gold : Colors.gray78}
  />
);

const styles = StyleSheet.create({
  row: { height: 110, flexDirection: 'row', alignItems: 'center' },
  toggle: { width: 40, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 15 },
  position: { width: 60, fontSize: 13, color: Colors.gold, textAlign: 'center' },
});
