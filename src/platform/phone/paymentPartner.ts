import { UrlUtil } from '@/config/UrlUtil';
import { reach } from '../backend';

/** The answers that count as paid, and the delay before the server is notified. */
const paidAfterMs: Record<string, number> = { paid: 0, success: 0, '9000': 0, '8000': 2000 };

/** A real partner notifies the Hong Kong shop's server of a payment; here the simulated phone does. */
export const notifyShop = async (paymentData: string, answer: unknown) => {
  const delayMs = paidAfterMs[String(answer)];
  if (delayMs === undefined) return;
  await fetch(reach(`${UrlUtil.getHKShopAPIBaseUrl()}/pay/notify`), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ reference: /HKPAY\w+/.exec(paymentData)?.[0], delayMs }),
  }).catch(console.error);
};
