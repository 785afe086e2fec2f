import { fromBase64, toBase64 } from '../base64';
import { browserStorage, phoneSetting } from '../phone/phone';
import { openDatabase, resultOf } from './indexedDb.web';
import type { TextStorage } from './types';

const local = browserStorage('localStorage');

const storageIn = (backend: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>): TextStorage => {
  const checkSpace = () => {
    if (phoneSetting('storageFails')) throw new Error('The phone is full');
  };
  return {
    getItem: async key => backend.getItem(key),
    async setItem(key, value) {
      checkSpace();
      backend.setItem(key, value);
    },
    async removeItem(key) {
      checkSpace();
      backend.removeItem(key);
    },
  };
};

const memory = new Map<string, string>();
const inMemory = storageIn({
  getItem: key => memory.get(key) ?? null,
  setItem: (key, value) => memory.set(key, value),
  removeItem: key => memory.delete(key),
});

export const storage = local ? storageIn(local) : inMemory;

/**
 * Texts encrypted under a key that scripts can use but not read. A page on a plain network address has
 * no such key: its secrets stay in memory and end with the page.
 */
export const protectedStorage: TextStorage =
  !local || typeof indexedDB === 'undefined' || !globalThis.crypto?.subtle
    ? inMemory
    : {
        async getItem(key) {
          const stored = await storage.getItem(`sealed:${key}`);
          if (!stored) return null;
          // Rejects when the browser refuses the key; another time it may not.
          const unsealingKey = await sealingKey();
          try {
            const [iv, text] = stored.split('.').map(fromBase64);
            const plain = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: iv! }, unsealingKey, text!);
            return new TextDecoder().decode(plain);
          } catch {
            return null; // Encrypted with a key that this browser no longer has.
          }
        },
        async setItem(key, value) {
          const iv = crypto.getRandomValues(new Uint8Array(12));
          const text = new TextEncoder().encode(value);
          const sealed = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await sealingKey(), text);
          await storage.setItem(`sealed:${key}`, `${toBase64(iv)}.${toBase64(new Uint8Array(sealed))}`);
        },
        removeItem: key => storage.removeItem(`sealed:${key}`),
      };

export const isProtectedStoragePersistent = protectedStorage !== inMemory;

let key: Promise<CryptoKey> | undefined;
const sealingKey = () => {
  key ??= loadKey();
  key.catch(() => (key = undefined));
  return key;
};

async function loadKey(): Promise<CryptoKey> {
  const database = await openDatabase('keys');
  const keys = () => database.transaction('keys', 'readwrite').objectStore('keys');
  const stored = await resultOf<CryptoKey | undefined>(keys().get('storage'));
  if (stored) return stored;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await resultOf(keys().put(made, 'storage'));
  return made;
}
