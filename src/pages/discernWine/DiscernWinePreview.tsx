import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { Picture } from '@/components/ui/Picture';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsIos } from '@/platform/os';
import { discernWineActions } from '@/store/discernWine/actions';
import type { LabelRecognition } from '@/store/discernWine/records';
import { type RootState, selectUserName } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { LabelUpload } from './LabelUpload';
import { recognitionOutcome } from './recognitionOutcome';
import { UploadModal } from './UploadModal';

const mapState = (state: RootState) => ({ userName: selectUserName(state) });
type Props = RootPageProps<'DiscernWinePreview'> & ReturnType<typeof mapState> & typeof discernWineActions;

/** Shows the photo while it is recognised, then is replaced by the result page. */
class DiscernWinePreview extends BasePage<Props, { isUploading: boolean }> {
  override state = { isUploading: false };
  private readonly nav = pageNavigator(this.props.navigation, 'DiscernWinePreview/');
  private readonly hasPhoto = typeof this.props.params.imageUri === 'string';
  private readonly upload = new LabelUpload<LabelRecognition>({
    send: this.props.requestDiscernWine,
    cancelRequest: this.props.cancelRequestDiscernWine,
    onSuccess: reply => this.onReply(reply),
    onFailure: failure =>
      this.onError(
        failure === 'compression'
          ? '图片太大，压缩失败！请重拍试下'
          : '识别失败,请检查下:设置-澄醴阁-网络权限是否允许',
      ),
  });

  override render() {
    if (!this.hasPhoto) return <Page title="拍照查酒" status="failed" />;
    return (
      <Page
        bar={<CustomStatusBar theme={osIsIos ? undefined : themeSet.RED_THEME} />}
        overlay={
          <UploadModal
            visible={this.state.isUploading}
            text="上传识别中...请稍候"
            onCancel={this.onRequestCancel}
          />
        }
      >
        <View style={styles.centre}>
          <View style={styles.viewfinder}>
            <Picture source={this.props.params.imageUri} style={styles.photo} />
            {corners.map((corner, index) => (
              <View key={index} style={[styles.corner, corner]} />
            ))}
          </View>
        </View>
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.hasPhoto) return;
    this.onFocus(this.startUpload);
    // A response while covered would close the page above. Coming back uploads again.
    this.onBlur(this.upload.cancel);
    this.keep(this.upload.cancel);
  }

  private startUpload = () => {
    const { params, userName } = this.props;
    this.setState({ isUploading: true });
    this.upload.start(params.imageUri, {
      UserName: userName ?? '',
      IMEI: String(params.IMEI ?? null),
      RegisterChannel: osIsIos ? 'IOS' : 'AndroidRN',
    });
  };

  private onReply(reply: LabelRecognition) {
    const { navigation, params } = this.props;
    const query = reply.returnData ? `?params=${JSON.stringify(reply.returnData)}` : '';
    this.nav.track({ remark: '拍照识别成功', traceRoute: `result${query}` });
    const outcome = recognitionOutcome(reply);
    if (outcome.kind === 'error') return this.onError(outcome.message);
    this.setState({ isUploading: false });
    if (outcome.kind === 'wine') navigation.replace('WineRecognitionResultIndex', outcome.params);
    else navigation.replace('DiscernWineFail', { imageUri: params.imageUri, IMEI: params.IMEI });
  }

  private onError(title: string) {
    this.leave();
    NoticeUtil.showDialog({ title, cancelButtonVisible: false });
  }

  private onRequestCancel = () => {
    this.upload.cancel();
    this.leave();
    NoticeUtil.showToast({ text: '已取消上传' });
  };

  private leave() {
    this.setState({ isUploading: false });
    this.props.navigation.close();
  }
}

export default connect(mapState, discernWineActions)(DiscernWinePreview);

const corners = [
  { top: 0, left: 0, borderTopWidth: 3, borderLeftWidth: 3 },
  { top: 0, right: 0, borderTopWidth: 3, borderRightWidth: 3 },
  { bottom: 0, left: 0, borderBottomWidth: 3, borderLeftWidth: 3 },
  { bottom: 0, right: 0, borderBottomWidth: 3, borderRightWidth: 3 },
];

const styles = StyleSheet.create({
  centre: { flex: 1, justifyContent: 'center', paddingHorizontal: 36 },
  viewfinder: { aspectRatio: 2 / 3, padding: 10 },
  photo: { flex: 1 },
  corner: { position: 'absolute', width: 30, height: 30, borderColor: CommonStyle.bgred },
});
