import { KeyValueStore } from '@/utils/device/KeyValueStore';

/** The stored login. After a logout all three are empty. */
export interface UserBaseInfo {
  UserName: string;
  /** "WINE.AUTH=" followed by the token. */
  WINEAUTH: string;
  Aun: string;
}

const KEY = 'UserBaseInfo';

/** Whether this run has read or written the record. */
let isKnown = false;

export const loginRecord = {
  /** Rejects when the phone refuses, as its key store does while the phone is locked. */
  async read() {
    const stored = await KeyValueStore.get<UserBaseInfo>(KEY);
    isKnown = true;
    return stored;
  },

  save(login: UserBaseInfo) {
    isKnown = true;
    return KeyValueStore.update(KEY, login);
  },

  /** Keeps a login that this run could not read: the logout is not that member's, and the next start restores it. */
  async clear() {
    if (isKnown) await KeyValueStore.update(KEY, { UserName: '', WINEAUTH: '', Aun: '' });
  },
};
