import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomStatusBar, type CustomStatusBarProps } from '@/components/screen/bars/CustomStatusBar';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/VirCabinetColors';

interface Props extends Pick<CustomStatusBarProps, 'theme' | 'barStyle'> {
  title?: string | null;
  leftIcon?: IconName;
  leftPress?: () => void;
  rightIcon?: IconName;
  rightPress?: () => void;
  customCenterView?: () => ReactNode;
  customRightView?: () => ReactNode;
  /** Keeps the title centred beside a wider right view. */
  rightViewWidth?: number;
  textColor?: string;
  textFontSize?: number;
  /** Also hides the bottom rule. */
  viewBackgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

const SLOT = 45;
const RIGHT_INSET = 10;

export const VirCabinetNavBar = ({
  textColor: color = Colors.black3,
  textFontSize: fontSize = 16,
  rightViewWidth = SLOT,
  viewBackgroundColor,
  ...props
}: Props) => {
  const rightWidth = rightViewWidth + RIGHT_INSET;
  const centring = {
    marginLeft: Math.max(rightWidth - SLOT, 0),
    marginRight: Math.max(SLOT - rightWidth, 0),
  };
  const colours = {
    backgroundColor: viewBackgroundColor ?? Colors.white,
    borderColor: viewBackgroundColor ?? Colors.borderColor2,
  };
  const button = (icon?: IconName, onPress?: () => void, label?: string) =>
    !!icon && (
      <Button label={label} style={styles.button} onPress={onPress}>
        <Iconfont name={icon} size={21} color={color} />
      </Button>
    );
  return (
    <View style={props.style}>
      <CustomStatusBar theme={props.theme} barStyle={props.barStyle} />
      <View style={[styles.bar, colours]}>
        <View style={styles.left}>{button(props.leftIcon, props.leftPress, '返回')}</View>
        <View style={styles.centre}>
          {props.customCenterView?.() ?? (
            <Text style={[styles.title, centring, { color, fontSize }]} numberOfLines={1} role="heading">
              {props.title}
            </Text>
          )}
        </View>
        {props.customRightView?.() ?? (
          <View style={[styles.right, { width: rightWidth }]}>
            {button(props.rightIcon, props.rightPress)}
          </View>
        )}
      </View>
    </View>
  );
};
VirCabinetNavBar.topbarHeight = SLOT;

const styles = StyleSheet.create({
  bar: { height: SLOT, flexDirection: 'row', alignItems: 'center', borderBottomWidth: 0.5 },
  left: { width: SLOT },
  centre: { flex: 1 },
  right: { alignItems: 'flex-end', paddingRight: RIGHT_INSET },
  button: { height: SLOT, paddingHorizontal: 10, justifyContent: 'center' },
  title: { textAlign: 'center' },
});
