import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

interface Props extends Pick<ButtonProps, 'guard'> {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  onClose?: () => void;
}

/** The title row of a bottom sheet, with its close button. */
export const SheetHeader = ({ title, titleStyle, onClose, guard }: Props) => (
  <View style={styles.header}>
    <Text style={[styles.title, titleStyle]} numberOfLines={1}>
      {title}
    </Text>
    <Button style={styles.close} label="关闭" guard={guard} onPress={onClose}>
      <Iconfont name="icon-toclosed" size={18} color={ColorInfo.gray9} />
    </Button>
  </View>
);

const styles = StyleSheet.create({
  header: {
    height: 50,
    justifyContent: 'center',
    paddingHorizontal: 50,
    borderBottomWidth: 1,
    borderBottomColor: ColorInfo.grayEF,
    backgroundColor: ColorInfo.white,
  },
  title: { fontSize: 16, color: ColorInfo.black3, textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 50,
    height: 49,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
