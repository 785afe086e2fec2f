import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Colors } from '../../constants/CabinetColors';
import { CabinetState, DeviceModel } from '../../constants/enums';
import emptyCellar from '../../images/bouquet03.jpg';
import cellarWithBottles from '../../images/bouquetBottle.jpg';
import offlineLight from '../../images/offline2.png';
import cabinetPicture from '../../images/ruvanelle-cabinet.png';
import offlineGrey from '../../images/zh-offline.png';
import type { CurrentCabinet } from '../../store/api/records';

interface Props {
  data: CurrentCabinet;
  onPress: (card: CurrentCabinet) => void;
}

/** One cabinet of the list. */
export const CabinetView = ({ data, onPress }: Props) => {
  const hasScreen = data.cabinetType !== DeviceModel.LB360 && data.cabinetType !== DeviceModel.VirCabinet;
  const isOffline = data.cabinetType !== DeviceModel.VirCabinet && data.state !== CabinetState.ONLINE;
  return (
    <Button guard="main" style={styles.card} testID={`cabinet:${data.id}`} onPress={() => onPress(data)}>
      <View style={styles.header}>
        <Text style={styles.name} numberOfLines={1}>
          {data.name}
        </Text>
        {hasScreen && arrow}
      </View>
      {hasScreen ? <Cellar data={data} isOffline={isOffline} /> : <Strip data={data} isOffline={isOffline} />}
      {hasScreen && isOffline && (
        <View style={styles.veil}>
          <Image source={offlineLight} style={styles.veilIcon} />
          <Text style={styles.veilText}>设备已离线</Text>
        </View>
      )}
    </Button>
  );
};

interface BodyProps {
  data: CurrentCabinet;
  isOffline: boolean;
}

const Cellar = ({ data, isOffline }: BodyProps) => {
  const pictures = (!isOffline && data.pictureUrlList) || [];
  const width = useWindowDimensions().width - 2 * MARGIN;
  const height = Math.round(width * 0.52122);
  return (
    <View style={[styles.cellar, { height }]}>
      <Image
        source={pictures.length > 0 ? emptyCellar : cellarWithBottles}
        style={[styles.background, { width, height }, isOffline && styles.faint]}
      />
      <View style={[styles.figures, { width: width * 0.34 }]}>
        <Figure value={isOffline ? null : data.wineCount} unit="瓶" color={Colors.gold} />
        <View style={styles.figureLine} />
        <Figure value={isOffline ? null : data.temperature} unit="℃" color={Colors.gold} />
      </View>
      <View style={styles.wines}>
        {pictures.slice(0, 4).map((url, index) => (
          <View key={index} style={{ width: (width * 0.66 - 10) / 4 }}>
            {ExtraUtil.isHttpStartUrl(url) && (
              <Picture source={url} fit="cover" style={{ height: height - 30 }} />
            )}
          </View>
        ))}
      </View>
    </View>
  );
};

const Strip = ({ data, isOffline }: BodyProps) => (
  <View style={styles.strip}>
    <Image source={cabinetPicture} style={[styles.cabinet, isOffline && styles.faded]} />
    {isOffline ? (
      <>
        <Image source={offlineGrey} style={styles.offlineIcon} />
        <Text style={styles.offlineText}>设备已离线</Text>
      </>
    ) : (
      <>
        {data.cabinetType === DeviceModel.LB360 && (
          <Figure value={data.temperature} unit="℃" color={Colors.black3} />
        )}
        {arrow}
      </>
    )}
  </View>
);

const Figure = ({ value, unit, color }: { value?: number | null; unit: string; color: string }) => (
  <Text style={[styles.figure, { color }]}>
    {value ?? '--'}
    {value != null && <Text style={[styles.unit, { color }]}>{unit}</Text>}
  </Text>
);

export const CabinetAddButton = ({ subTitle, onPress }: { subTitle: string; onPress: () => void }) => (
  <Button guard="main" style={[styles.card, styles.add]} onPress={onPress}>
    <Iconfont name="icon-plus-circle" size={60} color={Colors.addBlue} />
    <Text style={styles.addText}>{subTitle}</Text>
  </Button>
);

const arrow = <Iconfont name="icon-arrow-right" size={16} color={Colors.gray9} />;

const MARGIN = 15;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: MARGIN,
    marginTop: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayEF,
  },
  name: { flex: 1, fontSize: 15, fontWeight: 'bold' },
  cellar: { flexDirection: 'row' },
  background: { position: 'absolute' },
  faint: { opacity: 0.3 },
  figures: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  figureLine: { width: 50, height: StyleSheet.hairlineWidth, backgroundColor: Colors.goldborder },
  figure: { fontSize: 32 },
  unit: { fontSize: 14 },
  wines: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', paddingRight: 10, paddingBottom: 12 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    backgroundColor: Colors.modalBG,
  },
  veilIcon: { width: 36, height: 36 },
  veilText: { fontSize: 15, color: Colors.white },
  strip: {
    aspectRatio: 3.676,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 25,
    paddingRight: 15,
  },
  cabinet: { width: 44, height: 84, marginRight: 'auto' },
  faded: { opacity: 0.4 },
  offlineIcon: { width: 20, height: 20 },
  offlineText: { fontSize: 14, color: Colors.gray9 },
  add: { height: 140, alignItems: 'center', justifyContent: 'center', gap: 10 },
  addText: { fontSize: 15, color: Colors.gray6 },
});
