import {
  type ReactNode,
  type Ref,
  useContext,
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
import { PageContext, useIsFocused } from '@/components/screen/PageContext';
import { onBackButton } from '@/platform/backButton';
import { keyboard } from '@/platform/keyboard';
import { isBrowser } from '@/platform/os';
import { screen } from '@/platform/screen';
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
  /** The duration of the open and close animations, in milliseconds. */
  duration?: number;
  backdropColor?: string;
  backdropPressToClose?: boolean;
  /** Bottom position only: dragging down closes it. */
  swipeToClose?: boolean;
  /** When false, the back button goes to the page below. */
  backButtonClose?: boolean;
  /** For a moment after it has closed, what lies below takes no touches either. */
  shieldsPage?: boolean;
  /** Renders in a native modal, above everything else. */
  coverScreen?: boolean;
  /** For a box with text fields: it stays above the keyboard. */
  avoidKeyboard?: boolean;
  onOpened?: () => void;
  /** Called as it starts to close. */
  onClose?: () => void;
  /** Called after the close animation. */
  onClosed?: () => void;
  /** The box itself: its height, or its width when it comes from the right. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Boxes that are open in a native modal. */
let openCovers = 0;

/** A box above a dimmed page. Its children are mounted only while it is open. */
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
  const [isArriving, setIsArriving] = useState(false);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLeaving, setIsLeaving] = useState(false);
  const isOpen = useRef(false);
  const layout = useRef({ y: 0, width: 0, height: 0 });
  // 0 is closed, 1 is open.
  const [progress] = useState(() => new Animated.Value(0));
  // The slide distance; far off screen until the box is measured.
  const side = position === 'top' ? -1 : 1;
  const [distance] = useState(() => new Animated.Value(side * 2000));

  // A new animation interrupts the running one, whose callback is dropped.
  const moveTo = (toValue: 0 | 1, done?: () => void) => {
    if (duration === 0) {
      progress.setValue(toValue);
      return done?.();
    }
    Animated.timing(progress, { toValue, duration, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && done?.(),
    );
  };

  const open = () => {
    // `KeyboardAvoider` learns only of a keyboard that opens later; one that is up would cover the box. On a covered
    // page, or below a native modal, it would be the keyboard of what is above.
    if (isFocused && (props.coverScreen || openCovers === 0)) keyboard.dismiss();
    isOpen.current = true;
    setShown(true);
    setIsArriving(true);
    clearTimeout(arrival.current);
    arrival.current = setTimeout(() => setIsArriving(false), DOUBLE_TAP_MS);
    if (duration === 0) progress.setValue(1);
    if (layout.current.height > 0) moveTo(1, props.onOpened);
  };
  const close = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    if (props.shieldsPage) {
      setIsLeaving(true);
      setTimeout(() => setIsLeaving(false), DOUBLE_TAP_MS);
    }
    props.onClose?.();
    moveTo(0, () => {
      setShown(false);
      props.onClosed?.();
    });
  };
  const latest = useRef({ close, moveTo });
  latest.current = { close, moveTo };
  useImperativeHandle(ref, () => ({ open, close }));

  // Animate only after layout: rendering large content would swallow the first frames.
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const first = layout.current.height === 0;
    layout.current = nativeEvent.layout;
    distance.setValue(side * nativeEvent.layout[position === 'right' ? 'width' : 'height']);
    if (first && isOpen.current) moveTo(1, props.onOpened);
  };

  useLayoutEffect(() => {
    if (!shown) layout.current.height = 0;
  }, [shown]);
  const isOverlay = !useContext(PageContext);
  const isFocused = useIsFocused();
  // A box left open on a covered page must not take the back button from the page on top. Overlays always
  // listen, so that the uppermost comes first, whichever opened last.
  const listens = backButtonClose && (isOverlay || (shown && isFocused));
  useEffect(() => {
    if (!listens) return;
    const back = onBackButton(() => {
      if (!isOpen.current) return false;
      latest.current.close();
      return true;
    }, isOverlay);
    return () => back.remove();
  }, [listens, isOverlay]);
  useEffect(() => {
    if (!props.coverScreen || !shown) return;
    openCovers += 1;
    return () => {
      openCovers -= 1;
    };
  }, [props.coverScreen, shown]);
  useEffect(() => {
    // A native modal would stay above the page that covers its own.
    if (props.coverScreen && !isFocused) latest.current.close();
  }, [props.coverScreen, isFocused]);
  useEffect(() => () => progress.stopAnimation(), [progress]);

  const [panResponder] = useState(() => {
    let canPull = false;
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        canPull = isBrowser
          ? !isScrolled(nativeEvent.target)
          : nativeEvent.pageY < layout.current.y + DRAG_AREA_HEIGHT;
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => canPull && dy > Math.max(10, Math.abs(dx)),
      onPanResponderMove: (_, { dy }) => progress.setValue(Math.min(1, 1 - dy / layout.current.height)),
      onPanResponderRelease: (_, { dy, vy }) =>
        dy > layout.current.height / 3 || vy > 0.5 ? latest.current.close() : latest.current.moveTo(1),
      onPanResponderTerminate: () => latest.current.moveTo(1),
    });
  });

  if (!shown) return isLeaving && <View style={StyleSheet.absoluteFill} pointerEvents="box-only" />;
  const slides = position !== 'center';
  const shift = Animated.multiply(distance, Animated.subtract(1, progress));
  const Frame = props.avoidKeyboard ? KeyboardAvoider : View;
  const layer = (
    <Frame
      // VoiceOver would go on reading the page below.
      accessibilityViewIsModal
      style={[StyleSheet.absoluteFill, styles.layer, styles[position]]}
      pointerEvents={isArriving ? 'box-only' : 'auto'}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: backdropColor, opacity: progress }]}>
        <Pressable
          style={[StyleSheet.absoluteFill, noFocusRing]}
          onPress={() => backdropPressToClose && close()}
        />
      </Animated.View>
      <Animated.View
        {...(position === 'bottom' && swipeToClose && panResponder.panHandlers)}
        onLayout={onLayout}
        style={[
          slides ? styles.edge : { opacity: progress },
          // Above the keyboard a high sheet would reach under the status bar.
          position === 'bottom' && props.avoidKeyboard && { marginTop: screen.statusBarHeight },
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
    <Modal
      transparent
      statusBarTranslucent
      // Without this, opening it on an iPhone that is locked to landscape crashes the app.
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={() => backButtonClose && close()}
    >
      {layer}
    </Modal>
  );
};

// The second of two quick taps would press whatever has opened under the finger.
const DOUBLE_TAP_MS = 300;

// A list inside the box needs its own drags. Phones don't report whether it is scrolled, so there only the
// top of the box can be dragged.
const DRAG_AREA_HEIGHT = 50;

// In a browser a modal takes the focus, which lands on the backdrop.
const noFocusRing = browserStyle({ outlineStyle: 'none' });

const styles = StyleSheet.create({
  layer: { overflow: 'hidden' },
  right: { flexDirection: 'row', justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  bottom: { justifyContent: 'flex-end' },
  top: { justifyContent: 'flex-start' },
  edge: { backgroundColor: Colors.White },
});
