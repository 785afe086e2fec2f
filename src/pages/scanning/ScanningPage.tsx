import { connect } from 'react-redux';
import { QRScannerView } from '@/components/media/qrScannerView/QRScannerView';
import { ScannerHeader } from '@/components/media/qrScannerView/ScannerHeader';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { ScanningLoginStates } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { outsideNavigation } from '@/navigation/outsideTarget';
import type { ProductInfoParams, RootPageProps } from '@/navigation/rootParams';
import { linking } from '@/platform/linking';
import type { CodeEvent } from '@/platform/scanner/types';
import { currentStore } from '@/store/currentStore';
import { loginActions } from '@/store/login/actions';
import { type RootState, selectAccount, selectLoginRoute, selectUserName } from '@/store/selectors';
import { setCookie } from '@/utils/device/cookies';
import { leavingApp } from '@/utils/device/leavingApp';
import { NoticeUtil } from '@/utils/NoticeUtil';
import type { CabinetScanning, ScannerPage } from './cabinetScanning';
import { scannedCode } from './scannedCode';
import { showScanDialog } from './showScanDialog';

const REARM_DELAY_MS = 500;
/** A code in view is reported once a second. */
const OUT_OF_VIEW_MS = 2500;
const PURCHASE_SOURCE_LIFE_MS = 7_200_000;

const mapState = (state: RootState) => ({
  userName: selectUserName(state),
  loginRoute: selectLoginRoute(state),
  hasCabinet: state.WineCabinetRootStore.BindCabinetStore.cabinetList.length > 0,
});
const actions = { scanningLoginStart: loginActions.scanningLoginStart };
type Props = RootPageProps<'ScanningPage'> &
  ReturnType<typeof mapState> &
  typeof actions & { cabinets: CabinetScanning };

/** Scans any code and opens its destination, one code at a time. */
class ScanningPage extends AndroidBackComponent<Props> implements ScannerPage {
  modelDismissTimer?: ReturnType<typeof setTimeout>;
  private isScanning = false;
  /** The binding's dialogs re-arm the scanner, also when they follow a login. */
  private isBinding = false;
  private cancelRearm?: () => void;
  private lastText = '';
  /** When the code that led to another page was last seen. It is ignored until it has left the view. */
  private lastSeenAt = Number.NEGATIVE_INFINITY;

