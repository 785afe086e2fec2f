import { Component, type ComponentProps, createRef, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { osIsIos } from '@/platform/os';
import { ScannerView } from '@/platform/scanner';
import {
  type CameraState,
  type CodeEvent,
  type CodeKind,
  codeKinds,
  type ScannerViewHandle,
} from '@/platform/scanner/types';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { leavingApp } from '@/utils/device/leavingApp';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { reportChunkError } from '@/utils/reportChunkError';
import { QRScannerRectView, type ScannerLook } from './QRScannerRectView';

interface Props extends ScannerLook {
  /** Called at most once per `scanInterval`. */
  onScanResult: (event: CodeEvent) => void;
  /** Milliseconds. */
  scanInterval?: number;
  /** Code types reported as `{ data, type }`. */
  barCodeTypes?: readonly CodeKind[];
  /** Code types reported as `{ barcodes }`. */
  googleVisionBarcodeType?: readonly CodeKind[];
  /** The initial value. */
  torchOn?: boolean;
  userFront?: boolean;
  /** The reason shown in the permission dialog. */
  title: string;
  renderHeaderView: () => ReactNode;
  renderFooterView?: () => ReactNode;
}

interface State {
  torch: boolean;
  cameraZoom: number;
  isRefused: boolean;
}

/** One step on the camera's scale from 0 to 1, which reaches much further on iPhones. */
const cameraZoomUnit = osIsIos ? 0.005 : 0.1;

/** The scanner with its viewfinder, or a notice when the camera permission is denied. */
export class QRScannerView extends Component<Props, State> {
  override state: State = {
    torch: this.props.torchOn === true,
    cameraZoom: cameraZoomUnit,
    isRefused: false,
  };
  private readonly camera = createRef<ScannerViewHandle>();
  private appStateListener?: { remove(): void };
  private mayUseCamera = false;
  private lastResult = Number.NEGATIVE_INFINITY;

  override componentDidMount() {
    this.appStateListener = appState.onChange(this.handleAppStateChange);
    this.checkPermission();
  }

  override componentWillUnmount() {
    this.appStateListener?.remove();
    if (this.mayUseCamera) this.camera.current?.pausePreview();
  }

  checkPermission = async () => {
    this.mayUseCamera = await PermissionUtil.checkPermission(PermissionUtil.Permissions.Camera).catch(
      () => false,
    );
  };

  handleAppStateChange = (state: AppStateName) => {
    if (!this.mayUseCamera) return;
    if (state === 'active') this.camera.current?.resumePreview();
    else this.camera.current?.pausePreview();
  };

  private onCameraChange = (state: CameraState) => {
    this.setState({ isRefused: state === 'refused' });
    // The user may have allowed it just now.
    if (state === 'ready') this.checkPermission();
  };

  onScanResult = (event: CodeEvent) => {
    const now = performance.now();
    if (now - this.lastResult < (this.props.scanInterval ?? 1000)) return;
    this.lastResult = now;
    this.props.onScanResult(event);
  };

  onFlashlightChanged = (torch: boolean) => this.setState({ torch });
  onCameraZoomChanged = (cameraZoom: number) => this.setState({ cameraZoom });

  gotoAppSetting = () => {
    leavingApp();
    RNBridgeModuleUtil.gotoAppSetting();
  };

  override render() {
    const { props, state } = this;
    return (
      <View style={styles.screen}>
        <FocusedScanner
          onError={reportChunkError}
          ref={this.camera}
          kinds={props.barCodeTypes ?? ['qr', 'code128']}
          detectorKinds={props.googleVisionBarcodeType ?? codeKinds}
          torch={state.torch}
          zoom={state.cameraZoom}
          facing={props.userFront ? 'front' : 'back'}
          permissionTexts={{
            title: '权限申请',
            message: `【${props.title}】功能需要获取相机使用权限。`,
          }}
          onCode={this.onScanResult}
          onStateChange={this.onCameraChange}
        />
        {state.isRefused ? (
          <NotAuthorized title={props.title} onPress={this.gotoAppSetting} />
        ) : (
          <QRScannerRectView
            {...props}
            cameraZoom={state.cameraZoom}
            cameraZoomUnit={cameraZoomUnit}
            isFlashlightOn={state.torch}
            onCameraZoomChanged={this.onCameraZoomChanged}
            onFlashlightChanged={this.onFlashlightChanged}
          />
        )}
        <View style={styles.header}>{props.renderHeaderView()}</View>
        {!state.isRefused && <View style={styles.footer}>{props.renderFooterView?.()}</View>}
      </View>
    );
  }
}

const FocusedScanner = (props: Omit<ComponentProps<typeof ScannerView>, 'active'>) => (
  <ScannerView {...props} active={useIsFocused()} />
);

const NotAuthorized = ({ title, onPress }: { title: string; onPress: () => void }) => {
  const { width } = useWindowDimensions();
  return (
    <View style={[StyleSheet.absoluteFill, styles.notAuthorized, { paddingBottom: 0.12 * width }]}>
      <Iconfont name="icon-tip-line" size={60} color={CommonStyle.grayddd} />
      <Text style={styles.denied}>您暂未开启相机权限</Text>
      <Text style={styles.reason}>{`请开启相机权限以使用${title}功能`}</Text>
      <TextButton
        text="请点击这前去允许"
        style={styles.settingsText}
        containerStyle={[styles.settings, { width: 0.45 * width }]}
        onPress={onPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Black },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  footer: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  notAuthorized: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.MASK_80 },
  denied: { marginTop: 15, fontSize: 18, color: CommonStyle.grayddd },
  reason: { marginTop: 10, fontSize: 13, color: Colors.Gray9 },
  settings: {
    height: 35,
    marginTop: 25,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  settingsText: { fontSize: 14, color: Colors.White },
});
