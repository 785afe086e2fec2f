import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { CommonStyle } from '@/theme/CommonStyle';
import arrowDown from './images/arrow-down-small.png';
import arrowDownRed from './images/arrow-down-small-red.png';
import arrowUp from './images/arrow-up-small.png';
import arrowUpRed from './images/arrow-up-small-red.png';
import funnel from './images/filter.png';
import { SortDirection, SortTypes } from './retrievalModel';

interface Props {
  Sort: string;
  Direction: string;
  showsYear: boolean;
  onSort: (sort: string) => void;
  onFilter: () => void;
}

const columns = [
  [SortTypes.defaultType, '综合'],
  [SortTypes.priceType, '价格'],
  [SortTypes.scoreType, '评分'],
  [SortTypes.yearType, '年份'],
] as const;

export const SortRow = ({ Sort, Direction, showsYear, onSort, onFilter }: Props) => (
  <View style={styles.row}>
    {columns
      .filter(([sort]) => showsYear || sort !== SortTypes.yearType)
      .map(([sort, name]) => {
        const direction = sort === Sort && Direction;
        return (
          <Button
            key={sort}
            guard="main"
            style={styles.cell}
            aria-selected={sort === Sort}
            onPress={() => onSort(sort)}
          >
            <Text style={[styles.name, sort === Sort && styles.red]}>{name}</Text>
            {sort !== SortTypes.defaultType && (
              <View>
                <Image
                  source={direction === SortDirection.ascOrder ? arrowUpRed : arrowUp}
                  style={styles.arrow}
                />
                <Image
                  source={direction === SortDirection.descOrder ? arrowDownRed : arrowDown}
                  style={styles.arrow}
                />
              </View>
            )}
          </Button>
        );
      })}
    <Button guard="main" style={styles.cell} onPress={onFilter}>
      <Image source={funnel} style={styles.funnel} />
      <Text style={styles.name}>筛选</Text>
    </Button>
  </View>
);

/** The active filter options. */
export const ChosenRow = ({ names, onClear }: { names: string[]; onClear: () => void }) => (
  <View style={styles.row}>
    <Text style={styles.label}>已选:</Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.fill}
      contentContainerStyle={styles.chips}
    >
      {names.map((name, index) => (
        <View key={index} style={styles.chip}>
          <Text style={styles.chipText}>{name}</Text>
        </View>
      ))}
    </ScrollView>
    <TextButton text="清除" style={styles.name} containerStyle={styles.clear} onPress={onClear} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderColor: CommonStyle.bggray,
    backgroundColor: CommonStyle.white,
  },
  cell: { flex: 1, gap: 3, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: 14 },
  red: { color: CommonStyle.bgred },
  arrow: { width: 8, height: 8, marginVertical: -1 },
  funnel: { width: 16, height: 16 },
  label: { alignSelf: 'center', marginLeft: 12, marginRight: 8, fontSize: 13, color: CommonStyle.black6 },
  fill: { flex: 1 },
  chips: { gap: 6, alignItems: 'center' },
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: CommonStyle.bgred,
  },
  chipText: { fontSize: 12, color: CommonStyle.bgred },
  clear: { paddingHorizontal: 15, justifyContent: 'center' },
});
