import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { FailedState, LoadingState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { FilterSectionGrid } from './FilterSectionGrid';
import type { FilterSection } from './filterSections';
import type { Conditions } from './retrievalModel';

export type SectionsStatus = 'loading' | 'failed' | 'ready';

interface Props {
  sections: FilterSection[];
  /** The footer works whatever the status. */
  status: SectionsStatus;
  onRetry: () => void;
  /** The share of the window's width that the form spans. */
  weight: number;
  initialConditions: Conditions;
  resetConditions: Conditions;
  count: number;
  /** Called on focus and after changes, debounced. */
  requestCount: (conditions: Conditions) => void;
  onApply: (conditions: Conditions) => void;
}

const COUNT_DELAY_MS = 150;

/** The body of the filter panel and the filter centre. Ticks stay in here until they are applied. */
export const FilterForm = ({ sections, status, weight, count, ...props }: Props) => {
  const [conditions, setConditions] = useState(props.initialConditions);
  const requestCount = useEffectEvent(props.requestCount);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const timer = setTimeout(() => requestCount(conditions), COUNT_DELAY_MS);
    return () => clearTimeout(timer);
  }, [conditions, isFocused]);

  return (
    <>
      <ScrollView style={styles.list} contentContainerStyle={styles.sections}>
        {status === 'loading' && <LoadingState />}
        {status === 'failed' && <FailedState onRetry={props.onRetry} />}
        {sections.map(section => (
          <FilterSectionGrid
            key={section.title}
            data={section}
            weight={weight}
            checkedItems={conditions[section.field]}
            onCheckedItemsChange={change => setConditions(last => ({ ...last, ...change }))}
          />
        ))}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          style={[styles.button, styles.reset]}
          onPress={() => setConditions({ ...props.resetConditions })}
        >
          <Text style={styles.resetText}>重置</Text>
        </Button>
        <Button guard="main" style={[styles.button, styles.apply]} onPress={() => props.onApply(conditions)}>
          <Text style={styles.applyText}>
            筛选<Text style={styles.count}>({count}个结果)</Text>
          </Text>
        </Button>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  list: { flex: 1 },
  sections: { flexGrow: 1, paddingBottom: 10 },
  footer: {
    height: 52,
    padding: 6,
    gap: 6,
    flexDirection: 'row',
    borderTopWidth: 1,
    borderColor: CommonStyle.bggray,
  },
  button: { borderRadius: 3, alignItems: 'center', justifyContent: 'center' },
  reset: { flex: 4, borderWidth: 1, borderColor: CommonStyle.grayddd },
  resetText: { fontSize: 15 },
  apply: { flex: 6, backgroundColor: CommonStyle.bgred },
  applyText: { fontSize: 15, color: CommonStyle.white },
  count: { fontSize: 12, color: CommonStyle.white },
});
