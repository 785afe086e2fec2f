import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { currentStore } from '@/store/currentStore';
import { useAppSelector } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { WinePicture } from '../../components/WinePicture';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetNavigation } from '../../params';
import type { CabinetWineItem } from '../../store/api/records';
import {
  type CabinetLayer,
  cabinetLayerConstructUtil,
} from '../../store/collectWine/cabinetLayerConstructUtil';
import { selectChosenWines, selectCurrentCabinet } from '../../store/selectors';
import { WineListActions } from '../../store/wineList/actions';
import { openWine } from '../../utils/openWine';

interface Props {
  item: CabinetLayer;
  /** Counted from 1. */
  layerIndex: number;
  customNavigation: CabinetNavigation;
}

/** One layer of a cabinet: eight positions, or the area for big bottles. */
export const CabinetLayerItem = ({ item, layerIndex, customNavigation }: Props) => {
  const cellWidth = (useWindowDimensions().width - LABEL_WIDTH) / 3.5;
  return (
    <View
      style={[styles.layer, item.isFreeStorage ? styles.short : styles.tall]}
      testID={`layer:${layerIndex}`}
    >
      <View style={styles.label}>
        <Text style={styles.labelText}>{`第\n${layerIndex}\n层`}</Text>
      </View>
      {item.isFreeStorage ? (
        <View style={styles.centred}>
          <Text style={styles.free}>大瓶存放区</Text>
        </View>
      ) : (
        // The key keeps a recycled row from showing another layer's scroll position.
        <ScrollView key={layerIndex} horizontal showsHorizontalScrollIndicator={false}>
          {item.layerProductList?.map(({ columnName, wineItem }, index) => (
            <View
              key={columnName}
              style={[styles.cell, { width: cellWidth }]}
              testID={`cell:${layerIndex}${columnName}`}
            >
              <Text style={styles.column}>{columnName}</Text>
              {wineItem ? (
                <Bottle
                  width={cellWidth - 14}
                  wine={wineItem}
                  isUpsideDown={index % 2 === 1}
                  navigation={customNavigation}
                />
              ) : (
                <View style={styles.centred}>
                  <Text style={styles.empty}>暂无酒款</Text>
                </View>
              )}
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
};

interface BottleProps {
  width: number;
  wine: CabinetWineItem;
  /** Neighbouring bottles lie head to tail. */
  isUpsideDown: boolean;
  navigation: CabinetNavigation;
}

/** Outside the rows, which are recycled while a request runs. */
const changingPositions = new WeakSet<CabinetWineItem>();

const currentCabinetId = () => selectCurrentCabinet(currentStore().getState())?.id;

const Bottle = ({ width, wine, isUpsideDown, navigation }: BottleProps) => {
  const dispatch = useDispatch();
  const isChosen = useAppSelector(state =>
    cabinetLayerConstructUtil.isExistInWineList(selectChosenWines(state), wine),
  );

  const toggle = () => {
    if (changingPositions.has(wine)) return;
    changingPositions.add(wine);
    const cabinetId = currentCabinetId();
    dispatch(
      WineListActions.AddWineToChooseWineList_RequestStart({
        Positions: [{ isExist: !isChosen, position: wine.position, rfid: wine.rfid }],
        callBackSuccessFn: ids => {
          changingPositions.delete(wine);
          const entry = ids?.length === 1 ? { ...wine, id: ids[0] } : wine;
          // The stored list may be another cabinet's by now.
          if (currentCabinetId() === cabinetId)
            dispatch(
              isChosen
                ? WineListActions.RemoveFromChoiceWineList(entry)
                : WineListActions.JoinToChoiceWineList(entry),
            );
          NoticeUtil.showNoticeToast({ type: 'success', text: isChosen ? '已从选酒单移除' : '已加入选酒单' });
        },
        callBackFailFn: message => {
          changingPositions.delete(wine);
          NoticeUtil.showNoticeToast({
            type: 'warn',
            text: message || (isChosen ? '从选酒单移除失败' : '加入选酒单失败'),
          });
        },
      }),
    );
  };

  return (
    <>
      <Button
        guard="main"
        style={styles.wine}
        onPress={() => openWine(navigation, { ...wine, picUrl: wine.pngImg })}
      >
        <View style={isUpsideDown && styles.upsideDown} testID="bottle">
          <WinePicture uri={wine.pngImg} style={[styles.picture, { width }]} />
        </View>
        <Text style={styles.name} numberOfLines={2}>
          {wine.name}
        </Text>
      </Button>
      <Button style={[styles.choose, isChosen && styles.chosen]} hitSlop={8} onPress={toggle}>
        <Text style={[styles.chooseText, isChosen && styles.chosenText]}>{isChosen ? '已选' : '选酒'}</Text>
      </Button>
    </>
  );
};

const LABEL_WIDTH = 30;

const styles = StyleSheet.create({
  layer: { flexDirection: 'row' },
  short: { height: 70 },
  tall: { height: 222 },
  label: { width: LABEL_WIDTH, justifyContent: 'center', backgroundColor: Colors.balck15 },
  labelText: { fontSize: 13, lineHeight: 18, color: Colors.whiteD1, textAlign: 'center' },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  free: { fontSize: 14, color: Colors.gray78 },
  cell: {
    alignItems: 'center',
    paddingTop: 8,
    paddingBottom: 12,
    borderRightWidth: 1,
    borderRightColor: Colors.black222,
  },
  column: { fontSize: 13, color: Colors.gray78 },
  empty: { fontSize: 12, color: Colors.gray50 },
  wine: { flex: 1, alignItems: 'center', gap: 6, paddingTop: 4, paddingHorizontal: 6 },
  picture: { height: 110 },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  name: { fontSize: 12, lineHeight: 16, color: Colors.whiteD1, textAlign: 'center' },
  choose: {
    width: 54,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.gray50,
  },
  chosen: { borderColor: Colors.gold },
  chooseText: { fontSize: 12, color: Colors.whiteD1 },
  chosenText: { color: Colors.gold },
});
