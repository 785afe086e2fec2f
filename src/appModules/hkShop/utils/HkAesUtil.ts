import { ecb } from '@noble/ciphers/aes.js';
import { utf8ToBytes } from '@noble/ciphers/utils.js';
import { hkLoginKey } from '@/config/settings';
import { toBase64 } from '@/platform/base64';

const key = utf8ToBytes(hkLoginKey);

/** Proves to the Hong Kong shop that the login comes from this app's own account. */
const getLoginSecret = (mobile: string, randomText: string): string =>
  toBase64(ecb(key).encrypt(utf8ToBytes(`${mobile}-${randomText}`)));

export const HkAesUtil = { getLoginSecret };
