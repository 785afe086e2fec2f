import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import newMark from '@/img/newico.png';
import { ColorInfo } from '../../hkKitBarrel';
import type { HKPushBlock } from '../../store/home/types';

interface Props
  extends Pick<HKPushBlock, 'name' | 'count' | 'showNewIcon' | 'moreButtonVisible' | 'horizontal'> {
  onShowMore: () => void;
}

export const BlockHeader = ({
  name,
  count,
  showNewIcon,
  moreButtonVisible,
  horizontal,
  onShowMore,
}: Props) => (
  <View style={[styles.row, !horizontal && styles.aboveGrid]}>
    <View style={styles.title}>
      <View style={styles.mark} />
      <Text style={[styles.text, styles.bold, styles.name]} numberOfLines={1}>
        {name}
      </Text>
      {Number(count) > 0 && <Text style={styles.text}>({count}款)</Text>}
      {!!showNewIcon && <Image source={newMark} style={styles.newMark} />}
    </View>
    {moreButtonVisible !== false && (
      <Button style={styles.more} label={`${name ?? ''}更多`} guard="hk" onPress={onShowMore}>
        <Text style={[styles.text, !!horizontal && styles.bold]}>更多</Text>
        <Iconfont name="icon-arrow-right" size={21} color={horizontal ? ColorInfo.black : ColorInfo.gray9} />
      </Button>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { height: 40, flexDirection: 'row', paddingLeft: 10 },
  aboveGrid: { paddingTop: 8 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  mark: { width: 5, height: 15, backgroundColor: ColorInfo.blockMark },
  text: { fontSize: 14, color: ColorInfo.black3 },
  bold: { fontWeight: 'bold' },
  name: { flexShrink: 1 },
  newMark: { width: 30, height: 16 },
  more: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingRight: 4 },
});
