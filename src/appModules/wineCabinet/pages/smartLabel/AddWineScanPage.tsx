import { QRScannerView } from '@/components/media/qrScannerView/QRScannerView';
import { ScannerHeader } from '@/components/media/qrScannerView/ScannerHeader';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { CodeEvent } from '@/platform/scanner/types';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { CabinetPageProps } from '../../params';
import { showAlert } from '../../utils/cabinetNotices';
import { labelCode } from './labelCode';

const TITLE = '扫码添加藏酒';
const REARM_DELAY_MS = 500;
/** QR is for a cabinet's screen, and to warn about the code on a label's back. */
const kinds = ['code128', 'qr'] as const;

const refusals = {
  labelBack: '请遮挡背部二维码，再扫描标签条形码',
  damagedScreen: '酒柜信息有误',
  other: '请扫描正确的智能标签条形码',
};

/** Reads a smart label's barcode, or the code on a cabinet's edit page. */
export default class AddWineScanPage extends AndroidBackComponent<CabinetPageProps<'AddWineScanPage'>> {
  private isScanning = false;
  private cancelRearm?: () => void;

  override render() {
    return (
      <QRScannerView
        title={TITLE}
        hintText="将标签条码放入框内，即可自动扫描"
        barCodeTypes={kinds}
        googleVisionBarcodeType={kinds}
        scanBarAnimateReverse
        renderHeaderView={() => <ScannerHeader title={TITLE} onBack={() => this.onBack()} />}
        onScanResult={this.onReceiveCode}
      />
    );
  }

  private onReceiveCode = (event: CodeEvent) => {
    const { data, format } = event.barcodes
      ? { ...event.barcodes[0] }
      : { data: event.data, format: event.type };
    const text = data?.trim();
    if (!ExtraUtil.isNullStr(text)) this.doReceiveCodeData(text, format);
  };

  private doReceiveCodeData(text: string, type?: string) {
    const { navigation, params } = this.props;
    if (this.isScanning || !navigation.isFocused()) return;
    this.isScanning = true;
    const { isHomeNavigation } = params;
    const code = labelCode(text, type);
    if (code.kind === 'smartLabel')
      return navigation.replace('BindWineTipPage', { rfId: code.rfId, isHomeNavigation });
    if (code.kind === 'cabinetScreen')
      return navigation.replace('WineDiscernIndex', { ...code.params, isHomeNavigation });
    showAlert(refusals[code.kind], {
      backButtonClose: code.kind !== 'damagedScreen',
      onClosed: this.finishScanning,
    });
  }

  private finishScanning = () => {
    this.cancelRearm?.();
    this.cancelRearm = this.after(REARM_DELAY_MS, () => (this.isScanning = false));
  };
}
