import {
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  Modal,
  PanResponder,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { onBackButton } from '@/platform/backButton';
import { isBrowser } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { browserStyle } from './browserStyle';
import { isScrolled } from './isScrolled';
import { KeyboardAvoider } from './KeyboardAvoider';

export interface ModalBoxHandle {
  open(): void;
  close(): void;
}

interface Props {
  ref?: Ref<ModalBoxHandle>;
  /** A centred box fades in, one at an edge slides in from there. */
  position?: 'center' | 'bottom' | 'top' | 'right';
  /** Milliseconds of opening and closing; with 0 both happen at once. */
  duration?: number;
  backdropColor?: string;
  backdropPressToClose?: boolean;
  /** For a box at the bottom: pulling it down closes it. */
  swipeToClose?: boolean;
  /** When false, the back button does what it would do without the box. */
  backButtonClose?: boolean;
  /** Draws above everything else, not only above what comes before it on its page. */
  coverScreen?: boolean;
  /** For a box with text fields: it stays above the keyboard. */
  avoidKeyboard?: boolean;
  onOpened?: () => void;
  onClosed?: () => void;
  /** The box itself: its height, or its width when it comes from the right. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A box above a dimmed page. Its content exists only while it shows. */
export const ModalBox = ({
  ref,
  position = 'center',
  duration = 250,
  backdropColor = Colors.MASK,
  backdropPressToClose = true,
  swipeToClose = true,
  backButtonClose = true,
  ...props
}: Props) => {
  const [shown, setShown] = useState(false);
  const wanted = useRef(false);
  const layout = useRef({ y: 0, width: 0, height: 0 });
  // 0 is away, 1 in place.
  const [place] = useState(() => new Animated.Value(0));
  // How far away that is; out of sight until the box is measured.
  const side = position === 'top' ? -1 : 1;
  const [distance] = useState(() => new Animated.Value(side * 2000));

  // A newer movement ends an older one, and only the newest tells that it is done.
  const moveTo = (toValue: 0 | 1, done?: () => void) => {
    if (duration === 0) {
      place.setValue(toValue);
      return done?.();
    }
    Animated.timing(place, { toValue, duration, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && done?.(),
    );
  };

  const open = () => {
    wanted.current = true;
    setShown(true);
    if (duration === 0) place.setValue(1);
    if (layout.current.height > 0) moveTo(1, props.onOpened);
  };
  const close = () => {
    if (!wanted.current) return;
    wanted.current = false;
    moveTo(0, () => {
      setShown(false);
      props.onClosed?.();
    });
  };
  const latest = useRef({ close, moveTo });
  latest.current = { close, moveTo };
  useImperativeHandle(ref, () => ({ open, close }));

  // It moves only once it is drawn: a large content would swallow the first frames.
  const measured = ({ nativeEvent }: LayoutChangeEvent) => {
    const first = layout.current.height === 0;
    layout.current = nativeEvent.layout;
    distance.setValue(side * nativeEvent.layout[position === 'right' ? 'width' : 'height']);
    if (first && wanted.current) moveTo(1, props.onOpened);
  };

  useLayoutEffect(() => {
    if (!shown) layout.current.height = 0;
  }, [shown]);
  useEffect(() => {
    if (!shown || !backButtonClose) return;
    const back = onBackButton(() => {
      if (!wanted.current) return false;
      latest.current.close();
      return true;
    });
    return () => back.remove();
  }, [shown, backButtonClose]);
  useEffect(() => () => place.stopAnimation(), [place]);

  const [pull] = useState(() => {
    let free = false;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        free = isBrowser ? !isScrolled(nativeEvent.target) : nativeEvent.pageY < layout.current.y + HEADER;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => free && dy > Math.max(10, Math.abs(dx)),
      onPanResponderMove: (_, { dy }) => place.setValue(Math.min(1, 1 - dy / layout.current.height)),
      onPanResponderRelease: (_, { dy, vy }) =>
        dy > layout.current.height / 3 || vy > 0.5 ? latest.current.close() : latest.current.moveTo(1),
      onPanResponderTerminate: () => latest.current.moveTo(1),
    });
  });

  if (!shown) return null;
  const slides = position !== 'center';
  const shift = Animated.multiply(distance, Animated.subtract(1, place));
  const Frame = props.avoidKeyboard ? KeyboardAvoider : View;
  const layer = (
    <Frame style={[StyleSheet.absoluteFill, styles.layer, styles[position]]}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: place }]}>
        <Pressable
          style={[StyleSheet.absoluteFill, noFocusRing]}
          onPress={() => backdropPressToClose && close()}
        />
      </Animated.View>
      <Animated.View
        {...(position === 'bottom' && swipeToClose && pull.panHandlers)}
        onLayout={measured}
        style={[
          slides ? styles.edge : { opacity: place },
          props.style,
          slides && { transform: [position === 'right' ? { translateX: shift } : { translateY: shift }] },
        ]}
      >
        {props.children}
      </Animated.View>
    </Frame>
  );
  if (!props.coverScreen) return layer;
  return (
    <Modal transparent statusBarTranslucent onRequestClose={() => backButtonClose && close()}>
      {layer}
    </Modal>
  );
};

// A list inside the box takes a pull that it can follow. Phones don't tell whether it can, so there only the
// box's header is free.
const HEADER = 50;

// A browser gives a box that covers the screen the focus, and that lands here.
const noFocusRing = browserStyle({ outlineStyle: 'none' });

const styles = StyleSheet.create({
  layer: { overflow: 'hidden' },
  right: { flexDirection: 'row', justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  bottom: { justifyContent: 'flex-end' },
  top: { justifyContent: 'flex-start' },
  edge: { backgroundColor: '#fff' },
});
