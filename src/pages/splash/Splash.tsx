import { Animated, Dimensions, Pressable, StyleSheet, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import type { RootPageProps } from '@/navigation/rootParams';
import { isBrowser } from '@/platform/os';
import { screen } from '@/platform/screen';
import { hideSplash } from '@/platform/splash';
import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import { countSteps } from '@/utils/countSteps';
import { StatusBarUtil } from '@/utils/device/StatusBarUtil';
import { eventBus } from '@/utils/eventBus';
import { Hepler } from '@/utils/Hepler';
import { advertTarget } from './advertTarget';

type Props = RootPageProps<'Splash'>;

/** The button calls these steps seconds. */
const STEP = 1400;
/** Nobody waits longer for the picture: until it is there, the launch screen covers the app. */
const PATIENCE = 5000;

/** The advert of a launch. It takes over from the system's launch screen once its picture is there. */
export default class Splash extends BasePage<Props, { skipTime: number }> {
  private readonly pageCodeTag = 'Splash/';
  private readonly advertModel = this.props.params.advertModel as ScreenAdvertModel;
  private readonly steps = (Number(this.advertModel.SkipTime) || 3) + 1;
  override state = { skipTime: this.steps };

  private readonly pulse = new Animated.Value(0);
  private readonly pulsing = Animated.loop(
    Animated.timing(this.pulse, { toValue: 1, duration: 1100, useNativeDriver: !isBrowser }),
  );
  private stopCountdown?: () => void;
  private patience?: ReturnType<typeof setTimeout>;
  private closeListener?: { remove(): void };
  private endFocusListener?: () => void;
  private isOver = false;
  private isLeft = false;

  override doSomeThingBeforeWillMount() {
    this.closeListener = eventBus.on(DeviceEvents.SplashPageClose, this.onClosePage);
  }

  override doSomeThingBeforeDidMount() {
    StatusBarUtil.hide();
    this.pulsing.start();
    this.patience = setTimeout(this.onClosePage, PATIENCE);
    this.endFocusListener = this.props.navigation.addListener('focus', () => this.isOver && this.leave());
  }

  override doSomeThingBeforeWillUnmount() {
    this.closeListener?.remove();
    this.endFocusListener?.();
    this.stop();
    StatusBarUtil.show();
  }

  private stop() {
    this.pulsing.stop();
    this.stopCountdown?.();
    clearTimeout(this.patience);
  }

  /** Back to the tabs, where the launch goes on. */
  private leave() {
    if (this.isLeft) return;
    this.stop();
    this.isOver = true;
    // A push may have opened a page above this one, and it would close as well.
    if (!this.props.navigation.isFocused()) return;
    this.isLeft = true;
    this.props.navigation.goBack();
    this.props.params.callBackFn();
  }

  override onAndroidBack() {
    this.leave();
    return true;
  }

  onLoadEnd_image = () => {
    hideSplash();
    clearTimeout(this.patience);
    if (!this.isLeft && !this.stopCountdown) this.countDown();
  };

  private countDown() {
    this.stopCountdown = countSteps(this.steps, STEP, skipTime => {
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
    this.record('点击跳过倒计时', 'skipTimeJump');
    this.leave();
  };

  _clickScreenAdvertJump = async () => {
    this.stop();
    const target = await advertTarget(this.advertModel);
    if (this.isLeft) return;
    if (!target) {
      this.record('点击开屏广告', 'clickAdvertJump/NoJump');
      return this.leave();
    }
    const { routeName, params } = target;
    const query = params ? `?params=${JSON.stringify(params)}` : '';
    this.record('点击开屏广告', `clickAdvertJump/${routeName}${query}`);
    const { navigation } = this.props;
    // A link into the Hong Kong shop may name a page there.
    const isOpen = routeName === 'HKContain' && nativeHKPushNavigate(params, true, navigation);
    if (!isOpen) navigation.open(target, 'replace');
    // Only newer apps may have that page: the advert then ends by itself.
    this.countDown();
  };

  private record(remark: string, trace: string) {
    eventBus.emit(DeviceEvents.AppMessageClick, { remark, traceRoute: `${this.pageCodeTag}${trace}` });
  }

  override render() {
    const { AppFullPictureUrl, PageName, LinkURL } = this.advertModel;
    return (
      <View style={styles.page}>
        <Picture
          source={AppFullPictureUrl}
          placeholderColor="#fff"
          style={StyleSheet.absoluteFill}
          onLoadEnd={this.onLoadEnd_image}
          onError={this.onClosePage}
        />
        <Pressable
          accessibilityRole="button"
          style={styles.skip}
          hitSlop={10}
          onPress={() => Hepler.NoDoublePress.onPress(this._skipTimeJump)}
        >
          <Text style={styles.skipText}>{`跳过 ${this.state.skipTime} s`}</Text>
        </Pressable>
        {!!(PageName || LinkURL) && this.jumpButton()}
      </View>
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
        <Pressable
          accessibilityRole="button"
          style={[styles.jumpButton, { backgroundColor: backgroundColor || 'rgba(0,0,0,0.5)' }]}
          onPress={() => Hepler.NoDoublePress.onPress(this._clickScreenAdvertJump)}
        >
          <Text
            style={[styles.jumpText, { color: color || '#fff', fontSize: fontSize || 15 }]}
            numberOfLines={1}
          >
            {text || '点击这里，跳转详情页查看'}
          </Text>
          <Iconfont name="icon-arrow-right" size={20} color="#fff" />
        </Pressable>
      </Animated.View>
    );
  }
}

const { width, height } = Dimensions.get('window');

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  skip: {
    position: 'absolute',
    top: screen.statusBarHeight + 20,
    right: 20,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  skipText: { minWidth: width * 0.15, fontSize: 13, color: '#000', textAlign: 'center' },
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
