import { Directory, File, Paths } from 'expo-file-system';
import { addressOf, fileNameOf, type KeptPhotos, newAddress } from './types';

// An update moves the app's folders on iOS, so an address holds the file's name only.
const folder = () => new Directory(Paths.document, 'keptPhotos');
const fileAt = (address: string) => new File(folder(), fileNameOf(address));

export const keptPhotos: KeptPhotos = {
  async keep(uri) {
    const address = newAddress();
    folder().create({ idempotent: true });
    await new File(uri).copy(fileAt(address));
    return address;
  },

  async open(address) {
    const file = fileAt(address);
    return file.exists ? file.uri : undefined;
  },

  async remove(address) {
    const file = fileAt(address);
    if (file.exists) file.delete();
  },

  list: async () =>
    folder().exists
      ? folder()
          .list()
          .map(({ name }) => addressOf(name))
      : [],
};
