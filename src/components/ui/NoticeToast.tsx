import { Component } from 'react';
import { Animated, Dimensions, StyleSheet } from 'react-native';
import { isBrowser } from '@/platform/os';
import { Colors } from '@/theme/colors';
import type { NoticeToastOptions } from '@/utils/NoticeUtil';
import { Iconfont, type IconName } from './Iconfont';
import { Text } from './Text';

interface Notice {
  glyph: IconName;
  text: string;
  subText: string;
}

/** A short notice with a large glyph in the middle of the screen. */
export class NoticeToast extends Component<object, { notice?: Notice }> {
  override state: { notice?: Notice } = {};
  private mounted = false;
  private readonly opacity = new Animated.Value(0);
  private hideTimer?: ReturnType<typeof setTimeout>;

  showSuccess = (options?: NoticeToastOptions) => this.show('icon-success', '操作成功', options);
  showError = (options?: NoticeToastOptions) => this.show('icon-fail', '操作失败', options);
  showWarning = (options?: NoticeToastOptions) => this.show('icon-prompt-thin', '操作异常', options);

  private show(glyph: IconName, defaultText: string, options: NoticeToastOptions = {}) {
    if (!this.mounted) return;
    const { text = defaultText, subText = '', isAlwaysShow, duration = 1500, callback } = options;
    clearTimeout(this.hideTimer);
    this.setState({ notice: { glyph, text, subText } }, () =>
      this.fade(1, 300, ({ finished }) => {
        if (!finished || isAlwaysShow) return;
        this.hideTimer = setTimeout(() => {
          this.hide();
          callback?.();
        }, duration);
      }),
    );
  }

  /** The callback runs once the toast is gone. */
  hide = (callback?: () => void) => {
    clearTimeout(this.hideTimer);
    this.fade(0, 100, ({ finished }) => {
      // A newer notice may have replaced the one that was fading out.
      if (finished && this.mounted) this.setState({ notice: undefined }, callback);
      else callback?.();
    });
  };

  private fade(toValue: number, duration: number, done: Animated.EndCallback) {
    Animated.timing(this.opacity, { toValue, duration, useNativeDriver: !isBrowser }).start(done);
  }

  override componentDidMount() {
    this.mounted = true;
  }

  override componentWillUnmount() {
    this.mounted = false;
    clearTimeout(this.hideTimer);
  }

  override render() {
    const { notice } = this.state;
    if (!notice) return null;
    const { glyph, text, subText } = notice;
    return (
      <Animated.View
        pointerEvents="none"
        style={[styles.box, toastFrame(Dimensions.get('window'), text, subText), { opacity: this.opacity }]}
      >
        <Iconfont name={glyph} size={40} color={Colors.White} />
        <Text style={styles.text} numberOfLines={2}>
          {text}
        </Text>
        {subText !== '' && (
          <Text style={styles.subText} numberOfLines={1}>
            {subText}
          </Text>
        )}
      </Animated.View>
    );
  }
}

/** The box grows with its text until it leaves 20 points on either side. */
export const toastFrame = (window: { width: number; height: number }, text: string, subText: string) => {
  const share = window.width > window.height ? 0.15 : 0.32;
  const height = window.width * share + (subText ? 32 : 0);
  const width = Math.min(Math.max(height * 1.2, 20 + 17 * text.length), window.width - 40);
  return { width, height, top: (window.height - height) / 2, left: (window.width - width) / 2 };
};

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.NOTICE_BG,
  },
  text: { color: Colors.White, fontSize: 16, marginTop: 10, textAlign: 'center' },
  subText: { color: Colors.White, marginTop: 6 },
});
