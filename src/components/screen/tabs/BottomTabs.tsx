import { Component, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabVisibleContext } from '@/components/screen/bars/SystemBar';
import { ErrorBoundary, RetryButton } from '@/components/screen/ErrorBoundary';
import { BackContext, PageContext } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { browserStyle } from '@/components/ui/browserStyle';
import { Deferred } from '@/components/ui/Deferred';
import { Text } from '@/components/ui/Text';
import type { PageNavigation } from '@/navigation/types';
import { onBackButton } from '@/platform/backButton';
import { osIsAndroid } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';

/** A tab page's `navigation` is focused only while its tab shows, and `goBack` returns to the first tab. */
export interface TabPageProps<Routes, Outer = unknown, Params = object> {
  navigation: PageNavigation<Routes>;
  /** Empty except on the tab that shows first. */
  params: Params;
  /** `navigation` is that of the page around the tabs. */
  screenProps: Outer & { navigation: PageNavigation<Routes> };
}
type TabPage<Routes, Outer> = ComponentType<TabPageProps<Routes, Outer>>;

export interface BottomTab<Routes, Outer = unknown> {
  label: string;
  icon?: (focused: boolean, tintColor: string) => ReactNode;
  /** Replaces selecting the tab, for a login gate or a tab without a page. */
  onPress?: (select: () => void) => void;
  /** Colours of the label; by default those of the bar. */
  activeTintColor?: string | null;
  inactiveTintColor?: string | null;
  /** Give `page` for a page that is already imported, or `load` to import it when the tab first shows. */
  page?: TabPage<Routes, Outer>;
  load?: () => Promise<{ default: TabPage<Routes, Outer> }>;
}

interface Props<Routes, Outer> {
  tabs: BottomTab<Routes, Outer>[];
  initialTab?: number;
  initialParams?: object;
  /** With 'none', going back from any tab closes the page around the tabs instead of showing the first tab. */
  backBehavior?: 'initialRoute' | 'none';
  colors?: { background?: string; border?: string; active?: string; inactive?: string };
  /** The navigation of the page around the tabs. */
  navigation: PageNavigation<Routes>;
  /** Handles the taps of all tabs; call `select` on the ref to show one. */
  onPress?: (index: number) => void;
  onChange?: (index: number) => void;
  /** For all pages, beside `navigation`. */
  screenProps?: Outer;
}

type TabEvent = 'focus' | 'blur';

/** A page is mounted when its tab first shows and stays mounted. */
export class BottomTabs<Routes, Outer = unknown> extends Component<
  Props<Routes, Outer>,
  { selected: number; pages: (TabPage<Routes, Outer> | undefined)[]; failed?: number }
