import { StyleSheet, TouchableOpacity } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';

interface Props {
  name: string;
  label: string;
  size: number;
  onPress: () => void;
}

/** A button in the tool bar of a video. */
export const BarButton = ({ name, label, size, onPress }: Props) => (
  <TouchableOpacity
    style={styles.button}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <Iconfont name={name} size={size} color="#fff" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
