import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { DialogButtons } from '@/components/ui/DialogButtons';
import { Iconfont } from '@/components/ui/Iconfont';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { Colors } from '@/theme/colors';
import type { NoticeDialogOptions } from '@/utils/NoticeUtil';
import { pressGuards } from '@/utils/pressGuards';

export interface NoticeDialogHandle {
  /** Replaces a dialog that is still open. */
  open(options: NoticeDialogOptions): void;
  close(): void;
}

/** The global dialog behind `NoticeUtil.showDialog`. */
export default function NoticeDialog({ ref }: { ref?: Ref<NoticeDialogHandle> }) {
  const { width } = useWindowDimensions();
  const box = useRef<ModalBoxHandle>(null);
  const [options, setOptions] = useState<NoticeDialogOptions>({});
  /** The open dialog, after those that it has replaced. */
  const unclosed = useRef<NoticeDialogOptions[]>([]);
  const answered = useRef<NoticeDialogOptions>(undefined);
  const close = () => box.current?.close();
  useImperativeHandle(ref, () => ({
    open(given) {
      unclosed.current.push(given);
      setOptions(given);
      box.current?.open();
    },
    close,
  }));

  // Close first: the callback may open the next dialog, which must stay open.
  const closeAnd = (callback?: () => void) => () => {
    answered.current = options;
    close();
    callback?.();
  };

  const onClosed = () => {
    const closed = unclosed.current;
    unclosed.current = [];
    for (const dialog of closed) dialog.onClosed?.(dialog === answered.current);
  };

  const { tipTitle, tipIcon, tipIconColor, title = '标题', cancelButtonVisible = true } = options;
  return (
    <ModalBox
      ref={box}
      duration={0}
      backdropPressToClose={false}
      shieldsPage
      backButtonClose={options.backButtonClose}
      coverScreen={options.coverScreen}
      onClosed={onClosed}
      style={styles.screen}
    >
      {options.backButtonClose === false && <IgnoreBackButton />}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={
          options.backdropPressToClose === false
            ? undefined
            : () => pressGuards.dialog.onPress(closeAnd(options.onMaskPress))
        }
      />
      <View style={[styles.card, { width: width * 0.83 }]}>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
          {!!tipIcon && !!tipIconColor && (
            <Iconfont
              name={tipIcon}
              color={tipIconColor}
              size={40}
              style={[styles.icon, { marginBottom: tipTitle ? 5 : 10 }]}
            />
          )}
          {!!tipTitle && <Text style={[styles.heading, title !== '' && styles.bold]}>{tipTitle}</Text>}
          <Text style={[styles.title, tipTitle && styles.body, options.titleCenter && styles.centred]}>
            {title}
          </Text>
        </ScrollView>
        <DialogButtons
          confirmText={options.confirmButtonText ?? '确定'}
          cancelText={cancelButtonVisible ? (options.cancelButtonText ?? '取消') : undefined}
          onConfirm={closeAnd(options.callbackConfirm)}
          onCancel={closeAnd(options.callbackCancel)}
          confirmColor={options.confirmButtonBackgroundColor}
          confirmTextColor={options.confirmButtonTextColor}
        />
      </View>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  card: { maxHeight: '80%', borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.White },
  // Grows with its text, up to the space left in the card.
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingVertical: 30, paddingHorizontal: 20 },
  icon: { textAlign: 'center' },
  heading: { padding: 10, fontSize: 16, color: Colors.Black3, textAlign: 'center' },
  bold: { fontWeight: 'bold' },
  title: { marginTop: 5, fontSize: 16, lineHeight: 23, color: Colors.Black3, textAlign: 'center' },
  body: { fontSize: 14, textAlign: 'left' },
  centred: { textAlign: 'center' },
});
