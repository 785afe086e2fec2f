import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { screen } from '@/platform/screen';
import { ModalBox, type ModalBoxHandle } from './ModalBox';
import { Text } from './Text';

interface Props {
  ref?: Ref<ModalBoxHandle>;
  title?: string;
  options: string[];
  /** This option stands apart at the bottom. */
  cancelButtonIndex?: number;
  /** This option is written in red. */
  destructiveButtonIndex?: number;
  /** Told of the pressed option, also of the cancelling one. */
  onPress: (index: number) => void;
}

/** Options that rise from the bottom; each press closes them. */
export const ActionSheet = ({ ref, title, options, onPress, ...props }: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => box.current?.open(), close: () => box.current?.close() }));

  return (
    <ModalBox ref={box} position="bottom" style={styles.sheet}>
      {title && <Text style={styles.title}>{title}</Text>}
      {options.map((option, index) => (
        <View key={index} style={index === props.cancelButtonIndex ? styles.apart : styles.line}>
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.option, pressed && styles.pressed]}
            onPress={() => {
              box.current?.close();
              onPress(index);
            }}
          >
            <Text style={[styles.text, index === props.destructiveButtonIndex && styles.destructive]}>
              {option}
            </Text>
          </Pressable>
        </View>
      ))}
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: screen.bottomInset,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  title: { padding: 16, fontSize: 13, color: '#999', textAlign: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#e5e5e5' },
  apart: { borderTopWidth: 8, borderTopColor: '#f1f1f1' },
  option: { height: 52, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: '#f5f5f5' },
  text: { fontSize: 16 },
  destructive: { color: '#d33e4c' },
});
