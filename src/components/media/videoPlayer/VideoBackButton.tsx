import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';

/** Floats at the top left of a page that starts with a video. */
export const VideoBackButton = ({ onPress }: { onPress(): void }) => (
  <Button label="后退" hitSlop={8} style={styles.back} onPress={onPress}>
    <Iconfont name="icon-arrow-left" size={20} color={Colors.White} />
  </Button>
);

const styles = StyleSheet.create({
  back: {
    position: 'absolute',
    top: screen.statusBarHeight + 8,
    left: 10,
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.MASK_25,
  },
});
