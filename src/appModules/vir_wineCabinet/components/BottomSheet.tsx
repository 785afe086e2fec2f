import type { ReactNode, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { screen } from '@/platform/screen';
import { Colors } from '../constants/VirCabinetColors';
import { BlueButton } from './formParts';

interface Props {
  box: RefObject<ModalBoxHandle | null>;
  title: string;
  /** As a fraction of the window's height. */
  heightShare: number;
  onConfirm: () => void;
  onClosed?: () => void;
  children: ReactNode;
}

/** A sheet with a title, a close button and "确定". */
export const BottomSheet = ({ box, title, heightShare, onConfirm, onClosed, children }: Props) => (
  <ModalBox
    ref={box}
    position="bottom"
    duration={DeviceInfo.IS_IOS ? 400 : 0}
    swipeToClose={false}
    avoidKeyboard
    style={[styles.sheet, { height: DeviceInfo.WINDOW_HEIGHT * heightShare }]}
    onClosed={onClosed}
  >
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      <Button label="关闭" style={styles.close} onPress={() => box.current?.close()}>
        <Iconfont name="icon-toclosed" size={18} color={Colors.d1d1d1} />
      </Button>
    </View>
    <View style={styles.body}>{children}</View>
    <BlueButton text="确定" guard="main" style={styles.confirm} onPress={onConfirm} />
  </ModalBox>
);

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingBottom: screen.bottomInset,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: Colors.black303030,
  },
  head: { height: 54, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, color: Colors.d1d1d1 },
  close: { position: 'absolute', top: 0, right: 0, padding: 18 },
  body: { flex: 1, paddingHorizontal: 20 },
  confirm: { margin: 20 },
});
