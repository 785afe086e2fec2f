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
/** The newest record while it isn't stored. A full phone never stores it, and then it holds for this run. */
let unsaved: UserBaseInfo | undefined;

const write = async (login: UserBaseInfo) => {
  unsaved = login;
  await KeyValueStore.update(KEY, login);
  if (unsaved === login) unsaved = undefined;
};

export const loginRecord = {
  /** Rejects when the phone refuses, as its key store does while the phone is locked. */
  async read() {
    if (unsaved) return unsaved;
    const stored = await KeyValueStore.get<UserBaseInfo>(KEY);
    isKnown = true;
    return stored;
  },

  save(login: UserBaseInfo) {
    isKnown = true;
    return write(login);
  },

  /** Keeps a login that this run could not read: the logout is not that member's, and the next start restores it. */
  async clear() {
    if (!isKnown) return;
    const loggedOut = { UserName: '', WINEAUTH: '', Aun: '' };
    await write(loggedOut).catch(async () => {
      // A full phone can still delete, or the next start would restore the login.
      if (unsaved === loggedOut) await KeyValueStore.delete(KEY);
    });
  },
};
