import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import example1 from '@/img/shili_03.jpg';
import example2 from '@/img/shili_05.jpg';
import example3 from '@/img/shili_07.jpg';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsIos } from '@/platform/os';
import { discernWineActions } from '@/store/discernWine/actions';
import { type RootState, selectLoginRoute, selectUserName } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { Hepler } from '@/utils/Hepler';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { LabelUpload, type UploadFailure } from './LabelUpload';
import { type RegisterAdviceHandle, RegisterAdviceModal } from './RegisterAdviceModal';
import { spotPageIndex } from './spotPageIndex';
import { UploadModal } from './UploadModal';
import { wordSearchPage } from './wordSearchPage';

const failureTexts: Record<UploadFailure, string> = {
  compression: '图片太大，压缩失败！请重试下',
  start: '上传人工识别失败,请稍后再试',
  request: '上传失败,请检查下:设置-澄醴阁-网络权限是否允许',
};

const mapState = (state: RootState) => ({
  userName: selectUserName(state),
  loginRoute: selectLoginRoute(state),
});
type Props = RootPageProps<'DiscernWineFail'> & ReturnType<typeof mapState> & typeof discernWineActions;

/** No wine matched: take the photo again, send it for manual recognition, or search by name. */
class DiscernWineFail extends BasePage<Props, { isUploading: boolean }> {
  override state = { isUploading: false };
  private readonly registerAdviceModal = createRef<RegisterAdviceHandle>();
  private readonly upload = new LabelUpload<object>({
    send: this.props.requestUpload_artificialRecognition,
    cancelRequest: this.props.cancelRequestUpload_artificialRecognition,
    onSuccess: () => this.openRecords(),
    onFailure: failure => this.onError(failureTexts[failure]),
  });

  override render() {
    const { navigation, params } = this.props;
    return (
      <Page
        title="暂无法匹配您的酒款"
        status={typeof params.imageUri === 'string' ? 'ready' : 'failed'}
        overlay={
          <>
            <UploadModal
              visible={this.state.isUploading}
              text="上传人工识别中..."
              onCancel={this.onRequestCancel}
            />
            <RegisterAdviceModal ref={this.registerAdviceModal} />
          </>
        }
      >
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.heading}>抱歉！未能识别到您拍摄的酒标</Text>
          <View style={styles.examples}>
            {[example1, example2, example3].map((source, index) => (
              <Image key={index} source={source} style={styles.example} />
            ))}
          </View>
          <Button style={styles.retake} onPress={navigation.goBack}>
            <Text style={styles.buttonText}>重拍</Text>
          </Button>
          <Text style={styles.heading}>如已正确拍摄酒标,可用以下方法查询酒款</Text>
          <View style={styles.halves}>
            <View style={styles.half}>
              <Picture source={params.imageUri} style={styles.photo} />
              <Text style={styles.caption}>已拍摄的图</Text>
            </View>
            <View style={styles.half}>
              <Button guard="main" style={styles.submit} onPress={this.startUpload}>
                <Text style={styles.buttonText}>提交人工识别</Text>
              </Button>
              <Text style={styles.caption}>或文字搜索葡萄酒</Text>
              <Button
                guard="main"
                style={styles.search}
                onPress={() => navigation.navigate('WebViewPage', wordSearchPage)}
              >
                <Iconfont name="icon-search" size={15} color={CommonStyle.black9} />
                <Text style={styles.placeholder}>请输入葡萄酒名</Text>
              </Button>
            </View>
          </View>
        </ScrollView>
      </Page>
    );
  }

  override doSomeThingBeforeWillUnmount() {
    this.upload.cancel();
  }

  private startUpload = () => {
    const { navigation, params, userName, loginRoute } = this.props;
    if (!userName)
      return this.registerAdviceModal.current?.open({
        backdropPressToClose: true,
        callbackConfirm: () => navigation.navigate(loginRoute),
      });
    this.setState({ isUploading: true });
    this.upload.start(params.imageUri, {
      WineGuidId: Hepler.genId(),
      UserName: userName,
      AndroidOrIos: osIsIos ? 'IOS' : 'Android',
      ShopUserName: userName,
      IMEI: String(params.IMEI ?? null),
    });
  };

  private openRecords() {
    const { navigation, params } = this.props;
    this.setState({ isUploading: false });
    navigation.replace('WineLabelSearchRecordList', {
      IMEI: params.IMEI,
      initialPage: spotPageIndex.spotting,
      checkIsOpenNotificationFlag: true,
    });
  }

  private onError(title: string) {
    this.setState({ isUploading: false });
    NoticeUtil.showDialog({ title, cancelButtonVisible: false });
  }

  private onRequestCancel = () => {
    this.upload.cancel();
    this.setState({ isUploading: false });
    NoticeUtil.showToast({ text: '已取消上传' });
  };
}

export default connect(mapState, discernWineActions)(DiscernWineFail);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  content: { ...centred, flexGrow: 1, padding: 20, gap: 24 },
  heading: { fontSize: 15, textAlign: 'center', color: CommonStyle.black3 },
  examples: { flexDirection: 'row', gap: 8 },
  example: { width: 88, height: 117, borderRadius: 4 },
  retake: {
    ...centred,
    width: 76,
    height: 76,
    marginBottom: 16,
    borderRadius: 38,
    backgroundColor: CommonStyle.bgred,
  },
  buttonText: { fontSize: 15, color: CommonStyle.white },
  halves: { alignSelf: 'stretch', flexDirection: 'row' },
  half: { ...centred, flex: 1, gap: 12 },
  photo: { width: 110, height: 146, borderRadius: 4, borderWidth: 1, borderColor: CommonStyle.grayEEE },
  caption: { fontSize: 13, color: CommonStyle.black6 },
  submit: {
    ...centred,
    alignSelf: 'stretch',
    height: 40,
    marginBottom: 8,
    borderRadius: 4,
    backgroundColor: CommonStyle.bgred,
  },
  search: {
    ...centred,
    alignSelf: 'stretch',
    flexDirection: 'row',
    height: 38,
    gap: 4,
    marginBottom: 28,
    borderRadius: 4,
    backgroundColor: CommonStyle.bggray,
  },
  placeholder: { fontSize: 13, color: CommonStyle.black9 },
});
