import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { appState } from '@/platform/appState';
import type { BluetoothDevice } from '@/platform/bluetooth/types';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { countSteps } from '@/utils/countSteps';
import { leavingApp } from '@/utils/device/leavingApp';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { MyBle } from '../../bluetooth/MyBle';
import { GoldButton } from '../../components/GoldButton';
import { SelectionMark } from '../../components/SelectionMark';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetPageProps } from '../../params';
import { showAlert, showLockedAlert, showWarning } from '../../utils/cabinetNotices';
import { lacksLocation, showLocationRefused } from './locationPermission';
import { SetupFrame, setupStyles } from './SetupFrame';

const CABINET_SERVICE = '0000a00a-0000-1000-8000-00805f9b34fb';
const SCAN_SECONDS = osIsIos ? 3 : 4;
const CONNECT_LIMIT_MS = 60_000;
const PERMISSION_DELAY_MS = 200;
const { ACCESS_COARSE_LOCATION } = PermissionUtil.Permissions;

interface State {
  phase: 'beforeScan' | 'scanning' | 'listed' | 'connecting';
  devices: BluetoothDevice[];
  selected?: BluetoothDevice;
  secondsLeft: number;
}

const nameOf = ({ name, localName }: BluetoothDevice) => name || localName;

const selectOnlyDevice = ({ devices }: State) => ({
  phase: 'listed' as const,
  selected: devices.length === 1 ? devices[0] : undefined,
});

const openBluetoothSettings = () => {
  leavingApp();
  if (osIsIos) RNBridgeModuleUtil.gotoAppSetting();
  else nativeModules.VersionModule?.gotoSettingByName('android.settings.BLUETOOTH_SETTINGS');
};

/** Finds a cabinet without a screen over Bluetooth and hands the connection to the Wi-Fi page. */
export default class SelectCabinetLanYaPage extends AndroidBackComponent<
  CabinetPageProps<'SelectCabinetLanYaPage'>,
  State
