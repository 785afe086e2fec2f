import { useRef, useState } from 'react';
import { Animated, PanResponder, ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { browserStyle } from '@/components/ui/browserStyle';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetItem } from '../../store/api/records';

interface Props {
  cabinets: CabinetItem[];
  onReorder: (cabinets: CabinetItem[]) => void;
  onUnbind: (cabinet: CabinetItem) => void;
}

interface Drag {
  from: number;
  to: number;
}

const ROW_HEIGHT = 50;

const moved = <Item,>(items: Item[], { from, to }: Drag) => {
  const rest = items.filter((_, index) => index !== from);
  return [...rest.slice(0, to), items[from]!, ...rest.slice(to)];
};

/** A table of cabinets whose rows are dragged by their handle. */
export const SortableCabinets = ({ cabinets, onReorder, onUnbind }: Props) => {
  const [drag, setDrag] = useState<Drag>();
  const shown = drag ? moved(cabinets, drag) : cabinets;
  const dragOf = (from: number, dy: number) => ({
    from,
    to: Math.min(Math.max(from + Math.round(dy / ROW_HEIGHT), 0), cabinets.length - 1),
  });
  const drop = (last: Drag) => {
    setDrag(undefined);
    if (last.to !== last.from) onReorder(moved(cabinets, last));
  };
  return (
    <ScrollView scrollEnabled={!drag}>
      <View style={[styles.row, styles.header]}>
        <Text style={[styles.heading, styles.name]}>酒柜名</Text>
        {['存酒数量', '拖动排序', '解绑'].map(heading => (
          <View key={heading} style={styles.cell}>
            <Text style={styles.heading}>{heading}</Text>
          </View>
        ))}
      </View>
      {cabinets.map((cabinet, index) => (
        <Row
          key={cabinet.id}
          cabinet={cabinet}
          isDragged={drag?.from === index}
          shift={(shown.indexOf(cabinet) - index) * ROW_HEIGHT}
          onDrag={dy => setDrag(dragOf(index, dy))}
          onDrop={dy => drop(dragOf(index, dy))}
          onUnbind={() => onUnbind(cabinet)}
        />
      ))}
    </ScrollView>
  );
};

interface RowProps {
  cabinet: CabinetItem;
  isDragged: boolean;
  /** Makes room for the dragged row. */
  shift: number;
  onDrag: (dy: number) => void;
  onDrop: (dy: number) => void;
  onUnbind: () => void;
}

const Row = (props: RowProps) => {
  const { cabinet, isDragged, shift } = props;
  const latest = useRef(props);
  latest.current = props;
  const [offset] = useState(() => new Animated.Value(0));
  const [handle] = useState(() => {
    const follow = (dy: number) => {
      offset.setValue(dy);
      latest.current.onDrag(dy);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => follow(0),
      onPanResponderMove: (_, { dy }) => follow(dy),
      onPanResponderRelease: (_, { dy }) => latest.current.onDrop(dy),
      onPanResponderTerminate: () => latest.current.onDrop(0),
    });
  });
  return (
    <Animated.View
      style={[
        styles.row,
        isDragged && styles.dragged,
        { transform: [{ translateY: isDragged ? offset : shift }] },
      ]}
    >
      <Text style={[styles.text, styles.name]} numberOfLines={1}>
        {cabinet.name}
      </Text>
      <View style={styles.cell}>
        <Text style={styles.text}>{cabinet.count ?? 0}瓶</Text>
      </View>
      <View style={[styles.cell, grip]} aria-label={`拖动${cabinet.name ?? ''}`} {...handle.panHandlers}>
        <Iconfont name="icon-paixu" size={20} color={Colors.gray9} />
      </View>
      <Button style={styles.cell} label={`解绑${cabinet.name ?? ''}`} guard="main" onPress={props.onUnbind}>
        <Iconfont name="icon-break-off" size={20} color={Colors.gray9} />
      </Button>
    </Animated.View>
  );
};

const grip = browserStyle({ touchAction: 'none', userSelect: 'none', cursor: 'grab' });

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayE6,
  },
  header: { height: 40 },
  dragged: { zIndex: 1, backgroundColor: Colors.bgf1 },
  name: { width: '40%', paddingLeft: 15 },
  cell: { width: '20%', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  heading: { fontSize: 12, color: Colors.gray9 },
  text: { fontSize: 14 },
});
