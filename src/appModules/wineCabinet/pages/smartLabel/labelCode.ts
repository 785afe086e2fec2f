import { hostName } from '@/config/hosts';
import { ScanningCodeUtil } from '@/utils/ScanningCodeUtil';
import type { CabinetParams } from '../../params';
import { CabinetBindUtil } from '../../utils/CabinetBindUtil';

type LabelCode =
  | { kind: 'smartLabel'; rfId: string }
  | { kind: 'cabinetScreen'; params: CabinetParams['WineDiscernIndex'] }
  | { kind: 'labelBack' | 'damagedScreen' | 'other' };

/** What a read of the smart-label scanner means. The order matters. */
export const labelCode = (text: string, type?: string): LabelCode => {
  if (text.includes(`://${hostName('labelCard')}`)) return { kind: 'labelBack' };
  const rfId = ScanningCodeUtil.getSmartLabelId(text, type);
  if (rfId) return { kind: 'smartLabel', rfId };
  const cabinetCiphertext = ScanningCodeUtil.getCabinetInfoFromEditPage(text);
  if (!cabinetCiphertext) return { kind: 'other' };
  const cabinet = CabinetBindUtil.getCabinetInfoFromEditPageQrCode(cabinetCiphertext);
  return cabinet
    ? { kind: 'cabinetScreen', params: { cabinetCiphertext, ...cabinet } }
    : { kind: 'damagedScreen' };
};
