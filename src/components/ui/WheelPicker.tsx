import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';
import { Button } from './Button';
import { browserStyle } from './browserStyle';
import { ModalBox, type ModalBoxHandle } from './ModalBox';
import { Text } from './Text';

export interface WheelPickerHandle<Value> {
  /** An unknown value selects the first one. */
  open(selected?: Value | null): void;
  close(): void;
}

interface Props<Value> {
  ref: Ref<WheelPickerHandle<Value>>;
  title: string;
  values: readonly Value[];
  colors?: { background: string; text: string; accent: string; line: string };
  backdropColor?: string;
  onConfirm: (value: Value) => void;
}

const ROW = 40;
const ROWS_AROUND = 2;
const light = {
  background: Colors.White,
  text: Colors.Black3,
  accent: Colors.PrimaryRed,
  line: Colors.GrayE5,
};

/** A bottom sheet with one column of values. Scrolling or a tap brings a value into the middle. */
export const WheelPicker = <Value extends string | number>({
  ref,
  title,
  values,
  colors = light,
  backdropColor,
  onConfirm,
}: Props<Value>) => {
  const box = useRef<ModalBoxHandle>(null);
  const wheel = useRef<ScrollView>(null);
  const [index, setIndex] = useState(0);
  const close = () => box.current?.close();
  const turnTo = (row: number) => {
    setIndex(row);
    wheel.current?.scrollTo({ y: row * ROW, animated: false });
  };
  const within = (row: number) => Math.min(Math.max(row, 0), values.length - 1);
  useImperativeHandle(ref, () => ({
    open(selected) {
      setIndex(within(values.findIndex(value => String(value) === String(selected))));
      box.current?.open();
    },
    close,
  }));
  const confirm = () => {
    close();
    const value = values[index];
    if (value !== undefined) onConfirm(value);
  };

  return (
    <ModalBox
      ref={box}
      position="bottom"
      coverScreen
      swipeToClose={false}
      backdropColor={backdropColor}
      style={[styles.sheet, { backgroundColor: colors.background }]}
    >
      <View style={[styles.header, { borderBottomColor: colors.line }]}>
        <Button style={styles.button} onPress={close}>
          <Text style={[styles.text, { color: colors.text }]}>取消</Text>
        </Button>
        <Text style={[styles.text, { color: colors.text }]}>{title}</Text>
        <Button style={styles.button} guard="main" onPress={confirm}>
          <Text style={[styles.text, { color: colors.accent }]}>确定</Text>
        </Button>
      </View>
      <View style={styles.wheel}>
        <View style={[styles.middle, { borderColor: colors.line }]} />
        <ScrollView
          ref={wheel}
          style={snapping}
          contentContainerStyle={styles.rows}
          snapToInterval={ROW}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onContentSizeChange={() => turnTo(index)}
          onScroll={({ nativeEvent }) => setIndex(within(Math.round(nativeEvent.contentOffset.y / ROW)))}
        >
          {values.map((value, row) => (
            <Button
              key={value}
              role="radio"
              aria-checked={row === index}
              activeOpacity={1}
              style={[styles.row, snapPoint]}
              onPress={() => turnTo(row)}
            >
              <Text
                style={
                  row === index
                    ? [styles.selected, { color: colors.accent }]
                    : [styles.other, { color: colors.text }]
                }
              >
                {value}
              </Text>
            </Button>
          ))}
        </ScrollView>
      </View>
    </ModalBox>
  );
};

// Browsers ignore `snapToInterval`.
const snapping = browserStyle({ scrollSnapType: 'y mandatory' });
const snapPoint = browserStyle({ scrollSnapAlign: 'center' });

const styles = StyleSheet.create({
  sheet: { paddingBottom: screen.bottomInset },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
  },
  button: { height: 46, justifyContent: 'center', paddingHorizontal: 18 },
  text: { fontSize: 16 },
  wheel: { height: ROW * (2 * ROWS_AROUND + 1), marginVertical: 10 },
  middle: {
    position: 'absolute',
    top: ROW * ROWS_AROUND,
    left: 0,
    right: 0,
    height: ROW,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  rows: { paddingVertical: ROW * ROWS_AROUND },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  selected: { fontSize: 22 },
  other: { fontSize: 17, opacity: 0.6 },
});
