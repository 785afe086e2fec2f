import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetFilter } from '../../store/collectWine/CollectWineFilterService';
import { Chip, usePanelContentWidth } from './FilterPanel';

interface Props {
  title: string;
  conditions: CabinetFilter[];
  /** Of the panel, as a fraction of the window's width. */
  widthShare: number;
  multipleChoiceEnable?: boolean;
  onCheckedStateChange: (conditions: CabinetFilter[]) => void;
}

const GAP = 5;

export const FilterGroupView = ({
  title,
  conditions,
  widthShare,
  multipleChoiceEnable,
  onCheckedStateChange,
}: Props) => {
  const [isShowAll, setIsShowAll] = useState(true);
  const width = usePanelContentWidth(widthShare);
  // On a narrow phone a third of the panel is too small for "1000-2999元".
  const columns = width < 270 ? 2 : 3;
  const chipSize = { width: Math.floor((width - GAP * (columns - 1)) / columns), paddingHorizontal: 4 };
  const toggle = (pressed: CabinetFilter) =>
    onCheckedStateChange(
      conditions.map(item => ({
        ...item,
        isChecked: item === pressed ? !item.isChecked : !!multipleChoiceEnable && item.isChecked,
      })),
    );
  return (
    <View>
      <Button style={styles.header} aria-expanded={isShowAll} onPress={() => setIsShowAll(!isShowAll)}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.checked} numberOfLines={1}>
          {conditions.flatMap(item => (item.isChecked ? item.text : [])).join(',')}
        </Text>
        <Iconfont
          name={isShowAll ? 'icon-arrow-up-small' : 'icon-arrow-down-small'}
          size={14}
          color={Colors.gray78}
        />
      </Button>
      {isShowAll && (
        <View style={styles.chips}>
          {conditions.map((item, index) => (
            <Chip
              key={index}
              text={item.text}
              isChecked={item.isChecked}
              style={chipSize}
              onPress={() => toggle(item)}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { fontSize: 14, fontWeight: 'bold', color: Colors.whiteD1 },
  checked: { flex: 1, fontSize: 12, color: Colors.gold, textAlign: 'right' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 8, marginBottom: 6 },
});
