import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { Poll } from '@/appModules/cabinetShared/utils/Poll';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { appState } from '@/platform/appState';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CabinetPage } from '../../components/CabinetPage';
import { FullScreenRequestStateView } from '../../components/FullScreenRequestStateView';
import { Colors } from '../../constants/CabinetColors';
import { DeviceModel, RequestState } from '../../constants/enums';
import type { CabinetPageProps } from '../../params';
import type { NoScreenCabinetStatus } from '../../store/api/records';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { cabinet512Actions } from '../../store/cabinet512/actions';
import { CabinetBindUtil } from '../../utils/CabinetBindUtil';
import { showLockedAlert, showWarning } from '../../utils/cabinetNotices';
import { CabinetDashboard } from './CabinetDashboard';
import { EditCabinetNameModal } from './EditCabinetNameModal';
import { type Connection, cabinetCodeOf, connectionAfter } from './noScreenRules';
import { PausableTimeout } from './PausableTimeout';
import { TemperaturePicker } from './TemperaturePicker';

const POLL_INTERVAL_MS = 2000;
const OFFLINE_LIMIT_MS = 160_000;
const deviceModel = DeviceModel.LB360;

const connector = connect(
  (state: RootState) => ({
    user: state.accountIndexStore.UserInfo,
    cabinetList: state.WineCabinetRootStore.BindCabinetStore.cabinetList,
  }),
  {
    getStatus: cabinet512Actions.getCabinetNoScreenDataStart,
    sendOrder: cabinet512Actions.sendOrderToCabinetNoScreen_RequestStart,
    rename: cabinet512Actions.editCabientName_RequestStart,
    updateCabinetList: BindCabinetActions.updateCabinetList,
  },
);

type Props = CabinetPageProps<'Cabinet512IndexPage'> & ConnectedProps<typeof connector>;

interface State {
  connection: Connection;
  temperature: number;
  setTemperature: number;
  cabinetName: string;
  wineCount: number;
  isRefreshing: boolean;
}

const initialState = ({
  isUserBind,
  currentCabinetDeviceData: device,
  cabientItem: card,
}: Props['params']): State => ({
  // The cabinet list opens only cabinets that are online.
  connection: { isOnline: !isUserBind },
  temperature: device?.temperature ?? card?.temperature ?? 0,
  setTemperature: device?.setTemperature || card?.setTemp || 4,
  cabinetName: card?.name ?? '',
  wineCount: card?.wineCount ?? 0,
  isRefreshing: false,
});

/** The home of a cabinet without a screen. After a Wi-Fi set-up it first binds the cabinet. */
class Cabinet512IndexPage extends AndroidBackComponent<Props, State> {
  override state = initialState(this.props.params);
  private readonly cabinetCode = cabinetCodeOf(this.props.params.bluetoothData?.name);
  private readonly nameModal = createRef<EditCabinetNameModal>();
  private readonly picker = createRef<TemperaturePicker>();
  private readonly poll = new Poll({
    intervalMs: POLL_INTERVAL_MS,
    navigation: this.props.navigation,
    run: () => this.requestStatus(),
  });
  private readonly offlineLimit = new PausableTimeout(OFFLINE_LIMIT_MS, () => this.leave('酒柜已离线'));
  /** Until then the current cabinet is still another one. */
  private isBound = !this.props.params.isUserBind;
  private isSendToCabinet = true;
  private statusRequest?: Promise<NoScreenCabinetStatus | undefined>;

  override render() {
    const { connection, isRefreshing, temperature, cabinetName, wineCount } = this.state;
    return (
      <CabinetPage title="我的酒柜" overlay={this.renderModals()}>
        {this.cabinetCode ? (
          <ScrollView
            refreshControl={
              <RefreshControl
                refreshing={isRefreshing}
                onRefresh={this.onRefresh}
                tintColor={Colors.whiteD1}
              />
            }
          >
            <CabinetDashboard
              cabinetName={cabinetName}
              temperature={temperature}
              isOnline={connection.isOnline}
              wineCount={wineCount}
              onRename={() => this.isBound && this.nameModal.current?.open(cabinetName)}
              onSetTemperature={this.openPicker}
              onOpenWines={this.openWines}
            />
          </ScrollView>
        ) : (
          <FullScreenRequestStateView
            state={RequestState.NO_DATA}
            icon="icon-tip-full"
            title="酒柜信息有误"
          />
        )}
      </CabinetPage>
    );
  }