> {
  static override contextType = BackContext;

  private readonly initialTab = this.props.initialTab ?? 0;
  override state = {
    selected: this.initialTab,
    pages: this.props.tabs.map((tab, index) => (index === this.initialTab ? tab.page : undefined)),
    failed: undefined as number | undefined,
  };
  private readonly listeners = new Set<{ index: number; event: TabEvent; callback: () => void }>();
  private readonly navigations = this.props.tabs.map((_, index) => this.navigationOf(index));
  private readonly screenProps = { ...this.props.screenProps!, navigation: this.props.navigation };
  private readonly backActions = this.props.tabs.map((_, index) => () => {
    if (!this.navigations[index]!.goBack()) (this.context as () => void)();
  });
  private subscriptions: (() => void)[] = [];
  /** The tab that last received a focus event. */
  private visible?: number;

  select = (index: number) => {
    if (index === this.state.selected) return;
    this.setState({ selected: index }, () => this.props.onChange?.(index));
    this.loadPage(index);
  };

  private press(index: number) {
    const select = () => this.select(index);
    const { onPress } = this.props.tabs[index]!;
    if (onPress) onPress(select);
    else (this.props.onPress ?? this.select)(index);
  }

  private async loadPage(index: number) {
    const { page, load } = this.props.tabs[index]!;
    if (this.state.pages[index]) return;
    this.setState({ failed: undefined });
    try {
      const loaded = page ?? (await load?.())?.default;
      this.setState(({ pages }) => ({ pages: Object.assign([...pages], { [index]: loaded }) }));
    } catch (error) {
      reportError(error);
      this.setState({ failed: index });
    }
  }

  private navigationOf(index: number): PageNavigation<Routes> {
    const { navigation } = this.props;
    return {
      ...navigation,
      isFocused: () => navigation.isFocused() && this.state.selected === index,
      goBack: () => {
        if (this.state.selected !== index) return false;
        if (index === this.initialTab || this.props.backBehavior === 'none') return navigation.goBack();
        this.select(this.initialTab);
        return true;
      },
      addListener: (event, callback) => {
        const listener = { index, event, callback };
        this.listeners.add(listener);
        // A lazily loaded page subscribes after its tab got the focus.
        if (event === 'focus' && this.visible === index)
          queueMicrotask(() => this.listeners.has(listener) && callback());
        return () => void this.listeners.delete(listener);
      },
    };
  }

  private update = () => {
    const before = this.visible;
    const visible = this.props.navigation.isFocused() ? this.state.selected : undefined;
    if (visible === before) return;
    this.visible = visible;
    this.emit('blur', before);
    this.emit('focus', visible);
  };

  private emit(event: TabEvent, index?: number) {
    for (const listener of [...this.listeners])
      if (listener.event === event && listener.index === index) listener.callback();
  }

  override componentDidMount() {
    const { navigation } = this.props;
    this.subscriptions = [
      navigation.addListener('focus', this.update),
      navigation.addListener('blur', this.update),
    ];
    if (osIsAndroid && this.props.backBehavior !== 'none') {
      // Pages mounted later get the back button before this listener, the first page after it.
      const back = onBackButton(
        () =>
          navigation.isFocused() &&
          this.state.selected !== this.initialTab &&
          this.navigations[this.state.selected]!.goBack(),
      );
      this.subscriptions.push(back.remove);
    }
    this.loadPage(this.initialTab);
    this.update();
  }

  override componentDidUpdate() {
    this.update();
  }

  override componentWillUnmount() {
    for (const end of this.subscriptions) end();
  }

  override render() {
    const { selected, pages, failed } = this.state;
    const { colors = {}, initialParams = noParams } = this.props;
    const { background = Colors.White, border = Colors.GrayE5 } = colors;
    return (
      <View style={[styles.all, { backgroundColor: background }]}>
        <View style={styles.all}>
          {pages.map(
            (Page, index) =>
              Page && (
                <View
                  key={index}
                  // Otherwise phones would move the page's views at each change of tabs, which may leave a web view blank.
                  collapsable={false}
                  style={[StyleSheet.absoluteFill, index !== selected && hidden]}
                  aria-hidden={index !== selected}
                >
                  <TabVisibleContext value={index === selected}>
                    <ErrorBoundary canRetry textColor={colors.inactive}>
                      <PageContext value={this.navigations[index]}>
                        <BackContext value={this.backActions[index]!}>
                          <Page
                            navigation={this.navigations[index]!}
                            params={index === this.initialTab ? initialParams : noParams}
                            screenProps={this.screenProps}
                          />
                        </BackContext>
                      </PageContext>
                    </ErrorBoundary>
                  </TabVisibleContext>
                </View>
              ),
          )}
          {failed === selected && (
            <RetryButton onPress={() => this.loadPage(selected)} textColor={colors.inactive} />
          )}
        </View>
        <View
          style={[styles.bar, { height: barHeight(), borderTopColor: border }]}
          accessibilityRole="tablist"
        >
          <Deferred>
            {this.props.tabs.map((tab, index) => {
              const focused = index === selected;
              const tintColor = focused
                ? tab.activeTintColor || colors.active || Colors.PrimaryRed
                : tab.inactiveTintColor || colors.inactive || Colors.Black3;
              return (
                <Button
                  key={index}
                  style={styles.tab}
                  activeOpacity={1}
                  role="tab"
                  aria-selected={focused}
                  onPress={() => this.press(index)}
                >
                  <View style={styles.icon}>{tab.icon?.(focused, tintColor)}</View>
                  <Text style={[styles.label, { color: tintColor }]} numberOfLines={1}>
                    {tab.label}
                  </Text>
                </Button>
              );
            })}
          </Deferred>
        </View>
      </View>
    );
  }
}

const noParams = {};

/** Includes the top border; without it the browser page could be scrolled by one pixel. */
const barHeight = () => 55 + StyleSheet.hairlineWidth + (screen.isNotchedIphone ? 20 : screen.bottomInset);

// With `display: 'none'` a page's lists would lose their scroll position.
const hidden = browserStyle({ visibility: 'hidden' }) ?? ({ opacity: 0, pointerEvents: 'none' } as const);

const styles = StyleSheet.create({
  all: { flex: 1 },
  bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth },
  tab: { flex: 1, height: 55, paddingTop: 3, paddingBottom: 6 },
  icon: { height: 30, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
