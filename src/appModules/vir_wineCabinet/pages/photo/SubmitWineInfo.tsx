import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { CountStepper } from '@/appModules/cabinetShared/components/CountStepper';
import { NETWORK_FAILURE } from '@/appModules/cabinetShared/store/cabinetRequest';
import { outcomeOf, readData } from '@/appModules/cabinetShared/store/outcomeOf';
import { settledCount } from '@/appModules/cabinetShared/utils/wineInput';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { keyboard } from '@/platform/keyboard';
import type { Id } from '@/store/api/params';
import { currentStore } from '@/store/currentStore';
import { added } from '@/store/kit/added';
import { submitOnce } from '@/store/kit/submitOnce';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { TimeUtil } from '@/utils/TimeUtil';
import { CabinetForm } from '../../components/CabinetForm';
import { BlueButton, Card, FieldRow, FormScroll, LinkRow, Row, yearField } from '../../components/formParts';
import { LoadingView, VirCabinetPage } from '../../components/virCabinetComponents';
import { EventNames } from '../../constants/events';
import { Colors, virCabinetTheme } from '../../constants/VirCabinetColors';
import type { VirCabinetPageProps } from '../../params';
import { CabinetActions, RequestActions, VirWineDiscernActions } from '../../store/actions';
import { allWines, isSame } from '../../store/CabinetStore';
import type { VirCabinetData, VirLabelQueueEntry } from '../../store/records';
import { selectCabinetStore } from '../../store/selectors';
import { virWineCabinetAppAPI as api } from '../../store/virWineCabinetAppAPI';
import { labelPhotos } from '../../utils/labelPhotos';
import { optionalYearProblem, yearToSend } from '../../utils/virCabinetUtils';
import { MoveLayerModal } from './MoveLayerModal';

const NO_LAYER = -1;
const PHOTO_WIDTH = DeviceInfo.WINDOW_WIDTH * 0.4;

const connector = connect(
  (state: RootState) => {
    const { currentCabinet, cabinetData } = selectCabinetStore(state);
    return { cabinetId: currentCabinet.id, cabinetName: cabinetData.cabinetName };
  },
  { ...CabinetActions, ...VirWineDiscernActions },
);

type Props = VirCabinetPageProps<'SubmitWineInfo'> & ConnectedProps<typeof connector>;

interface State {
  layerNumber: number;
  inputWineYear: string;
  inputNumValue: string;
}

const submitBottles = submitOnce<VirLabelQueueEntry>('酒柜首页（下拉刷新）');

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
    const quantity = Number(settledCount(inputNumValue));

    // Kept before the request, so that the bottles are queued the moment they exist. After a failure the copy is
    // removed when the home page next opens.
    const imageUri = await labelPhotos.keep(this.props.params.imageUri ?? '');
    const entryOf = (virWineIds: Id[]) => ({ imageUri, virWineIds, year, layer });
    const { cabinetId, cabinetName } = this.props;

    const { result, error } = await submitBottles({
      send: async () => {
        const form = new FormData();
        // Another cabinet may be open by now.
        form.append('virCabinetId', String(cabinetId));
        form.append('layer', String(layer));
        form.append('year', year);
        form.append('quantity', String(quantity));
        const { result: ids, ...failure } = await outcomeOf<Id[] | undefined>((...callbacks) =>
          VirWineDiscernActions.submitCustomWineDataStart(form, ...callbacks),
        );
        return ids?.length
          ? { result: entryOf(ids) }
          : { ...failure, error: failure.error ?? NETWORK_FAILURE };
      },
      read: async () =>
        allWines(
          await readData<VirCabinetData | undefined>((...callbacks) =>
            RequestActions.requestStart(api.GetCabinetAllLayersInfoById, cabinetId, undefined, ...callbacks),
          ),
        ),
      find: (before, now) => {
        const newWines = added(before, now, 'id').filter(
          wine => !wine.isRecognition && isSame(wine.layer, layer) && (wine.year ?? '') === year,
        );
        return newWines.length >= quantity
          ? entryOf(newWines.slice(-quantity).map(({ id }) => id))
          : undefined;
      },
      text: `上次提交的${quantity}瓶酒已经存入${cabinetName ? `“${cabinetName}”` : ''}第${layer}层`,
      onSuccess: entry => {
        this.queueBottles(entry, cabinetId);
        labelPhotos.release(imageUri);
      },
    });
    if (error) {
      labelPhotos.release(imageUri);
      return this.failSubmission(error);
    }
    this.endSubmission();
    if (result) this.onBack();
  };

  private queueBottles(entry: VirLabelQueueEntry, cabinetId: unknown) {
    const { currentCabinet, cabinetData } = selectCabinetStore(currentStore().getState());
    // The home page may have loaded them already, or show another cabinet by now.
    const isShown = allWines(cabinetData).some(({ id }) => isSame(id, entry.virWineIds[0]));
    if (!isShown && currentCabinet.id === cabinetId)
      this.props.submitCustomWineDataSuccess(entry.virWineIds.map(id => waitingWine(id, entry)));
    this.props.pushDiscernWineLableSuccess(entry);
    eventBus.emit(EventNames.startWineLablePollingTask, {});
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
