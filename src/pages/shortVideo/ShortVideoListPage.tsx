import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { FooterRequestState } from '@/constants/enums';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import type { RootState } from '@/store/selectors';
import { shortVideoActions } from '@/store/shortVideo/actions';
import type { ShortVideoRecord } from '@/store/shortVideo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { type ListedVideo, listedVideos, videoAspectRatio } from './videoRules';

/** Lets the page slide in before the grid is built. */
const START_DELAY_MS = 200;
const GAP = 8;

const listed = new WeakMap<ShortVideoRecord[], ListedVideo[]>();
const selectVideos = ({ shortVideoStore: { videoList, showFoot, pageNo } }: RootState) => {
  if (!listed.has(videoList)) listed.set(videoList, listedVideos(videoList));
  return { items: listed.get(videoList)!, showFoot, pageNo };
};

const mapState = ({ shortVideoStore: { videoList, pageNo, pageSize, showFoot } }: RootState) => ({
  pageNo,
  pageSize,
  isLastPageHidden:
    showFoot === FooterRequestState.SUCCESS && listedVideos(videoList.slice(-pageSize)).length === 0,
});
type Props = RootPageProps<'ShortVideoListPage'> & ReturnType<typeof mapState> & typeof shortVideoActions;

class ShortVideoListPage extends BasePage<Props> {
  private readonly nav = pageNavigator(this.props.navigation, 'ShortVideoListPage/');
  private readonly videos = new SliceLoader({
    select: selectVideos,
    reset: () => this.props.GetListData_Reset(),
    request: pageIndex => this.props.GetListData_RequestStart({ pageIndex, pageSize: this.props.pageSize }),
  });

  override render() {
    return (
      <Page title="红酒知识短视频" backgroundColor={CommonStyle.bggray}>
        <PagedList
          loader={this.videos}
          numColumns={2}
          pullToRefresh={false}
          contentContainerStyle={styles.grid}
          renderItem={this.renderVideo}
        />
      </Page>
    );
  }

  private renderVideo = ({ item, index }: { item: ListedVideo; index: number }) => (
    <ShortVideoListItem video={item.video} onPress={() => this.openVideo(item, index)} />
  );

  override doSomeThingBeforeDidMount() {
    this.after(START_DELAY_MS, () => {
      this.videos.reload();
      this.nav.track({ location: '', remark: '进入短视频列表页面' });
    });
  }

  // A page that adds no cell doesn't move the end of the list, so nothing else would load the next one.
  override componentDidUpdate() {
    if (this.props.isLastPageHidden) this.videos.loadMore();
  }

  private openVideo({ video, itemIndex }: ListedVideo, location: number) {
    this.nav.navigate(
      'ShortVideoDetailPage',
      { current: itemIndex, transitionSpec: { duration: 0 } },
      { traceRoute: `ShortVideoListItem/${video.Id}/`, location, remark: '进入短视频详情' },
    );
  }
}

export default connect(mapState, shortVideoActions)(ShortVideoListPage);

const ShortVideoListItem = ({ video, onPress }: { video: ShortVideoRecord; onPress(): void }) => {
  const width = (useWindowDimensions().width - 3 * GAP) / 2;
  return (
    <Button guard="main" style={styles.cell} onPress={onPress}>
      <View style={{ height: width * videoAspectRatio(video) }}>
        {video.ListPic ? (
          <Picture source={video.ListPic} fit="contain" style={styles.cover} />
        ) : (
          <View style={styles.noCover}>
            <Iconfont name="icon-video" size={48} color={CommonStyle.grayC8} />
            <Text style={styles.noCoverText}>暂无封面</Text>
          </View>
        )}
      </View>
      <Text numberOfLines={2} style={styles.title}>
        {video.Title}
      </Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  grid: { padding: GAP / 2 },
  cell: {
    flexGrow: 1,
    margin: GAP / 2,
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: CommonStyle.white,
  },
  cover: { flex: 1 },
  noCover: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  noCoverText: { fontSize: 12, color: CommonStyle.black9 },
  title: { margin: 8, fontSize: 14, lineHeight: 20, color: CommonStyle.black3 },
});
