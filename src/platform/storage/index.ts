import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { TextStorage } from './types';

export const storage: TextStorage = AsyncStorage;

/**
 * The phone's key store. iOS keeps its entries after an uninstall, and a new installation must not restore the
 * old login. So an entry is valid only together with a marker in AsyncStorage, which is deleted with the app.
 */
export const protectedStorage: TextStorage = {
  getItem: async key => ((await storage.getItem(markOf(key))) ? SecureStore.getItemAsync(key) : null),
  async setItem(key, value) {
    await SecureStore.setItemAsync(key, value);
    await storage.setItem(markOf(key), 'kept');
  },
  async removeItem(key) {
    await storage.removeItem(markOf(key));
    await SecureStore.deleteItemAsync(key);
  },
};

export const isProtectedStoragePersistent = true;

const markOf = (key: string) => `protected:${key}`;
