import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { NETWORK_FAILURE } from '@/appModules/cabinetShared/store/cabinetRequest';
import { settledCount } from '@/appModules/cabinetShared/utils/wineInput';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import type { Id } from '@/store/api/params';
import { eventBus } from '@/utils/eventBus';
import { TimeUtil } from '@/utils/TimeUtil';
import { CabinetForm } from '../../components/CabinetForm';
import { BlueButton, Card, FieldRow, FormScroll, LinkRow, Row, yearField } from '../../components/formParts';
import { LoadingView, VirCabinetPage } from '../../components/virCabinetComponents';
import { EventNames } from '../../constants/events';
import { Colors, virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { CabinetActions, VirWineDiscernActions } from '../../store/actions';
import type { VirLabelQueueEntry } from '../../store/records';
import { labelPhotos } from '../../utils/labelPhotos';
import { optionalYearProblem, yearToSend } from '../../utils/virCabinetUtils';
import { MoveLayerModal } from './MoveLayerModal';

const NO_LAYER = -1;
const PHOTO_WIDTH = DeviceInfo.WINDOW_WIDTH * 0.4;

const connector = connect(null, { ...CabinetActions, ...VirWineDiscernActions });

type Props = VirCabinetPageProps<'SubmitWineInfo'> & ConnectedProps<typeof connector>;

interface State {
  layerNumber: number;
  inputWineYear: string;
  inputNumValue: string;
}

/** Creates the photographed bottles without a name, and queues their photo for recognition. */
class SubmitWineInfo extends CabinetForm<Props, State> {
  override state = {
    layerNumber: Number(this.props.params.layerNumber) || NO_LAYER,
    inputWineYear: '',
    inputNumValue: '1',
  };
  private readonly moveLayerModal = createRef<ModalBoxHandle>();

  override render() {
    const { imageUri, imageWidth, imageHeight } = this.props.params;
    const { layerNumber, inputWineYear, inputNumValue } = this.state;
    const height = PHOTO_WIDTH / (imageWidth && imageHeight ? imageWidth / imageHeight : 0.62);
    return (
      <VirCabinetPage
        title="确认酒款正标图"
        onBack={this.goBack}
        avoidKeyboard
        overlay={this.renderOverlay()}
      >
        <FormScroll>
          {!!imageUri && <Picture source={imageUri} fit="contain" style={[styles.photo, { height }]} />}
          <Card>
            <FieldRow
              {...yearField}
              value={inputWineYear}
              onChangeText={text => this.setState({ inputWineYear: text.trim() })}
            />
            <Row label="存储数量">
              <CountStepper
                theme={virCabinetTheme}
                count={inputNumValue}
                onChange={count => this.setState({ inputNumValue: count })}
              />
            </Row>
            <LinkRow label={`当前酒款计划存放在第${layerNumber}层`} value="修改" onPress={this.chooseLayer} />
          </Card>
        </FormScroll>
        <View style={styles.buttons}>
          <BlueButton text="重拍" guard="main" style={[styles.button, styles.retake]} onPress={this.retake} />
          <BlueButton text="提交" style={styles.button} onPress={this.onSubmitWineInfo} />
        </View>
      </VirCabinetPage>
    );
  }

  private renderOverlay() {
    return (
      <>
        <MoveLayerModal
          box={this.moveLayerModal}
          title="修改酒款存放层次"
          showCapacity
          layerNumber={this.state.layerNumber}
          sureBtnCallBackFn={layerNumber => this.setState({ layerNumber })}
        />
        <LoadingView ref={this.loadingView} />
      </>
    );
  }

  private chooseLayer = () => {
    keyboard.dismiss();
    this.moveLayerModal.current?.open();
  };

  private retake = () =>
    this.props.navigation.replace('TakingPhotoForDiscern', {
      layerNumber: this.state.layerNumber,
      transitionSpec: { duration: 0 },
    });

  private onSubmitWineInfo = () =>
    this.submit({
      problem:
        optionalYearProblem(this.state.inputWineYear) ??
        (this.state.layerNumber === NO_LAYER ? '抱歉，酒柜层号获取失败' : undefined),
      send: this.send,
    });

  private send = async () => {
    const { layerNumber: layer, inputWineYear, inputNumValue } = this.state;
    const year = yearToSend(inputWineYear);
    const form = new FormData();
    form.append('layer', String(layer));
    form.append('year', year);
    form.append('quantity', settledCount(inputNumValue));

    // Kept before the request, so that the bottles are queued the moment they exist.
    const imageUri = await labelPhotos.keep(this.props.params.imageUri ?? '');
    const fail = (message: string) => {
      labelPhotos.remove(imageUri);
      this.failSubmission(message);
    };
    this.props.submitCustomWineDataStart(
      form,
      ids =>
        ids?.length ? this.onCreated({ imageUri, virWineIds: ids, year, layer }) : fail(NETWORK_FAILURE),
      fail,
    );
  };

  private onCreated(entry: VirLabelQueueEntry) {
    this.props.submitCustomWineDataSuccess(entry.virWineIds.map(id => waitingWine(id, entry)));
    this.props.pushDiscernWineLableSuccess(entry);
    eventBus.emit(EventNames.startWineLablePollingTask, {});
    this.endSubmission();
    this.onBack();
  }
}

export default connector(SubmitWineInfo);

const waitingWine = (id: Id, { imageUri, year, layer }: VirLabelQueueEntry) => ({
  id,
  layer,
  year,
  pictureUrl: imageUri,
  chineseName: '',
  foreignName: '',
  areas: '',
  grapeVarietys: '',
  price: '',
  isCustom: false,
  isRecognition: false,
  createdTime: TimeUtil.toString(new Date(), 'yyyy-MM-dd HH:mm:ss'),
});

const styles = StyleSheet.create({
  photo: { width: PHOTO_WIDTH, alignSelf: 'center', marginVertical: 12, borderRadius: 8 },
  buttons: { flexDirection: 'row', gap: 12, padding: 12 },
  button: { flex: 1 },
  retake: { backgroundColor: Colors.black303030 },
});