  override render() {
    const title = String(this.props.params.title || '扫一扫');
    return (
      <QRScannerView
        title={title}
        hintText="提示：若二维码和条码同时存在，请遮挡其一"
        scanBarAnimateReverse
        renderHeaderView={() => <ScannerHeader title={title} onBack={() => this.onBack()} />}
        onScanResult={this.onReceiveCode}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    this.onFocus(this.resume);
    this.onBlur(() => this.cancelRearm?.());
    // The code that led a guest to the login may still be in view, and now it works.
    this.listen(DeviceEvents.loginStateChange, () => (this.lastText = ''));
  }

  finishScanning = () => {
    this.isBinding = false;
    this.cancelRearm?.();
    this.cancelRearm = this.after(REARM_DELAY_MS, () => (this.isScanning = false));
  };

  private resume = () => {
    if (!this.isScanning || this.isBinding) return;
    this.lastSeenAt = Date.now();
    this.finishScanning();
  };

  private onReceiveCode = (event: CodeEvent) => {
    const { data, format } = event.barcodes
      ? { ...event.barcodes[0] }
      : { data: event.data, format: event.type };
    const text = data?.trim();
    if (!text || !this.props.navigation.isFocused()) return;
    if (text === this.lastText && Date.now() - this.lastSeenAt < OUT_OF_VIEW_MS) this.lastSeenAt = Date.now();
    else this.doReceiveCodeData(text, format);
  };

  private doReceiveCodeData(text: string, type?: string) {
    if (this.isScanning) return;
    this.isScanning = true;
    this.lastText = text;
    this.lastSeenAt = Number.NEGATIVE_INFINITY;
    const code = scannedCode(text, type);
    switch (code.kind) {
      case 'webPage':
        return this.toWebViewPage(code.url);
      case 'computerLogin':
        return this.onLoginByQrCode(code.token);
      case 'product':
        return this.toProduct(code.params, code.source);
      case 'cabinetScreen':
        return this.toCabinetDiscern(code.payload);
      case 'smartLabel':
        return this.toSmartLabel(code.rfId);
      case 'cabinet':
        return this.onBindCabinet(text);
      case 'outsideLink':
        return this.offerBrowser(text);
      case 'refused':
        return this.refuse(code.reason);
    }
  }

  private refuse = (reason: string) => showScanDialog(reason, this.finishScanning);

  private toWebViewPage(url: string) {
    const target = { PageName: 'WebViewPage', PageParams: { url, title: '', showNavBar: true } };
    const navigation = outsideNavigation(this.props.navigation);
    JumpInterceptor.doJumpInterceptor(target, navigation, false, true).catch(console.warn);
    // Some links open another app or nothing, and this page stays on top.
    this.cancelRearm = this.after(OUT_OF_VIEW_MS, this.resume);
  }

  private onLoginByQrCode(token: string) {
    const { userName, loginRoute, navigation } = this.props;
    if (!userName) return navigation.navigate(loginRoute);
    this.props.scanningLoginStart(
      { token, state: ScanningLoginStates.SCANNING, userName },
      this.whileMounted(() => navigation.navigate('ScanningLogin', { token })),
      this.whileMounted(this.refuse),
    );
  }

  private toProduct(params: ProductInfoParams, source?: string) {
    if (source)
      setCookie(source, 'WINE_PURCHASE_SOURCE', new Date(Date.now() + PURCHASE_SOURCE_LIFE_MS).toISOString());
    this.props.navigation.replace('ProductInfo', params);
  }

  private toCabinetDiscern(cabinetCiphertext: string) {
    const cabinet = this.props.cabinets.getCabinetInfoFromEditPageQrCode(cabinetCiphertext);
    if (!cabinet) return this.refuse('酒柜信息有误');
    this.props.navigation.replace('WineCabinetContain', {
      initialRouteName: 'WineDiscernIndex',
      initialRouteParams: { cabinetCiphertext, ...cabinet, isHomeNavigation: true },
    });
  }

  private toSmartLabel(rfId: string) {
    const { userName, hasCabinet, navigation } = this.props;
    if (!userName || !hasCabinet) return this.refuse('请使用“我的酒柜”中的“扫码存酒”扫描此条码');
    navigation.replace('WineCabinetContain', {
      initialRouteName: 'BindWineTipPage',
      initialRouteParams: { rfId, isHomeNavigation: true },
    });
  }

  private onBindCabinet(cabinetCode: string) {
    const { userName, loginRoute, navigation, cabinets } = this.props;
    const bind = this.whileMounted(() => {
      // Right after a login the props may still be the guest's.
      const { UserInfo } = selectAccount(currentStore().getState());
      this.cancelRearm?.();
      this.isScanning = this.isBinding = true;
      cabinets.scanCabinetCode({
        view: this,
        cabinetCode,
        username: UserInfo?.UserName ?? '',
        userId: UserInfo?.AccountId ?? '',
        callbackBindCabinetSuccess: () => navigation.replace('WineCabinetContain'),
        callbackHasBeenBindedCabinet: () =>
          navigation.replace('WineCabinetContain', { initialRouteName: 'IndexTabContain' }),
      });
    });
    if (userName) bind();
    else navigation.navigate(loginRoute, { paramCallBackSuccessFn: bind });
  }

  private offerBrowser(url: string) {
    showScanDialog(`链接：${url}`, this.finishScanning, {
      cancelButtonVisible: true,
      confirmButtonText: '打开',
      callbackConfirm: () => {
        leavingApp();
        linking.openURL(url).catch(() => NoticeUtil.showToast({ text: '无法打开该链接' }));
      },
    });
  }
}

export default connect(mapState, actions)(ScanningPage);
