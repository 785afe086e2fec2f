import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, type RefObject, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackTopFloatWindow, backToTopSide } from './BackTopFloatWindow';
import { KeFuFloatWindow } from './KeFuFloatWindow';
import { PagedList } from './PagedList';

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'ref' | 'onScroll'> & {
  ref?: RefObject<FlashListRef<Item> | null>;
  /** Adds the customer service button. */
  onConsult?: () => void;
  onOffset?: (offset: number) => void;
};

/** A `PagedList` without pull-to-refresh, whose back-to-top button appears once it has scrolled far. */
export const BackTopList = <Item,>({ ref, onConsult, onOffset, ...props }: Props<Item>) => {
  const ownRef = useRef<FlashListRef<Item>>(null);
  const list = ref ?? ownRef;
  const [{ side, onScroll }] = useState(backToTopSide);
  return (
    <View style={styles.fill}>
      <PagedList
        ref={list}
        pullToRefresh={false}
        onEndReachedThreshold={0.8}
        contentContainerStyle={onConsult ? styles.belowBoth : styles.belowBackTop}
        {...props}
        onScroll={event => {
          onScroll(event);
          onOffset?.(event.nativeEvent.contentOffset.y);
        }}
      />
      {onConsult && <KeFuFloatWindow consultOnpress={onConsult} />}
      <BackTopFloatWindow
        backTopFloatWindowHeight={side}
        backTopOnPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Room for the floating buttons, so that they don't cover the last row.
  belowBackTop: { paddingBottom: 20 },
  belowBoth: { paddingBottom: 110 },
});
