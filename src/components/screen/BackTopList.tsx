import type { FlashListRef } from '@shopify/flash-list';
import { type ComponentProps, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { BackTopFloatWindow } from './BackTopFloatWindow';
import { KeFuFloatWindow } from './KeFuFloatWindow';
import { PagedList } from './PagedList';

const BACK_TO_TOP_OFFSET = 450;

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'ref' | 'onScroll'> & {
  /** Adds the customer service button. */
  onConsult?: () => void;
  onOffset?: (offset: number) => void;
};

/** A `PagedList` without pull-to-refresh, whose back-to-top button appears once it has scrolled far. */
export const BackTopList = <Item,>({ onConsult, onOffset, ...props }: Props<Item>) => {
  const list = useRef<FlashListRef<Item>>(null);
  const [side] = useState(() => new Animated.Value(0));
  return (
    <View style={styles.fill}>
      <PagedList
        ref={list}
        pullToRefresh={false}
        onEndReachedThreshold={0.8}
        {...props}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          side.setValue(contentOffset.y > BACK_TO_TOP_OFFSET ? 40 : 0);
          onOffset?.(contentOffset.y);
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

const styles = StyleSheet.create({ fill: { flex: 1 } });
