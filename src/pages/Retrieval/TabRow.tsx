import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import type { ValueTab } from './retrievalModel';

interface Props {
  tabs: ValueTab[];
  selectedIndex: number;
  onSelect: (index: number) => void;
  guard?: ButtonProps['guard'];
  /** The larger, underlined form of the futures shop. */
  isLarge?: boolean;
}

/** Vintage or capacity tabs. Without tabs it takes no room. */
export const TabRow = ({ tabs, selectedIndex, onSelect, guard, isLarge }: Props) =>
  tabs.length > 0 && (
    <View role="tablist" style={[styles.row, isLarge && styles.largeRow]}>
      {tabs.map(({ name }, index) => {
        const isSelected = index === selectedIndex;
        return (
          <Button
            key={index}
            guard={guard}
            role="tab"
            aria-selected={isSelected}
            style={styles.tab}
            onPress={() => onSelect(index)}
          >
            <View style={[styles.label, isLarge && isSelected && styles.underlined]}>
              <Text
                numberOfLines={1}
                style={[{ fontSize: isLarge ? 16 : 14 }, isSelected && styles.selected]}
              >
                {name}
              </Text>
            </View>
          </Button>
        );
      })}
    </View>
  );

const styles = StyleSheet.create({
  row: { height: 42, marginBottom: 1, flexDirection: 'row', backgroundColor: CommonStyle.white },
  largeRow: { height: 44, marginTop: 6 },
  tab: { flex: 1, alignItems: 'center' },
  label: {
    flex: 1,
    paddingTop: 2,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderColor: CommonStyle.clear,
  },
  underlined: { borderColor: CommonStyle.bgred },
  selected: { fontWeight: 'bold', color: CommonStyle.bgred },
});
