import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BottomPanel } from '@/components/ui/BottomPanel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { type VintageChoice, YearCheckItem } from './YearCheckItem';

/** All vintages in a grid. */
export const ModelShowYear = ({ ref, vintages, ...choice }: VintageChoice & { ref: Ref<ModalBoxHandle> }) => (
  <BottomPanel ref={ref} title="年份" style={styles.sheet} contentStyle={styles.grid}>
    {vintages.map((item, key) => (
      <YearCheckItem key={key} item={item} {...choice} />
    ))}
  </BottomPanel>
);

const styles = StyleSheet.create({
  sheet: { height: '40%' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: 10 },
});
