import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Colors } from '../../constants/VirCabinetColors';
import deleteMark from '../../images/ccw_delete.png';
import type { VirCabinetWineItem } from '../../store/records';
import { selectIsBeingRecognised } from '../../store/selectors';
import { thumbnailOf } from '../../utils/virCabinetUtils';
import { TickMark } from '../formParts';
import { useWinePicture } from '../useWinePicture';

export const useTileSide = () => Math.floor((useWindowDimensions().width - 36) / 3);

interface Props {
  wine: VirCabinetWineItem;
  onPress: (wine: VirCabinetWineItem) => void;
  onDelete?: (wine: VirCabinetWineItem) => void;
  onTick?: (wine: VirCabinetWineItem) => void;
}

export const WineTile = ({ wine, onPress, onDelete, onTick }: Props) => {
  const picture = useWinePicture(wine);
  const side = useTileSide();
  return (
    <View style={{ width: side }}>
      <Button guard="main" activeOpacity={1} onPress={() => onPress(wine)}>
        <View style={[styles.frame, { height: side }]}>
          {!!picture && (
            <Picture
              source={thumbnailOf(picture)}
              fit="contain"
              placeholderColor={Colors.transparent}
              style={styles.picture}
            />
          )}
        </View>
        <WineCaption wine={wine} />
      </Button>
      <Button label="删除酒款" activeOpacity={1} style={styles.mark} onPress={() => onDelete?.(wine)}>
        <Image source={deleteMark} style={styles.deleteMark} />
      </Button>
      <Button
        label="选择酒款"
        role="checkbox"
        aria-checked={!!wine.selected}
        guard="main"
        activeOpacity={1}
        style={[styles.mark, { top: side - MARK_SIDE }]}
        onPress={() => onTick?.(wine)}
      >
        <TickMark isTicked={wine.selected} />
      </Button>
    </View>
  );
};

const WineCaption = ({ wine }: Pick<Props, 'wine'>) => {
  if (useAppSelector(state => selectIsBeingRecognised(state, wine)))
    return <Text style={[styles.name, styles.waiting]}>正在识别中...</Text>;
  const { chineseName, areas, year, price } = wine;
  const isCustom = wine.isCustom || !wine.isRecognition;
  const detail = isCustom ? !ExtraUtil.isNullStr(year) && `年份 ${year}` : areas;
  return (
    <>
      <Text style={styles.name} numberOfLines={1}>
        {isCustom && !chineseName ? (
          <>
            自定义酒款资料
            <Iconfont name="icon-arrow-right" size={12} color={Colors.d1d1d1} />
          </>
        ) : (
          chineseName
        )}
      </Text>
      {!!detail && (
        <Text style={styles.detail} numberOfLines={1}>
          {detail}
        </Text>
      )}
      {!ExtraUtil.isNullStr(price) && Number(price) !== 0 && (
        <Text style={styles.detail} numberOfLines={1}>
          {isCustom ? '价格' : '参考价'} <Text style={styles.price}>¥{price}</Text>
        </Text>
      )}
    </>
  );
};

const MARK_SIDE = 30;

const styles = StyleSheet.create({
  frame: { borderRadius: 6, overflow: 'hidden', backgroundColor: Colors.black303030 },
  picture: { flex: 1 },
  mark: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: MARK_SIDE,
    height: MARK_SIDE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  deleteMark: { width: 22, height: 22 },
  name: { marginTop: 6, fontSize: 13, color: Colors.d1d1d1 },
  waiting: { color: Colors.bule5291ff },
  detail: { marginTop: 3, fontSize: 11, color: Colors.gray9 },
  price: { color: Colors.golde9bd85 },
});