  private renderModals() {
    return (
      <>
        <EditCabinetNameModal
          ref={this.nameModal}
          cabinetCode={this.cabinetCode}
          rename={this.props.rename}
          successCallBackFn={cabinetName => this.setState({ cabinetName })}
        />
        <TemperaturePicker
          ref={this.picker}
          cabinetCode={this.cabinetCode}
          sendOrder={this.props.sendOrder}
          onSet={setTemperature => {
            this.setState({ setTemperature });
            this.writeSetTemperature(setTemperature);
          }}
        />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.cabinetCode) return;
    this.keep(this.poll);
    // The timeout pauses with the polling; the next offline report resumes it.
    this.keep(this.offlineLimit.reset);
    this.onBlur(this.offlineLimit.pause);
    this.keep(appState.onChange(state => state === 'background' && this.offlineLimit.pause()));
    if (this.isBound) this.load();
    else this.bind();
  }

  override onBack() {
    NoticeUtil.hideDialog();
    super.onBack();
  }

  private bind() {
    const { user, navigation } = this.props;
    CabinetBindUtil.userBindCabinetNoScreen({
      whenInFront: this.whileMounted(callback => {
        if (navigation.isFocused()) return callback();
        const cancel = this.keep(
          navigation.addListener('focus', () => {
            cancel();
            // Somebody else may have logged in meanwhile.
            if (this.props.user?.UserName === user?.UserName) callback();
          }),
        );
      }),
      deviceModel,
      cabinetCode: this.cabinetCode,
      userName: user?.UserName ?? '',
      userId: user?.AccountId ?? '',
      callbackBindCabinetSuccess: () => {
        this.isBound = true;
        this.poll.start();
      },
      callbackBindCabientFail: this.whileMounted(() => this.onBack()),
    });
  }

  private onRefresh = () => {
    if (this.state.isRefreshing || !this.isBound) return;
    this.setState({ isRefreshing: true });
    this.load();
  };

  private async load() {
    this.poll.stop();
    const status = await this.requestStatus();
    if (!this.mounted) return;
    this.setState({ isRefreshing: false });
    if (status?.tempSet) this.writeSetTemperature(status.tempSet);
    this.poll.start();
  }

  /** One request at a time. A failure is silent: the next poll may succeed. */
  private requestStatus() {
    const { cabinetCode, isSendToCabinet } = this;
    this.statusRequest ??= new Promise<NoScreenCabinetStatus | undefined>(resolve =>
      this.props.getStatus({ cabinetCode, deviceModel, isSendToCabinet }, undefined, resolve, () =>
        resolve(undefined),
      ),
    ).then(status => {
      this.statusRequest = undefined;
      if (status && this.mounted) this.onStatus(status);
      return status;
    });
    return this.statusRequest;
  }

  private onStatus({ state, temp, tempSet, name, standBy, wineCount, isSendSuccess }: NoScreenCabinetStatus) {
    const { navigation, params } = this.props;
    if (isSendSuccess) this.isSendToCabinet = false;
    if (state && params.isUserBind && !this.state.connection.isOnline)
      NoticeUtil.showNoticeToast({ type: 'success', text: '酒柜联网成功上线了', duration: 2000 });

    const connection = connectionAfter(this.state.connection, !!state, Date.now());
    if (connection.isOnline) this.offlineLimit.reset();
    else if (navigation.isFocused() && appState.current() !== 'background') this.offlineLimit.run();

    this.setState(shown => ({
      connection,
      temperature: temp ?? shown.temperature,
      setTemperature: tempSet && tempSet > 0 ? tempSet : shown.setTemperature,
      cabinetName: name || '我的酒柜',
      wineCount: wineCount ?? shown.wineCount,
    }));
    if (standBy) this.leave('酒柜已进入待机状态，需要退出');
  }

  private leave(reason: string) {
    this.poll.remove();
    this.offlineLimit.reset();
    this.picker.current?.close();
    showLockedAlert(
      reason,
      this.whileMounted(() => this.onBack()),
    );
  }

  private writeSetTemperature(setTemp: number) {
    const { cabinetList, updateCabinetList } = this.props;
    const changed = cabinetList.find(item => item.code === this.cabinetCode && item.setTemp !== setTemp);
    if (changed) updateCabinetList(cabinetList.map(item => (item === changed ? { ...item, setTemp } : item)));
  }

  private openPicker = () => {
    const { connection, setTemperature } = this.state;
    if (!connection.isOnline || connection.offlineSince) return showWarning('离线状态暂不能设置温度', 2000);
    this.picker.current?.open(setTemperature);
  };

  private openWines = () => {
    if (this.isBound)
      this.props.navigation.navigate('StoreWineIndexPage', { transitionSpec: { duration: 0 } });
  };
}

export default connector(Cabinet512IndexPage);
