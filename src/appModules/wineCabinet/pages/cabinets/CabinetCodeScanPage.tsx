import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { QRScannerView } from '@/components/media/qrScannerView/QRScannerView';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import type { CodeEvent } from '@/platform/scanner/types';
import { type RootState, selectAccount, selectUserName } from '@/store/selectors';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetPageProps } from '../../params';
import { CabinetBindUtil } from '../../utils/CabinetBindUtil';

const mapState = (state: RootState) => ({
  userName: selectUserName(state) ?? '',
  userId: selectAccount(state).UserInfo?.AccountId ?? '',
});

type Props = CabinetPageProps<'CabinetCodeScanPage'> & ReturnType<typeof mapState>;

const QR_ONLY = ['qr'] as const;

/** Binds the cabinet whose QR code it reads. */
class CabinetCodeScanPage extends AndroidBackComponent<Props> {
  private isScanning = false;
  private cancelRearming?: () => void;

  override render() {
    return (
      <QRScannerView
        title="绑定酒柜"
        hintText="将二维码放入框内，即可自动扫描"
        scanBarAnimateReverse
        barCodeTypes={QR_ONLY}
        googleVisionBarcodeType={QR_ONLY}
        renderHeaderView={this.renderHeader}
        onScanResult={this.onScanResult}
      />
    );
  }

  private renderHeader = () => (
    <View style={styles.header}>
      <CustomStatusBar barStyle="light-content" />
      <View style={styles.bar}>
        <Button label="返回" style={styles.back} onPress={() => this.onBack()}>
          <Iconfont name="icon-arrow-left" size={21} color={Colors.white} />
        </Button>
        <Text style={styles.title}>绑定酒柜</Text>
      </View>
    </View>
  );

  private onScanResult = (event: CodeEvent) => {
    const { navigation, userName, userId } = this.props;
    const cabinetCode = (event.data ?? event.barcodes?.[0]?.data)?.trim();
    if (!cabinetCode || this.isScanning) return;
    this.isScanning = true;
    CabinetBindUtil.scanCabinetCode({
      view: this,
      cabinetCode,
      username: userName,
      userId,
      callbackBindCabinetSuccess: this.whileMounted(() => this.onBack()),
      callbackHasBeenBindedCabinet: () => navigation.replace('IndexTabContain'),
    });
  };

  finishScanning() {
    this.cancelRearming?.();
    this.cancelRearming = this.after(500, () => {
      this.isScanning = false;
    });
  }
}

export default connect(mapState)(CabinetCodeScanPage);

const SLOT = 45;

const styles = StyleSheet.create({
  header: { backgroundColor: Colors.cameraBGColor },
  bar: {
    height: DeviceInfo.WINDOW_HEIGHT * 0.06,
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: SLOT,
  },
  back: { width: SLOT, height: SLOT, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 18, color: Colors.white, textAlign: 'center' },
});
