import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Card } from '../../components/formParts';
import { Colors } from '../../constants/VirCabinetColors';
import type { VirCabinetItem } from '../../store/records';
import { isOwned } from '../../store/selectors';

interface Props {
  cabinet: VirCabinetItem;
  onOpen: () => void;
  onSettings: () => void;
}

export const CabinetCard = ({ cabinet, onOpen, onSettings }: Props) => (
  <Card>
    <View style={styles.header}>
      <Text style={styles.name} numberOfLines={1}>
        {cabinet.name}
      </Text>
      {isOwned(cabinet) && (
        <Button label="酒柜设置" guard="main" style={styles.settings} onPress={onSettings}>
          <Iconfont name="icon-setting" size={20} color={Colors.d1d1d1} />
        </Button>
      )}
    </View>
    <Button label={`打开${cabinet.name ?? '酒柜'}`} guard="main" style={styles.body} onPress={onOpen}>
      <Iconfont name="icon-bottle" size={34} color={Colors.themeBlue} />
      <Text style={styles.unit}>
        <Text style={styles.count}>{cabinet.wineCount ?? 0}</Text> 瓶
      </Text>
      <Iconfont name="icon-arrow-right" size={16} color={Colors.gray78} />
    </Button>
  </Card>
);

const styles = StyleSheet.create({
  header: { height: 46, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginHorizontal: 14, fontSize: 16, color: Colors.d1d1d1 },
  settings: { padding: 13 },
  body: { height: 90, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  count: { fontSize: 34, color: Colors.white },
  unit: { flex: 1, fontSize: 14, color: Colors.gray9 },
});
