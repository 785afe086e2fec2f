import { UrlUtil } from '@/config/UrlUtil';
import { reportError } from '@/platform/reportError';
import { reach } from '.';

/** The answers that count as paid, and the delay before the server is notified. */
const paidAfterMs: Record<string, number> = { paid: 0, success: 0, '9000': 0, '8000': 2000 };

/** A real partner notifies the Hong Kong shop's server of a payment. Against the stand-in the app does. */
export const notifyShop = async (paymentData: string, answer: unknown) => {
  const [reference] = /HKPAY\w+/.exec(paymentData) ?? [];
  const delayMs = paidAfterMs[String(answer)];
  if (!reference || delayMs === undefined) return;
  await fetch(reach(`${UrlUtil.getHKShopAPIBaseUrl()}/pay/notify`), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ reference, delayMs }),
  }).catch(reportError);
};
