import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { Colors } from '@/theme/colors';

export interface RegisterAdviceOptions {
  theme?: keyof typeof themes;
  title?: string;
  /** Shown by the 'multi-title' theme only. */
  subTitle?: string;
  /** The delay before it opens: milliseconds, despite the name. */
  seconds?: number;
  callbackConfirm?: () => void;
  callbackCancel?: () => void;
  backdropPressToClose?: boolean;
  backButtonClose?: boolean;
  coverScreen?: boolean;
}

export interface RegisterAdviceHandle {
  /** Replaces an opening that is still waiting. */
  open(options: RegisterAdviceOptions): void;
  close(): void;
}

const themes = {
  simple: { title: '注册会员可免费使用拍照查酒功能，立即注册？', subTitle: '', cancel: '我再想想' },
  'multi-title': {
    title: '喜欢这个功能？',
    subTitle: '注册会员可以免费继续使用，立即注册？',
    cancel: '暂不考虑',
  },
};

/** Invites a guest to register. */
export const RegisterAdviceModal = ({ ref }: { ref?: Ref<RegisterAdviceHandle> }) => {
  const box = useRef<ModalBoxHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [options, setOptions] = useState<RegisterAdviceOptions>({});

  const close = () => {
    clearTimeout(timer.current);
    box.current?.close();
  };
  useImperativeHandle(ref, () => ({
    open(next) {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        setOptions(next);
        box.current?.open();
      }, next.seconds ?? 0);
    },
    close,
  }));
  useEffect(() => () => clearTimeout(timer.current), []);

  const choose = (callback?: () => void) => () => {
    callback?.();
    close();
  };
  const texts = themes[options.theme ?? 'simple'];
  return (
    <ModalBox
      ref={box}
      duration={0}
      swipeToClose={false}
      backdropPressToClose={options.backdropPressToClose ?? false}
      backButtonClose={options.backButtonClose}
      coverScreen={options.coverScreen}
      style={styles.dialog}
    >
      <View style={styles.texts}>
        <Text style={styles.title}>{options.title ?? texts.title}</Text>
        {options.theme === 'multi-title' && (
          <Text style={styles.subTitle}>{options.subTitle ?? texts.subTitle}</Text>
        )}
      </View>
      <View style={styles.buttons}>
        <TextButton
          text={texts.cancel}
          style={styles.cancelText}
          containerStyle={styles.button}
          onPress={choose(options.callbackCancel)}
        />
        <TextButton
          text="立即注册"
          style={styles.confirmText}
          containerStyle={[styles.button, styles.confirm]}
          onPress={choose(options.callbackConfirm)}
        />
      </View>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  dialog: { width: 290, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.White },
  texts: { paddingVertical: 28, paddingHorizontal: 24 },
  title: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: Colors.Black3 },
  subTitle: {
    marginTop: 10,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    color: Colors.MODAL_SUB_TITLE,
  },
  buttons: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.GrayE0 },
  button: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  confirm: { backgroundColor: Colors.PrimaryRed },
  cancelText: { fontSize: 15, color: Colors.Black3 },
  confirmText: { fontSize: 15, color: Colors.White },
});
