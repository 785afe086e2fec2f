import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Colors } from '@/theme/colors';

interface Props extends Pick<ButtonProps, 'guard'> {
  name: IconName;
  label: string;
  size: number;
  onPress: () => void;
}

export const BarButton = ({ name, label, size, ...props }: Props) => (
  <Button style={styles.button} label={label} {...props}>
    <Iconfont name={name} size={size} color={Colors.White} />
  </Button>
);

const styles = StyleSheet.create({
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
