import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { FilterDataTitle } from '../../constants/hkEnums';
import type { ConditionValue, FilterCondition } from '../../store/filter/types';
import { isSameCondition } from '../../utils/filterSelection';

export interface FilterSection {
  /** A `FilterDataTitle`. */
  title: string;
  data?: readonly FilterCondition[] | null;
  /** Starts expanded. */
  showMore?: boolean;
}

interface Props {
  data: FilterSection;
  selectedItems: readonly ConditionValue[];
  onPressFilterItem: (title: string, value: ConditionValue) => void;
}

/** One dimension of a filter. Collapsed, it shows its first row of options. */
export const SportFilterModalContentItem = ({ data: section, selectedItems, onPressFilterItem }: Props) => {
  const [showMore, setShowMore] = useState(!!section.showMore);
  const options = section.data ?? [];
  const columns = section.title === FilterDataTitle.TopicCategorys ? 2 : 3;
  const canExpand = options.length > columns;
  const summary = selectedItems
    .map(value => options.find(option => isSameCondition(option.searchCondition, value))?.title)
    .join('、');
  return (
    <View>
      <Button
        style={styles.heading}
        activeOpacity={1}
        disabled={!canExpand}
        onPress={() => setShowMore(!showMore)}
      >
        <Text style={styles.title}>{section.title}</Text>
        {canExpand && (
          <>
            <Text style={[styles.summary, !!summary && styles.red]} numberOfLines={1}>
              {summary || '全部'}
            </Text>
            <Iconfont
              name={showMore ? 'icon-arrow-up-small' : 'icon-arrow-down-small'}
              size={14}
              color={ColorInfo.gray9}
            />
          </>
        )}
      </Button>
      <View style={styles.grid}>
        {(showMore ? options : options.slice(0, columns)).map(({ title, searchCondition, number }) => {
          const isSelected = selectedItems.some(value => isSameCondition(value, searchCondition));
          const text = `${title ?? ''}${number ? `(${number}款)` : ''}`;
          const isLong = columns === 3 && text.length > 9;
          return (
            <View key={searchCondition} style={columns === 2 ? styles.half : styles.third}>
              <Button
                style={[styles.option, isSelected && styles.selected]}
                aria-selected={isSelected}
                onPress={() => onPressFilterItem(section.title, searchCondition)}
              >
                <Text
                  style={[styles.optionText, isLong && styles.longText, isSelected && styles.red]}
                  numberOfLines={1}
                >
                  {text}
                </Text>
              </Button>
            </View>
          );
        })}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10, paddingVertical: 6 },
  title: { fontSize: 14, fontWeight: 'bold', color: ColorInfo.black3 },
  summary: { flex: 1, fontSize: 12, color: ColorInfo.gray9, textAlign: 'right' },
  red: { color: ColorInfo.bgred },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 7, marginTop: 5, marginBottom: 10 },
  half: { width: '50%' },
  third: { width: '33.33%' },
  option: {
    height: 30,
    margin: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.bgf1f2f3,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  selected: { borderColor: ColorInfo.bgred, backgroundColor: ColorInfo.white },
  longText: { fontSize: 11 },
  optionText: { fontSize: 12, color: ColorInfo.black3 },
});
