import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { RequestLoadingModal } from '@/components/ui/RequestLoadingModal';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { CompressionError, photoForm } from '@/utils/device/photoForm';
import { BarlessPage } from '../../components/BarlessPage';
import { DiscernBottomBar } from '../../components/cabinetComponents';
import { WinePicture } from '../../components/WinePicture';
import { Colors } from '../../constants/CabinetColors';
import { BindType } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import type { RecognitionResult } from '../../store/api/records';
import { WineDiscernActions } from '../../store/wineDiscern/actions';
import { showAlert } from '../../utils/cabinetNotices';
import { nextParams, photoParams } from './intakeParams';

const { getDiscernResultByImageStart, getDiscernResultByImageCancel } = WineDiscernActions;
const connector = connect(null, { getDiscernResultByImageStart, getDiscernResultByImageCancel });

type Props = CabinetPageProps<'DiscernPhotoPreview'> & ConnectedProps<typeof connector>;

/** Shows the label photo, and uploads it for recognition. */
class DiscernPhotoPreview extends AndroidBackComponent<Props, { isUploading: boolean }> {
  override state = { isUploading: false };
  private readonly imageUri = String(this.props.params.imageUri ?? '');
  /** Counts starts and cancels: a photo that was cancelled while it was being compressed isn't sent. */
  private uploadId = 0;

  override render() {
    const { isUploading } = this.state;
    return (
      <BarlessPage>
        <View style={styles.body}>
          <WinePicture uri={this.imageUri} style={styles.photo} />
          <Text style={styles.question}>
            {isUploading ? '正在上传中，请稍后...' : '确定上传酒款正标图？'}
          </Text>
        </View>
        <DiscernBottomBar
          buttonTakePhotoVisible={false}
          buttonLeftVisible={!isUploading}
          buttonLeftText="重拍"
          onPressButtonLeft={() => this.onBack()}
          buttonRightVisible={!isUploading}
          buttonRightText="确定"
          onPressButtonRight={this.uploadPhoto}
        />
        <RequestLoadingModal
          visible={isUploading}
          overlayColor={Colors.transparent}
          loadingBgColor={Colors.mask}
          loadingText="上传识别中...请稍候"
          closeText="取消"
          onRequestCancel={this.onRequestCancel}
        />
      </BarlessPage>
    );
  }

  override doSomeThingBeforeWillUnmount() {
    // After an iPhone's back swipe. A late reply would put this photo beside the next one's wine.
    if (this.state.isUploading) this.props.getDiscernResultByImageCancel();
  }

  private uploadPhoto = () => {
    if (this.state.isUploading) return;
    this.setState({ isUploading: true });
    const id = ++this.uploadId;
    const isWanted = () => this.mounted && id === this.uploadId;
    photoForm('imgfile', this.imageUri).then(
      form =>
        isWanted() &&
        this.props.getDiscernResultByImageStart(
          form,
          this.whileMounted(this.onResult),
          this.whileMounted(this.onError),
        ),
      error =>
        isWanted() &&
        this.onError(
          error instanceof CompressionError
            ? '图片压缩失败，请重试！'
            : '识别失败,请检查下:设置-澄醴阁-网络权限是否允许',
        ),
    );
  };

  private onRequestCancel = () => {
    this.uploadId++;
    this.props.getDiscernResultByImageCancel();
    this.setState({ isUploading: false });
  };

  private onResult = async ({ wineList }: RecognitionResult = {}) => {
    const { navigation, params } = this.props;
    const next = nextParams(params);
    if (Array.isArray(wineList) && wineList.length > 0)
      navigation.replace('DiscernResultList', { ...next, wineList, previewImageUri: this.imageUri });
    else if (params.bindType === BindType.TAKEPHOTO)
      navigation.replace('SubmitWineInfo', {
        ...next,
        ...(await photoParams(this.imageUri)),
        isShowSorryTip: true,
      });
    else navigation.replace('WineDiscernError', next);
  };

  /** The page stays, so that the same photo can be sent again. */
  private onError = (message: string) => {
    this.setState({ isUploading: false });
    showAlert(message);
  };
}

export default connector(DiscernPhotoPreview);

const MARGIN = DeviceInfo.WINDOW_HEIGHT * 0.12;

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', paddingTop: MARGIN },
  photo: { flex: 1, width: '80%' },
  question: { height: MARGIN, lineHeight: MARGIN, fontSize: 16, color: Colors.whiteD1 },
});
