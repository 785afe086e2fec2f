import { Animated, Dimensions, StyleSheet } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { isBrowser, osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { hideSplash } from '@/platform/splash';
import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { countSteps } from '@/utils/countSteps';
import { advertTarget } from './advertTarget';

type Props = RootPageProps<'Splash'>;

/** One countdown tick: shown as a second, lasts 1.4 s. */
const TICK_MS = 1400;
/** The launch screen covers the app until the picture has loaded, so the wait is limited. */
const PICTURE_TIMEOUT_MS = 5000;

/** The launch advert. It replaces the system's launch screen once its picture has loaded. */
export default class Splash extends BasePage<Props, { skipTime: number }> {
  private readonly nav = pageNavigator(this.props.navigation, 'Splash/');
  private readonly advertModel = (this.props.params.advertModel ?? {}) as ScreenAdvertModel;
  private readonly steps = (Number(this.advertModel.SkipTime) || 3) + 1;
  override state = { skipTime: this.steps };

  private readonly pulse = new Animated.Value(0);
  private readonly pulsing = Animated.loop(
    Animated.timing(this.pulse, { toValue: 1, duration: 1100, useNativeDriver: !isBrowser }),
  );
  private stopCountdown?: () => void;
  private cancelPictureTimeout?: () => void;
  private isOver = false;
  private isLeft = false;

  override doSomeThingBeforeWillMount() {
    this.listen(DeviceEvents.SplashPageClose, this.onClosePage);
  }

  override doSomeThingBeforeDidMount() {
    this.pulsing.start();
    this.keep(() => this.stop());
    this.cancelPictureTimeout = this.after(PICTURE_TIMEOUT_MS, this.onClosePage);
    this.onFocus(() => this.isOver && this.leave());
  }

  private stop() {
    this.pulsing.stop();
    this.stopCountdown?.();
    this.cancelPictureTimeout?.();
  }

  /** Returns to the tabs, where the launch sequence continues. */
  private leave() {
    if (this.isLeft) return;
    this.stop();
    this.isOver = true;
    // A push may have opened a page above this one, and it would close as well.
    if (!this.props.navigation.isFocused()) return;
    this.isLeft = true;
    this.props.navigation.goBack();
    this.props.params.callBackFn?.();
  }

  override onAndroidBack() {
    this.leave();
    return true;
  }

  onLoadEnd_image = () => {
    hideSplash();
    this.cancelPictureTimeout?.();
    if (!this.isLeft && !this.stopCountdown) this.countDown();
  };

  private countDown() {
    this.stopCountdown = countSteps(this.steps, TICK_MS, skipTime => {
      this.setState({ skipTime });
      if (skipTime === 0) this.leave();
    });
  }

  /** Also when the picture can't be loaded. */
  private onClosePage = () => {
    hideSplash();
    this.leave();
  };

  _skipTimeJump = () => {
    this.nav.track({ remark: '点击跳过倒计时', traceRoute: 'skipTimeJump' });
    this.leave();
  };

  _clickScreenAdvertJump = async () => {
    this.stop();
    const target = await advertTarget(this.advertModel);
    if (this.isLeft) return;
    if (!target) {
      this.nav.track({ remark: '点击开屏广告', traceRoute: 'clickAdvertJump/NoJump' });
      return this.leave();
    }
    const { routeName, params } = target;
    const query = params ? `?params=${JSON.stringify(params)}` : '';
    this.nav.track({ remark: '点击开屏广告', traceRoute: `clickAdvertJump/${routeName}${query}` });
    const { navigation } = this.props;
    // A link into the Hong Kong shop may name a page there.
    const isOpen = routeName === 'HKContain' && nativeHKPushNavigate(params, true, navigation);
    if (!isOpen) navigation.open(target, 'replace');
    // If this version lacks that route, the countdown still closes the advert.
    this.countDown();
  };

  override render() {
    const { AppFullPictureUrl, PageName, LinkURL } = this.advertModel;
    return (
      <Page bar={<SystemBar content="light-content" hidden={osIsAndroid} />} bottomInset={false}>
        <Picture
          source={AppFullPictureUrl}
          placeholderColor={CommonStyle.white}
          style={StyleSheet.absoluteFill}
          onLoadEnd={this.onLoadEnd_image}
          onError={this.onClosePage}
        />
        <Button guard="main" style={styles.skip} hitSlop={10} onPress={this._skipTimeJump}>
          <Text style={styles.skipText}>{`跳过 ${this.state.skipTime} s`}</Text>
        </Button>
        {!!(PageName || LinkURL) && this.jumpButton()}
      </Page>
    );
  }

  private jumpButton() {
    const {
      JumpBtnText: text,
      JumpBtnTextColor: color,
      JumpBtnTextFontSize: fontSize,
      JumpBtnBackgroundColor: backgroundColor,
    } = this.advertModel;
    const scale = this.pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.1, 1] });
    return (
      <Animated.View style={[styles.jump, { transform: [{ scale }] }]}>
        <Button
          guard="main"
          style={[styles.jumpButton, { backgroundColor: backgroundColor || Colors.MASK }]}
          onPress={this._clickScreenAdvertJump}
        >
          <Text
            style={[styles.jumpText, { color: color || CommonStyle.white, fontSize: fontSize || 15 }]}
            numberOfLines={1}
          >
            {text || '点击这里，跳转详情页查看'}
          </Text>
          <Iconfont name="icon-arrow-right" size={20} color={CommonStyle.white} />
        </Button>
      </Animated.View>
    );
  }
}

const { width, height } = Dimensions.get('window');

const styles = StyleSheet.create({
  skip: {
    position: 'absolute',
    top: screen.statusBarHeight + 20,
    right: 20,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: accents.white70,
  },
  skipText: { minWidth: width * 0.15, fontSize: 13, color: CommonStyle.black, textAlign: 'center' },
  jump: {
    position: 'absolute',
    bottom: height * 0.12 + screen.bottomInset,
    alignSelf: 'center',
    width: '70%',
  },
  jumpButton: {
    height: 46,
    paddingHorizontal: 10,
    borderRadius: 23,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  jumpText: { flexShrink: 1 },
});
