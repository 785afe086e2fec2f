import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { FilterOption } from '@/store/filterData/records';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  entries: FilterOption[];
  selectedId: number;
  onSelect: (id: number) => void;
}

export const SubSeriesStrip = ({ entries, selectedId, onSelect }: Props) =>
  entries.length > 0 && (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      {entries.map(({ Id, Name }, index) => (
        <Button
          key={index}
          role="tab"
          aria-selected={Id === selectedId}
          style={styles.entry}
          onPress={() => onSelect(Id)}
        >
          <Text style={[styles.name, Id === selectedId && styles.selected]}>{Name}</Text>
        </Button>
      ))}
    </ScrollView>
  );

const styles = StyleSheet.create({
  strip: { height: 49, flexGrow: 0, flexShrink: 0, marginBottom: 1, backgroundColor: CommonStyle.white },
  entry: { paddingHorizontal: 15, justifyContent: 'center' },
  name: { fontSize: 14 },
  selected: { fontWeight: 'bold', color: CommonStyle.bgred },
});
