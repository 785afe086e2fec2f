import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { accents } from '@/theme/accents';
import { Colors } from '@/theme/colors';
import type { MessageDialogOptions } from '@/utils/NoticeUtil';

const AUTO_CLOSE_MS = 10_000;

export interface NoticeMessageDialogHandle {
  open(options: MessageDialogOptions): void;
  close(): void;
}

/** A banner at the top for messages that arrive while the app is in use. */
export default function NoticeMessageDialog({ ref }: { ref?: Ref<NoticeMessageDialogHandle> }) {
  const [options, setOptions] = useState<MessageDialogOptions>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const close = () => {
    clearTimeout(timer.current);
    setOptions(undefined);
  };
  useImperativeHandle(ref, () => ({
    open(given) {
      clearTimeout(timer.current);
      timer.current = setTimeout(close, AUTO_CLOSE_MS);
      setOptions(given);
    },
    close,
  }));
  useEffect(() => () => clearTimeout(timer.current), []);

  if (!options) return null;
  const { tipTitle, title = '内容', callbackConfirm } = options;
  const confirm = () => {
    close();
    callbackConfirm?.();
  };
  return (
    <Pressable accessibilityRole="alert" style={styles.banner} onPress={confirm}>
      <View style={styles.head}>
        <Text style={styles.tipTitle} numberOfLines={1}>
          {tipTitle}
        </Text>
        <Button activeOpacity={1} label="关闭" style={styles.close} hitSlop={10} onPress={close}>
          <Iconfont name="icon-toclosed" size={25} color={Colors.Gray9} />
        </Button>
      </View>
      <Text style={styles.title}>{`${title}>>`}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: screen.statusBarHeight,
    left: 0,
    right: 0,
    zIndex: 100,
    elevation: 100,
    borderBottomWidth: 0.5,
    borderBottomColor: accents.bannerBorder,
    backgroundColor: Colors.White,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingTop: 10, paddingHorizontal: 15 },
  tipTitle: { flex: 1, fontSize: 16, color: Colors.PrimaryRed },
  close: { width: 45, alignItems: 'flex-end' },
  title: {
    paddingTop: 5,
    paddingBottom: 10,
    paddingHorizontal: 15,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.Black3,
  },
});
