import { hostName } from '@/config/hosts';
import { ProductTypes } from '@/constants/enums';
import type { ProductInfoParams } from '@/navigation/rootParams';
import { ScanningCodeUtil as codes, hostPattern, TYPE_WORD } from '@/utils/ScanningCodeUtil';

type ScannedCode =
  | { kind: 'webPage'; url: string }
  | { kind: 'computerLogin'; token: string }
  /** `source` names the poster or partner that the purchase came from. */
  | { kind: 'product'; params: ProductInfoParams; source?: string }
  | { kind: 'cabinetScreen'; payload: string }
  | { kind: 'smartLabel'; rfId: string }
  | { kind: 'cabinet' }
  | { kind: 'outsideLink' }
  | { kind: 'refused'; reason: string };

const miniMallProduct = new RegExp(
  `^https?://${hostPattern(hostName('miniMall'))}/${TYPE_WORD}/[\\w\\- ./?%&=]*$`,
  'i',
);

/** By the first letter of the type word. */
const productTypes: Record<string, number> = {
  x: ProductTypes.SPOT,
  c: ProductTypes.CROSS_BORDER,
  e: ProductTypes.FUTURE,
};

const product = (params: ProductInfoParams, query: Record<string, string> | null): ScannedCode => {
  const cid = query?.['cid'];
  // It becomes a cookie's value, where ";" would start an attribute.
  const isCookieSafe = !!cid && /^[!-~]+$/.test(cid) && !/[",;\\]/.test(cid);
  return { kind: 'product', params, source: isCookieSafe ? cid : undefined };
};

/** What a scanned text means. The order matters: several kinds overlap. */
export const scannedCode = (text: string, type = ''): ScannedCode => {
  if (codes.isMarvessanUrl(text) && miniMallProduct.test(text)) return { kind: 'webPage', url: text };
  if (codes.isScanningLoginUrl(text))
    return { kind: 'computerLogin', token: codes.getTokenFromScanningLoginUrl(text) };

  const byType = codes.getWineInfoByType(text);
  if (byType) {
    const productType = productTypes[byType.productType.charAt(0).toLowerCase()];
    return product({ productType, productId: Number(byType.productId) }, byType.params);
  }
  const byGuid = codes.getWineInfoByGuidAndYear(text);
  if (byGuid)
    return product(
      { isGetProductDetailByGuidAndYear: true, wineGuid: byGuid.guid, wineYear: byGuid.year },
      byGuid.params,
    );
  const byId = codes.getWineInfoById(text);
  if (byId) return product({ isGetProductDetailById: true, productId: byId.productId }, byId.params);

  const payload = codes.getCabinetInfoFromEditPage(text);
  if (payload) return { kind: 'cabinetScreen', payload };
  const url = codes.getUrlFromCommonWebQrCode(text);
  if (url)
    return codes.isMarvessanUrl(url)
      ? { kind: 'webPage', url }
      : { kind: 'refused', reason: '不支持跳转到外部链接' };
  const rfId = codes.getSmartLabelId(text, type);
  if (rfId) return { kind: 'smartLabel', rfId };
  if (codes.isCabinetCode(text)) return { kind: 'cabinet' };
  if (codes.isMarvessanUrl(text)) return { kind: 'webPage', url: text };
  if (codes.isHttpStartUrl(text)) return { kind: 'outsideLink' };
  return { kind: 'refused', reason: `不支持当前二维码,内容：${text}` };
};
