import type { ReactNode, Ref } from 'react';
import type { Animated, StyleProp, ViewStyle } from 'react-native';

export interface PagerHandle {
  /** A looping pager also accepts the index after its last page. */
  goToPage(index: number): void;
}

export type PagerProps = ({ vertical?: false; height?: number } | { vertical: true; height: number }) & {
  ref?: Ref<PagerHandle>;
  /** Of the pager and of each page, as is `height`. Without a height the pager fills its parent. */
  width: number;
  initialPage?: number;
  loop?: boolean;
  /** Disables swiping; `goToPage` still works. */
  locked?: boolean;
  /** How many pages on each side of the visible one are rendered in advance. */
  ahead?: number;
  /** Follows the scroll position, in points. Not for a looping pager. */
  offset?: Animated.Value;
  /** Called when a page settles, after a swipe or `goToPage`. */
  onPage?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};
