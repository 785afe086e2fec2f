import { keepOpen } from '@/appModules/cabinetShared/utils/closeAfterOther';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { appState } from '@/platform/appState';
import { keyboard } from '@/platform/keyboard';
import { wifi } from '@/platform/wifi';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { deviceDataFrame, deviceDataOf, wifiFailureOf, wifiFrame } from '../../bluetooth/frames';
import { MyBle } from '../../bluetooth/MyBle';
import { GoldButton } from '../../components/GoldButton';
import { FormHint } from '../../components/wineInput/FormHint';
import { FormField, FormRow } from '../../components/wineInput/FormRow';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetDeviceData, CabinetPageProps } from '../../params';
import { showLockedAlert, showWarning } from '../../utils/cabinetNotices';
import { lacksLocation, showLocationRefused } from './locationPermission';
import { SetupFrame, setupStyles } from './SetupFrame';

const REPLY_LIMIT_MS = 180_000;
const MIN_PASSWORD_LENGTH = 8;
const { ACCESS_FINE_LOCATION } = PermissionUtil.Permissions;

interface State {
  phase: 'editing' | 'sending' | 'succeeded';
  wifiSSID: string;
  wifiPassword: string;
  showsPassword: boolean;
  errorMsg: string;
}

/** Sends the Wi-Fi name and password to the connected cabinet. */
export default class SetCabinetWifiPage extends AndroidBackComponent<
  CabinetPageProps<'SetCabinetWifiPage'>,
  State
> {
  override state: State = {
    phase: 'editing',
    wifiSSID: '',
    wifiPassword: '',
    showsPassword: false,
    errorMsg: '',
  };
  private currentCabinetDeviceData: CabinetDeviceData | null = null;
  /** The system's prompt sends the app to the background, and its return must not prompt again. */
  private isAskingPermission = false;

  override render() {
    const { phase, wifiSSID, wifiPassword, showsPassword, errorMsg } = this.state;
    const name = this.props.params.bluetoothData?.name;
    const field = {
      maxLength: 100,
      editable: phase === 'editing',
      autoCapitalize: 'none',
      autoCorrect: false,
    } as const;
    return (
      <SetupFrame title="连接无线网络" caption={name ? `请为酒柜${name}连接无线网络` : '连接无线网络'}>
        <FormRow>
          <FormField
            {...field}
            value={wifiSSID}
            placeholder="请输入Wi-Fi名称"
            onChangeText={text => this.setState({ wifiSSID: text })}
          />
        </FormRow>
        <FormRow>
          <FormField
            {...field}
            value={wifiPassword}
            placeholder="请输入Wi-Fi密码(若无密码可不填)"
            secureTextEntry={!showsPassword}
            onChangeText={text => this.setState({ wifiPassword: text })}
          />
          <Button
            label={showsPassword ? '隐藏密码' : '显示密码'}
            hitSlop={12}
            onPress={() => this.setState({ showsPassword: !showsPassword })}
          >
            <Iconfont name={showsPassword ? 'icon-eye' : 'icon-eye-hide'} color={Colors.gray888} />
          </Button>
        </FormRow>
        {!!errorMsg && <FormHint text={errorMsg} color={Colors.errorMsg} />}
        {phase !== 'succeeded' && (
          <GoldButton
            text="确定"
            isLoading={phase === 'sending'}
            loadingText="正在设置酒柜Wi-Fi中...请稍后"
            style={setupStyles.action}
            onPress={this.send}
          />
        )}
      </SetupFrame>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.keep(keepOpen(this.props.screenProps.homeNavigation));
    let previous = appState.current();
    this.keep(
      appState.onChange(state => {
        if (previous === 'background' && state === 'active') this.fillWifiName();
        if (state !== 'inactive') previous = state;
      }),
    );
    // Without the device data the next page starts from what the server reports.
    MyBle.BleWrite(
      deviceDataFrame(),
      reply => (this.currentCabinetDeviceData = deviceDataOf(reply)),
      () => {},
    );
    this.fillWifiName();
  }

  override doSomeThingBeforeWillUnmount() {
    if (this.state.phase !== 'succeeded') MyBle.onDestroy();
  }

  private async fillWifiName() {
    if (this.state.wifiSSID) return;
    if ((await lacksLocation(ACCESS_FINE_LOCATION)) && !(await this.requestLocationPermission())) return;
    const name = await wifi.currentSsid().catch(() => '');
    this.setState(({ wifiSSID }) => ({ wifiSSID: wifiSSID || name }));
  }

  private async requestLocationPermission() {
    if (this.isAskingPermission || !this.mounted) return false;
    this.isAskingPermission = true;
    const isGranted = await PermissionUtil.requestPermission(ACCESS_FINE_LOCATION).catch(() => false);
    if (isGranted) this.isAskingPermission = false;
    else if (this.mounted)
      showLocationRefused('获取当前连接的Wi-Fi名称', () => (this.isAskingPermission = false));
    return isGranted;
  }

  private send = () => {
    if (this.state.phase !== 'editing') return;
    const ssid = this.state.wifiSSID.trim();
    const typedPassword = this.state.wifiPassword.trim();
    const password = ExtraUtil.isNullStr(typedPassword) ? '' : typedPassword;
    if (ExtraUtil.isNullStr(ssid)) return showWarning('请先输入Wi-Fi名称');
    if (password && password.length < MIN_PASSWORD_LENGTH) return showWarning('Wi-Fi密码长度至少8位');
    const frame = wifiFrame(ssid, password);
    if (!frame) return showWarning('Wi-Fi名称或密码过长');
    if (!MyBle.isConnected) return showLockedAlert('没有连接到酒柜蓝牙');

    keyboard.dismiss();
    this.setState({ phase: 'sending', errorMsg: '' });
    let isSettled = false;
    const settle = (failure?: string) => {
      if (isSettled || !this.mounted) return;
      isSettled = true;
      cancelLimit();
      if (failure) this.onFailure(failure);
      else this.onSuccess();
    };
    const cancelLimit = this.after(REPLY_LIMIT_MS, () => settle('酒柜Wi-Fi设置失败，设置超时'));
    MyBle.BleWrite(
      frame,
      reply => settle(wifiFailureOf(reply)),
      reason =>
        settle(`${typeof reason === 'string' ? reason : '酒柜蓝牙已断开'}，请返回重新连接酒柜蓝牙配网`),
    );
  };

  private onFailure(errorMsg: string) {
    this.setState({ phase: 'editing', errorMsg });
    showLockedAlert(errorMsg);
  }

  private onSuccess() {
    const { navigation, params } = this.props;
    MyBle.onDestroy();
    this.setState({ phase: 'succeeded' });
    showLockedAlert('酒柜Wi-Fi已设置成功', () => {
      if (params.isSetCurrentCabinetWifi) return this.onBack();
      navigation.replace('Cabinet512IndexPage', {
        isUserBind: true,
        bluetoothData: params.bluetoothData,
        currentCabinetDeviceData: this.currentCabinetDeviceData,
      });
    });
  }
}
