import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { osIsAndroid } from '@/platform/os';
import { Colors } from '@/theme/colors';

interface Props {
  ref?: Ref<ModalBoxHandle>;
  title?: string;
  children?: ReactNode;
  confirmButtonText?: string;
  cancelButtonText?: string;
  cancelButtonVisible?: boolean;
  /** A button closes the dialog before its callback. */
  isAutoClose?: boolean;
  callbackConfirm?: () => void;
  callbackCancel?: () => void;
  backdropPressToClose?: boolean;
  backButtonClose?: boolean;
  coverScreen?: boolean;
  onClosed?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ContentConfirmDialog = ({
  ref,
  title = '标题',
  children,
  confirmButtonText = '确定',
  cancelButtonText = '取消',
  cancelButtonVisible = true,
  isAutoClose = true,
  callbackConfirm,
  callbackCancel,
  style,
  ...modal
}: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  useImperativeHandle(ref, () => ({ open: () => box.current?.open(), close: () => box.current?.close() }));
  const press = (callback?: () => void) => () => {
    if (isAutoClose) box.current?.close();
    callback?.();
  };
  return (
    <ModalBox ref={box} duration={0} avoidKeyboard style={[styles.box, style]} {...modal}>
      <View style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        {children}
      </View>
      <View style={styles.buttons}>
        {cancelButtonVisible && (
          <TextButton
            guard="dialog"
            text={cancelButtonText}
            containerStyle={styles.button}
            style={styles.label}
            onPress={press(callbackCancel)}
          />
        )}
        <TextButton
          guard="dialog"
          text={confirmButtonText}
          containerStyle={[styles.button, cancelButtonVisible && styles.filled]}
          style={[styles.label, { color: cancelButtonVisible ? Colors.White : Colors.PrimaryRed }]}
          onPress={press(callbackConfirm)}
        />
      </View>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  box: { width: '83%', borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.White },
  content: { paddingVertical: 40, paddingHorizontal: 20 },
  title: {
    fontSize: osIsAndroid ? 18 : 16,
    lineHeight: 23,
    fontWeight: 'bold',
    color: Colors.Black3,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.GrayE5 },
  button: { flex: 1, alignItems: 'center', padding: 15 },
  filled: { backgroundColor: Colors.PrimaryRed },
  label: { fontSize: 15, color: Colors.Black6 },
});
