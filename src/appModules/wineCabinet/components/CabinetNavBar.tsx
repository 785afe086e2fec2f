import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomStatusBar, type CustomStatusBarProps } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';

export interface CabinetNavBarProps extends Pick<CustomStatusBarProps, 'theme' | 'barStyle'> {
  title?: string | null;
  leftIcon?: IconName;
  leftPress?: () => void;
  rightIcon?: IconName;
  /** Names the right icon for screen readers. */
  rightLabel?: string;
  rightPress?: () => void;
  customRightView?: () => ReactNode;
  /** The width of `customRightView`; it keeps the title centred. */
  rightViewWidth?: number;
  style?: StyleProp<ViewStyle>;
}

const SLOT = 45;
const RIGHT_INSET = 10;

export const CabinetNavBar = ({
  theme = themeSet.BLACK_THEME,
  rightViewWidth = SLOT,
  ...props
}: CabinetNavBarProps) => {
  const rightWidth = rightViewWidth + RIGHT_INSET;
  const centring = {
    marginLeft: Math.max(rightWidth - SLOT, 0),
    marginRight: Math.max(SLOT - rightWidth, 0),
  };
  return (
    <View style={[styles.frame, props.style]}>
      <CustomStatusBar theme={theme} barStyle={props.barStyle} />
      <View style={styles.bar}>
        <View style={styles.left}>
          <IconButton icon={props.leftIcon} label="返回" onPress={props.leftPress} />
        </View>
        <Text style={[styles.title, centring]} numberOfLines={1} role="heading">
          {props.title}
        </Text>
        <View style={[styles.right, { minWidth: rightWidth }]}>
          {props.customRightView ? (
            props.customRightView()
          ) : (
            <IconButton icon={props.rightIcon} label={props.rightLabel} onPress={props.rightPress} />
          )}
        </View>
      </View>
    </View>
  );
};
CabinetNavBar.topbarHeight = SLOT;

const IconButton = ({ icon, ...props }: { icon?: IconName; label?: string; onPress?: () => void }) =>
  icon ? (
    <Button style={styles.button} {...props}>
      <Iconfont name={icon} size={21} color={Colors.whiteD1} />
    </Button>
  ) : null;

const styles = StyleSheet.create({
  frame: { backgroundColor: Colors.black },
  bar: { height: SLOT, flexDirection: 'row', alignItems: 'center' },
  left: { width: SLOT },
  right: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingRight: RIGHT_INSET,
  },
  button: { width: SLOT, height: SLOT, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 18, color: Colors.whiteD1, textAlign: 'center' },
});
