import { Children, useEffect, useImperativeHandle, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isBrowser } from '@/platform/os';
import { browserStyle } from './browserStyle';
import type { PagerProps } from './Pager.types';
import { PagerLock, usePagerLock } from './pagerLock';

/** A looping pager repeats its pages this often; nobody swipes through half of them in one go. */
const ROUNDS = 100;

/** Swipeable pages in a scroll view. A page is rendered when it first shows and stays mounted. */
export const ScrollPager = ({
  ref,
  width,
  height,
  vertical,
  initialPage = 0,
  ahead = 0,
  ...props
}: PagerProps) => {
  // Memoized, so that scrolling doesn't re-render the pages.
  const children = useMemo(() => Children.toArray(props.children), [props.children]);
  const loops = props.loop === true && children.length > 1;
  // Of two pages, each is both the next and the previous one.
  const pages = loops && children.length === 2 ? [...children, ...children] : children;
  const middle = loops ? (pages.length * ROUNDS) / 2 : 0;
  const slotCount = loops ? pages.length * ROUNDS : pages.length;
  const size = vertical ? height! : width;
  const [isLockedByPage, lock] = usePagerLock();
  const isLocked = props.locked || isLockedByPage;

  const view = useRef<ScrollView>(null);
  const selectedSlot = useRef(middle + Math.min(initialPage, Math.max(pages.length - 1, 0)));
  const targetSlot = useRef<number>(undefined);
  const idleTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isLaidOut = useRef(false);
  const laidOutSize = useRef(0);
  const [visible, setVisible] = useState({ from: selectedSlot.current, to: selectedSlot.current });
  const [rendered] = useState(() => new Set<number>());

  const scrollTo = (slot: number, animated = false) =>
    view.current?.scrollTo({ [vertical ? 'y' : 'x']: slot * size, animated });
  const show = (from: number, to = from) =>
    setVisible(before => (before.from === from && before.to === to ? before : { from, to }));

  const track = (position: number) => {
    const nearest = Math.round(position);
    const settled = Math.abs(position - nearest) < 0.01;
    // Don't mount the pages that only pass by on the way to a chosen one.
    if (targetSlot.current !== undefined && !(settled && nearest === targetSlot.current)) return;
    targetSlot.current = undefined;
    if (!settled) return show(Math.floor(position), Math.ceil(position));
    show(nearest);
    if (nearest === selectedSlot.current) return;
    selectedSlot.current = nearest;
    props.onPage?.(nearest % children.length);
  };

  const onScroll = (offset: number) => {
    if (!isLaidOut.current) return;
    props.offset?.setValue(offset);
    track(offset / size);
    clearTimeout(idleTimer.current);
    idleTimer.current = setTimeout(() => {
      targetSlot.current = undefined;
      track(offset / size);
      const slot = selectedSlot.current;
      if (loops && (slot < pages.length || slot >= slotCount - pages.length)) {
        selectedSlot.current = middle + (slot % pages.length);
        scrollTo(selectedSlot.current);
      }
    }, 150);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new page size moves the selected page.
  useLayoutEffect(() => scrollTo(selectedSlot.current), [size]);
  useEffect(() => () => clearTimeout(idleTimer.current), []);

  useImperativeHandle(ref, () => ({
    goToPage(index) {
      const slot = loops ? selectedSlot.current + index - (selectedSlot.current % children.length) : index;
      targetSlot.current = slot;
      clearTimeout(idleTimer.current);
      idleTimer.current = setTimeout(() => (targetSlot.current = undefined), 1000);
      show(slot);
      scrollTo(slot, true);
    },
  }));

  // When looping, each page takes whichever of its slots is nearest to the viewport.
  const slotOf = (index: number) => {
    if (!loops) return index;
    const centre = (visible.from + visible.to) / 2;
    return index + pages.length * Math.round((centre - index) / pages.length);
  };

  return (
    <ScrollView
      ref={view}
      horizontal={!vertical}
      // A browser snaps by CSS, and `scrollEnabled={false}` would also block the swipes of a pager around this one.
      pagingEnabled={!isBrowser}
      scrollEnabled={isBrowser || !isLocked}
      // A tap on an iPhone's status bar would return to the first page.
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset[vertical ? 'y' : 'x'])}
      // A pager on a hidden page can't scroll until it shows.
      onLayout={({ nativeEvent: { layout } }) => {
        const laidOut = vertical ? layout.height : layout.width;
        // A panel that folds above the pager changes only its height, and must not end a turn to another page.
        if (laidOut !== laidOutSize.current) scrollTo(selectedSlot.current);
        laidOutSize.current = laidOut;
        isLaidOut.current = layout.width > 0;
      }}
      contentContainerStyle={vertical ? { height: slotCount * size } : { width: slotCount * size }}
      style={[
        { width, height, maxHeight: height },
        vertical ? snapY : snapX,
        isLocked && locked,
        props.style,
      ]}
    >
      {pages.map((page, index) => {
        const slot = slotOf(index);
        if (slot >= visible.from - ahead && slot <= visible.to + ahead) rendered.add(index);
        const frame = vertical ? { height, top: slot * size } : { top: 0, bottom: 0, left: slot * size };
        return (
          <View key={index} style={[styles.page, snapPoint, { width }, frame]}>
            <PagerLock value={lock}>{rendered.has(index) && page}</PagerLock>
          </View>
        );
      })}
    </ScrollView>
  );
};

const snapX = browserStyle({ scrollSnapType: 'x mandatory', overscrollBehaviorX: 'contain' });
const snapY = browserStyle({ scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' });
const snapPoint = browserStyle({ scrollSnapAlign: 'start', scrollSnapStop: 'always' });
const locked = browserStyle({ overflowX: 'hidden', overflowY: 'hidden' });

const styles = StyleSheet.create({ page: { position: 'absolute' } });
