import { useCallback, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { useOwnDrags } from '@/components/ui/pagerLock';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { CHIP_GAP, useChipWidth, type VintageChoice, YearCheckItem } from './YearCheckItem';

export interface VintageStrip extends VintageChoice {
  onShowAll(): void;
}

/** A row of vintages that keeps the chosen one in its middle. */
export const ViewYearCheck = ({
  vintages,
  onShowAll,
  noMarginTop,
  ...choice
}: VintageStrip & { noMarginTop?: boolean }) => {
  const row = useRef<ScrollView>(null);
  const ownDrags = useOwnDrags();
  const index = vintages.findIndex(({ Id }) => Id === choice.checkedYear.Id);
  // Of the five chips on screen, two lie left of the middle one.
  const x = Math.max(0, index - 2) * (useChipWidth() + CHIP_GAP);
  const scroll = useCallback((animated: boolean) => row.current?.scrollTo({ x, animated }), [x]);
  useEffect(() => void scroll(true), [scroll]);

  return (
    <View style={[styles.block, !noMarginTop && styles.apart]}>
      <View style={styles.header}>
        <Text style={styles.title}>年份</Text>
        <Button style={styles.link} hitSlop={10} onPress={onShowAll}>
          <Text style={styles.linkText}>全部年份</Text>
          <Iconfont name="icon-arrow-right" size={12} color={ColorInfo.gray9} />
        </Button>
      </View>
      <ScrollView
        ref={row}
        {...ownDrags}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        onContentSizeChange={() => scroll(false)}
      >
        {vintages.map((item, key) => (
          <YearCheckItem key={key} item={item} guard="main" {...choice} />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { paddingVertical: 12, backgroundColor: ColorInfo.white },
  apart: { marginTop: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
  },
  title: { fontSize: 15, fontWeight: 'bold', color: ColorInfo.black3 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 13, color: ColorInfo.gray9 },
  chips: { paddingRight: CHIP_GAP },
});
