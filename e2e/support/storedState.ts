import type { Page } from '@playwright/test';
import type { Login } from '../../standin/control';

interface StoredState {
  /** When the user accepted the privacy terms; undefined before the first launch. */
  consentTime?: number;
  login?: Login;
  phone: object;
}

/** Replaces the browser's storage with what earlier launches would have left there. */
export const writeStoredState = (page: Page, state: StoredState) =>
  page.evaluate(async ({ consentTime, login, phone }) => {
    localStorage.clear();
    sessionStorage.setItem('phone', JSON.stringify(phone));
    if (!consentTime) return;

    const slices = {
      _persist: { version: 123, rehydrated: true },
      appCoreStore: { launchInfo: { launchFrom: 'MARVESSAN_APP', time: consentTime } },
      ...(login && {
        accountIndexStore: {
          LoginState: true,
          UserInfo: { UserName: login.UserName, AccountId: login.AccountId },
        },
      }),
    };
    const entries = Object.entries(slices).map(([name, slice]) => [name, JSON.stringify(slice)]);
    localStorage.setItem('persist:root', JSON.stringify(Object.fromEntries(entries)));
    if (!login) return;

    // The token is encrypted as in src/platform/storage/index.web.ts.
    const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
      'encrypt',
      'decrypt',
    ]);
    await new Promise((resolve, reject) => {
      const opening = indexedDB.open('keys', 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
      opening.onerror = reject;
      opening.onsuccess = () => {
        const transaction = opening.result.transaction('keys', 'readwrite');
        transaction.objectStore('keys').put(key, 'storage');
        transaction.oncomplete = resolve;
      };
    });
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const info = { UserName: login.UserName, WINEAUTH: `WINE.AUTH=${login.Secret}`, Aun: login.Aun };
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      key,
      new TextEncoder().encode(JSON.stringify(info)),
    );
    const parts = [iv, new Uint8Array(sealed)].map(bytes => btoa(String.fromCharCode(...bytes)));
    localStorage.setItem('sealed:UserBaseInfo', parts.join('.'));
  }, state);

/** All that the app has stored: cookies and entries, the encrypted ones in the clear. */
export const readStoredState = (page: Page) =>
  page.evaluate(async () => {
    const key = await new Promise<CryptoKey>((resolve, reject) => {
      const opening = indexedDB.open('keys', 1);
      opening.onerror = reject;
      opening.onsuccess = () => {
        const reading = opening.result.transaction('keys').objectStore('keys').get('storage');
        reading.onsuccess = () => resolve(reading.result);
      };
    });
    const decrypt = async (value: string) => {
      const [iv, data] = value
        .split('.')
        .map(part => Uint8Array.from(atob(part), char => char.charCodeAt(0)));
      return new TextDecoder().decode(await crypto.subtle.decrypt({ name: 'AES-GCM', iv: iv! }, key, data!));
    };
    const entries = Object.entries<string>(localStorage).map(async ([name, value]) => ({
      name,
      value: name.startsWith('sealed:') ? await decrypt(value) : value,
    }));
    return [{ name: 'cookies', value: document.cookie }, ...(await Promise.all(entries))];
  });
