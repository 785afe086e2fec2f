import {
  Children,
  type ReactNode,
  type Ref,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isBrowser } from '@/platform/os';
import { browserStyle } from './browserStyle';

export interface PagerHandle {
  /** Turns to a page; an endless strip may be asked for the page after its last one. */
  goToPage(index: number): void;
}

interface Props {
  ref?: Ref<PagerHandle>;
  /** The width of the strip and of each page. */
  width: number;
  initialPage?: number;
  /** After the last page comes the first again. */
  loop?: boolean;
  /** Pages turn by `goToPage` only. */
  locked?: boolean;
  /** How many pages beside the visible one are drawn in advance. */
  ahead?: number;
  /** Follows the position in points. */
  offset?: Animated.Value;
  /** Told of each page that came to rest, by a swipe or by `goToPage`. */
  onPage?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** An endless strip repeats its pages this often; nobody swipes through half of it in one go. */
const ROUNDS = 100;

/**
 * Pages side by side, turned by the system's own scrolling, so that a busy app doesn't make them stutter.
 * A page is drawn when it first shows and stays from then on.
 */
export const Pager = ({ ref, width, initialPage = 0, loop, locked, ahead = 0, offset, ...props }: Props) => {
  // Kept, so that the pages aren't drawn again whenever the strip moves.
  const given = useMemo(() => Children.toArray(props.children), [props.children]);
  const endless = loop === true && given.length > 1;
  // Of two pages each is both the next and the previous one.
  const pages = endless && given.length === 2 ? [...given, ...given] : given;
  const middle = endless ? (pages.length * ROUNDS) / 2 : 0;
  const places = endless ? pages.length * ROUNDS : pages.length;

  const strip = useRef<ScrollView>(null);
  const place = useRef(middle + Math.min(initialPage, Math.max(pages.length - 1, 0)));
  const heading = useRef<number>(undefined);
  const stopped = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [shown, setShown] = useState({ from: place.current, to: place.current });
  const [drawn] = useState(() => new Set<number>());
  const inPlace = useRef(false);
  const [start] = useState({ x: place.current * width, y: 0 });

  const jump = (to: number) => strip.current?.scrollTo({ x: to * width, animated: false });
  const show = (from: number, to: number) =>
    setShown(before => (before.from === from && before.to === to ? before : { from, to }));

  const moved = (x: number) => {
    const position = x / width;
    const nearest = Math.round(position);
    const rests = Math.abs(position - nearest) < 0.01;
    // On the way to a chosen page the others only pass by.
    if (heading.current !== undefined && !(rests && nearest === heading.current)) return;
    heading.current = undefined;
    if (!rests) return show(Math.floor(position), Math.ceil(position));
    show(nearest, nearest);
    if (nearest === place.current) return;
    place.current = nearest;
    props.onPage?.(nearest % given.length);
  };

  const onScroll = (x: number) => {
    if (!inPlace.current) return;
    if (isBrowser) offset?.setValue(x);
    moved(x);
    clearTimeout(stopped.current);
    stopped.current = setTimeout(() => {
      heading.current = undefined;
      moved(x);
      const { length } = pages;
      if (endless && (place.current < length || place.current >= places - length)) {
        place.current = middle + (place.current % length);
        jump(place.current);
      }
    }, 150);
  };
  const latest = useRef(onScroll);
  latest.current = onScroll;

  const scrolled = useMemo(() => {
    const listener = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      latest.current(nativeEvent.contentOffset.x);
    if (isBrowser || !offset) return listener;
    return Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: true,
      listener,
    });
  }, [offset]);

  useLayoutEffect(() => jump(place.current), [width]);
  useEffect(() => () => clearTimeout(stopped.current), []);

  useImperativeHandle(ref, () => ({
    goToPage(index) {
      const to = endless ? place.current + index - (place.current % given.length) : index;
      heading.current = to;
      clearTimeout(stopped.current);
      stopped.current = setTimeout(() => (heading.current = undefined), 1000);
      show(to, to);
      strip.current?.scrollTo({ x: to * width, animated: true });
    },
  }));

  // Each page of an endless strip stands at that one of its places which is nearest to the window.
  const placeOf = (index: number) => {
    if (!endless) return index;
    const centre = (shown.from + shown.to) / 2;
    return index + pages.length * Math.round((centre - index) / pages.length);
  };

  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      pagingEnabled={!isBrowser}
      scrollEnabled={isBrowser || !locked}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={scrolled}
      contentOffset={start}
      // A strip on a hidden page can't move: it goes to its place when it shows.
      onLayout={({ nativeEvent }) => {
        jump(place.current);
        inPlace.current = nativeEvent.layout.width > 0;
      }}
      contentContainerStyle={{ width: places * width }}
      style={[{ width }, snapping, locked && still, props.style]}
    >
      {pages.map((page, index) => {
        const at = placeOf(index);
        if (at >= shown.from - ahead && at <= shown.to + ahead) drawn.add(index);
        return (
          <View key={index} style={[styles.page, snapPoint, { width, left: at * width }]}>
            {drawn.has(index) && page}
          </View>
        );
      })}
    </Animated.ScrollView>
  );
};

const snapping = browserStyle({ scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' });
const snapPoint = browserStyle({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });
// The toolkit's own way to lock a strip also keeps swipes from the pager around it.
const still = browserStyle({ overflowX: 'hidden' });

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, bottom: 0 },
});
