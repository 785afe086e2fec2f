import { UrlUtil } from '@/config/UrlUtil';
import { decodeText } from '@/utils/decodeText';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { isRetailerPage } from '@/utils/isRetailerPage';

/**
 * An https address of the retailer, normalised as a web view does it. A path is one of the shop's, and scanned
 * codes may still say http. Undefined for anything else.
 */
export const retailerUrl = (value: unknown): string | undefined => {
  if (typeof value !== 'string' || !value) return undefined;
  try {
    const url = new URL(value, UrlUtil.getAppBaseUrl()).href.replace(/^http:/, 'https:');
    return isRetailerPage(url) ? url : undefined;
  } catch {
    return undefined;
  }
};

/** Where a login address sends the member on. Whoever wrote the address, it can't be another site. */
export const returnUrlOf = (loginAddress: string): string | undefined =>
  retailerUrl(decodeText(ExtraUtil.getParam(loginAddress, 'returnUrl')));
