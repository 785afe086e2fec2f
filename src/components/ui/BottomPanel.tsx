import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { Button } from './Button';
import { Iconfont } from './Iconfont';
import { ModalBox, type ModalBoxHandle } from './ModalBox';
import { Text } from './Text';

interface Props {
  ref: Ref<ModalBoxHandle>;
  title?: string;
  backButtonClose?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A titled, scrolling sheet that rises from the bottom. */
export const BottomPanel = ({ ref, title, backButtonClose, style, contentStyle, children }: Props) => {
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
      <ScrollView contentContainerStyle={contentStyle ?? styles.content}>{children}</ScrollView>
    </ModalBox>
  );
};

/** For the top right corner of a sheet. */
export const CloseButton = ({ onPress }: { onPress(): void }) => (
  <Button label="关闭" style={styles.close} onPress={onPress}>
    <Iconfont name="icon-toclosed" size={16} color={CommonStyle.black9} />
  </Button>
);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
  },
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
