import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { Colors } from '@/theme/colors';
import type { LoadingOptions } from '@/utils/NoticeUtil';

export interface NoticeLoadingModalHandle {
  open(options?: LoadingOptions): void;
  close(): void;
}

/** Blocks all taps while a page waits for a response. */
export default function NoticeLoadingModal({ ref }: { ref?: Ref<NoticeLoadingModalHandle> }) {
  const side = useWindowDimensions().width * 0.15;
  const box = useRef<ModalBoxHandle>(null);
  const [options, setOptions] = useState<LoadingOptions>({});
  useImperativeHandle(ref, () => ({
    open(given = {}) {
      setOptions(given);
      box.current?.open();
    },
    close: () => box.current?.close(),
  }));

  const { text, modalBackgroundColor = Colors.MASK } = options;
  return (
    <ModalBox
      ref={box}
      duration={0}
      backdropColor={options.containerBackgroundColor}
      backdropPressToClose={false}
      backButtonClose={options.backButtonClose}
      coverScreen={options.coverScreen}
    >
      {options.backButtonClose === false && <IgnoreBackButton />}
      <View
        testID="loading"
        style={[styles.square, { minWidth: side, minHeight: side, backgroundColor: modalBackgroundColor }]}
      >
        <ActivityIndicator size="small" color={Colors.White} />
        {!!text && <Text style={styles.text}>{text}</Text>}
      </View>
    </ModalBox>
  );
}

const styles = StyleSheet.create({
  square: { alignItems: 'center', justifyContent: 'center', padding: 8, borderRadius: 8 },
  text: { marginTop: 5, fontSize: 12, color: Colors.White },
});
