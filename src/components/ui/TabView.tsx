import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useMemo,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { Pager, type PagerHandle } from './Pager';

export interface TabBarProps {
  tabs: string[];
  activeTab: number;
  goToPage: (index: number) => void;
  /** The position in pages: 0 on the first, 1 on the second. On phones it can move transforms only. */
  scrollValue: Animated.AnimatedInterpolation<number>;
}

interface Props {
  renderTabBar: (bar: TabBarProps) => ReactNode;
  /** Each child is a page; its `tabLabel` names the tab. */
  children: ReactNode;
  initialPage?: number;
  /** Disables swiping. */
  locked?: boolean;
  onChangeTab?: (tab: { i: number; label: string }) => void;
  width?: number;
  style?: StyleProp<ViewStyle>;
}

/** Pages under a tab bar. Each is rendered when it first shows. */
export const TabView = ({ initialPage = 0, onChangeTab, ...props }: Props) => {
  const window = useWindowDimensions();
  const width = props.width ?? window.width;
  const pages = useMemo(() => Children.toArray(props.children).filter(isTabPage), [props.children]);
  const tabs = pages.map(page => page.props.tabLabel);

  const pager = useRef<PagerHandle>(null);
  const [activeTab, setActiveTab] = useState(initialPage);
  const [offset] = useState(() => new Animated.Value(initialPage * width));
  const scrollValue = useMemo(
    () => offset.interpolate({ inputRange: [0, width], outputRange: [0, 1] }),
    [offset, width],
  );

  const change = (i: number) => {
    if (i === activeTab) return;
    setActiveTab(i);
    onChangeTab?.({ i, label: tabs[i]! });
  };
  const goToPage = (i: number) => {
    pager.current?.goToPage(i);
    change(i);
  };

  return (
    <View style={[styles.view, props.style]}>
      {props.renderTabBar({ tabs, activeTab, goToPage, scrollValue })}
      <Pager
        ref={pager}
        width={width}
        initialPage={initialPage}
        locked={props.locked}
        offset={offset}
        onPage={change}
        style={styles.view}
      >
        {pages}
      </Pager>
    </View>
  );
};

/** A plain page of a tab view. Any component with a `tabLabel` serves as one. */
export const TabPage = ({ tabLabel: _, style, ...props }: ViewProps & { tabLabel: string }) => (
  <View {...props} style={[styles.view, style]} />
);

const isTabPage = (child: ReactNode): child is ReactElement<{ tabLabel: string }> =>
  isValidElement<{ tabLabel?: string }>(child) && typeof child.props.tabLabel === 'string';

const styles = StyleSheet.create({ view: { flex: 1 } });
