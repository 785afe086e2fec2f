import { ecb } from '@noble/ciphers/aes.js';
import { cabinetAuth } from '@/config/settings';
import { fromBase64, toBase64 } from '@/platform/base64';
import type { Id } from '@/store/api/params';

const utf8 = (text: string) => new TextEncoder().encode(text);

// ECB with a fixed key is weak, but it is what the server and the cabinets speak.
const cipher = () => ecb(utf8(cabinetAuth.cipherKey));
const encrypt = (text: string) => toBase64(cipher().encrypt(utf8(text)));

export const AesUtil = {
  getApiAuthToken: (timeMs: number) => encrypt(`${cabinetAuth.tokenPrefix}&${timeMs}`),

  getCabinetAuthToken: (userName: string, cabinetId: Id) => encrypt(`${userName}&${cabinetId}`),

  /** Null for a text that wasn't made with our key. */
  decrypt(base64: string): string | null {
    try {
      return new TextDecoder().decode(cipher().decrypt(fromBase64(base64)));
    } catch {
      return null;
    }
  },
};
