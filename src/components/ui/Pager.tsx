import { Children, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';
import { osIsIos } from '@/platform/os';
import type { PagerProps } from './Pager.types';
import { PagerLock, usePagerLock } from './pagerLock';
import { notePagerSwipe } from './pagerSwipe';
import { ScrollPager } from './ScrollPager';

export type { PagerHandle } from './Pager.types';

/**
 * Swipeable pages. On iOS react-native-pager-view 9 rebuilds the whole pager when pages are added. That would cut
 * off a swipe through the short videos, which load more on the way. Once it keeps the pager, the scroll view can go.
 */
export const Pager = (props: PagerProps) =>
  props.vertical && osIsIos ? <ScrollPager {...props} /> : <NativePager {...props} />;

/** A page is rendered when it first shows and stays mounted. */
const NativePager = ({ ref, width, height, initialPage = 0, ahead = 0, offset, ...props }: PagerProps) => {
  const children = useMemo(() => Children.toArray(props.children), [props.children]);
  const count = children.length;
  // The native view can't loop: copies of the last and first page pad the ends, and it jumps off them.
  const padding = props.loop && count > 1 ? 1 : 0;
  const slots = padding ? [children[count - 1], ...children, children[0]] : children;
  const pageAt = (slot: number) => (slot - padding + count) % count;

  const [isLocked, lock] = usePagerLock();
  const view = useRef<PagerView>(null);
  const [initialSlot] = useState(Math.max(0, Math.min(initialPage, count - 1)) + padding);
  const selectedSlot = useRef(initialSlot);
  const targetSlot = useRef<number>(undefined);
  const isIdle = useRef(true);
  const [visible, setVisible] = useState({ from: initialSlot, to: initialSlot });
  const [rendered] = useState(() => new Set<number>());

  const show = (from: number, to = from) =>
    setVisible(before => (before.from === from && before.to === to ? before : { from, to }));

  // iOS may report the selected page before or after it reports "idle".
  const jumpOffPadding = () => {
    if (!padding || !isIdle.current || targetSlot.current !== undefined) return;
    const realSlot = pageAt(selectedSlot.current) + padding;
    if (realSlot !== selectedSlot.current) view.current?.setPageWithoutAnimation(realSlot);
  };

  useImperativeHandle(ref, () => ({
    goToPage(index) {
      targetSlot.current = index + padding;
      show(index + padding);
      view.current?.setPage(index + padding);
    },
  }));

  return (
    <PagerView
      ref={view}
      style={[{ width, height }, height === undefined && styles.fill, props.style]}
      orientation={props.vertical ? 'vertical' : 'horizontal'}
      initialPage={initialSlot}
      scrollEnabled={!props.locked && !isLocked}
      onPageScroll={({ nativeEvent }) => {
        const position = nativeEvent.position + nativeEvent.offset;
        offset?.setValue(position * (props.vertical ? height! : width));
        // Don't mount the pages that only pass by on the way to a chosen one.
        if (targetSlot.current === undefined) show(Math.floor(position), Math.ceil(position));
      }}
      onPageSelected={({ nativeEvent: { position } }) => {
        const changed = pageAt(position) !== pageAt(selectedSlot.current);
        selectedSlot.current = position;
        show(position);
        if (changed) props.onPage?.(pageAt(position));
        jumpOffPadding();
      }}
      onPageScrollStateChanged={({ nativeEvent: { pageScrollState } }) => {
        isIdle.current = pageScrollState === 'idle';
        if (pageScrollState === 'dragging') notePagerSwipe();
        if (pageScrollState !== 'settling') targetSlot.current = undefined;
        jumpOffPadding();
      }}
    >
      {slots.map((page, slot) => {
        if (slot >= visible.from - ahead && slot <= visible.to + ahead) rendered.add(pageAt(slot));
        return (
          <View key={slot} collapsable={false}>
            <PagerLock value={lock}>{rendered.has(pageAt(slot)) && page}</PagerLock>
          </View>
        );
      })}
    </PagerView>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
