import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { currentStore } from '@/store/currentStore';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { Colors } from '../../constants/VirCabinetColors';
import addPicture from '../../images/addwine.jpg';
import type { VirCabinetNavigation } from '../../params';
import type { VirCabinetLayer, VirCabinetWineItem } from '../../store/records';
import { selectIsBeingRecognised } from '../../store/selectors';
import { showToast } from '../../utils/notices';
import { useTileSide, WineTile } from './WineTile';

const MAX_BOTTLES = 50;

export interface LayerSectionProps {
  item: VirCabinetLayer;
  /** The card's position from 1; the add tile takes it as the layer's number. */
  itemIndex: number;
  isHideAddWine: boolean;
  customNavigation: VirCabinetNavigation;
  deleteWineCallBackFn?: (wine: VirCabinetWineItem) => void;
  checkedChangedCallBackFn?: (wine: VirCabinetWineItem) => void;
}

/** One layer with its bottles. */
export const VirCabinetLayerSection = ({
  item,
  itemIndex,
  customNavigation,
  ...props
}: LayerSectionProps) => {
  const wines = item.wines ?? [];
  const side = useTileSide();

  const openWine = (wine: VirCabinetWineItem) => {
    const { id: virWineId, layer, chineseName, foreignName, pictureUrl } = wine;
    if (selectIsBeingRecognised(currentStore().getState(), wine))
      NoticeUtil.showToast({ text: '正在识别中...请稍后', position: 'bottom', duration: 1500 });
    else if (wine.isCustom || !wine.isRecognition)
      customNavigation.navigate('CustomWineInfo', { wineItem: wine });
    else
      customNavigation.navigate('CabinetProductInfo', {
        virWineId,
        layer,
        chineseName,
        foreignName,
        pictureUrl,
      });
  };

  const addWine = () =>
    wines.length >= MAX_BOTTLES
      ? showToast('超过每层最大存放瓶数')
      : customNavigation.navigate('TakingPhotoForDiscern', {
          layerNumber: itemIndex,
          transitionSpec: { duration: 0 },
        });

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={styles.marker} />
        <Text style={styles.count}>
          <Text style={styles.title}>第{item.layer ?? itemIndex}层</Text>({item.wineCount ?? 0}瓶)
        </Text>
      </View>
      <View style={styles.grid}>
        {wines.map((wine, index) => (
          <WineTile
            key={wine.id ?? index}
            wine={wine}
            onPress={openWine}
            onDelete={props.deleteWineCallBackFn}
            onTick={props.checkedChangedCallBackFn}
          />
        ))}
        {!props.isHideAddWine && (
          <Button label={`添加酒款到第${itemIndex}层`} guard="main" onPress={addWine}>
            <Image source={addPicture} style={[styles.add, { width: side, height: side }]} />
          </Button>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { marginBottom: 10, paddingLeft: 10, paddingBottom: 12, backgroundColor: Colors.black252525 },
  header: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  marker: { width: 3, height: 14, borderRadius: 2, backgroundColor: Colors.themeBlue },
  title: { fontSize: 15, fontWeight: 'bold', color: Colors.d1d1d1 },
  count: { fontSize: 13, color: Colors.gray9 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', columnGap: 8, rowGap: 12 },
  add: { borderRadius: 6 },
});
