import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';

interface Props {
  text: string;
  icon?: IconName;
  /** As wide as its text, for use inside a row. */
  small?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The second choice beside a `GoldButton`. */
export const OutlineButton = ({ text, icon, small, style, onPress }: Props) => (
  <Button guard="main" style={[styles.button, small && styles.small, style]} onPress={onPress}>
    {!!icon && <Iconfont name={icon} size={16} color={Colors.gold} />}
    <Text style={[styles.text, small && styles.smallText]}>{text}</Text>
  </Button>
);

const styles = StyleSheet.create({
  button: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: Colors.goldborder,
  },
  small: { height: 28, alignSelf: 'flex-start', paddingHorizontal: 12 },
  text: { fontSize: 16, color: Colors.gold },
  smallText: { fontSize: 13 },
});
