import { useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { fittingFontSize } from '@/utils/fittingFontSize';
import { type FilterSection, getCheckedItemNames, toggleOption } from './filterSections';
import arrowDown from './images/arrow-down-small.png';
import arrowUp from './images/arrow-up-small.png';
import type { Conditions } from './retrievalModel';

interface Props {
  data: FilterSection;
  /** The share of the window's width that the grid spans. */
  weight: number;
  checkedItems: number[];
  onCheckedItemsChange: (change: Partial<Conditions>) => void;
}

const GAP = 6;
const CELL_PADDING = 3;

export const FilterSectionGrid = ({ data: section, weight, checkedItems, onCheckedItemsChange }: Props) => {
  const { title, field, columns, data: options } = section;
  const [isExpanded, setIsExpanded] = useState(!section.startsCollapsed);
  const width = Math.floor((useWindowDimensions().width * weight - GAP) / columns - GAP);
  const names = getCheckedItemNames(checkedItems, options).join('、');

  return (
    <View style={styles.section}>
      <Button style={styles.header} aria-expanded={isExpanded} onPress={() => setIsExpanded(!isExpanded)}>
        <Text style={styles.title}>{title}</Text>
        <Text numberOfLines={1} style={[styles.names, !!names && styles.red]}>
          {names || '全部'}
        </Text>
        <Image source={isExpanded ? arrowUp : arrowDown} style={styles.arrow} />
      </Button>
      <View style={styles.cells}>
        {(isExpanded ? options : options.slice(0, columns)).map(({ Id, Name, Count }, index) => {
          const isChecked = checkedItems.includes(Number(Id));
          const label = `${Name ?? ''}${Number(Count) > 0 ? ` (${Count}款)` : ''}`;
          const fontSize = fittingFontSize(label, width - 2 * CELL_PADDING, 12);
          return (
            <Button
              key={index}
              role="checkbox"
              aria-checked={isChecked}
              activeOpacity={1}
              style={[styles.cell, isChecked && styles.checkedCell, { width }]}
              onPress={() => onCheckedItemsChange({ [field]: toggleOption(field, checkedItems, Number(Id)) })}
            >
              <Text numberOfLines={1} style={[styles.label, { fontSize }, isChecked && styles.red]}>
                {label}
              </Text>
            </Button>
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  section: { paddingBottom: 3 },
  header: { height: 40, paddingTop: 10, paddingLeft: 10, flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 14, fontWeight: 'bold' },
  names: { flex: 1, marginLeft: 15, fontSize: 12, textAlign: 'right', color: CommonStyle.black9 },
  arrow: { width: 10, height: 10, marginLeft: 5, marginRight: 10 },
  cells: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    height: 34,
    marginLeft: GAP,
    marginVertical: GAP / 2,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: CommonStyle.grayf1f2f3,
    justifyContent: 'center',
    backgroundColor: CommonStyle.grayf1f2f3,
  },
  checkedCell: { borderColor: CommonStyle.bgred, backgroundColor: CommonStyle.white },
  label: { textAlign: 'center' },
  red: { color: CommonStyle.bgred },
});
