import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';
import { Tick } from './Tick';

interface Props {
  selectedCount: number;
  isAllSelected: boolean;
  onSelectAll(): void;
  onDelete(): void;
}

export const EditBar = ({ selectedCount, isAllSelected, onSelectAll, onDelete }: Props) => (
  <View style={styles.bar}>
    <Button style={styles.all} onPress={onSelectAll}>
      <Tick selected={isAllSelected} />
      <Text style={styles.allText}>全选</Text>
    </Button>
    <Button guard="main" style={[styles.delete, selectedCount > 0 && styles.active]} onPress={onDelete}>
      <Text style={styles.deleteText}>{`删除(${selectedCount})`}</Text>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 50,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: CommonStyle.lineColor,
    backgroundColor: CommonStyle.white,
  },
  all: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12 },
  allText: { fontSize: 15, color: CommonStyle.black3 },
  delete: {
    width: 120,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.graybbb,
  },
  active: { backgroundColor: CommonStyle.bgred },
  deleteText: { fontSize: 15, color: CommonStyle.white },
});
