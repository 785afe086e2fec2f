import { protectedStorage, storage } from '@/platform/storage';

/** These records hold login tokens. */
const protectedKeys = ['UserBaseInfo', 'RN_MarvessanHKShop_UserBaseInfo'];

const placeOf = (key: string) => (protectedKeys.includes(key) ? protectedStorage : storage);

/**
 * Persistent records by key. A read resolves to undefined when nothing readable is stored, and rejects when the
 * phone refuses it, perhaps only this time. A write may reject too.
 */
export const KeyValueStore = {
  async get<T>(key: string): Promise<T | undefined> {
    const text = await placeOf(key).getItem(key);
    if (text === null) return undefined;
    try {
      return JSON.parse(text) as T;
    } catch {
      return undefined;
    }
  },

  save: (key: string, value: unknown): Promise<void> => placeOf(key).setItem(key, JSON.stringify(value)),

  /** Replaces the stored record whole. */
  update: (key: string, value: unknown): Promise<void> => KeyValueStore.save(key, value),

  async delete(...keys: string[]): Promise<void> {
    await Promise.all(keys.map(key => placeOf(key).removeItem(key)));
  },
};
