import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '../../hkKitBarrel';

interface Props extends Pick<ButtonProps, 'onPress' | 'guard'> {
  text: string;
  tone?: 'red' | 'blue';
}

/** Without `onPress` it is a grey notice of why nothing can be bought. */
export const PurchaseButton = ({ text, tone = 'red', onPress, guard }: Props) => (
  <Button style={[styles.block, onPress && styles[tone]]} disabled={!onPress} guard={guard} onPress={onPress}>
    {!onPress && <Iconfont name="icon-forbid" size={16} color={ColorInfo.white} />}
    <Text style={styles.text}>{text}</Text>
  </Button>
);

const styles = StyleSheet.create({
  block: {
    flex: 1,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    backgroundColor: ColorInfo.gray9,
  },
  red: { backgroundColor: ColorInfo.bgred },
  blue: { backgroundColor: ColorInfo.deepBlue },
  text: { fontSize: 15, color: ColorInfo.white },
});
