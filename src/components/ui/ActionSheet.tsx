import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';
import { Button } from './Button';
import { ModalBox, type ModalBoxHandle } from './ModalBox';
import { Text } from './Text';

interface Props {
  ref?: Ref<ModalBoxHandle>;
  title?: string;
  options: string[];
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
  /** Also called for the cancel option. */
  onPress: (index: number) => void;
}

/** Any press closes the sheet. */
export const ActionSheet = ({ ref, title, options, onPress, ...props }: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => box.current?.open(), close: () => box.current?.close() }));

  return (
    <ModalBox ref={box} position="bottom" style={styles.sheet}>
      {title && <Text style={styles.title}>{title}</Text>}
      {options.map((option, index) => (
        <View key={index} style={index === props.cancelButtonIndex ? styles.apart : styles.line}>
          <Button
            activeOpacity={0.6}
            style={styles.option}
            onPress={() => {
              box.current?.close();
              onPress(index);
            }}
          >
            <Text style={[styles.text, index === props.destructiveButtonIndex && styles.destructive]}>
              {option}
            </Text>
          </Button>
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
  title: { padding: 16, fontSize: 13, color: Colors.Gray9, textAlign: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.GrayE5 },
  apart: { borderTopWidth: 8, borderTopColor: Colors.BG_F1 },
  option: { height: 52, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 16 },
  destructive: { color: Colors.PrimaryRed },
});
