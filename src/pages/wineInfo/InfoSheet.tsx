import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  ref: Ref<ModalBoxHandle>;
  title: string;
  onClose(): void;
  children: ReactNode;
}

/** The bottom sheet of the result page. */
export const InfoSheet = ({ ref, title, onClose, children }: Props) => {
  const { height } = useWindowDimensions();
  return (
    <ModalBox
      ref={ref}
      position="bottom"
      swipeToClose={false}
      style={[styles.sheet, { height: height * 0.4 }]}
    >
      <View style={styles.header}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Button label="关闭" style={styles.close} onPress={onClose}>
          <Iconfont name="icon-toclosed" size={16} color={CommonStyle.black6} />
        </Button>
      </View>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  sheet: { backgroundColor: CommonStyle.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 44,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: CommonStyle.lineColor,
  },
  title: { flex: 1, fontSize: 16, textAlign: 'center', color: CommonStyle.black3 },
  close: { width: 44, height: 46, alignItems: 'center', justifyContent: 'center' },
  content: { paddingBottom: 10 + screen.bottomInset },
});
