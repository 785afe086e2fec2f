import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyboardAvoider } from '@/components/ui/KeyboardAvoider';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { NavBar } from './bars/NavBar';
import { BackContext } from './PageContext';
import { EmptyState, FailedState, LoadingState } from './PageStates';

export type PageStatus = 'loading' | 'failed' | 'empty' | 'ready';

interface Props {
  /** Shows the standard `NavBar`. */
  title?: string;
  /** Defaults to closing the screen, or leaving the sub-app from its first page. */
  onBack?: () => void;
  /**
   * Replaces the standard bar, and sets the status bar itself: every bar in `bars/` does, and a custom one
   * includes `CustomStatusBar` or `SystemBar`.
   */
  bar?: ReactNode;
  /** Children and footer show only when it is 'ready'. */
  status?: PageStatus;
  loadingText?: string;
  failedText?: string;
  emptyText?: string;
  onRetry?: () => void;
  /** Stays at the bottom, above the home indicator. */
  footer?: ReactNode;
  /** Modals and floating buttons; they lie above the bar too. */
  overlay?: ReactNode;
  backgroundColor?: string;
  /** Pass false inside bottom tabs and for full-screen pages, which keep clear of the home indicator themselves. */
  bottomInset?: boolean;
  /**
   * For pages with text fields. Android only, where iOS makes room by itself: around a web view, and around a
   * scroll view with `automaticallyAdjustKeyboardInsets`, which a multi-line field needs.
   */
  avoidKeyboard?: boolean;
  children?: ReactNode;
}

/** The frame of every screen: top bar, status bar, safe area, and the loading, failed and empty states. */
export const Page = ({ status = 'ready', bottomInset = true, ...props }: Props) => {
  const goBack = useContext(BackContext);
  const { backgroundColor = CommonStyle.white, onBack = goBack } = props;
  const Frame = props.avoidKeyboard ? KeyboardAvoider : View;
  const footer = status === 'ready' && props.footer;
  return (
    <View style={[styles.fill, { backgroundColor }]}>
      <Frame style={styles.fill}>
        {props.bar === undefined ? <NavBar title={props.title} leftPress={onBack} /> : props.bar}
        <View style={styles.fill}>
          {status === 'ready' && props.children}
          {status === 'loading' && <LoadingState text={props.loadingText} />}
          {status === 'failed' && <FailedState text={props.failedText} onRetry={props.onRetry} />}
          {status === 'empty' && <EmptyState text={props.emptyText} />}
        </View>
        {footer}
      </Frame>
      {bottomInset && <View style={[styles.inset, !!footer && styles.belowFooter]} />}
      {props.overlay}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  inset: { height: screen.bottomInset },
  belowFooter: { backgroundColor: CommonStyle.white },
});
