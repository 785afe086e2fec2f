import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { PageContext } from '@/components/screen/PageContext';
import { DialogButtons } from '@/components/ui/DialogButtons';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { Colors } from '@/theme/colors';

export interface AppVersionUpdateInfoModalHandle {
  /** Without `onCancel` there is only the confirm button. That one closes the dialog when `isAutoClose` is set. */
  open(
    title: string,
    content: string,
    subContent?: string,
    onConfirm?: () => void,
    onCancel?: () => void,
    isAutoClose?: boolean,
    cancelTitle?: string,
    confirmTitle?: string,
  ): void;
  closeModel(): void;
}

interface Dialog {
  title: string;
  content: string;
  subContent?: string;
  cancelTitle?: string;
  confirmTitle: string;
  confirm: () => void;
  cancel: () => void;
}

/** The dialog for an app update or a new bundle. */
export default function AppVersionUpdateInfoModal({ ref }: { ref?: Ref<AppVersionUpdateInfoModalHandle> }) {
  const { width } = useWindowDimensions();
  const box = useRef<ModalBoxHandle>(null);
  const [dialog, setDialog] = useState<Dialog>();
  const closeModel = () => box.current?.close();
  useImperativeHandle(ref, () => ({
    open(
      title,
      content,
      subContent,
      onConfirm,
      onCancel,
      isAutoClose = false,
      cancelTitle = '暂不更新',
      confirmTitle = '立即更新',
    ) {
      setDialog({
        title,
        content,
        subContent,
        cancelTitle: onCancel && cancelTitle,
        confirmTitle,
        // Closed first: a callback may open the dialog again.
        confirm() {
          if (isAutoClose) closeModel();
          onConfirm?.();
        },
        cancel() {
          closeModel();
          onCancel?.();
        },
      });
      box.current?.open();
    },
    closeModel,
  }));

  return (
    // It concerns the whole app, so it also stays above pages that open later.
    <PageContext value={undefined}>
      <ModalBox ref={box} duration={0} backdropPressToClose={false} coverScreen style={styles.place}>
        {dialog && (
          <View style={[styles.card, { width: width * 0.83 }]}>
            <SystemBar content="light-content" />
            <Text style={styles.title} numberOfLines={1}>
              {dialog.title}
            </Text>
            <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
              <Text style={styles.text}>{dialog.content}</Text>
              {!!dialog.subContent && <Text style={[styles.text, styles.more]}>{dialog.subContent}</Text>}
            </ScrollView>
            <DialogButtons
              confirmText={dialog.confirmTitle}
              cancelText={dialog.cancelTitle}
              onConfirm={dialog.confirm}
              onCancel={dialog.cancel}
              textStyle={styles.button}
            />
          </View>
        )}
      </ModalBox>
    </PageContext>
  );
}

const styles = StyleSheet.create({
  place: { maxHeight: '80%' },
  card: { flexShrink: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: Colors.White },
  title: {
    flexShrink: 0,
    height: 50,
    paddingHorizontal: 20,
    fontSize: 16,
    lineHeight: 50,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: 20, paddingBottom: 20 },
  text: { fontSize: 14, lineHeight: 22 },
  more: { marginTop: 5 },
  button: { fontSize: 16 },
});
