import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** How the retailer's servers expect a value to be signed: 32 upper-case hex digits. */
export const md5Signature = (value: string | number, salt: string) =>
  bytesToHex(md5(utf8ToBytes(`${value}${salt}`))).toUpperCase();
