import { Image, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import idle from './images/btn_discern_home_camera_normal.png';
import pressed from './images/btn_discern_home_camera_pressed.png';

/** White, for a dark or red bar. */
export const Shutter = ({ isTakingPhoto, onPress }: { isTakingPhoto?: boolean; onPress?: () => void }) => (
  <Button label="拍照" onPress={onPress}>
    <Image source={isTakingPhoto ? pressed : idle} style={styles.shutter} />
  </Button>
);

const styles = StyleSheet.create({ shutter: { width: 56, height: 56 } });
