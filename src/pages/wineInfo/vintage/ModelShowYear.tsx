import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { InfoSheet } from '../InfoSheet';
import { type VintageChoice, YearCheckItem } from './YearCheckItem';

/** All vintages in a grid. */
export const ModelShowYear = ({
  ref,
  vintages,
  ...choice
}: VintageChoice & { ref: RefObject<ModalBoxHandle | null> }) => (
  <InfoSheet ref={ref} title="年份" onClose={() => ref.current?.close()}>
    <View style={styles.grid}>
      {vintages.map((item, key) => (
        <YearCheckItem key={key} item={item} {...choice} />
      ))}
    </View>
  </InfoSheet>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
