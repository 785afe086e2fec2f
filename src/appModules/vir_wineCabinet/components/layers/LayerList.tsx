import { StyleSheet } from 'react-native';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetLayer } from '../../store/records';
import { type LayerSectionProps, VirCabinetLayerSection } from './VirCabinetLayerSection';

interface Props extends Omit<LayerSectionProps, 'item' | 'itemIndex'> {
  layers: VirCabinetLayer[];
  /** Its reload replaces the list with a spinner. */
  onRefresh?: () => void;
}

export const LayerList = ({ layers, onRefresh, ...section }: Props) => (
  <FlashList
    data={layers}
    renderItem={({ item, index }) => (
      <VirCabinetLayerSection {...section} item={item} itemIndex={index + 1} />
    )}
    maintainVisibleContentPosition={{ disabled: true }}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    ListFooterComponent={layers.length ? <Text style={styles.end}>- 到底了 -</Text> : null}
    refreshControl={
      onRefresh && <RefreshControl refreshing={false} onRefresh={onRefresh} tintColor={Colors.d1d1d1} />
    }
  />
);

const styles = StyleSheet.create({
  end: { lineHeight: 50, fontSize: 13, color: Colors.gray78, textAlign: 'center' },
});
