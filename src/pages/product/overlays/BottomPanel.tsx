import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { CloseButton } from '../parts';

interface Props {
  ref: Ref<ModalBoxHandle>;
  title?: string;
  backButtonClose?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled, scrolling sheet that rises from the bottom. */
export const BottomPanel = ({ ref, title, backButtonClose, style, children }: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  const close = () => box.current?.close();
  useImperativeHandle(ref, () => ({ open: () => box.current?.open(), close }));
  return (
    <ModalBox
      ref={box}
      position="bottom"
      swipeToClose={false}
      backButtonClose={backButtonClose}
      style={[styles.panel, style]}
    >
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <CloseButton onPress={close} />
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  panel: {
    height: '65%',
    paddingBottom: screen.bottomInset,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  header: {
    height: 48,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
    backgroundColor: CommonStyle.white,
  },
  title: { marginHorizontal: 44, fontSize: 16, textAlign: 'center' },
  content: { padding: 15, gap: 12 },
});
