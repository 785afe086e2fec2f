import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { Colors } from '../../constants/CabinetColors';

interface Props {
  ref: Ref<ModalBoxHandle>;
  title: string;
  height: number;
  /** The close button. */
  onClose: () => void;
  children: ReactNode;
}

/** A bottom sheet with a title bar, for forms. */
export const CabinetBottomModal = ({ ref, title, height, onClose, children }: Props) => (
  <ModalBox
    ref={ref}
    position="bottom"
    avoidKeyboard
    swipeToClose={false}
    backdropColor={Colors.mask}
    style={[styles.sheet, { height }]}
  >
    <View style={styles.header}>
      <Text style={styles.title} numberOfLines={1}>
        {title}
      </Text>
      <Button label="关闭" style={styles.close} onPress={onClose}>
        <Iconfont name="icon-toclosed" size={18} color={Colors.whiteD1} />
      </Button>
    </View>
    {children}
  </ModalBox>
);

const HEADER = 50;

const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingBottom: screen.bottomInset, backgroundColor: Colors.black25 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: HEADER,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.gray40,
  },
  title: { flex: 1, fontSize: 16, color: Colors.whiteD1, textAlign: 'center' },
  close: { width: HEADER, height: HEADER, alignItems: 'center', justifyContent: 'center' },
});
