import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { NoScreenCabinetPicture } from '../../components/NoScreenCabinetPicture';
import { OutlineButton } from '../../components/OutlineButton';
import { Colors } from '../../constants/CabinetColors';
import storedWines from '../../images/storedWines.png';

interface Props {
  cabinetName: string;
  temperature: number;
  isOnline: boolean;
  wineCount: number;
  onRename: () => void;
  onSetTemperature: () => void;
  onOpenWines: () => void;
}

export const CabinetDashboard = (props: Props) => (
  <View style={styles.content}>
    <NoScreenCabinetPicture />
    <Button label="修改酒柜名称" style={styles.nameRow} onPress={props.onRename}>
      <Text style={styles.name} numberOfLines={1}>
        {props.cabinetName}
      </Text>
      <Iconfont name="icon-pen-line" size={17} color={Colors.gray888} />
    </Button>
    <View style={styles.cards}>
      <View style={styles.card}>
        <Text style={styles.label}>酒柜温度</Text>
        <View style={styles.reading}>
          <Text style={styles.degrees}>
            {props.temperature}
            <Text style={styles.value}>℃</Text>
          </Text>
          <View>
            <OutlineButton small text="设置" onPress={props.onSetTemperature} />
          </View>
        </View>
      </View>
      <View style={styles.card}>
        <Text style={styles.label}>WIFI连接</Text>
        <View style={styles.reading}>
          {props.isOnline ? (
            <Text style={styles.value}>已连接</Text>
          ) : (
            <ActivityIndicator color={Colors.gold} />
          )}
        </View>
      </View>
    </View>
    <Button guard="main" style={styles.wines} onPress={props.onOpenWines}>
      <Image source={storedWines} style={styles.winesPicture} />
      <Text style={styles.winesTitle}>我的存酒</Text>
      <Text style={styles.label}>{`共${props.wineCount}瓶酒`}</Text>
      <Iconfont name="icon-arrow-right" size={16} color={Colors.gray888} />
    </Button>
  </View>
);

const panel = { padding: 15, borderRadius: 8, backgroundColor: Colors.black19 };

const styles = StyleSheet.create({
  content: { paddingHorizontal: 15, paddingBottom: 20 },
  nameRow: { height: 40, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 18, color: Colors.whiteD1 },
  cards: { flexDirection: 'row', gap: 12, marginTop: 20 },
  card: { ...panel, flex: 1 },
  label: { fontSize: 14, color: Colors.gray888 },
  reading: {
    height: 56,
    marginTop: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  degrees: { fontSize: 36, color: Colors.gold },
  value: { fontSize: 18, color: Colors.gold },
  wines: { ...panel, flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  winesPicture: { width: 28, height: 28 },
  winesTitle: { flex: 1, fontSize: 16, color: Colors.whiteD1 },
});
