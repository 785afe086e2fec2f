import { launchImageLibraryAsync } from 'expo-image-picker';
import { saveJpeg } from '../photoCompression/jpeg';
import { fitWithin } from '../photoCompression/shrink';
import { messageOf, type PickPhoto } from './types';

export const pickPhoto: PickPhoto = async ({ quality, maxWidth, maxHeight }) => {
  try {
    const [photo] = (await launchImageLibraryAsync({ mediaTypes: 'images' })).assets ?? [];
    if (!photo) return { didCancel: true };
    return {
      assets: [{ uri: await saveJpeg(photo.uri, size => fitWithin(size, maxWidth, maxHeight), quality) }],
    };
  } catch (error) {
    return { errorMessage: messageOf(error) };
  }
};
