import { fromBase64 } from '../base64';

/** A bundle's SHA-256 in hex, and the publisher's signature of that text. */
export interface Seal {
  digest: string;
  signature: string;
}

/** Checks the bundle's digest and signature. */
export const isGenuine = async (
  bundle: Uint8Array<ArrayBuffer>,
  { digest, signature }: Seal,
  makerKey: string,
): Promise<boolean> => {
  const { subtle } = crypto;
  const found = [...new Uint8Array(await subtle.digest('SHA-256', bundle))]
    .map(byte => byte.toString(16).padStart(2, '0'))
    .join('');
  if (found !== digest) return false;
  const algorithm = { name: 'ECDSA', namedCurve: 'P-256', hash: 'SHA-256' };
  const key = await subtle.importKey('spki', fromBase64(makerKey), algorithm, false, ['verify']);
  return subtle.verify(algorithm, key, fromBase64(signature), new TextEncoder().encode(digest));
};
