import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useRef } from 'react';
import { RefreshControl } from './RefreshControl';

/** Scrolling this far away from the end and back asks for more once again. */
const AWAY = 300;

/**
 * A long list; it needs a bounded height. It asks for more once for each length: the library alone asks
 * again with every new array, so that a page that can't be loaded would be asked for without end.
 */
export const FlowList = <Item,>({
  onRefresh,
  refreshing,
  ...props
}: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => {
  const offset = useRef(0);
  const asked = useRef({ length: -1, offset: 0 });
  const length = props.data?.length ?? 0;
  // A new load may bring as many as there were.
  if (refreshing) asked.current.length = -1;

  return (
    <FlashList
      {...props}
      refreshControl={
        onRefresh ? <RefreshControl refreshing={refreshing === true} onRefresh={onRefresh} /> : undefined
      }
      onEndReached={() => {
        if (asked.current.length === length) return;
        asked.current = { length, offset: offset.current };
        props.onEndReached?.();
      }}
      onScroll={event => {
        const { x, y } = event.nativeEvent.contentOffset;
        offset.current = props.horizontal ? x : y;
        if (offset.current < asked.current.offset - AWAY) asked.current.length = -1;
        props.onScroll?.(event);
      }}
    />
  );
};
