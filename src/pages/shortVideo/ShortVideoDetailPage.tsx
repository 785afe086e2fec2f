import { Dimensions, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { VideoBackButton } from '@/components/media/videoPlayer/VideoBackButton';
import { BasePage } from '@/components/screen/BasePage';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Page } from '@/components/screen/Page';
import { canLoadMore } from '@/components/screen/PagedLoader';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Pager } from '@/components/ui/Pager';
import type { RootPageProps } from '@/navigation/rootParams';
import type { RootState } from '@/store/selectors';
import { shortVideoActions } from '@/store/shortVideo/actions';
import type { ShortVideoRecord } from '@/store/shortVideo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ShortVideoDetailItem } from './ShortVideoDetailItem';

const mapState = ({ shortVideoStore }: RootState) => ({ list: shortVideoStore });
type Props = RootPageProps<'ShortVideoDetailPage'> & ReturnType<typeof mapState> & typeof shortVideoActions;

interface State {
  /** The index of the video on screen; -1 until it is known. */
  current: number;
  /** The only video, when the page shows no list. */
  videoInfo?: ShortVideoRecord;
  hasFailed: boolean;
  size: { width: number; height: number };
}

/** The page that loaded the list in the store. */
let listOwner: symbol | undefined;

const numberOr = (value: unknown, fallback: number) =>
  typeof value === 'number' && value > fallback ? value : fallback;

/**
 * Full-screen videos to swipe through. With `pageIndex` it loads the list from that page on, with `videoId`
 * alone it shows that one video, and with `current` alone it uses the list that is already loaded.
 */
class ShortVideoDetailPage extends BasePage<Props, State> {
  private readonly id = Symbol();
  private readonly videoId = String(this.props.params.videoId ?? '');
  private readonly pageIndex = numberOr(this.props.params.pageIndex, 0);
  private readonly isSingleVideo = !!this.videoId && !this.pageIndex;
  private readonly loadsItself = !!this.videoId || !!this.pageIndex;
  override state: State = {
    current: this.loadsItself ? -1 : numberOr(this.props.params.current, -1),
    hasFailed: false,
    size: Dimensions.get('window'),
  };

  override render() {
    const { navigation } = this.props;
    const { current, hasFailed, size } = this.state;
    const { width, height } = size;
    const videos = this.videos();
    const isReady = !!videos[current];
    return (
      <Page
        bar={<SystemBar content="light-content" />}
        backgroundColor={CommonStyle.black}
        bottomInset={false}
        status={!isReady && (hasFailed || !this.loadsItself) ? 'failed' : 'ready'}
        onRetry={this.loadsItself ? this.load : undefined}
        overlay={<VideoBackButton onPress={navigation.goBack} />}
      >
        <View style={styles.fill} onLayout={this.measure}>
          {isReady ? (
            <Pager
              vertical
              width={width}
              height={height}
              initialPage={current}
              ahead={1}
              locked={this.isSingleVideo}
              onPage={this.show}
            >
              {videos.map((video, index) => (
                <ShortVideoDetailItem
                  key={`${index}-${video.Id}`}
                  video={video}
                  index={index}
                  width={width}
                  height={height}
                  paused={index !== current}
                  showVideo={Math.abs(index - current) <= 1}
                  navigation={navigation}
                />
              ))}
            </Pager>
          ) : (
            <LoadingSpinner color={CommonStyle.white} />
          )}
        </View>
      </Page>
    );
  }

  private videos() {
    const { videoInfo } = this.state;
    if (this.isSingleVideo) return videoInfo ? [videoInfo] : [];
    return this.props.list.videoList;
  }

  // Some Androids report a window without the status bar, although the page lies under it.
  private measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.height > 0) this.setState({ size: layout });
  };

  override doSomeThingBeforeDidMount() {
    if (this.loadsItself) this.load();
    else this.show(this.state.current);
    this.onFocus(() => {
      // Another video page above this one has replaced the list, or cancelled its request.
      if (this.loadsItself && !this.isSingleVideo && listOwner !== this.id) this.load();
    });
  }

  private load = () => {
    this.setState({ current: -1, hasFailed: false });
    if (this.isSingleVideo) this.requestPageDataByVideoId();
    else this.requestPageDataByPageIndex();
  };

  private fail = this.whileMounted(() => this.setState({ hasFailed: true }));

  private requestPageDataByVideoId() {
    this.props.GetShortVideoInfo_RequestStart({
      videoId: this.videoId,
      callBackSuccessFn: this.whileMounted(info =>
        info?.VideoInfo ? this.setState({ videoInfo: info.VideoInfo, current: 0 }) : this.fail(),
      ),
      callBackFailFn: this.fail,
    });
  }

  private requestPageDataByPageIndex() {
    listOwner = this.id;
    this.props.GetListData_Reset(this.pageIndex);
    this.props.GetListData_RequestStart({
      pageIndex: this.pageIndex,
      pageSize: this.props.list.pageSize,
      callBackSuccessFn: this.whileMounted(({ VideoList }) => {
        if (!VideoList?.length) return this.fail();
        const current = Math.max(
          0,
          VideoList.findIndex(({ Id }) => Id === this.videoId),
        );
        // The page reaches the store only after this callback.
        this.after(0, () => this.show(current));
      }),
      callBackFailFn: this.fail,
    });
  }

  private show = (current: number) => {
    this.setState({ current }, () => {
      const { videoList, showFoot, pageNo, pageSize } = this.props.list;
      const isPastHalf = !!videoList[current] && current + 1 > videoList.length / 2;
      if (!this.isSingleVideo && isPastHalf && canLoadMore(showFoot))
        this.props.GetListData_RequestStart({ pageIndex: pageNo, pageSize });
    });
  };
}

export default connect(mapState, shortVideoActions)(ShortVideoDetailPage);

const styles = StyleSheet.create({ fill: { flex: 1 } });