> {
  override state: State = { phase: 'beforeScan', devices: [], secondsLeft: SCAN_SECONDS };
  /** Set when a known cabinet is to join another network. */
  private readonly wantedName =
    this.props.params.isSetCurrentCabinetWifi && String(this.props.params.bluetoothData?.name ?? '');
  private connectIsSuccess = false;
  private stopCountdown?: () => void;
  private cancelConnectLimit?: () => void;
  private stopWaitingForReturn?: () => void;

  override render() {
    const { phase, devices, selected } = this.state;
    return (
      <SetupFrame title="设备蓝牙" caption="我的设备">
        {devices.map(device => (
          <Button
            key={device.id}
            role="radio"
            aria-checked={device === selected}
            style={setupStyles.row}
            onPress={() => this.select(device)}
          >
            <Text style={setupStyles.name}>{nameOf(device)}</Text>
            <SelectionMark isSelected={device === selected} />
          </Button>
        ))}
        <View style={styles.status}>
          {phase === 'scanning' && <ActivityIndicator color={Colors.whiteD1} />}
          {phase === 'listed' && devices.length === 0 && (
            <Text style={styles.empty}>
              {this.wantedName
                ? `没有扫描到酒柜${this.wantedName}的蓝牙，请保证酒柜已通电并在附近`
                : '暂时没有扫描到可以匹配的酒柜蓝牙'}
            </Text>
          )}
        </View>
        {this.renderActions()}
      </SetupFrame>
    );
  }

  private renderActions() {
    const { phase, devices, secondsLeft } = this.state;
    if (phase === 'scanning')
      return <GoldButton text="" isLoading loadingText={`正在扫描酒柜蓝牙中...请稍后 ${secondsLeft}s`} />;
    if (phase === 'connecting')
      return <GoldButton text="" isLoading loadingText="正在连接酒柜蓝牙中...请稍后" />;
    if (devices.length === 0) return <GoldButton text="重新扫描设备" guard="main" onPress={this.startScan} />;
    return (
      <>
        <GoldButton text="连接设备" onPress={this.connect} />
        <Button guard="main" style={styles.status} onPress={this.startScan}>
          <Text style={styles.link}>重新扫描设备</Text>
        </Button>
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    MyBle.Init(this.whileMounted(this.startScan));
  }

  override doSomeThingBeforeWillUnmount() {
    if (this.connectIsSuccess) return;
    MyBle.StopSearchBle();
    MyBle.onDestroy();
  }

  private startScan = async () => {
    if (appState.current() === 'background') return this.startScanOnReturn();
    if (!MyBle.isBleOpen)
      return showAlert('手机蓝牙已经关闭，请先打开蓝牙', { callbackConfirm: openBluetoothSettings });
    if (!(await lacksLocation(ACCESS_COARSE_LOCATION))) return this.scan();
    this.after(PERMISSION_DELAY_MS, async () => {
      if (await PermissionUtil.requestPermission(ACCESS_COARSE_LOCATION).catch(() => false)) this.scan();
      else if (this.mounted) showLocationRefused('没有扫描到酒柜设备，扫描');
    });
  };

  /** The system's question or settings for Bluetooth are open. Behind them Android reports no devices. */
  private startScanOnReturn() {
    this.stopWaitingForReturn?.();
    this.stopWaitingForReturn = this.keep(
      appState.onChange(state => {
        if (state !== 'active') return;
        this.stopWaitingForReturn?.();
        this.startScan();
      }),
    );
  }

  private scan() {
    if (!this.mounted || this.connectIsSuccess) return;
    // The adapter may have been switched off and on during an attempt to connect.
    this.cancelConnectLimit?.();
    MyBle.DisconnectBle();
    this.setState({ phase: 'scanning', devices: [], selected: undefined, secondsLeft: SCAN_SECONDS });
    this.stopCountdown?.();
    this.stopCountdown = this.keep(
      countSteps(SCAN_SECONDS, 1000, secondsLeft =>
        secondsLeft > 0 ? this.setState({ secondsLeft }) : this.endScan(),
      ),
    );
    MyBle.SearchBle(
      this.wantedName || 'LB',
      [CABINET_SERVICE],
      this.onFound,
      this.whileMounted(error => showLockedAlert(typeof error === 'string' ? error : '酒柜蓝牙扫描失败')),
      this.endScan,
      SCAN_SECONDS * 1000,
    );
  }

  private onFound = (device: BluetoothDevice) => {
    this.setState(({ devices }) =>
      devices.some(({ id }) => id === device.id) ? null : { devices: [...devices, device] },
    );
    if (nameOf(device) === this.wantedName) this.endScan();
  };

  private endScan = () => {
    this.stopCountdown?.();
    MyBle.StopSearchBle();
    this.setState(selectOnlyDevice);
  };

  private select(device: BluetoothDevice) {
    if (this.connectIsSuccess) return;
    if (this.state.phase === 'scanning') return showWarning('正在扫描酒柜蓝牙中，请稍后选择');
    if (this.state.phase === 'connecting') return showWarning('正在连接酒柜蓝牙中，请稍后选择');
    this.setState({ selected: device });
  }

  private connect = () => {
    const { navigation, params } = this.props;
    const device = this.state.selected;
    if (!device) return showWarning('请先选择需要连接的酒柜蓝牙');
    this.setState({ phase: 'connecting' });
    this.cancelConnectLimit?.();
    this.cancelConnectLimit = this.after(CONNECT_LIMIT_MS, () => {
      MyBle.DisconnectBle();
      this.setState(selectOnlyDevice);
      showLockedAlert('酒柜蓝牙连接超时');
    });
    MyBle.ConnectBle(
      device.id,
      device.serviceUUIDs?.[0] ?? '',
      (id, notifyId, writeId) => {
        this.cancelConnectLimit?.();
        this.connectIsSuccess = true;
        navigation.replace('SetCabinetWifiPage', {
          isSetCurrentCabinetWifi: params.isSetCurrentCabinetWifi,
          bluetoothData: { name: nameOf(device), id, notifyId, writeId },
        });
      },
      reason => {
        this.cancelConnectLimit?.();
        this.setState({ phase: 'listed' });
        showLockedAlert(typeof reason === 'string' ? `酒柜蓝牙连接失败，${reason}` : '酒柜蓝牙连接失败');
      },
    );
  };
}

const styles = StyleSheet.create({
  status: { minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  empty: { fontSize: 14, color: Colors.gray888, textAlign: 'center' },
  link: { fontSize: 15, color: Colors.gold },
});
