import { Children, type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { Pager, type PagerHandle } from './Pager';

interface Props {
  height: number;
  width?: number;
  /** The initial page. */
  index?: number;
  loop?: boolean;
  autoplay?: boolean;
  /** Seconds per page. */
  autoplayTimeout?: number;
  onIndexChanged?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const Carousel = (props: Props) => {
  // Remount when the page count changes: the pager's slots would point at other pages.
  const count = Children.toArray(props.children).length;
  return <Strip key={count} count={count} {...props} />;
};

const Strip = ({
  count,
  index = 0,
  loop = true,
  autoplay = false,
  autoplayTimeout = 5,
  ...props
}: Props & { count: number }) => {
  const window = useWindowDimensions();
  const width = props.width ?? window.width;
  const pager = useRef<PagerHandle>(null);
  const isFocused = useIsFocused();
  const held = useRef(false);
  const [current, setCurrent] = useState(index);

  useEffect(() => {
    if (!autoplay || !isFocused || count < 2) return;
    const last = !loop && current === count - 1;
    const turn = () => held.current || pager.current?.goToPage(last ? 0 : current + 1);
    const timer = setInterval(turn, autoplayTimeout * 1000);
    return () => clearInterval(timer);
  }, [autoplay, autoplayTimeout, count, current, isFocused, loop]);

  return (
    <View
      style={[{ width, height: props.height }, props.style]}
      onTouchStart={() => (held.current = true)}
      onTouchEnd={() => (held.current = false)}
      onTouchCancel={() => (held.current = false)}
    >
      <Pager
        ref={pager}
        width={width}
        initialPage={index}
        loop={loop}
        ahead={1}
        onPage={page => {
          setCurrent(page);
          props.onIndexChanged?.(page);
        }}
      >
        {props.children}
      </Pager>
      {count > 1 && (
        <View style={[styles.dots, props.paginationStyle]} pointerEvents="none">
          {Array.from({ length: count }, (_, dot) => (
            <View
              key={dot}
              style={[styles.dot, props.dotStyle, dot === current && [styles.active, props.activeDotStyle]]}
            />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 5,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  dot: { width: 6, height: 6, borderRadius: 3, marginHorizontal: 3, backgroundColor: CommonStyle.grayddd },
  active: { backgroundColor: Colors.PrimaryRed },
});
