import { createDecipheriv, createHash } from 'node:crypto';

export const md5 = (text: string) => createHash('md5').update(text).digest('hex');

/** Decrypts Base64 with AES-128-ECB; undefined for a text that wasn't made with this key. */
export const decrypt = (key: string, text: string) => {
  try {
    const aes = createDecipheriv('aes-128-ecb', key, null);
    return aes.update(text, 'base64', 'utf8') + aes.final('utf8');
  } catch {
    return undefined;
  }
};
