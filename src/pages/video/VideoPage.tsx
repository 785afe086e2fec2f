import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { BarButton } from '@/components/media/videoPlayer/BarButton';
import { Playback, type PlaybackHandle } from '@/components/media/videoPlayer/Playback';
import { BasePage } from '@/components/screen/BasePage';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Landscape } from '@/components/screen/Landscape';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';

/** One video over the whole screen. It hands the playback position back through `goBackFn`. */
export default class VideoPage extends BasePage<RootPageProps<'VideoPage'>, { hideOtherView: boolean }> {
  override state = { hideOtherView: false };
  private readonly player = createRef<PlaybackHandle>();
  private readonly hasVideo =
    typeof this.props.params.videoSrc === 'string' && this.props.params.videoSrc !== '';
  private isLeft = false;

  override doSomeThingBeforeWillMount() {
    if (this.hasVideo) orientation.lockToLandscapeLeft();
  }

  // The user may also swipe back, or the app clear its stack.
  override doSomeThingBeforeWillUnmount() {
    this.leave();
  }

  override onAndroidBack() {
    this.onBack();
    return true;
  }

  onBack = () => {
    this.leave();
    this.props.navigation.goBack();
  };

  private leave() {
    if (this.isLeft) return;
    this.isLeft = true;
    const player = this.player.current;
    if (player) this.props.params.goBackFn?.(player.getPlayerStatusData());
    player?.stopPlay();
    orientation.lockToPortrait();
  }

  override render() {
    const { videoSrc, videoTitle, slideValue, currentTime } = this.props.params;
    if (!this.hasVideo) return <Page status="failed" />;
    return (
      <Page
        bar={<SystemBar content="light-content" hidden />}
        backgroundColor={CommonStyle.black}
        bottomInset={false}
      >
        <Landscape navigation={this.props.navigation} />
        <Playback
          ref={this.player}
          videoSrc={videoSrc}
          slideValue={slideValue}
          currentTime={currentTime}
          parentHideOtherView={hidden => this.setState({ hideOtherView: hidden })}
          buttonSize={60}
          barHeight={40}
          barStyle={styles.bar}
          barButtons={() => (
            <BarButton name="icon-small-screen" label="退出全屏" size={22} onPress={this.onBack} />
          )}
          style={styles.player}
          videoStyle={styles.video}
        />
        {!this.state.hideOtherView && (
          <Text numberOfLines={1} style={styles.title}>
            {videoTitle}
          </Text>
        )}
        <Button style={styles.back} label="后退" onPress={this.onBack}>
          <Iconfont name="icon-arrow-left" size={22} color={CommonStyle.white} />
        </Button>
      </Page>
    );
  }
}

const titleMargin = osIsAndroid ? screen.statusBarHeight : Math.max(20, screen.statusBarHeight);

const styles = StyleSheet.create({
  player: { flex: 1, alignItems: 'center' },
  video: { flex: 1, maxWidth: '100%', aspectRatio: 16 / 9 },
  // Android's navigation bar lies on the left.
  bar: { left: 15 + screen.landscapeInset },
  title: {
    position: 'absolute',
    top: 20,
    left: 50 + screen.landscapeInset,
    right: titleMargin,
    fontSize: 16,
    color: CommonStyle.white,
  },
  back: {
    position: 'absolute',
    top: 5,
    left: 5 + screen.landscapeInset,
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
