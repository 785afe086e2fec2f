import { openDatabase, resultOf } from '../storage/indexedDb.web';
import { type KeptPhotos, newAddress } from './types';

let database: Promise<IDBDatabase> | undefined;
const objectUrls = new Map<string, string>();

const photos = async (mode?: IDBTransactionMode) =>
  (await (database ??= openDatabase('photos'))).transaction('photos', mode).objectStore('photos');

export const keptPhotos: KeptPhotos = {
  async keep(uri) {
    const address = newAddress();
    const photo = await (await fetch(uri)).blob();
    const { transaction } = (await photos('readwrite')).put(photo, address);
    // A full disk shows only when the transaction ends.
    await new Promise((resolve, reject) =>
      Object.assign(transaction!, { oncomplete: resolve, onabort: reject }),
    );
    return address;
  },

  async open(address) {
    const photo = await resultOf<Blob | undefined>((await photos()).get(address));
    if (photo && !objectUrls.has(address)) objectUrls.set(address, URL.createObjectURL(photo));
    return photo && objectUrls.get(address);
  },

  async remove(address) {
    await resultOf((await photos('readwrite')).delete(address));
    URL.revokeObjectURL(objectUrls.get(address) ?? '');
    objectUrls.delete(address);
  },

  list: async () => (await resultOf((await photos()).getAllKeys())).map(String),
};
