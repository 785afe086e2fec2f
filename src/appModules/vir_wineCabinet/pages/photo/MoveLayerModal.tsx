import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { BottomSheet } from '../../components/BottomSheet';
import { TickMark } from '../../components/formParts';
import { Colors } from '../../constants/VirCabinetColors';
import { selectCabinetData } from '../../store/selectors';
import { showToast } from '../../utils/notices';

interface Props {
  box: RefObject<ModalBoxHandle | null>;
  /** The present layer, which isn't offered. */
  layerNumber: number;
  title?: string;
  showCapacity?: boolean;
  sureBtnCallBackFn: (layerNumber: number) => void;
}

/** Chooses another layer of the current cabinet. */
export const MoveLayerModal = ({ box, layerNumber, title, showCapacity, sureBtnCallBackFn }: Props) => {
  const [ticked, setTicked] = useState<number>();
  const layers = (useAppSelector(selectCabinetData).layerDetail ?? [])
    .map(({ layer, wineCount }, index) => ({ number: Number(layer ?? index + 1), wineCount }))
    .filter(({ number }) => number !== layerNumber);

  const confirm = () => {
    if (ticked === undefined) return showToast('请先勾选需要的层');
    sureBtnCallBackFn(ticked);
    box.current?.close();
  };

  return (
    <BottomSheet
      box={box}
      title={title ?? `将第${layerNumber}层已选酒款移至`}
      heightShare={0.7}
      onConfirm={confirm}
      onClosed={() => setTicked(undefined)}
    >
      <ScrollView>
        {layers.map(({ number, wineCount }) => (
          <Button
            key={number}
            role="radio"
            aria-checked={number === ticked}
            guard="main"
            style={styles.row}
            onPress={() => setTicked(number)}
          >
            <TickMark isTicked={number === ticked} />
            <Text style={styles.layer}>第{number}层</Text>
            {showCapacity && <Text style={styles.count}>(已存{wineCount ?? 0}瓶)</Text>}
          </Button>
        ))}
      </ScrollView>
    </BottomSheet>
  );
};

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderColor3,
  },
  layer: { fontSize: 15, color: Colors.d1d1d1 },
  count: { fontSize: 13, color: Colors.gray9 },
});
