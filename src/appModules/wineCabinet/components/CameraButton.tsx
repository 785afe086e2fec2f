import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';

interface Props {
  text: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** Starts an intake by photo. */
export const CameraButton = ({ text, style, onPress }: Props) => (
  <Button guard="main" style={[styles.button, style]} onPress={onPress}>
    <Iconfont name="icon-camera" size={20} color={Colors.black} />
    <Text style={styles.text}>{text}</Text>
  </Button>
);

const styles = StyleSheet.create({
  button: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 5,
    backgroundColor: Colors.gold,
  },
  text: { fontSize: 16, color: Colors.black },
});
