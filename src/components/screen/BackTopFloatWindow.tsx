import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  backTopOnPress?: () => void;
  /** Its width as well; an animated one at 0 hides the button. */
  backTopFloatWindowHeight?: number | Animated.Value | Animated.AnimatedInterpolation<number>;
}

const SIDE = 40;
const BACK_TO_TOP_OFFSET = 450;

/** The button's size for a list: 0 until it has scrolled far. */
export const backToTopSide = () => {
  const side = new Animated.Value(0);
  let isShown = false;
  const show = (shown: boolean) => {
    // Setting the same value would style the button again at every step of a scroll.
    if (shown !== isShown) side.setValue(shown ? SIDE : 0);
    isShown = shown;
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    show(nativeEvent.contentOffset.y > BACK_TO_TOP_OFFSET);
  return { side, onScroll, hide: () => show(false) };
};

/**
 * Hides a button while `side` is 0. It keeps a hundredth of its size: with a scale of 0, Android takes touches for the
 * whole button, and a swipe that begins there doesn't scroll the list.
 */
export const hiddenAtZero = (side: NonNullable<Props['backTopFloatWindowHeight']>) => ({
  opacity: Animated.divide<number>(side, SIDE),
  transform: [{ scale: Animated.divide(Animated.add(side, 0.4), SIDE + 0.4) }],
});

export const BackTopFloatWindow = ({ backTopOnPress, backTopFloatWindowHeight }: Props) => {
  return (
    <Animated.View style={[styles.place, hiddenAtZero(backTopFloatWindowHeight || SIDE)]}>
      <Button style={styles.button} activeOpacity={0.7} label="回到顶部" onPress={backTopOnPress}>
        <Iconfont name="icon-top" size={20} color={CommonStyle.white} />
      </Button>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 10, bottom: 30, width: SIDE, height: SIDE },
  button: {
    width: SIDE,
    height: SIDE,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.black,
    opacity: 0.7,
  },
});
