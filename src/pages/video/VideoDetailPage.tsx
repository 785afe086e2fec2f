import { createRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { VideoBackButton } from '@/components/media/videoPlayer/VideoBackButton';
import { VideoPlayer, type VideoPlayerHandle } from '@/components/media/videoPlayer/VideoPlayer';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import { screen } from '@/platform/screen';
import { Colors } from '@/theme/colors';
import WebViewContainer from '@/webContainer/WebViewContainer';

/** A long video above a web page. It reports the playback position to the page that opened it. */
export default class VideoDetailPage extends BasePage<
  RootPageProps<'VideoDetailPage'>,
  { palyEnd: boolean }
> {
  override state = { palyEnd: false };
  private readonly player = createRef<VideoPlayerHandle>();
  private hasReported = false;

  override render() {
    const { navigation, params } = this.props;
    const { item } = params;
    if (typeof item?.VideoSrc !== 'string' || !item.VideoSrc) return <Page status="failed" />;
    const height = Dimensions.get('window').width * (9 / 16) + screen.statusBarHeight;
    return (
      <Page
        bar={<SystemBar content="light-content" />}
        avoidKeyboard={osIsAndroid}
        overlay={<VideoBackButton onPress={this.onBack} />}
      >
        <View style={styles.player}>
          <VideoPlayer
            ref={this.player}
            videoSrc={item.VideoSrc}
            videoTitle={item.VideoTitle}
            slideValue={Number(params.slideValue) || 0}
            currentTime={Number(params.currentTime) || 0}
            playerHeight={height}
            isShowFullScreen
            customNavigation={navigation}
            playEndCallBackFn={this.whileMounted(() => this.setState({ palyEnd: true }))}
            // The video may end under a finger that is dragging the slider back.
            onPlayingChange={this.whileMounted(isPlaying => isPlaying && this.setState({ palyEnd: false }))}
          />
          {this.state.palyEnd && <ReplayCover picture={item.VideoCoverImageUrl} onReplay={this.playAgain} />}
        </View>
        {String(item.url).includes('http') && (
          <WebViewContainer customUrl={item.url} showNavBar={false} hideStatusBar navigation={navigation} />
        )}
      </Page>
    );
  }

  // The user may also swipe back, or the app clear its stack.
  override doSomeThingBeforeWillUnmount() {
    this.reportStatus();
  }

  private playAgain = () => {
    this.player.current?.playAgain();
    this.setState({ palyEnd: false });
  };

  private onBack = () => {
    const { goBack } = this.props.navigation;
    this.reportStatus();
    if (this.player.current) this.player.current.stopPlayCallFn(goBack);
    else goBack();
  };

  private reportStatus() {
    const { goBackFn } = this.props.params;
    if (this.hasReported || !this.player.current || typeof goBackFn !== 'function') return;
    this.hasReported = true;
    goBackFn(this.player.current.getPlayerStatusData());
  }
}

const ReplayCover = ({ picture, onReplay }: { picture?: string; onReplay(): void }) => (
  <View style={StyleSheet.absoluteFill}>
    <View style={styles.statusBar}>
      <CustomStatusBar />
    </View>
    <View style={styles.cover}>
      {!!picture && <Picture source={picture} fit="contain" style={styles.cover} />}
      <View style={styles.veil} />
      <Button style={styles.replay} onPress={onReplay}>
        <Iconfont name="icon-refresh" size={18} color={Colors.White} />
        <Text style={styles.replayText}>重播</Text>
      </Button>
    </View>
  </View>
);

const styles = StyleSheet.create({
  player: { backgroundColor: Colors.Black },
  statusBar: { backgroundColor: Colors.White },
  cover: { flex: 1 },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.7, backgroundColor: Colors.Black },
  replay: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 15,
  },
  replayText: { fontSize: 14, color: Colors.White },
});
