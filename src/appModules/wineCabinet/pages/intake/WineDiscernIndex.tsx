import { ScrollView } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Text } from '@/components/ui/Text';
import { cameraGate } from '@/utils/device/permissionGates';
import { CabinetPage } from '../../components/CabinetPage';
import { GoldButton } from '../../components/GoldButton';
import { SamplePhoto } from '../../components/SamplePhoto';
import { BindType, DiscernPollingState } from '../../constants/enums';
import sampleLabel from '../../images/sampleLabel.jpg';
import type { CabinetPageProps } from '../../params';
import type { DiscernPollingResult } from '../../store/api/records';
import { WineDiscernActions } from '../../store/wineDiscern/actions';
import { COMMIT_FAILURE, showAlert } from '../../utils/cabinetNotices';
import { intakeStyles } from './intakeStyles';

const { saveCabinetInfoFromCabinetEditPage, pollingAccessToDiscernStart } = WineDiscernActions;
const connector = connect(null, { saveCabinetInfoFromCabinetEditPage, pollingAccessToDiscernStart });

type Props = CabinetPageProps<'WineDiscernIndex'> & ConnectedProps<typeof connector>;

/** Starts the intake that a cabinet's screen asked for, once the bottle has been taken out. */
class WineDiscernIndex extends AndroidBackComponent<Props, { isChecking: boolean }> {
  override state = { isChecking: false };

  override render() {
    return (
      <CabinetPage title="拍摄酒款正标">
        <ScrollView contentContainerStyle={intakeStyles.content}>
          <Text style={intakeStyles.text}>
            打开酒柜，从亮绿灯待编辑的酒款中取出一瓶，并<Text style={intakeStyles.stress}>拍摄其正标</Text>。
          </Text>
          <SamplePhoto source={sampleLabel} widthShare={0.38} ratio={0.62} caption="拍摄示例" />
          <GoldButton
            text="拍摄酒款正标"
            isLoading={this.state.isChecking}
            loadingText="正在检测取酒情况"
            onPress={this.onCheckWine}
          />
        </ScrollView>
      </CabinetPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.saveCabinetInfoFromCabinetEditPage(this.props.params.cabinetCiphertext ?? '');
  }

  private onCheckWine = () => {
    const { cabinetCode = '', timestamp = '' } = this.props.params;
    this.setState({ isChecking: true });
    this.props.pollingAccessToDiscernStart(
      { cabinetCode, timeStamp: timestamp },
      this.whileMounted(this.onChecked),
      this.whileMounted((message: string) => {
        this.setState({ isChecking: false });
        showAlert(message);
      }),
    );
  };

  private onChecked = ({ state, msg }: DiscernPollingResult = {}) => {
    this.setState({ isChecking: false });
    if (state === DiscernPollingState.TAKED) return void this.onTakePhoto();
    showAlert(msg || COMMIT_FAILURE, {
      backButtonClose: false,
      // Continuing without the bottle is the secondary action, so it uses the cancel button.
      ...(state === DiscernPollingState.NO_DATA && {
        confirmButtonText: '取消',
        cancelButtonVisible: true,
        cancelButtonText: '继续拍摄',
        callbackCancel: this.onTakePhoto,
      }),
    });
  };

  private onTakePhoto = async () => {
    const { navigation, params } = this.props;
    await cameraGate();
    navigation.replace('TakingPhotoForDiscern', {
      bindType: BindType.QRCODE,
      isHomeNavigation: params.isHomeNavigation,
    });
  };
}

export default connector(WineDiscernIndex);
