import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { TextStorage } from './types';

const refusedKeys = new Set<string>();

/**
 * Callers go on without an entry that can't be read, and what they store next would replace it. So after a
 * refused read the entry can't be written until a read succeeds, as a rule at the next start.
 */
export const storage: TextStorage = {
  async getItem(key) {
    try {
      const text = await AsyncStorage.getItem(key);
      refusedKeys.delete(key);
      return text;
    } catch {
      refusedKeys.add(key);
      await AsyncStorage.getItem('another');
      // Only this entry fails, as one above 2 MB always does on Android. It has to be replaced.
      refusedKeys.delete(key);
      return AsyncStorage.getItem(key);
    }
  },
  async setItem(key, value) {
    if (refusedKeys.has(key)) throw new Error(`The phone refused to read "${key}", so it stays as it is.`);
    await AsyncStorage.setItem(key, value);
  },
  async removeItem(key) {
    await AsyncStorage.removeItem(key);
    refusedKeys.delete(key);
  },
};

/**
 * The phone's key store. iOS keeps its entries after an uninstall, and a new installation must not restore the
 * old login. So an entry is valid only together with a marker in AsyncStorage, which is deleted with the app.
 */
export const protectedStorage: TextStorage = {
  getItem: async key => ((await AsyncStorage.getItem(markOf(key))) ? SecureStore.getItemAsync(key) : null),
  async setItem(key, value) {
    await SecureStore.setItemAsync(key, value);
    await AsyncStorage.setItem(markOf(key), 'kept');
  },
  async removeItem(key) {
    await AsyncStorage.removeItem(markOf(key));
    await SecureStore.deleteItemAsync(key);
  },
};

export const isProtectedStoragePersistent = true;

const markOf = (key: string) => `protected:${key}`;
