import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { Colors } from '@/theme/colors';
import { productColors } from '@/theme/productColors';

export interface CouponGetSuccessModalHandle {
  /** A missing text keeps the one shown last. */
  open(title?: string, content?: string): void;
}

/** Confirms the Plus trial coupon. */
export const CouponGetSuccessModal = ({ ref }: { ref: Ref<CouponGetSuccessModalHandle> }) => {
  const box = useRef<ModalBoxHandle>(null);
  const [title, setTitle] = useState('Plus体验券领取成功！');
  const [content, setContent] = useState('恭喜您获得Plus体验券，可享Plus特惠价购酒，仅限当天使用有效。');
  useImperativeHandle(ref, () => ({
    open(nextTitle, nextContent) {
      if (nextTitle) setTitle(nextTitle);
      if (nextContent) setContent(nextContent);
      box.current?.open();
    },
  }));
  const closeModel = () => box.current?.close();

  return (
    <ModalBox ref={box} duration={0} backdropPressToClose={false} style={styles.card}>
      <SystemBar content="light-content" />
      <Iconfont name="icon-ok-line" size={50} color={productColors.couponTick} style={styles.tick} />
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.content}>{content}</Text>
      <TextButton text="确定" style={styles.buttonText} containerStyle={styles.button} onPress={closeModel} />
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  card: { width: '83%', padding: 20, alignItems: 'center', borderRadius: 8, backgroundColor: Colors.White },
  tick: { marginVertical: 10 },
  title: { fontSize: 18, textAlign: 'center' },
  content: { marginTop: 10, fontSize: 16, lineHeight: 23, textAlign: 'center', color: Colors.Black6 },
  button: {
    height: 36,
    marginTop: 20,
    paddingHorizontal: 40,
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.PrimaryRed,
  },
  buttonText: { fontSize: 14, color: Colors.White },
});
