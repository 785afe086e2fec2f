import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';

interface Props extends Pick<ButtonProps, 'onPress' | 'guard'> {
  /** Shown unless there is an icon. */
  label: string;
  icon?: IconName;
  children?: ReactNode;
}

export const BAR_BUTTON_WIDTH = 44;

/** A button for the `customRightView` of the cabinet's bar. */
export const BarButton = ({ icon, children, ...button }: Props) => (
  <Button style={styles.button} {...button}>
    {icon ? (
      <Iconfont name={icon} size={21} color={Colors.whiteD1} />
    ) : (
      <Text style={styles.text}>{button.label}</Text>
    )}
    {children}
  </Button>
);

const styles = StyleSheet.create({
  button: {
    width: BAR_BUTTON_WIDTH,
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: 15, color: Colors.whiteD1 },
});
